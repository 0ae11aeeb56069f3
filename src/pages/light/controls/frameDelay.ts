import { clamp } from '#base/numbers';

export const MAX_DELAY = 255;

export const withinDelays = (delay: number): number => clamp(delay, 0, MAX_DELAY);

/** What a delay field shows for typed digits: no leading zeros, nothing above the limit. Empty stays empty. */
export const delayText = (digits: string): string => digits && `${withinDelays(Number(digits))}`;
