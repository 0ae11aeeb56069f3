import { anyText, getString } from '#i18n/text';
import type { KeyActionCode } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { describeKeyConfig, type KeyCellLabel } from '#ui/keyboard/labels/describeKeyConfig';

/** The label of a button's action, with the raw bytes of a function that has parameters. */
export function describeMouseKeyConfig(
  ...button: Parameters<typeof describeKeyConfig>
): KeyCellLabel & { readonly value?: KeyActionCode } {
  const [, config] = button;
  const label = describeKeyConfig(...button);
  return config?.type === 'ConfigFunction' ? { ...label, value: config.value } : label;
}

/** What a button does, in the user's language; empty where there are no words for it. */
export function actionName(config: KeyConfig | undefined): string {
  const text = (config && describeKeyConfig(config.original, config).text) ?? '';
  if (config?.type !== 'ConfigControlRecoil') return anyText(text);
  // The label ends in the gun's number, so no language has an entry for the whole of it.
  const [mode = ''] = text.split('_');
  const translated = anyText(mode);
  const isSourceLanguage = translated === mode;
  return isSourceLanguage ? text : `${translated}: ${gunName(config.gunIndex)}`;
}

export const gunName = (index: number) => `${getString('枪支')}${index + 1}`;
