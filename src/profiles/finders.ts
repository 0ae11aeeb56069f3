import { errorText } from '#base/errors';
import type { DeviceKind, DeviceRecord } from '#devices/types';
import type { DeviceProtocol } from '#protocol/deviceProtocol';

export type DeviceClass = new (record: DeviceRecord) => DeviceProtocol;

/** Device classes by the class key of the catalogue. A class is loaded when the first device needs it. */
export type DeviceClasses = Readonly<Record<string, () => Promise<DeviceClass>>>;

/** Answers the object that drives a device, or nothing for a model that the finder doesn't know. */
export type DeviceClassFinder = (record: DeviceRecord) => Promise<DeviceProtocol | undefined>;

export const deviceClassFinder =
  (
    classes: DeviceClasses,
    loadModel?: (name: string) => Promise<DeviceClass | undefined>,
  ): DeviceClassFinder =>
  async (record) => {
    try {
      const load = Object.hasOwn(classes, record.name) ? classes[record.name] : undefined;
      const Device = await (load ? load() : loadModel?.(record.name));
      return Device && new Device(record);
    } catch (failure) {
      console.error(`[Profiles] The class of ${record.name} can't be loaded: ${errorText(failure)}`);
      return undefined;
    }
  };

const variants = () => import('#protocol/vd5088/variants');

export const findVd5088Device = deviceClassFinder(
  {
    vd5088_alder80_3m: async () => (await import('#protocol/vd5088/commonKbVd5088')).CommonKbVd5088,
    vd5088_birch80_cafe: async () => (await variants()).Vd5088CafeResetKb,
    vd5088_cedar80_fine: async () => (await import('#protocol/vd5088/precisionKb')).Vd5088PrecisionKb,
    vd5088_fir104: async () => (await variants()).Vd5088Kb104Template,
    vd5088_yc3121_gorse80: async () => (await variants()).CommonKbVd5088Yc3121,
    pan1086_juniper84: async () => (await variants()).SharedPan1086Profile,
    vd6602_hazel80_3m: async () => (await variants()).CommonKbVd6602,
    vd6609_maple80_3m: async () => (await variants()).CommonKbVd6609,
  },
  async (name) => (await import('./define')).loadProfileClass(name),
);

export const findYC3121Device = deviceClassFinder({
  yc3123_heath80: async () => (await variants()).CommonKbYc3123,
});

/** In the order in which they are asked. */
export const findersByType: Readonly<Partial<Record<DeviceKind, readonly DeviceClassFinder[]>>> = {
  keyboard: [findVd5088Device, findYC3121Device],
};

/** Classes for devices that wait in their boot loaders, by help key. */
export const findBootHelpClass = deviceClassFinder({});
