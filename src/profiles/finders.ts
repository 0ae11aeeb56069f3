import { errorText } from '#base/errors';
import { importWithRetry } from '#base/importWithRetry';
import type { DeviceKind, DeviceRecord } from '#devices/types';
import type { DeviceProtocol } from '#protocol/deviceProtocol';

export type DeviceClass = new (device: DeviceRecord) => DeviceProtocol;

/** Functions that load device classes, by the class key, which is the `name` of a catalogue entry. */
export type DeviceClasses = Readonly<Record<string, () => Promise<DeviceClass>>>;

/** Creates the object that drives a device. Returns undefined for a model that the finder doesn't know. */
export type DeviceClassFinder = (device: DeviceRecord) => Promise<DeviceProtocol | undefined>;

export const deviceClassFinder =
  (
    classes: DeviceClasses,
    loadModel?: (name: string) => Promise<DeviceClass | undefined>,
  ): DeviceClassFinder =>
  async (device) => {
    try {
      const load = Object.hasOwn(classes, device.name) ? classes[device.name] : undefined;
      const Device = await importWithRetry(async () => (load ? load() : loadModel?.(device.name)));
      return Device && new Device(device);
    } catch (failure) {
      console.error(`[Profiles] The class of ${device.name} can't be loaded: ${errorText(failure)}`);
      return undefined;
    }
  };

const modelsOf = (chips: RegExp) => async (name: string) =>
  chips.test(name) ? (await import('./define')).loadProfileClass(name) : undefined;

export const findVd5088Device = deviceClassFinder(
  {
    vd5088_alder80_3m: async () => (await import('#protocol/vd5088/commonKbVd5088')).CommonKbVd5088,
  },
  modelsOf(/^(vd|pan)/),
);

const findKbVd5081Device = deviceClassFinder({
  commonKbYc500: async () => (await import('#protocol/yc500/commonKbYc500')).CommonKbYc500,
});

const findYC3121Device = deviceClassFinder({}, modelsOf(/^yc/));

const commonDongle = async () => (await import('#protocol/receiver/commonDongle')).CommonDongle;
const commonDgCh585 = async () => (await import('#protocol/receiver/commonDongle')).CommonDgCh585;

/** Receiver models have no classes of their own: the chip at the start of their name decides. */
const findDongleDevice = deviceClassFinder({ commonDongle, commonDgCh585 }, async (name) => {
  if (name.startsWith('dgCh585')) return commonDgCh585();
  return name.startsWith('dgPan1080') ? commonDongle() : undefined;
});

const findAudioevice = deviceClassFinder({
  commonAudio: async () => (await import('#protocol/audio/commonAudio')).commonAudio,
});

const findMsCh585Device = deviceClassFinder(
  { commonMsCh585: async () => (await import('#protocol/ch585/commonMsCh585')).CommonMSCH585 },
  async (name) => (await import('./mouseClasses')).ch585ModelClass(name),
);

const findMsPan1080dev = deviceClassFinder(
  {
    commonMsPan1080: async () => (await import('#protocol/pan1080/commonMsPan1080')).CommonMsPan1080,
    commonMsPan10808k: async () => (await import('#protocol/pan1080/variants')).CommonMs8KPan1080,
  },
  async (name) => (await import('./mouseClasses')).pan1080ModelClass(name),
);

/** For each type of device, the first finder that knows the model is used. */
export const findersByType: Readonly<Partial<Record<DeviceKind, readonly DeviceClassFinder[]>>> = {
  keyboard: [findVd5088Device, findKbVd5081Device, findYC3121Device],
  mouse: [findMsCh585Device, findMsPan1080dev],
  dongle: [findDongleDevice],
  audio: [findAudioevice],
};

/** For devices that are in their boot loader. */
export const findBootHelpClass: DeviceClassFinder = async (device) =>
  (await importWithRetry(() => import('#protocol/boot/helpClasses'))).createBootHelper(device);
