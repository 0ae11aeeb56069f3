import { sleep } from '#base/waiting';
import { languageCodeToDisplayName } from '#i18n/codes';
import { commonFiles, type FontFile, filesOfLanguage, simplifiedChinese, urlOf } from './fontFiles';

const family = 'Source Han Sans SC';
const anyWeight = '100 900';

/** Every name under which pages ask for the interface's family, a file's weight, and the weights it stands for. */
const names = [
  [family, 400, '100 400'],
  // Bold texts take the medium file, not a smeared one.
  [family, 500, '500 900'],
  [`${family}-Regular`, 400, anyWeight],
  [`${family}-Medium`, 500, anyWeight],
] as const;

/** Those of the Chinese font, which the widgets are drawn for. An Arabic line would be half as high again. */
const lineMetrics = { ascentOverride: '116%', descentOverride: '28.8%', lineGapOverride: '0%' };

const faces = new Map<FontFile, FontFace[]>();

/** Of the faces that have a character, browsers take the one added last. They load none before it is needed. */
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

/** The fonts of the language before stay behind the new ones: its texts show until the new table is there. */
export function chooseFonts(languageCode: string): void {
  if (languageCode === chosenFor) return;
  if (chosenFor === undefined) for (const file of [simplifiedChinese, ...commonFiles]) prefer(file);
  for (const file of filesOfLanguage(languageCode)) prefer(file);
  chosenFor = languageCode;
}

const patience = 1500;

/**
 * Widgets fit their texts to what they measure, so the first of them waits for the fonts of the language, and none has
 * to be fitted twice. On a slow line it waits no longer than a while: the Chinese ones are large, and Chinese
 * characters are equally wide in every font.
 */
export async function loadFonts(languageCode = 'cn'): Promise<void> {
  chooseFonts(languageCode);
  // Only the one name that templates are drawn in: every further one costs a third of a second to unpack.
  const loaded = ['400', '500'].map((weight) =>
    document.fonts.load(`${weight} 16px "${family}"`, `Aa0${languageCodeToDisplayName(languageCode)}`),
  );
  await Promise.race([Promise.allSettled(loaded), sleep(patience)]);
}
