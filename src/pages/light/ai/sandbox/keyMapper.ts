import type { LightFrame } from '#devices/types';
import { rgbToNum } from '#keys/colour';
import { min, round } from './arithmetic';
import { areaGammaAverage, boxAverage, lanczosResize, type Rgba } from './kernels';
import type { CanvasFrame, DownsampleAlgorithm, KeyBox } from './types';

export const defaultDownsampleAlgorithm: DownsampleAlgorithm = 'area_gamma';

/** Returns a function that reads the colour of a grid cell, which may lie between two columns or rows. */
function cellReader(frame: CanvasFrame, rows: number, columns: number, algorithm: DownsampleAlgorithm) {
  if (algorithm === 'lanczos') {
    const { pixels } = lanczosResize(frame, columns, rows);
    return (column: number, row: number): Rgba => {
      const at = (round(row) * columns + round(column)) * 4;
      return [pixels[at]!, pixels[at + 1]!, pixels[at + 2]!, pixels[at + 3]!];
    };
  }
  const average = algorithm === 'box' ? boxAverage : areaGammaAverage;
  const [width, height] = [frame.width / columns, frame.height / rows];
  return (column: number, row: number) =>
    average(frame, [column * width, row * height, (column + 1) * width, (row + 1) * height]);
}

/** Gives each key the colour of the canvas around its centre, from an area the size of one grid cell. */
export const downsampleCanvasFrames = (
  frames: readonly CanvasFrame[],
  layout: readonly KeyBox[],
  rows: number,
  columns: number,
  algorithm: DownsampleAlgorithm = defaultDownsampleAlgorithm,
): LightFrame[] =>
  frames.map((frame) => {
    const colourAt = cellReader(frame, rows, columns, algorithm);
    const allKey = layout.map(({ key, nx, ny }) => {
      const [r, g, b] = colourAt(nx * (columns - 1), min(ny, 1) * (rows - 1));
      return { key, rgb: rgbToNum(r, g, b) };
    });
    return { allKey, delay: frame.delay };
  });
