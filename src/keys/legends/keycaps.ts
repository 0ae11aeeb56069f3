/*
 * Prepares the cells of the key pickers: lists of key names fix which keys appear and in what
 * order, and `pick` finds a text for each. It tries the given tables from left to right, so a
 * language's own texts go before the general legends. The tables are built at load, and `turkishQ`
 * and `german` read `english`, which therefore has to be defined before them.
 */
import { getKeyLegendTable } from '.';
import type { KeycapLegendTable, KeyLegends } from './types';

/**
 * Splitting at any white space lets the lists below run over several lines. Without `trim`, a
 * space at either end would add an empty name.
 */
const names = (text: string): readonly string[] => text.trim().split(/\s+/);

// The key pickers show the keys in the order of these lists.
const characters = [
  ...[...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => `Key${letter}`),
  ...[...'1234567890'].map((digit) => `Digit${digit}`),
  ...names('Minus Equal BracketLeft'),
];
/**
 * With the 39 keys of `characters`, these 8 make the 47 basic cells.
 */
const punctuation = names('BracketRight Semicolon Quote Comma Period Slash Backslash Backquote');
/**
 * The same eight keys as in `punctuation`, in another order for the French pickers.
 */
const frenchPunctuation = names('BracketRight Backslash Semicolon Quote Backquote Comma Period Slash');

/**
 * `MetaRight` is not in this list; the German pickers add it themselves.
 */
const modifiers =
  names(`Escape Tab CapsLock Backspace Enter Space ControlLeft ControlRight ShiftLeft ShiftRight
  AltLeft AltRight MetaLeft`);
const navigation = names(`ContextMenu ArrowUp ArrowLeft ArrowDown ArrowRight PrintScreen ScrollLock Pause Home
  Insert End Delete PageUp PageDown F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Numpad0 Numpad1 Numpad2 Numpad3
  Numpad4 Numpad5 Numpad6 Numpad7 Numpad8 Numpad9`);
const operators = names('NumpadDivide NumpadDecimal NumpadMultiply NumpadAdd NumpadSubtract');
/**
 * The same five keys as in `operators`, ordered differently.
 */
const germanOperators = names('NumpadDivide NumpadMultiply NumpadSubtract NumpadAdd NumpadDecimal');

const basicKeys = [...characters, ...punctuation];
/**
 * 13 modifiers, 36 navigation keys, 5 operators and `NumLock` make 55 cells. The German list has
 * 56 because of `MetaRight`.
 */
const extendedKeys = [...modifiers, ...navigation, ...operators, 'NumLock'];
const germanExtendedKeys = [...modifiers, 'MetaRight', ...navigation, ...germanOperators, 'NumLock'];

/**
 * The first table that has the key wins, even if its text there is blank. A key found in no table
 * still gets a cell, with an empty text, so the result has as many entries as `keys` has different
 * names.
 */
const pick = (keys: readonly string[], ...legends: readonly KeyLegends[]): KeyLegends =>
  Object.fromEntries(
    keys.map((key) => [key, legends.find((table) => table[key] !== undefined)?.[key] ?? '']),
  );

/**
 * Letters aren't in the hand-written texts, so `KeyA` falls through to the one-line table and gets
 * 'A'. The extended keys use the two-line table instead, which gives `NumpadAdd` the text
 * 'Num\n+'.
 */
const english: KeycapLegendTable = {
  basic: pick(
    basicKeys,
    {
      Digit1: '1!',
      Digit2: '2@',
      Digit3: '3#',
      Digit4: '4$',
      Digit5: '5%',
      Digit6: '6^',
      Digit7: '7&',
      Digit8: '8*',
      Digit9: '9(',
      Digit0: '0)',
      Minus: '-_',
      Equal: '=+',
      BracketLeft: '[{',
      BracketRight: ']}',
      Semicolon: ':;',
      Quote: `'"`,
      Comma: ',<',
      Period: '.>',
      Slash: '/?',
      Backslash: '\\|',
      Backquote: '`~',
    },
    getKeyLegendTable('english'),
  ),
  extended: pick(extendedKeys, { PrintScreen: 'Prtsc' }, getKeyLegendTable('english', true)),
};

/**
 * Falls back to the English picker texts, not to the Turkish legend table: `Digit5` isn't listed
 * here and so shows '5%'.
 */
