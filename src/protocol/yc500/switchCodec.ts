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

/** The dead zone is stored as the depth at which it begins: this byte is the very bottom. */
const BOTTOM = 39;

/** Byte 0 stands for the shortest travel that can be set. */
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

/** A key that never had rapid trigger reads as one with the shortest travels, which nobody wants to begin with. */
export const withoutUnsetRapidTrigger = (mode: MagnetismMode): MagnetismMode => {
  const isUnset = !mode.fire && mode.firePressTravel === UNSET && mode.fireLiftTravel === UNSET;
  return isUnset ? { ...mode, firePressTravel: 0, fireLiftTravel: 0 } : mode;
};

/** What a whole list comes to, in the order in which the keyboard takes it. */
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

/** Sensor values between a key at rest and one that is pressed all the way. */
const FULL_SWING = 400;

/** How far the calibration has got with each slot, from 0 to 1. */
export const calibratedShares = (maxima: readonly number[], resting: readonly number[]): number[] =>
  maxima.map((maximum, slot) => clamp(Math.abs(maximum - (resting[slot] ?? 0)) / FULL_SWING, 0, 1));
