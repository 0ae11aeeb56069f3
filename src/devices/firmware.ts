import type { DeviceRecord } from './types';

type Versions = DeviceRecord['version'];
type Keyboard = Pick<DeviceRecord, 'version' | 'other'>;

/** First YC500 firmware version that supports magnetic switches. */
const YC500_SWITCHES = 0x200;
/** First version with travel steps of 0.01 mm. Older versions also have fixed travel modes for the whole keyboard. */
const HUNDREDTH_MM_STEPS = 0x300;
/** First versions with a dead zone at the top of the travel, and with an adjustable report rate. */
const TOP_DEAD_ZONE = 0x400;
const REPORT_RATE = 0x400;
/** First version with travel steps of 0.005 mm. */
const FINE_TRAVEL = 0x500;

/** Version of the chip that scans the keys: the radio chip if there is one, otherwise the USB chip. 0 if unknown. */
export const switchFirmware = ({ rf, usb }: Versions): number => rf || usb || 0;

/** Always true for YC500 keyboards: their version numbers can't be compared with those of other keyboards. */
export function isOldMagneticVersion(keyboard: Keyboard): boolean {
  const version = switchFirmware(keyboard.version);
  return keyboard.other?.isYC500 === true || (version > 0 && version < HUNDREDTH_MM_STEPS);
}

export function travelUnitsPerMillimetre(keyboard: Keyboard): number {
  const version = keyboard.other?.isYC500 ? 0 : switchFirmware(keyboard.version);
  if (version >= FINE_TRAVEL) return 200;
  return version >= HUNDREDTH_MM_STEPS ? 100 : 10;
}

export const hasYc500Switches = (version = 0) => version >= YC500_SWITCHES;

export const hasSettableReportRate = (versions: Versions) => switchFirmware(versions) >= REPORT_RATE;

/** Whether the keyboard stores top dead zones. It's enough if one of its two chips has new firmware. */
export const storesTopDeadZone = ({ rf = 0, usb = 0 }: Versions) => Math.max(rf, usb) >= TOP_DEAD_ZONE;

export const offersTopDeadZone = ({ version: { usb = 0 }, other }: Keyboard) =>
  !other?.isYC500 && usb >= TOP_DEAD_ZONE;
