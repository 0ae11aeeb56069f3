import { mean } from '#base/numbers';

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A bar fills its rectangle. A spike is a triangle with its tip in the middle of the upper side. */
export type Shape =
  ({ kind: 'bar' | 'spike' } & Rectangle) | { kind: 'disc'; x: number; y: number; radius: number };

export type Effect = (values: readonly number[], region: Rectangle) => Shape[];

/** Mean of the bands that aren't silent: otherwise a single tone would hardly show. */
const levelOf = (values: readonly number[]) => mean(values.filter((value) => value > 0));

const groupLevels = (values: readonly number[]) => ({
  low: levelOf(values.slice(0, 8)),
  middle: levelOf(values.slice(9, 17)),
  high: levelOf(values.slice(36, 41)),
});

/** Places shapes of equal width side by side on the region's lower edge. Heights are shares of the region's height. */
function standing(kind: 'bar' | 'spike', heights: readonly number[], region: Rectangle): Shape[] {
  const width = region.width / heights.length;
  return heights.flatMap((share, index) => {
    const height = share * region.height;
    return height > 0
      ? { kind, x: region.x + index * width, y: region.y + region.height - height, width, height }
      : [];
  });
}

/** Places discs side by side at half the region's height. Radii are shares of the width per disc. */
function discs(radii: readonly number[], { x, y, width, height }: Rectangle): Shape[] {
  const step = width / radii.length;
  return radii.flatMap((share, index) =>
    share > 0 ? { kind: 'disc', x: x + (index + 0.5) * step, y: y + height / 2, radius: share * step } : [],
  );
}

/** The shapes that each effect draws for one spectrum frame. */
export const effects = {
  spectrum(values, region) {
    const [left, right] = [values.slice(29, 33).reverse(), values.slice(33, 37).reverse()];
    return standing('bar', [...left, ...values.slice(0, 29), ...values.slice(37), ...right], region);
  },
  circle: (values, region) => discs([levelOf(values)], region),
  tripleCircle(values, region) {
    const { low, middle, high } = groupLevels(values);
    const radii = [1.2 * middle, 1.5 * low, 1.5 * high].map((level) => Math.min(1, level) / 2);
    return discs(radii, region);
  },
  matrix(values, region) {
    const width = region.width * Math.min(1, 2.5 * levelOf(values));
    return width > 0 ? [{ kind: 'bar', ...region, width }] : [];
  },
  triangle(values, region) {
    const { low, middle, high } = groupLevels(values);
    return standing('spike', [0.8 * low, 1.3 * middle, 1.5 * high], region);
  },
  jungle(values, region) {
    const pairs = values.flatMap((_, at) => (at % 2 === 0 ? mean(values.slice(at, at + 2)) : []));
    return standing('spike', pairs, region);
  },
} satisfies Record<string, Effect>;

/** Returns the largest rectangle with the proportions of `width` to `height`, centred in the region. */
export function fitted(width: number, height: number, region: Rectangle): Rectangle {
  const scale = Math.min(region.width / width, region.height / height);
  return {
    x: region.x + (region.width - scale * width) / 2,
    y: region.y + (region.height - scale * height) / 2,
    width: scale * width,
    height: scale * height,
  };
}
