import { clamp } from '#base/numbers';
import type { MagnetismMode } from '#keys/magnetism';
import { toByte } from '../common/bytes';
import type { MagnetismPart } from '../common/magnetism';
import {
  holdTimeTable,
  modeTable,
  partnerTable,
  placeModes,
  type SwitchFormat,
  type TravelField,
  type TravelScale,
  travelParts,
  triggerFlagPart,
} from '../common/switchCodec';

export const UNITS_PER_MILLIMETRE = 10;

/** Dead zones are stored as the travel at which they begin, in tenths of a millimetre. 39 is the end of the travel. */
const BOTTOM = 39;

/** Shortest travel that can be set, in tenths of a millimetre. It's stored as 0. */
const shortest = (field: TravelField) => (field === 'dynamicTravel' ? 2 : 1);

export const travelScale: TravelScale = {
  bytes: 1,
  toUnits(millimetres, field) {
    const units = millimetres * UNITS_PER_MILLIMETRE;
    return toByte(field === 'deadZoneTravel' ? BOTTOM - units : units - shortest(field));
  },
  toMillimetres: (byte, field) =>
    (field === 'deadZoneTravel' ? BOTTOM - byte : byte + shortest(field)) / UNITS_PER_MILLIMETRE,
};

const UNSET = travelScale.toMillimetres(0, 'firePressTravel');

/**
 * Sets the rapid-trigger travels to 0 if the user never chose any. Keyboards then report the shortest travels, which
 * would be a bad default.
 */
export const withoutUnsetRapidTrigger = (mode: MagnetismMode): MagnetismMode => {
  const isUnset = !mode.fire && mode.firePressTravel === UNSET && mode.fireLiftTravel === UNSET;
  return isUnset ? { ...mode, firePressTravel: 0, fireLiftTravel: 0 } : mode;
};

/** Converts a list of modes into the parts to write, in the order that the keyboard expects. */
export function magnetismParts(format: SwitchFormat, modes: readonly MagnetismMode[]): MagnetismPart[] {
  const placed = placeModes(format, modes);
  return [
    modeTable(placed),
    ...travelParts(format, placed),
    holdTimeTable(placed),
    partnerTable(format, placed),
    triggerFlagPart(format, modes),
  ];
}

/** Difference between the sensor values of a fully pressed key and a released one. */
const FULL_SWING = 400;

/** Returns the calibration progress of each slot, from 0 to 1. */
export const calibratedShares = (maxima: readonly number[], resting: readonly number[]): number[] =>
  maxima.map((maximum, slot) => clamp(Math.abs(maximum - (resting[slot] ?? 0)) / FULL_SWING, 0, 1));
