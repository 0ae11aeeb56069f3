import dotRegular from '@fontsource/noto-sans-sc/files/noto-sans-sc-90-400-normal.woff2?url';
import dotMedium from '@fontsource/noto-sans-sc/files/noto-sans-sc-90-500-normal.woff2?url';
import leftRegular from '@fontsource/noto-sans-sc/files/noto-sans-sc-105-400-normal.woff2?url';
import leftMedium from '@fontsource/noto-sans-sc/files/noto-sans-sc-105-500-normal.woff2?url';
import rightRegular from '@fontsource/noto-sans-sc/files/noto-sans-sc-109-400-normal.woff2?url';
import rightMedium from '@fontsource/noto-sans-sc/files/noto-sans-sc-109-500-normal.woff2?url';
import hanRegular from '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-400-normal.woff2?url';
import hanMedium from '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-500-normal.woff2?url';
import cyrillicRegular from '@fontsource/noto-sans-sc/files/noto-sans-sc-cyrillic-400-normal.woff2?url';
import cyrillicMedium from '@fontsource/noto-sans-sc/files/noto-sans-sc-cyrillic-500-normal.woff2?url';
import latinRegular from '@fontsource/noto-sans-sc/files/noto-sans-sc-latin-400-normal.woff2?url';
import latinMedium from '@fontsource/noto-sans-sc/files/noto-sans-sc-latin-500-normal.woff2?url';
import latinExtRegular from '@fontsource/noto-sans-sc/files/noto-sans-sc-latin-ext-400-normal.woff2?url';
import latinExtMedium from '@fontsource/noto-sans-sc/files/noto-sans-sc-latin-ext-500-normal.woff2?url';
import vietnameseRegular from '@fontsource/noto-sans-sc/files/noto-sans-sc-vietnamese-400-normal.woff2?url';
import vietnameseMedium from '@fontsource/noto-sans-sc/files/noto-sans-sc-vietnamese-500-normal.woff2?url';

/** Address of the regular and of the medium file, and the characters that make the browser load them. */
const files: readonly (readonly [regular: string, medium: string, characters: string])[] = [
  [hanRegular, hanMedium, 'U+2150-218F,U+2194-2211,U+2216-22C4,U+22C6-FEFE,U+FF00-FFFC,U+20000-2FFFF'],
  // Signs on key caps that the large file lacks.
  [leftRegular, leftMedium, 'U+2190'],
  [rightRegular, rightMedium, 'U+2192'],
  [dotRegular, dotMedium, 'U+22C5'],
  [
    vietnameseRegular,
    vietnameseMedium,
    'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+0303,U+0309,U+0323,U+1EA0-1EF9,U+20AB',
  ],
  [cyrillicRegular, cyrillicMedium, 'U+0400-045F,U+0490-0491,U+04B0-04B1,U+2116'],
  [
    latinExtRegular,
    latinExtMedium,
    'U+0100-0101,U+0104-010F,U+0112-0127,U+012A-0130,U+0132-0151,U+0154-0167,U+016A-019F,U+1E00-1E9F,U+20A0-20AA,U+20AD-20C0',
  ],
  [
    latinRegular,
    latinMedium,
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  ],
];

const family = 'Source Han Sans SC';
const anyWeight = '100 900';

/** Every name under which pages ask for the interface's family, and the weights that its two files stand for. */
const names: Readonly<Record<string, readonly [regular: string | undefined, medium: string | undefined]>> = {
  // Bold texts take the medium file, not a smeared one.
  [family]: ['100 400', '500 900'],
  'Source Han Sans SC-Regular': [anyWeight, undefined],
  'Source Han Sans SC-Medium': [undefined, anyWeight],
  'SourceHanSansSC-Regular-2': [anyWeight, undefined],
  'SourceHanSansSC-Medium-2': [undefined, anyWeight],
};

const patience = 1500;

/**
 * Widgets centre their texts once, from what they measure when they are built, so the first of them waits for the
 * fonts that the characters of the sample are in: the Chinese ones are large. On a slow line it waits no longer than
 * a while: Chinese characters are equally wide in every font.
 */
export async function loadFonts(sample = '中'): Promise<void> {
  for (const [name, weights] of Object.entries(names)) {
    for (const [regular, medium, unicodeRange] of files) {
      for (const [index, file] of [regular, medium].entries()) {
        const weight = weights[index];
        if (weight) document.fonts.add(new FontFace(name, `url(${file})`, { weight, unicodeRange }));
      }
    }
  }
  // Only the one name that templates are drawn in: every further one costs a third of a second to unpack.
  const loaded = ['400', '500'].map((weight) =>
    document.fonts.load(`${weight} 16px "${family}"`, `Aa0${sample}`),
  );
  const givenUp = new Promise((resolve) => setTimeout(resolve, patience));
  await Promise.race([Promise.allSettled(loaded), givenUp]);
}
