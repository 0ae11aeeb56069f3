import type { DeviceRecord } from '#devices/types';
import { CommonMSCH585 } from '../ch585/commonMsCh585';
import type { DeviceProtocol } from '../deviceProtocol';
import { CommonKbYcLegacy } from '../legacy/commonKbYcLegacy';
import { CommonMsPan1080 } from '../pan1080/commonMsPan1080';
import { CommonMs8KPan1080 } from '../pan1080/variants';
import { CommonDgCh585, CommonDongle } from '../receiver/commonDongle';
import { CommonKbVd5088 } from '../vd5088/commonKbVd5088';
import { CommonKbPan1086, CommonKbVd5088Yc3121, CommonKbVd6602, CommonKbYc3123 } from '../vd5088/variants';

/** Classes for devices in their boot loader, by the `name` in `catalogue/bootLoaders.ts`. */
const families: Readonly<Record<string, new (device: DeviceRecord) => DeviceProtocol>> = {
  helpVd5088: CommonKbVd5088,
  pan108kbrfhelp: CommonKbPan1086,
  helpYc3123: CommonKbYc3123,
  helpVd6609: CommonKbVd5088,
  helpVD5088_YC3121: CommonKbVd5088Yc3121,
  helpVD6602: CommonKbVd6602,
  LegacyKbHelp: CommonKbYcLegacy,
  helpMSCH585: CommonMSCH585,
  helpMouse8K: CommonMs8KPan1080,
  helpMouse: CommonMsPan1080,
  helpDgCH585: CommonDgCh585,
  helpDongle: CommonDongle,
};

/**
 * Creates the object for a device in its boot loader: its family's class, with fixed results for what boot loaders
 * don't report. Returns undefined for an unknown `name`.
 */
export function createBootHelper(device: DeviceRecord): DeviceProtocol | undefined {
  const Family = families[device.name];
  if (!Family) return undefined;
  return Object.assign(new Family(device), {
    getDeviceIsBoot: async () => true,
    getUSBVersion: async () => 0,
    getRFVersion: async () => (Family === CommonMSCH585 ? undefined : 0),
  });
}
