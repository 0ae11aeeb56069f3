import type { KeyLegends } from '#keys/legends';
import { appStore } from '#store';

export interface KeyDisplayTexts {
  readonly multilingualKeyCodeDisplayText: KeyLegends;
  /** Long texts have a line break. */
  readonly multilingualKeyCodeToDisplayText_wrap: KeyLegends;
}

/** The legends of the keyboard's language, by page key code name. */
export function useKeyDisplayText(): KeyDisplayTexts {
  return {
    multilingualKeyCodeDisplayText: appStore.keyCodeToDisplayText,
    multilingualKeyCodeToDisplayText_wrap: appStore.keyCodeToDisplayText_wrap,
  };
}
