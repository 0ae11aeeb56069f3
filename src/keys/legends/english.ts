/*
 * Builds the English key legends at module load, on one line and with line breaks. The two-line
 * table is derived from the hand-written one, and second keys get their legends at the end of both
 * paths. `english` is then cut down from the results by removing keys or blanking texts. Other
 * languages go through the same helpers, so a change here reaches them too.
 */
import { firstKeyName, KeyTable } from '../keyTable';
import type { KeyLegends, LegendTables } from './types';

const texts = (keys: readonly string[], text: (key: string) => string): KeyLegends =>
  Object.fromEntries(keys.map((key) => [key, text(key)]));

/**
 * Both ends are included, hence the `+ 1`: 0 to 9 gives 10 names, `Digit0` to `Digit9`.
 */
const numbered = (name: string, from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => `${name}${from + i}`);

const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => `Key${letter}`);

/**
 * The `slice` calls cut the prefix off the key name, so `Numpad7` loses 6 characters and becomes
 * 'Num7'. Keep 'Num' in the number-pad texts: the two-line and the bare legends are made by
 * replacing it.
 */
const named: KeyLegends = {
  ...texts(letters, (key) => key.slice(3)),
  ...texts(numbered('Digit', 0, 9), (key) => key.slice(5)),
  ...texts(numbered('F', 1, 24), (key) => key),
  ...texts(numbered('Numpad', 0, 9), (key) => `Num${key.slice(6)}`),
  Fn: 'Fn',
  Sleep: 'Sleep',
  WakeUp: 'Wake',
  KeyB_index1: 'B',
  Enter: 'Enter',
  Escape: 'Esc',
  Backspace: 'BackSpace',
  Tab: 'Tab',
  Space: 'Space',
  Minus: '-',
  Equal: '=',
  BracketLeft: '[',
  BracketRight: ']',
  Backslash: '\\',
  Semicolon: ';',
  Quote: "'",
  Backquote: '`',
  Comma: ',',
  Period: '.',
  Slash: '/',
  CapsLock: 'CapsLk',
  PrintScreen: 'PrtSc',
  ScrollLock: 'ScrLk',
  Pause: 'Pause',
  Insert: 'Ins',
  Home: 'Home',
  PageUp: 'PgUp',
  Delete: 'Del',
  End: 'End',
  PageDown: 'PgDn',
  ArrowRight: '→',
  ArrowLeft: '←',
  ArrowDown: '↓',
  ArrowUp: '↑',
  NumLock: 'NumLk',
  NumpadDivide: 'Num/',
  NumpadMultiply: 'Num*',
  NumpadSubtract: 'Num-',
  NumpadAdd: 'Num+',
  NumpadEnter: 'NumEnt',
  NumpadDecimal: 'Num.',
  NumpadEqual: 'Num=',
  NumpadParenLeft: 'Num(',
  NumpadParenRight: 'Num)',
  IntlBackslash: '\\',
  R_IntlBackslash: '__\\',
  ContextMenu: 'Menu',
  Power: 'Power',
  Help: 'Help',
  Undo: 'Undo',
  Cut: 'Cut',
  Copy: 'Copy',
  Paste: 'Paste',
  AudioVolumeMute: 'Mute',
  AudioVolumeUp: 'Vol+',
  AudioVolumeDown: 'Vol-',
  AudioVolumeMute_2: 'Mute',
  AudioVolumeUp_2: 'Vol+',
  AudioVolumeDown_2: 'Vol-',
  NumpadComma: 'Num,',
  // In the key table, `IntlRo` is the key beside an ISO Enter. The Japanese Ro key is `R_IntlBackslash`.
  IntlRo: '#',
  KanaMode: 'Kana',
  IntlYen: '¥',
  Convert: 'Conv',
  NonConvert: 'NConv',
  Lang1: 'Lang1',
  Lang2: 'Lang2',
  Lang3: 'Lang3',
  Lang4: 'Lang4',
  ControlLeft: 'L-Ctrl',
  ShiftLeft: 'L-Shift',
  AltLeft: 'L-Alt',
  MetaLeft: 'Win',
  ControlRight: 'R-Ctrl',
  ShiftRight: 'R-Shift',
  AltRight: 'R-Alt',
  MetaRight: 'Meta',
  MediaTrackNext: 'Next',
  MediaTrackPrevious: 'Prev',
  MediaStop: 'Stop',
  Eject: 'Eject',
  MediaPlayPause: 'Play',
  MediaSelect: 'Media',
  LaunchMail: 'Mail',
  LaunchApp2: 'App2',
  LaunchApp1: 'App1',
  BrowserSearch: 'Search',
  BrowserHome: 'Home',
  BrowserBack: 'Back',
  BrowserForward: 'Forward',
  BrowserStop: 'Stop',
  BrowserRefresh: 'Refresh',
  BrowserFavorites: 'Fav',
  LaunchCalculator: 'Calc',
  BracketLeft_index1: '[',
  KeyI_index1: 'I',
  BracketRight_index1: ']',
  ArrowLeft_index1: '←',
  ArrowRight_index1: '→',
  Space_index1: 'Space',
  AI: 'AI',
  Open_website: 'Open_website',
  Music: 'Music',
  Powersave: 'PwrSave',
  Search: 'Search',
  Win_l: 'Win_l',
  Volume_Brightness: 'Vol_Bri',
  ledMode1: 'M1/M3',
  ledMode2: 'M2/M4',
  SelectAll: 'SelectAll',
  Enter_index1: 'Enter',
  Backspace_index1: 'Backspace',
};

