import { clamp } from '#base/numbers';

export interface Range {
  readonly min: number;
  readonly max: number;
  readonly step: number;
}

/** Where a value lies on the track, 0 to 1. An empty range has everything at its start. */
export function fractionOf(value: number, { min, max }: Omit<Range, 'step'>): number {
  const fraction = (value - min) / (max - min);
  return Number.isNaN(fraction) ? 0 : clamp(fraction, 0, 1);
}

export const rawValue = (fraction: number, { min, max }: Omit<Range, 'step'>) => min + fraction * (max - min);

/** The nearest whole multiple of the step, counted from zero; a range that ends between two steps keeps its ends. */
export const toStep = (raw: number, { min, max, step }: Range) =>
  clamp(Math.round(raw / step) * step, min, max);

/** Decimals that differences such as 3.3 - 0.4 would lose. */
export const tidy = (value: number) => Number(value.toFixed(6));

/** The deepest travel that the dead zone at the bottom leaves. */
export const travelLimit = ({ min, max }: Omit<Range, 'step'>, deadZone: number) =>
  Math.max(min, tidy(max - deadZone));

/** Travel steps count from the start of the range, and its two ends attract what comes within half a step. */
export function toTravelStep(raw: number, { min, max, step }: Range): number {
  const value = clamp(tidy(min + Math.round((raw - min) / step) * step), min, max);
  if (value - min < step / 2) return min;
  return max - value < step / 2 ? max : value;
}

/** As `toTravelStep`, but never past the limit, which may lie between two steps. */
export function toAllowedTravel(raw: number, range: Range, limit: number): number {
  const value = toTravelStep(Math.min(raw, limit), range);
  if (value <= limit) return value;
  const below = range.min + Math.floor(tidy((limit - range.min) / range.step)) * range.step;
  return clamp(tidy(below), range.min, limit);
}

const trackWidth = 12;

/** The part of a vertical track between two heights, its lower end rounded off below the second. */
export function deadZonePath(x: number, top: number, bottom: number): string {
  const [right, middle, end] = [x + trackWidth, x + 6, bottom + 6];
  return [
    `M${x} ${top}H${right}V${bottom}`,
    `C${right} ${bottom + 3} ${x + 9} ${end} ${middle} ${end}`,
    `C${x + 3} ${end} ${x} ${bottom + 3} ${x} ${bottom}Z`,
  ].join('');
}
