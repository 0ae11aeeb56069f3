import { hexToRgb, numToRgb, numToUiColor } from '#keys/colour';

/** 0xRRGGBB as "#rrggbb". */
export const colorIntToHex = (colour: number): string => numToUiColor(colour & 0xffffff);

/** The colour, a number or "#rrggbb", with an opacity. */
export function colorToRgba(colour: number | string, alpha: number): string {
  const { r, g, b } = typeof colour === 'number' ? numToRgb(colour) : hexToRgb(colour.slice(1));
  return `rgba(${r},${g},${b},${alpha})`;
}

/** Whether dark signs can be read better on the colour than white ones. */
export function isBright(colour: number): boolean {
  const { r, g, b } = numToRgb(colour);
  // Squares come close to what the light of a screen does with the numbers.
  return 0.21 * r ** 2 + 0.72 * g ** 2 + 0.07 * b ** 2 > 0.35 * 255 ** 2;
}
