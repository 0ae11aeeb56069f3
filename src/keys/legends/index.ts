/*
 * Derives the one-line and two-line legends of each language from the English tables and looks
 * them up by language name. The tables are built once at load, so callers share the same objects.
 */
import { english, isNumpadKey, without, withTextsOfCopies } from './english';
import { french, frenchA, frenchQ, frenchW } from './languages/french';
import { german, germanB } from './languages/german';
import { japanese } from './languages/japanese';
import { russian } from './languages/russian';
import { turkishQ } from './languages/turkish';
import type { KeyboardLanguage, KeyLegends, LegendDifferences, LegendTables } from './types';

export { DefaultKeyLegends, DefaultKeyLegendsTwoLine } from './english';
export type { KeyboardLanguage, KeyLegends } from './types';

/**
 * The result has exactly the keys of `legends`, so a language's text for a key outside the English
 * table is dropped here.
 */
const mapTexts = (legends: KeyLegends, text: (key: string, english: string) => string): KeyLegends =>
  Object.fromEntries(Object.entries(legends).map(([key, value]) => [key, text(key, value)]));

const buildTables = (language: LegendDifferences): LegendTables => {
  const { numpad, breakLine, lacks = [], lacksOnTwoLines = [] } = language;

  const oneLine = mapTexts(without(english.oneLine, lacks), (key, text) => {
    // 'Num7' becomes '7'. `NumLock` is included, so 'NumLk' would become 'Lk' unless the language
    // has its own text.
    const bare = numpad === 'bare' && isNumpadKey(key) ? text.replace('Num', '') : text;
    return language.oneLine[key] ?? bare;
  });

  // Must come after `oneLine`, whose texts it reads.
  const twoLine = mapTexts(without(english.twoLine, [...lacks, ...lacksOnTwoLines]), (key, text) => {
    const single = oneLine[key] ?? '';
    const own = language.twoLine[key];
    if (own !== undefined) return own;
    if (isNumpadKey(key)) return numpad ? single : text;
    // An unchanged legend keeps the English line break, as in 'Back\nSpace'.
    if (single === english.oneLine[key]) return text;
    return breakLine?.(single, key) ?? single;
  });

  // Second keys come last, so that they take the language's final texts.
  return { oneLine: withTextsOfCopies(oneLine), twoLine: withTextsOfCopies(twoLine) };
};

/**
 * A `Map` finds no inherited names such as 'constructor', which would turn up in a plain object.
 */
const tables = new Map<string, LegendTables>(
  Object.entries({
    english,
    turkishQ: buildTables(turkishQ),
    french: buildTables(french),
    frenchQ: buildTables(frenchQ),
    german: buildTables(german),
    germanB: buildTables(germanB),
    frenchW: buildTables(frenchW),
    frenchA: buildTables(frenchA),
    japanese: buildTables(japanese),
    Russian: buildTables(russian),
  } satisfies Record<KeyboardLanguage, LegendTables>),
);

export const getKeyLegendTable = (language = 'english', twoLine = false): KeyLegends =>
  (tables.get(language) ?? english)[twoLine ? 'twoLine' : 'oneLine'];
