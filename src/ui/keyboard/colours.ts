import { hexToRgb, numToRgb, numToUiColor } from '#keys/colour';

/** 0xRRGGBB as "#rrggbb". */
export const colorIntToHex = (colour: number): string => numToUiColor(colour & 0xffffff);

/** Takes 0xRRGGBB or "#rrggbb", and an opacity from 0 to 1. */
export function colorToRgba(colour: number | string, alpha: number): string {
  const { r, g, b } = typeof colour === 'number' ? numToRgb(colour) : hexToRgb(colour.slice(1));
  return `rgba(${r},${g},${b},${alpha})`;
}

/** Whether dark text is easier to read on the colour than white text. */
export function isBright(colour: number): boolean {
  const { r, g, b } = numToRgb(colour);
  // Squaring the values approximates the gamma curve of screens.
  return 0.21 * r ** 2 + 0.72 * g ** 2 + 0.07 * b ** 2 > 0.35 * 255 ** 2;
}
