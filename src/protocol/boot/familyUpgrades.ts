import type { DeviceRecord } from '#devices/types';
import type { BootLoaderCheck, Progress, UpgradeResult } from '../deviceProtocol';
import { BootloaderUpgrader, Yc3123UsbUpgrader } from './bootloaderUpgrader';
import { LONG_HEADER, SHORT_HEADER } from './commands';
import { OledFlashUpgrader } from './oledFlashUpgrader';
import { withInterface } from './upgradeSession';

const PACKET_WAIT = 10;

type ChipUpgrade = (
  device: DeviceRecord,
  file: Uint8Array,
  progress: Progress,
  canBeOwn?: BootLoaderCheck,
) => Promise<UpgradeResult>;

/** Functions that upgrade the chips of a device family. Chips without an entry can't be upgraded. */
export type FamilyUpgrades = Readonly<Partial<Record<'usb' | 'rf' | 'oled' | 'flash', ChipUpgrade>>>;

const mainChip =
  (headerSize: number, Upgrader = BootloaderUpgrader): ChipUpgrade =>
  (device, file, progress, canBeOwn) =>
    withInterface(new Upgrader(device), (own) =>
      own.upgrade_usb(file, headerSize, PACKET_WAIT, progress, canBeOwn),
    );

/** `canBootLoaderTake` compares these functions by identity, so keep exactly one for each kind of main boot loader. */
const behindShortHeader = mainChip(SHORT_HEADER);
const behindLongHeader = mainChip(LONG_HEADER);
const inWideFrames = mainChip(LONG_HEADER, Yc3123UsbUpgrader);

const rf: ChipUpgrade = (device, file, progress) =>
  withInterface(new BootloaderUpgrader(device), (own) =>
    own.withLock(() => own.upgrade_rf(file, LONG_HEADER, PACKET_WAIT, progress)),
  );

const oled: ChipUpgrade = (device, file, progress) =>
  withInterface(new OledFlashUpgrader(device), (own) => own.withLock(() => own.upgrade(file, progress)));

const flash: ChipUpgrade = (device, file) =>
  withInterface(new OledFlashUpgrader(device), (own) => own.withLock(() => own.flashUpgrade(file)));

export const familyUpgrades = {
  vd5088: { usb: behindShortHeader, rf, oled, flash },
  yc3121: { usb: behindLongHeader, rf, oled, flash },
  pan1086: { usb: behindLongHeader, rf, oled, flash },
  yc3123: { usb: inWideFrames, rf, oled, flash },
  legacy: { usb: behindLongHeader },
  yc500: { usb: behindLongHeader, oled, flash },
  ch585Mouse: { usb: behindShortHeader },
  pan1080Mouse: { usb: behindLongHeader },
  pan1080Mouse8k: { usb: behindShortHeader, rf },
  receiver: { usb: behindShortHeader, rf, oled },
  ch585Receiver: { usb: behindShortHeader, oled },
} satisfies Record<string, FamilyUpgrades>;
