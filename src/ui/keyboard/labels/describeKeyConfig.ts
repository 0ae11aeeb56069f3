import { MouseKeyNames } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { hidCodeMapHtmlCode, hidCodeMapKeyName } from '#keys/keyTable';
import type { MagnetKeySetting, SnapKeyPair } from '#keys/magnetism';

type KeyCellMode = '常规' | '已修改' | '固件禁用' | '系统按键';

/** What a key or mouse button is bound to. */
export interface KeyCellLabel {
  readonly mode: KeyCellMode;
  /** Chinese source text to translate, or a name to show unchanged. */
  readonly text?: string;
}

const colours: ReadonlyMap<string, string> = new Map<KeyCellMode, string>([
  ['常规', '#3e3e3e'],
  ['已修改', '#58BAA8'],
  ['固件禁用', '#b9bc23'],
  ['系统按键', '#BB4C4C'],
]);

/** Used only by `KeyMatrixView`, which no page shows. */
export const keyCellModeColor = (mode: string): string | undefined => colours.get(mode);

const changed = (text: string | undefined): KeyCellLabel => ({ mode: '已修改', text });

const recoilNames: Readonly<Record<string, string>> = { normal: '压枪', switch_keep: '开关压枪-持续' };

function configLabel(config: KeyConfig | undefined): KeyCellLabel | undefined {
  switch (config?.type) {
    case 'ConfigMacro':
      return changed('宏');
    case 'forbidden':
      return { mode: '固件禁用', text: '禁用按键' };
    case 'combo': {
      const names = [config.skey, config.key, config.key2].map(hidCodeMapKeyName);
      return changed(names.filter((name) => name !== undefined).join('+'));
    }
    case 'ConfigMouse':
      return changed(MouseKeyNames[config.key]);
    case 'ConfigFunction':
      return changed(config.key);
    case 'ConfigUnknown':
      return { mode: '系统按键', text: '系统按键' };
    case 'ConfigControlRecoil':
      return changed(`${recoilNames[config.method] ?? '开关压枪-切换'}_枪械${config.gunIndex + 1}`);
    default:
      return undefined;
  }
}

/** Describes the first of these that the key has: its own configuration, a magnetic switch binding, a SnapKey pair. */
export function describeKeyConfig(
  code: number,
  config?: KeyConfig,
  setting?: MagnetKeySetting,
  pair?: SnapKeyPair,
): KeyCellLabel {
  const label = configLabel(config);
  if (label) return label;
  const binding = setting?.行程设置.type;
  if (binding && binding !== '行程设置') return changed(binding);
  const key = pair && hidCodeMapHtmlCode(code);
  if (key && key === pair.key1) return changed(`SnapKey:${pair.key2}`);
  if (key && key === pair.key2) return changed(`SnapKey:${pair.key1}`);
  return { mode: '常规' };
}
