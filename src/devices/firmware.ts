import type { DeviceRecord } from './types';

type Versions = DeviceRecord['version'];
type Keyboard = Pick<DeviceRecord, 'version' | 'other'>;

/** The first YC500 firmware that knows magnetic switches. */
const YC500_SWITCHES = 0x200;
/** Travels per key, in steps of 0.01 mm. Older firmware has one magnetic mode for the whole keyboard. */
const PER_KEY_TRAVEL = 0x300;
/** A dead zone at the top of the travel, and a report rate that can be set. */
const TOP_DEAD_ZONE = 0x400;
const REPORT_RATE = 0x400;
/** Steps of 0.005 mm. */
const FINE_TRAVEL = 0x500;

/** The version of the chip that scans the keys: the radio's where there is one. 0 when neither is known. */
export const switchFirmware = ({ rf, usb }: Versions): number => rf || usb || 0;

/** A YC500 counts its versions on its own, and its switches stay the old ones in all of them. */
export function isOldMagneticVersion(keyboard: Keyboard): boolean {
  const version = switchFirmware(keyboard.version);
  return keyboard.other?.isYC500 === true || (version > 0 && version < PER_KEY_TRAVEL);
}

export function travelUnitsPerMillimetre(keyboard: Keyboard): number {
  const version = keyboard.other?.isYC500 ? 0 : switchFirmware(keyboard.version);
  if (version >= FINE_TRAVEL) return 200;
  return version >= PER_KEY_TRAVEL ? 100 : 10;
}

export const hasYc500Switches = (version = 0) => version >= YC500_SWITCHES;

export const hasSettableReportRate = (versions: Versions) => switchFirmware(versions) >= REPORT_RATE;

/** The keyboard has the table as soon as either of its chips is new enough. */
export const storesTopDeadZone = ({ rf = 0, usb = 0 }: Versions) => Math.max(rf, usb) >= TOP_DEAD_ZONE;

/** The pages go by the USB chip alone. */
export const offersTopDeadZone = ({ version: { usb = 0 }, other }: Keyboard) =>
  !other?.isYC500 && usb >= TOP_DEAD_ZONE;
