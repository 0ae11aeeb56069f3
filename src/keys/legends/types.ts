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

/** Page key code name to the text on the cap, which may hold one line break. */
export type KeyLegends = Readonly<Record<string, string>>;

export interface LegendTables {
  oneLine: KeyLegends;
  twoLine: KeyLegends;
}

/** Legends of the keys that a combination may use, in the order of the pickers' cells. */
export interface KeycapLegendTable {
  /** Letters, digits and punctuation. */
  basic: KeyLegends;
  /** Control, navigation, function and number-pad keys. */
  extended: KeyLegends;
}

/** How a language's legends differ from the English ones. */
export interface LegendDifferences {
  oneLine: KeyLegends;
  /** Where breaking the one-line text doesn't give the two-line one. */
  twoLine: KeyLegends;
  /** Number pad caps: "Num" above the character, beside it, or the character alone. Above when not set. */
  numpad?: 'one line' | 'bare';
  /** Breaks the one-line texts of this language. */
  breakLine?: (text: string, key: string) => string;
  lacks?: readonly string[];
  lacksOnTwoLines?: readonly string[];
}
