import { type PrecisionCode, PrecisionEnum } from '#devices/deviceConstants';
import type { TravelPrecision } from '#devices/types';

/** Smallest travel step that a keyboard can measure, by the code that it reports. */
export const travelPrecisions: Readonly<Record<PrecisionCode, TravelPrecision>> = {
  [PrecisionEnum.Precision001]: '0.01mm',
  [PrecisionEnum.Precision0005]: '0.005mm',
  [PrecisionEnum.Precision0001]: '0.001mm',
};
