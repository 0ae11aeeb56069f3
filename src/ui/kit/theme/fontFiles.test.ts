import { readFileSync } from 'node:fs';
import { brotliDecompressSync } from 'node:zlib';
import { expect, it } from 'vitest';
import { languageCodes, languageCodeToDisplayName } from '#i18n/codes';
import { loadLanguagePack } from '#i18n/loader';
import { commonFiles, type FontFile, filesOfLanguage, urlOf } from './fontFiles';

type Range = readonly [first: number, last: number];

/** Reads the "cmap" table of a WOFF2 file, which lists the characters that the font has. */
function characterMap(font: Buffer): Buffer {
  let at = 48;
  const readLength = (high = 0): number => {
    const byte = font.readUInt8(at++);
    return byte & 0x80 ? readLength((high + (byte & 0x7f)) * 128) : high + byte;
  };
  let [offset, start] = [0, 0];
  for (let table = 0; table < font.readUInt16BE(12); table++) {
    const flags = font.readUInt8(at++);
    const tag = flags & 0x3f;
    if (tag === 0) start = offset;
    if (tag === 0x3f) at += 4;
    const length = readLength();
    // The outlines (tags 10 and 11) are stored transformed, with a second length.
    offset += flags === 10 || flags === 11 ? readLength() : length;
  }
  return brotliDecompressSync(font.subarray(at, at + font.readUInt32BE(20))).subarray(start);
}

/** Reads the ranges of characters from the first subtable, which has format 4 in all these fonts. */
function glyphRanges(font: Buffer): Range[] {
  const map = characterMap(font);
  const table = map.subarray(map.readUInt32BE(8));
  expect(table.readUInt16BE(0)).toBe(4);
  const size = table.readUInt16BE(6);
  return Array.from({ length: size / 2 }, (_, index) => [
    table.readUInt16BE(16 + size + 2 * index),
    table.readUInt16BE(14 + 2 * index),
  ]);
}

function drawnBy(file: FontFile, weight: 400 | 500): (code: number) => boolean {
  const glyphs = glyphRanges(readFileSync(`.${urlOf(file, weight)}`));
  const offered = file[2].split(',').map((range): Range => {
    const [first = '', last = first] = range.slice(2).split('-');
    return [Number.parseInt(first, 16), Number.parseInt(last, 16)];
  });
  return (code) =>
    [offered, glyphs].every((ranges) => ranges.some(([first, last]) => code >= first && code <= last));
}

const everywhere = `←↑→↓▲▼${languageCodes.map(languageCodeToDisplayName).join('')}`;
/** Characters that need no font: emoji come from the system, and direction marks are invisible. */
const undrawn = /\n|\p{Bidi_Control}|\p{Extended_Pictographic}\ufe0f/gu;

it.each(languageCodes)('the fonts of %s have all its characters, without those of another', async (code) => {
  const texts = everywhere + Object.values(await loadLanguagePack(code)).join('');
  const characters = [...new Set(texts.replace(undrawn, ''))];
  for (const weight of [400, 500] as const) {
    const files = [...commonFiles, ...filesOfLanguage(code)].map((file) => drawnBy(file, weight));
    expect(characters.filter((character) => !files.some((has) => has(character.charCodeAt(0))))).toEqual([]);
  }
});
