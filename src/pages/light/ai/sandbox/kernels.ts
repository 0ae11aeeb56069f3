import { abs, ceil, floor, hold, max, min, PI, round, sin } from './arithmetic';
import type { CanvasFrame } from './types';

export type Bitmap = Pick<CanvasFrame, 'pixels' | 'width' | 'height'>;

export type Area = readonly [x0: number, y0: number, x1: number, y1: number];

export type Rgba = [r: number, g: number, b: number, a: number];

/** Rounds an area outwards to whole pixels within the bitmap. Both ends are included. */
const pixelsOf = ({ width, height }: Bitmap, [x0, y0, x1, y1]: Area): Area => [
  max(0, floor(x0)),
  max(0, floor(y0)),
  min(width - 1, ceil(x1)),
  min(height - 1, ceil(y1)),
];

export function boxAverage(bitmap: Bitmap, area: Area): Rgba {
  const { pixels, width } = bitmap;
  const [left, top, right, bottom] = pixelsOf(bitmap, area);
  if (left > right || top > bottom) return [0, 0, 0, 255];
  const mean = (channel: number) => {
    let sum = 0;
    for (let y = top; y <= bottom; y++) {
      for (let x = left; x <= right; x++) sum += pixels[(y * width + x) * 4 + channel]!;
    }
    return round(sum / ((right - left + 1) * (bottom - top + 1)));
  };
  return [mean(0), mean(1), mean(2), mean(3)];
}

/** Table of the linear light for each sRGB byte: computing it for every pixel of an animation would take seconds. */
const linearLight = Float64Array.from({ length: 256 }, (_, byte) => {
  const value = byte / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
});

function toByte(light: number): number {
  const value = hold(light, 0, 1);
  return round(255 * (value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055));
}

/** Averages in linear light: otherwise a key on a thin bright line would be too dark. Edge pixels count in part. */
export function areaGammaAverage(bitmap: Bitmap, area: Area): Rgba {
  const { pixels, width } = bitmap;
  const [x0, y0, x1, y1] = area;
  const [left, top, right, bottom] = pixelsOf(bitmap, area);
  const columnShares: number[] = [];
  for (let x = left; x <= right; x++) columnShares.push(max(0, min(x1, x + 1) - max(x0, x)));
  let red = 0;
  let green = 0;
  let blue = 0;
  let weights = 0;
  let covered = 0;
  for (let y = top; y <= bottom; y++) {
    const rowShare = max(0, min(y1, y + 1) - max(y0, y));
    for (let column = 0, at = (y * width + left) * 4; column < columnShares.length; column++, at += 4) {
      const coverage = columnShares[column]! * rowShare;
      const weight = coverage * pixels[at + 3]!;
      red += linearLight[pixels[at]!]! * weight;
      green += linearLight[pixels[at + 1]!]! * weight;
      blue += linearLight[pixels[at + 2]!]! * weight;
      weights += weight;
      covered += coverage;
    }
  }
  if (covered === 0) return [0, 0, 0, 255];
  const alpha = weights / covered;
  if (alpha / 255 <= 0.000001) return [0, 0, 0, 0];
  return [toByte(red / weights), toByte(green / weights), toByte(blue / weights), round(alpha)];
}

function lanczosKernel(distance: number, reach = 3): number {
  if (distance === 0) return 1;
  if (abs(distance) >= reach) return 0;
  const angle = PI * distance;
  return (reach * sin(angle) * sin(angle / reach)) / angle ** 2;
}

/** Resizes each row and returns the rows as columns, so that a second call resizes the other direction. */
function resizeAndTurn(source: ArrayLike<number>, length: number, rows: number, newLength: number) {
  const result = new Float64Array(newLength * rows * 4);
  for (let x = 0; x < newLength; x++) {
    const centre = ((x + 0.5) * length) / newLength - 0.5;
    const taps = [-2, -1, 0, 1, 2, 3].map((step) => floor(centre) + step);
    const total = taps.reduce((sum, tap) => sum + lanczosKernel(centre - tap), 0) || 1;
    for (const tap of taps) {
      const weight = lanczosKernel(centre - tap) / total;
      for (let y = 0; y < rows; y++) {
        const from = (y * length + hold(tap, 0, length - 1)) * 4;
        const to = (x * rows + y) * 4;
        for (let channel = 0; channel < 4; channel++)
          result[to + channel]! += source[from + channel]! * weight;
      }
    }
  }
  return result;
}

/** Uses only the 6 × 6 pixels nearest to each new one, so strong shrinking skips pixels instead of averaging them. */
export function lanczosResize(
  { pixels, width, height }: Bitmap,
  newWidth: number,
  newHeight: number,
): Bitmap {
  const values = resizeAndTurn(resizeAndTurn(pixels, width, height, newWidth), height, newWidth, newHeight);
  return { pixels: Uint8ClampedArray.from(values, round), width: newWidth, height: newHeight };
}
