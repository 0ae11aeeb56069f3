import { sleep } from '#base/waiting';
import { languageCodeToDisplayName } from '#i18n/codes';
import { commonFiles, type FontFile, filesOfLanguage, simplifiedChinese, urlOf } from './fontFiles';

const family = 'Source Han Sans SC';
const anyWeight = '100 900';

/** Names under which pages use the font, the weight of the file, and the CSS weights that use this file. */
const names = [
  [family, 400, '100 400'],
  // Bold texts use the medium file: otherwise, the browser would thicken the letters itself.
  [family, 500, '500 900'],
  [`${family}-Regular`, 400, anyWeight],
  [`${family}-Medium`, 500, anyWeight],
] as const;

/** Line metrics of the Chinese font, which widgets are designed for. Arabic lines would otherwise be 46 % higher. */
const lineMetrics = { ascentOverride: '116%', descentOverride: '28.8%', lineGapOverride: '0%' };

const faces = new Map<FontFile, FontFace[]>();

/** Adds the file's fonts last, because browsers use the last one that has a character. They load only when needed. */
function prefer(file: FontFile): void {
  const [, , unicodeRange] = file;
  const ofFile =
    faces.get(file) ??
    names.map(
      ([name, drawn, weight]) =>
        new FontFace(name, `url(${urlOf(file, drawn)})`, { weight, unicodeRange, ...lineMetrics }),
    );
  faces.set(file, ofFile);
  for (const face of ofFile) {
    document.fonts.delete(face);
    document.fonts.add(face);
  }
}

let chosenFor: string | undefined;

/** The fonts of the previous language stay as a fallback: its texts are shown until the new ones have loaded. */
export function chooseFonts(languageCode: string): void {
  if (languageCode === chosenFor) return;
  if (chosenFor === undefined) for (const file of [simplifiedChinese, ...commonFiles]) prefer(file);
  for (const file of filesOfLanguage(languageCode)) prefer(file);
  chosenFor = languageCode;
}

const patience = 1500;

/**
 * Waits for the fonts of the language before the first widgets are drawn: they measure their texts, and would have to
 * do it again. The wait is limited: Chinese fonts are large, but Chinese characters are equally wide in all fonts.
 */
export async function loadFonts(languageCode = 'cn'): Promise<void> {
  chooseFonts(languageCode);
  // Load only the family name that templates use: unpacking takes a third of a second for each name.
  const loaded = ['400', '500'].map((weight) =>
    document.fonts.load(`${weight} 16px "${family}"`, `Aa0${languageCodeToDisplayName(languageCode)}`),
  );
  await Promise.race([Promise.allSettled(loaded), sleep(patience)]);
}
