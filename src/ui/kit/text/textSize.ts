/** Window widths at which widgets step down a size. */
export const narrowWindow = 1280;
export const mediumWindow = 1440;

const fullSizeLanguages: ReadonlySet<string> = new Set(['cn', 'jp', 'kr']);

/** These scripts say much in little width; texts in other languages are drawn smaller to fit the same places. */
export const isFullSizeLanguage = (languageCode: string) => fullSizeLanguages.has(languageCode);

export const shrunkTextShare = 0.8;

/** The scale of running text: down with the window, and one step lower in wide-running languages. */
export function textScale(languageCode: string, windowWidth: number): number {
  const steps = isFullSizeLanguage(languageCode) ? [0.8, 0.9, 1] : [0.7, 0.8, 0.9];
  return steps[windowWidth <= narrowWindow ? 0 : windowWidth <= mediumWindow ? 1 : 2]!;
}
