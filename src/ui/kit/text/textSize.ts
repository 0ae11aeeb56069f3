/** Window widths in pixels: at these and below, widgets get smaller. */
export const narrowWindow = 1280;
export const mediumWindow = 1440;

const fullSizeLanguages: ReadonlySet<string> = new Set(['cn', 'jp', 'kr']);

/** Whether texts are drawn at full size. In other languages they are smaller, because most need more space. */
export const isFullSizeLanguage = (languageCode: string) => fullSizeLanguages.has(languageCode);

export const shrunkTextShare = 0.8;

/** Scale of texts: smaller in narrow windows, and one step smaller unless `isFullSizeLanguage`. */
export function textScale(languageCode: string, windowWidth: number): number {
  const steps = isFullSizeLanguage(languageCode) ? [0.8, 0.9, 1] : [0.7, 0.8, 0.9];
  return steps[windowWidth <= narrowWindow ? 0 : windowWidth <= mediumWindow ? 1 : 2]!;
}
