import { clamp } from '#base/numbers';

export interface Range {
  readonly min: number;
  readonly max: number;
  readonly step: number;
}

/** Position of a value on the track, from 0 to 1. The only value of an empty range is at 0. */
export function fractionOf(value: number, { min, max }: Omit<Range, 'step'>): number {
  const fraction = (value - min) / (max - min);
  return Number.isNaN(fraction) ? 0 : clamp(fraction, 0, 1);
}

export const rawValue = (fraction: number, { min, max }: Omit<Range, 'step'>) => min + fraction * (max - min);

/** Rounds to a multiple of the step, counted from zero rather than `min`, and clamps the result to the range. */
export const toStep = (raw: number, { min, max, step }: Range) =>
  clamp(Math.round(raw / step) * step, min, max);

/** Removes rounding errors, as in 3.3 - 1.1 = 2.1999999999999997. */
export const tidy = (value: number) => Number(value.toFixed(6));

/** The largest travel that doesn't reach into the dead zone at the bottom. */
export const travelLimit = ({ min, max }: Omit<Range, 'step'>, deadZone: number) =>
  Math.max(min, tidy(max - deadZone));

/** Rounds to steps counted from `min`. A result less than half a step from an end of the range becomes that end. */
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

/** SVG path of a dead zone on a vertical track. Its lower end is rounded and extends 6 px below `bottom`. */
export function deadZonePath(x: number, top: number, bottom: number): string {
  const [right, middle, end] = [x + trackWidth, x + 6, bottom + 6];
  return [
    `M${x} ${top}H${right}V${bottom}`,
    `C${right} ${bottom + 3} ${x + 9} ${end} ${middle} ${end}`,
    `C${x + 3} ${end} ${x} ${bottom + 3} ${x} ${bottom}Z`,
  ].join('');
}