/**
 * A second key with its own entry in `named`, such as `KeyB_index1`, is left out, so its legend
 * never follows the first key. The list is fixed here and also applies to the tables of other
 * languages.
 */
const copies = KeyTable.map(({ htmlCode }) => htmlCode).filter(
  (name) => name !== firstKeyName(name) && named[name] === undefined,
);

/** Adds the missing legends of second keys: `F1_index1` gets the legend of `F1`. */
export const withTextsOfCopies = (legends: KeyLegends): KeyLegends => {
  // Without this filter, a second key whose first key has no legend would get the value undefined.
  // It also justifies the `!` below.
  const known = copies.filter((name) => legends[firstKeyName(name)] !== undefined);
  // The copies are spread last on purpose: they replace legends that a second key already has,
  // such as English ones carried into another language's table.
  return { ...legends, ...texts(known, (name) => legends[firstKeyName(name)]!) };
};

/** English legends on one line. */
export const DefaultKeyLegends: KeyLegends = withTextsOfCopies(named);

/**
 * `NumLock` needs its own test because its name doesn't start with 'Numpad'.
 */
export const isNumpadKey = (key: string) => key === 'NumLock' || key.startsWith('Numpad');

/**
 * These texts take precedence over the general rule for the number pad, which only puts a line
 * break after 'Num'. By that rule, `NumLock` would turn from 'NumLk' into 'Num\nLk'.
 */
const twoLines: KeyLegends = {
  Backspace: 'Back\nSpace',
  Backspace_index1: 'Back\nSpace',
  CapsLock: 'Caps\nLock',
  ScrollLock: 'Scroll\nLock',
  NumLock: 'Num\nLock',
  NumpadComma: 'Num\n.',
};

/**
 * Returns a new table and leaves the given one as it is. A removed key reads as undefined, unlike
 * a key with a blank text.
 */
export const without = (legends: KeyLegends, keys: readonly string[]): KeyLegends =>
  Object.fromEntries(Object.entries(legends).filter(([key]) => !keys.includes(key)));

/** English legends, the long ones broken into two lines. */
export const DefaultKeyLegendsTwoLine: KeyLegends = withTextsOfCopies(
  Object.fromEntries(
    Object.entries(without(named, ['ledMode1', 'ledMode2', 'SelectAll'])).map(([key, text]) => [
      key,
      twoLines[key] ?? (isNumpadKey(key) ? text.replace('Num', 'Num\n') : text),
    ]),
  ),
);

/**
 * Removed from both tables of `english`, but kept in the exported default tables.
 */
const unlabelled = ['Open_website', 'Music', 'Volume_Brightness', 'Enter_index1', 'Backspace_index1'];

/** Legends of English keyboards. The tables of the other languages are built from these. */
export const english: LegendTables = {
  oneLine: {
    ...without(DefaultKeyLegends, [...unlabelled, 'ledMode1', 'ledMode2', 'SelectAll']),
    Powersave: '',
    Search: '',
    Win_l: '',
  },
  twoLine: { ...without(DefaultKeyLegendsTwoLine, unlabelled), Search: '', Win_l: '' },
};
