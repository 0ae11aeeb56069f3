/**
 * Converts colours between packed 24-bit numbers, separate channels from 0 to 255, hex texts,
 * 16-bit screen words, and hue with saturation and value. The packed number, with red in the
 * highest byte, is the common form: several conversions first split it with `numToRgb`. The
 * functions keep no state.
 */
export interface Rgb {
  r: number;
  g: number;
  b: number;
}

/** Hue in degrees, saturation and value from 0 to 1. */
export interface Hsv {
  h: number;
  s: number;
  v: number;
}

export const numToRgb = (colour: number): Rgb => ({
  r: (colour >> 16) & 255,
  g: (colour >> 8) & 255,
  b: colour & 255,
});

/**
 * Channels aren't limited to 255: a green of 256 would set the lowest bit of red.
 */
export const rgbToNum = (r: number, g: number, b: number): number => (r << 16) | (g << 8) | b;

/** @public */
export const u8ToHex = (value: number): string =>
  Math.min(value, 255).toString(16).padStart(2, '0').toUpperCase();

export const rgbToHex = (r: number, g: number, b: number): string => u8ToHex(r) + u8ToHex(g) + u8ToHex(b);

export const numToHex = (colour: number): string => {
  const { r, g, b } = numToRgb(colour);
  return rgbToHex(r, g, b);
};

/**
 * The padding matters for dark colours: 255 becomes "#0000ff", not "#ff".
 */
export const numToUiColor = (colour: number): string => `#${colour.toString(16).padStart(6, '0')}`;

/** Reads "#rrggbb". Returns NaN for "none". */
export const uiColorToNum = (colour: string): number => Number.parseInt(colour.slice(1), 16);

/**
 * Keeps the upper 5, 6 and 5 bits of the channels, so pure green gives 63 << 5 = 2016.
 */
export const numToRgb565Num = (colour: number): number => {
  const { r, g, b } = numToRgb(colour);
  return ((r >> 3) << 11) | ((g >> 2) << 5) | (b >> 3);
};

/** Reads "f80" or "ff8800", without "#". Digits for the opacity are ignored. */
export const hexToRgb = (text: string): Rgb => {
  const digits = text.length === 3 || text.length === 4 ? text.replace(/./gs, '$&$&') : text;
  // Takes only leading hex digits, as `parseInt` alone would accept a space or a sign: " 3" gives
  // 0, "1g" gives 1.
  const channel = (at: number) =>
    Number.parseInt(/^[\da-f]+/i.exec(digits.slice(at, at + 2))?.[0] ?? '0', 16);
  return { r: channel(0), g: channel(2), b: channel(4) };
};

export const hsvToRgb = (h: number, s: number, v: number): Rgb => {
  const whole = Math.trunc(h / 60);
  const fraction = h / 60 - whole;
  const p = v * (1 - s);
  const q = v * (1 - fraction * s);
  const t = v * (1 - (1 - fraction) * s);
  const sectors: readonly (readonly [number, number, number])[] = [
    [v, t, p],
    [q, v, p],
    [p, v, t],
    [p, q, v],
    [t, p, v],
    [v, p, q],
  ];
  // The remainder turns hue 360 into sector 0, red. Hue 210 at full saturation and value is sector
  // 3 with fraction 0.5: 0, 0.5, 1, hence 0, 128, 255.
  const [r, g, b] = sectors[whole % 6] ?? [v, v, v];
  return { r: Math.round(r * 255), g: Math.round(g * 255), b: Math.round(b * 255) };
};

/** @public */
export const rgbToHsv = (red: number, green: number, blue: number): Hsv => {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const max = Math.max(r, g, b);
  const d = max - Math.min(r, g, b);
  const s = max === 0 ? 0 : d / max;
  // Greys have no hue; returning here also avoids dividing by zero below.
  if (d === 0) return { h: 0, s, v: max };
  // With more blue than green the quotient is negative; adding 6 keeps the hue between 300 and
  // 360.
  if (r === max) return { h: ((g - b) / d + (g < b ? 6 : 0)) * 60, s, v: max };
  if (g === max) return { h: ((b - r) / d + 2) * 60, s, v: max };
  return { h: ((r - g) / d + 4) * 60, s, v: max };
};

export const rgbNumToHsv = (colour: number): Hsv => {
  const { r, g, b } = numToRgb(colour);
  return rgbToHsv(r, g, b);
};
