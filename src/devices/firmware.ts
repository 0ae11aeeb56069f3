import type { DeviceRecord } from './types';

type Versions = DeviceRecord['version'];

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

export function isOldMagneticVersion(versions: Versions): boolean {
  const version = switchFirmware(versions);
  return version > 0 && version < PER_KEY_TRAVEL;
}

export function travelUnitsPerMillimetre(versions: Versions): number {
  const version = switchFirmware(versions);
  if (version >= FINE_TRAVEL) return 200;
  return version >= PER_KEY_TRAVEL ? 100 : 10;
}

export const hasYc500Switches = (version = 0) => version >= YC500_SWITCHES;

export const hasSettableReportRate = (versions: Versions) => switchFirmware(versions) >= REPORT_RATE;

/** The keyboard has the table as soon as either of its chips is new enough. */
export const storesTopDeadZone = ({ rf = 0, usb = 0 }: Versions) => Math.max(rf, usb) >= TOP_DEAD_ZONE;

/** The pages go by the USB chip alone. */
export const offersTopDeadZone = ({ usb = 0 }: Versions) => usb >= TOP_DEAD_ZONE;
