import { DefaultKeyLegends } from '#keys/legends';
import { appStore } from '#store';

/** Returns a key's legend in the keyboard's language, without line breaks. */
export const getKeyDisplayText = (key: string): string | undefined =>
  (appStore.keyboardLanguage === 'english' ? DefaultKeyLegends : appStore.keyCodeToDisplayText)[key];

/** Tips use this: they need a name even for a key without a legend. */
export const legendOrName = (key: string): string => getKeyDisplayText(key) || key;
