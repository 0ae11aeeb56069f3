import { useMemo } from 'react';
import { getKeycapLegendTable } from '#keys/legends/keycaps';
import { appStore } from '#store';

/** Legends of the keys that a combination may use, by page key code name and in the order of their cells. */
export interface KeyCellLabelSet {
  readonly basic: Readonly<Record<string, string>>;
  readonly extended: Readonly<Record<string, string>>;
  readonly all: Readonly<Record<string, string>>;
}

/** The cells of the key pickers, labelled as the caps of the current keyboard are. */
export function useKeyCellLabels(): { multilingualKeyCodeCellText: KeyCellLabelSet } {
  const { keyboardLanguage } = appStore;
  return useMemo(() => {
    const { basic, extended } = getKeycapLegendTable(keyboardLanguage);
    return { multilingualKeyCodeCellText: { basic, extended, all: { ...basic, ...extended } } };
  }, [keyboardLanguage]);
}
