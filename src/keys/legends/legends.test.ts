/*
 * Pins the finished legend tables and picker cells by their sizes and by sample texts. The sizes
 * reveal keys that were gained or lost, while the samples cover the different ways in which a text
 * is derived. Adding a key to the key table or to a list can therefore change several numbers here
 * at once.
 */
import { describe, expect, it } from 'vitest';
import { htmlCodeMapHIDCode } from '../keyTable';
import { DefaultKeyLegends, DefaultKeyLegendsTwoLine, getKeyLegendTable } from '.';
import { BasicCharacterLabels, ExtendedCharacterLabels, getKeycapLegendTable } from './keycaps';

const size = (table: object) => Object.keys(table).length;

describe('legends', () => {
  // The columns are the number of keys on one line and on two lines. They differ for Japanese,
  // where four keys have legends on one line only.
  it.each([
    ['english', 207, 207],
    ['turkishQ', 203, 203],
    ['french', 206, 206],
    ['frenchQ', 206, 206],
    ['german', 207, 207],
    ['germanB', 207, 207],
    ['frenchW', 206, 206],
    ['frenchA', 206, 206],
    ['japanese', 207, 203],
    ['Russian', 206, 206],
  ])('%s', (language, oneLine, twoLine) => {
    expect(size(getKeyLegendTable(language))).toBe(oneLine);
    expect(size(getKeyLegendTable(language, true))).toBe(twoLine);
    // `toBe` compares identity: repeated calls must return the same object, not an equal copy.
    expect(getKeyLegendTable(language, true)).toBe(getKeyLegendTable(language, true));
    for (const text of Object.values(getKeyLegendTable(language))) expect(text).not.toContain('\n');
    for (const text of Object.values(getKeyLegendTable(language, true))) {
      // One line break gives two parts, so this allows at most one break.
      expect(text.split('\n').length).toBeLessThan(3);
    }
  });

  it('falls back to English for any other text', () => {
    // Language names are case-sensitive; the table is called 'Russian'.
    expect(getKeyLegendTable('russian')).toBe(getKeyLegendTable());
    // Plain objects inherit a property of this name, so a lookup in one would not fall back.
    expect(getKeyLegendTable('constructor', true)).toBe(getKeyLegendTable('english', true));
    // The `english` table leaves out 8 of these keys on one line, 215 - 8 = 207, and 5 on two
    // lines, 212 - 5 = 207.
    expect(size(DefaultKeyLegends)).toBe(215);
    expect(size(DefaultKeyLegendsTwoLine)).toBe(212);
    expect(DefaultKeyLegends['Powersave']).toBe('PwrSave');
  });

  // An undefined text means that the table lacks the key. `BracketRight_index1` differs from
  // `BracketRight` in French because it has its own English entry and so isn't treated as a copy.
  it.each([
    ['english', 'Powersave', '', 'PwrSave'],
    ['english', 'NumpadComma', 'Num,', 'Num\n.'],
    ['english', 'IntlRo', '#', '#'],
    ['turkishQ', 'NumLock', 'NumLk', 'NumLk'],
    ['turkishQ', 'KeyB_index1', undefined, undefined],
    ['french', 'BracketRight', '£ $', '$\n£'],
    ['french', 'BracketRight_index1', '£ $', '£\n$'],
    ['french', 'End', 'Fin', 'End'],
    ['frenchQ', 'ShiftLeft', 'Maj G', 'Maj\nG'],
    ['frenchQ', 'Digit3', '" 3', '"\n3'],
    ['frenchW', 'NumpadEnter', 'NumEnt', 'Entrée\nNum'],
    ['frenchA', 'Numpad0', 'Num0', 'Num0'],
    ['frenchA', 'Digit1', '1!>', '1!>'],
    ['german', 'Numpad7', '7', '7'],
    ['german', 'PageUp_index1', 'Bild↑', 'Bild\n↑'],
    ['german', 'Cut', 'Ausschnei', 'Ausschn.'],
    ['germanB', 'Equal', '´  `', '´  `'],
    ['germanB', 'CapsLock', 'Caps', 'Caps\nLock'],
    ['japanese', 'Lang1', '英数', undefined],
    ['japanese', 'IntlRo', ']', ']'],
    ['japanese', 'R_IntlBackslash', '\\', '\\'],
    ['japanese', 'Numpad0', '0', '0'],
    ['japanese', 'NumpadEnter', 'NumEnt', 'Num\nEnt'],
    ['Russian', 'KeyZ', 'Zя', 'Z\nя'],
    ['Russian', 'BracketLeft', '[{Х', '[{\nХ'],
  ])('%s %s', (language, key, oneLine, twoLine) => {
    expect(getKeyLegendTable(language)[key]).toBe(oneLine);
    expect(getKeyLegendTable(language, true)[key]).toBe(twoLine);
  });
});

describe('cells of the key pickers', () => {
  // The numbers are the cells in the basic and the extended part. `frenchA` has no picker table,
  // so its row checks the English fallback; its empty object matches any texts.
  it.each([
    ['english', 47, 55, { Digit2: '2@' }, { PrintScreen: 'Prtsc', NumpadAdd: 'Num\n+' }],
    ['turkishQ', 47, 55, { Minus: '?*', Slash: '. :' }, { AltRight: 'AltGr', PrintScreen: 'PrtSc' }],
    ['german', 47, 56, { KeyZ: 'Y', Minus: 'ß?' }, { MetaRight: 'Meta', NumpadDecimal: ',', Space: '␣' }],
    ['germanB', 49, 56, { KeyM: 'M µ', Digit9: '9 )]' }, { ControlLeft: 'Strg', NumpadDivide: 'Num/' }],
    ['japanese', 50, 59, { Digit1: '1', IntlRo: ']' }, { PageUp: 'Page\nUp', NonConvert: '無変換' }],
    ['french', 47, 55, { KeyM: ',?', Minus: '°\n)' }, { Escape: 'Échap', PageDown: 'PgSv' }],
    ['frenchW', 47, 55, { Digit1: '&\n1', Slash: '!\n§' }, { NumpadDecimal: 'Num\n,', End: 'Fin' }],
    ['frenchA', 47, 55, { KeyA: 'A' }, {}],
  ])('%s', (language, basicSize, extendedSize, basicTexts, extendedTexts) => {
    const { basic, extended } = getKeycapLegendTable(language);
    expect([size(basic), size(extended)]).toEqual([basicSize, extendedSize]);
    // Compares the listed keys only; the other cells may hold any text.
    expect(basic).toMatchObject(basicTexts);
    expect(extended).toMatchObject(extendedTexts);
    // An empty text is what `pick` gives a key that it finds in none of its tables.
    expect(Object.values({ ...basic, ...extended })).not.toContain('');
  });

  it('offers only keys with a usage of one byte', () => {
    const keys = Object.keys({ ...BasicCharacterLabels, ...ExtendedCharacterLabels });
    // 47 basic and 55 extended keys add up to 102 only if no key is in both parts.
    expect(keys).toHaveLength(102);
    for (const key of keys) expect(htmlCodeMapHIDCode(key)).toBeLessThanOrEqual(255);
  });
});
