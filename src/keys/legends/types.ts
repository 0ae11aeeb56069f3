/** The language printed on a keyboard's key caps. */
export type KeyboardLanguage =
  | 'english'
  | 'turkishQ'
  | 'french'
  | 'frenchQ'
  | 'german'
  | 'germanB'
  | 'frenchW'
  | 'frenchA'
  | 'japanese'
  | 'Russian';

/** Texts on the key caps, by the key's `htmlCode` in the key table. A text may have one line break. */
export type KeyLegends = Readonly<Record<string, string>>;

export interface LegendTables {
  oneLine: KeyLegends;
  twoLine: KeyLegends;
}

/** Legends of the keys that a combination can contain, in the order of the cells in the key pickers. */
export interface KeycapLegendTable {
  /** Letters, digits and punctuation. */
  basic: KeyLegends;
  /** Control, navigation, function and number-pad keys. */
  extended: KeyLegends;
}

/** How a language's legends differ from the English ones. */
export interface LegendDifferences {
  oneLine: KeyLegends;
  /** Two-line texts that can't be derived from the one-line texts. */
  twoLine: KeyLegends;
  /** Legends of the number pad: 'one line' is "Num7", 'bare' is "7". If not set, "Num" is above the "7". */
  numpad?: 'one line' | 'bare';
  breakLine?: (text: string, key: string) => string;
  lacks?: readonly string[];
  lacksOnTwoLines?: readonly string[];
}
