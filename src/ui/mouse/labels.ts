import { anyText, getString } from '#i18n/text';
import type { KeyActionCode } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { describeKeyConfig, type KeyCellLabel } from '#ui/keyboard/labels/describeKeyConfig';

/** Describes a button's action. `value` holds the action's four bytes if they contain parameters, as for a fire key. */
export function describeMouseKeyConfig(
  ...button: Parameters<typeof describeKeyConfig>
): KeyCellLabel & { readonly value?: KeyActionCode } {
  const [, config] = button;
  const label = describeKeyConfig(...button);
  return config?.type === 'ConfigFunction' ? { ...label, value: config.value } : label;
}

/** Returns what a button does, in the user's language, or an empty text if there is no name for it. */
export function actionName(config: KeyConfig | undefined): string {
  const text = (config && describeKeyConfig(config.original, config).text) ?? '';
  if (config?.type !== 'ConfigControlRecoil') return anyText(text);
  // Translate only the part before the gun's number: the language tables have no entry for the whole label.
  const [mode = ''] = text.split('_');
  const translated = anyText(mode);
  const isSourceLanguage = translated === mode;
  return isSourceLanguage ? text : `${translated}: ${gunName(config.gunIndex)}`;
}

export const gunName = (index: number) => `${getString('枪支')}${index + 1}`;