const turkishQ: KeycapLegendTable = {
  basic: pick(
    basicKeys,
    {
      KeyI: 'ı',
      Digit2: "2'",
      Digit3: '3^',
      Digit4: '4+',
      Digit6: '6&',
      Digit7: '7/',
      Digit8: '8(',
      Digit9: '9)',
      Digit0: '0=',
      Minus: '?*',
      Equal: '-_',
      BracketLeft: 'Ğ',
      BracketRight: 'Ü',
      Semicolon: 'Ş',
      Quote: 'i',
      Comma: 'Ö',
      Period: 'Ç',
      Slash: '. :',
      Backslash: ',;',
      Backquote: '"é',
    },
    english.basic,
  ),
  extended: pick(
    extendedKeys,
    {
      ControlLeft: 'Ctrl',
      ControlRight: 'Ctrl',
      ShiftLeft: 'Shift',
      ShiftRight: 'Shift',
      AltLeft: 'Alt',
      AltRight: 'AltGr',
      PrintScreen: 'PrtSc',
    },
    english.extended,
  ),
};

/**
 * Key names stand for positions on an English keyboard, so `KeyY` carries 'Z' and `KeyZ` carries
 * 'Y'. The extended keys fall back to the one-line German legends.
 */
const german: KeycapLegendTable = {
  basic: pick(
    basicKeys,
    {
      KeyY: 'Z',
      KeyZ: 'Y',
      Digit2: '2"',
      Digit3: '3§',
      Digit6: '6&',
      Digit7: '7/',
      Digit8: '8(',
      Digit9: '9)',
      Digit0: '0=',
      Minus: 'ß?',
      Equal: '´`',
      BracketLeft: 'Ü',
      BracketRight: '+*',
      Semicolon: 'Ö',
      Quote: 'Ä',
      Comma: ',;',
      Period: '.:',
      Slash: '-_',
      Backslash: "#'",
      Backquote: '^°',
    },
    english.basic,
  ),
  extended: pick(
    germanExtendedKeys,
    { CapsLock: 'Caps', Backspace: '←', Enter: '↵', Space: '␣', MetaRight: 'Meta' },
    getKeyLegendTable('german'),
  ),
};

const germanB: KeycapLegendTable = {
  basic: pick([...basicKeys, 'IntlRo', 'IntlBackslash'], { Digit1: '1!' }, getKeyLegendTable('germanB')),
  extended: pick(germanExtendedKeys, getKeyLegendTable('germanB')),
};

/**
 * Both halves use two-line legends. `KanaMode`, `Convert`, `NonConvert` and `NumpadEnter` bring
 * the extended cells from 55 to 59.
 */
const japanese: KeycapLegendTable = {
  basic: pick([...basicKeys, 'IntlBackslash', 'IntlRo', 'IntlYen'], getKeyLegendTable('japanese', true)),
  extended: pick(
    [
      ...modifiers,
      ...navigation,
      ...operators,
      'NumpadEnter',
      'NumLock',
      'KanaMode',
      'Convert',
      'NonConvert',
    ],
    getKeyLegendTable('japanese', true),
  ),
};

/**
 * Has no texts of its own, so a changed two-line legend of the language shows up directly in the
 * picker.
 */
const azerty = (language: string): KeycapLegendTable => ({
  basic: pick([...characters, ...frenchPunctuation], getKeyLegendTable(language, true)),
  extended: pick(extendedKeys, getKeyLegendTable(language, true)),
});

/**
 * English is left out because it is the fallback. `frenchQ`, `frenchA` and `Russian` have no entry
 * either and get the English cells.
 */
const tables = new Map(
  Object.entries({
    turkishQ,
    german,
    germanB,
    japanese,
    french: azerty('french'),
    frenchW: azerty('frenchW'),
  }),
);

/** Returns the legends for the key pickers, in English if the language has no table here. */
export const getKeycapLegendTable = (language: string): KeycapLegendTable => tables.get(language) ?? english;

/** For the mouse pages' key pickers. Has only keys with a one-byte HID code: combinations store one byte per key. */
export const BasicCharacterLabels = english.basic;
/**
 * Shares its key list with the English picker, so a key added to `extendedKeys` appears here as
 * well and must have a one-byte code.
 */
export const ExtendedCharacterLabels = english.extended;
