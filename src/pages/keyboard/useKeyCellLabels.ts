import { useMemo } from 'react';
import { getKeycapLegendTable } from '#keys/legends/keycaps';
import { appStore } from '#store';

/** Legends of the keys that a combination can contain, by key name (such as "KeyA") and in the order of their cells. */
export interface KeyCellLabelSet {
  readonly basic: Readonly<Record<string, string>>;
  readonly extended: Readonly<Record<string, string>>;
  readonly all: Readonly<Record<string, string>>;
}

/** Returns the labels of the key pickers' cells, in the language of the current keyboard's keycaps. */
export function useKeyCellLabels(): { multilingualKeyCodeCellText: KeyCellLabelSet } {
  const { keyboardLanguage } = appStore;
  return useMemo(() => {
    const { basic, extended } = getKeycapLegendTable(keyboardLanguage);
    return { multilingualKeyCodeCellText: { basic, extended, all: { ...basic, ...extended } } };
  }, [keyboardLanguage]);
}
