import { type PrecisionCode, PrecisionEnum } from '#devices/deviceConstants';
import type { TravelPrecision } from '#devices/types';

/** The finest step of travel that a keyboard's code stands for. */
export const travelPrecisions: Readonly<Record<PrecisionCode, TravelPrecision>> = {
  [PrecisionEnum.Precision001]: '0.01mm',
  [PrecisionEnum.Precision0005]: '0.005mm',
  [PrecisionEnum.Precision0001]: '0.001mm',
};
