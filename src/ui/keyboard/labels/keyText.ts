import { DefaultKeyLegends } from '#keys/legends';
import { appStore } from '#store';

/** What the cap of a key shows in the keyboard's language, on one line. */
export const getKeyDisplayText = (key: string): string | undefined =>
  (appStore.keyboardLanguage === 'english' ? DefaultKeyLegends : appStore.keyCodeToDisplayText)[key];

/** For tips, which must name a key even when its cap is blank or unknown. */
export const legendOrName = (key: string): string => getKeyDisplayText(key) || key;
