import type { KeyLegends } from '#keys/legends';
import { appStore } from '#store';

export interface KeyDisplayTexts {
  readonly multilingualKeyCodeDisplayText: KeyLegends;
  /** Long texts have a line break. */
  readonly multilingualKeyCodeToDisplayText_wrap: KeyLegends;
}

/** Returns the legends in the keyboard's language, by key name (such as "KeyA"). */
export function useKeyDisplayText(): KeyDisplayTexts {
  return {
    multilingualKeyCodeDisplayText: appStore.keyCodeToDisplayText,
    multilingualKeyCodeToDisplayText_wrap: appStore.keyCodeToDisplayText_wrap,
  };
}
