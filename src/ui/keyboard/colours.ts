import { hexToRgb, numToRgb, numToUiColor } from '../../keys/colour';

/** 0xRRGGBB as "#rrggbb". */
export const colorIntToHex = (colour: number): string => numToUiColor(colour & 0xffffff);

/** The colour, a number or "#rrggbb", with an opacity. */
export function colorToRgba(colour: number | string, alpha: number): string {
  const { r, g, b } = typeof colour === 'number' ? numToRgb(colour) : hexToRgb(colour.slice(1));
  return `rgba(${r},${g},${b},${alpha})`;
}
