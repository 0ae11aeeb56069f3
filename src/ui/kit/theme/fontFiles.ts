const urls = import.meta.glob<string>(
  [
    '/node_modules/@fontsource/noto-sans/files/*-{latin,latin-ext,cyrillic,vietnamese}-{400,500}-normal.woff2',
    '/node_modules/@fontsource/noto-sans-arabic/files/*-arabic-{400,500}-normal.woff2',
    '/node_modules/@fontsource/noto-sans-jp/files/*-japanese-{400,500}-normal.woff2',
    '/node_modules/@fontsource/noto-sans-kr/files/*-{korean,117,118}-{400,500}-normal.woff2',
    '/node_modules/@fontsource/noto-sans-sc/files/*-{simplified,latin,87,102,104,105,106,109,113,117,118,119}-{400,500}-normal.woff2',
    '/node_modules/@fontsource/noto-sans-tc/files/*-{traditional,46,115,118,119}-{400,500}-normal.woff2',
  ],
  { eager: true, query: '?url', import: 'default' },
);

/** A part of a font package, and the characters that make the browser load it. */
export type FontFile = readonly [font: string, part: string, unicodeRange: string];

export const urlOf = ([font, part]: FontFile, weight: 400 | 500): string | undefined =>
  urls[`/node_modules/@fontsource/${font}/files/${font}-${part}-${weight}-normal.woff2`];

const only = (characters: string) =>
  [...characters].map((character) => `U+${character.charCodeAt(0).toString(16)}`).join();

const han = 'U+3000-9FFF,U+F900-FAFF,U+FE10-FE6F,U+FF00-FFEF';

/** More than 1 MB. Also used as the last fallback in all languages, for symbols and for Chinese texts of users. */
export const simplifiedChinese: FontFile = [
  'noto-sans-sc',
  'chinese-simplified',
  `U+2150-218F,U+2194-2211,U+2216-22C4,U+22C6-2FFF,${han},U+20000-2FFFF`,
];

const latin: FontFile = [
  'noto-sans',
  'latin',
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2212,U+2215,U+FEFF,U+FFFD',
];

/** In Chinese and Japanese texts, these marks are as wide as a character. */
const wideMarks: FontFile = ['noto-sans-sc', 'latin', only('—‘’“”…')];

/** Small files that any language may need. If several have a character, the last one draws it. */
export const commonFiles: readonly FontFile[] = [
  // These Chinese and Korean parts draw symbols and language names, which would otherwise load a large file.
  ['noto-sans-sc', '87', only('✓')],
  ['noto-sans-sc', '102', only('▲')],
  ['noto-sans-sc', '104', only('↓')],
  ['noto-sans-sc', '105', only('←▼')],
  ['noto-sans-sc', '106', only('↑')],
  ['noto-sans-sc', '109', only('→體語')],
  ['noto-sans-sc', '113', only('繁')],
  ['noto-sans-sc', '117', only('简')],
  ['noto-sans-sc', '118', only('（）文体本')],
  ['noto-sans-sc', '119', only('：中日')],
  ['noto-sans-kr', '117', only('국')],
  ['noto-sans-kr', '118', only('한어')],
  ['noto-sans-arabic', 'arabic', 'U+0600-06FF,U+0750-077F,U+200C-200D,U+FB50-FDFF,U+FE70-FEFC'],
  ['noto-sans', 'cyrillic', 'U+0400-045F,U+0490-0491,U+04B0-04B1,U+2116'],
  ['noto-sans', 'latin-ext', 'U+0100-02BA,U+1E00-1E9F,U+20A0-20C0'],
  [
    'noto-sans',
    'vietnamese',
    'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+0303,U+0309,U+0323,U+1EA0-1EF9,U+20AB',
  ],
  latin,
];

const ownFiles: Readonly<Record<string, readonly FontFile[]>> = {
  cn: [simplifiedChinese, wideMarks],
  tw: [
    ['noto-sans-tc', 'chinese-traditional', han],
    // Characters that are missing in the large file above.
    ['noto-sans-tc', '46', only('糍')],
    ['noto-sans-tc', '115', only('；')],
    ['noto-sans-tc', '118', only('（）！？')],
    ['noto-sans-tc', '119', only('：，')],
    wideMarks,
  ],
  jp: [['noto-sans-jp', 'japanese', han], wideMarks],
  kr: [['noto-sans-kr', 'korean', 'U+3130-318F,U+AC00-D7AF'], latin],
};

/** Files that take priority in a language: many characters look different in Chinese, Japanese and Korean. */
export const filesOfLanguage = (languageCode: string): readonly FontFile[] =>
  ownFiles[languageCode] ?? [latin];
