/*
 * Turns a class key into a keyboard class that is ready to be constructed. The key leads to a
 * profile, the profile's deviceClass picks a protocol class, and a subclass made on the spot puts
 * the profile's matrices, lights and editions over the inherited values. Protocol modules are
 * imported on demand, so a model loads only the code it needs.
 */
import type { DeviceRecord } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { loadProfileOfModel } from './families';
import type { DeviceClass } from './finders';

type KeyboardClass = new (device: DeviceRecord) => KeyboardProtocol;

const variants = () => import('#protocol/vd5088/variants');
const yc500Variants = () => import('#protocol/yc500/variants');

/** Device classes by the word `class=` of a profile. */
const keyboardClasses: Readonly<Record<string, () => Promise<KeyboardClass>>> = {
  vd5088: async () => (await import('#protocol/vd5088/commonKbVd5088')).CommonKbVd5088,
  'vd5088-104': async () => (await variants()).Vd5088Kb104Template,
  'vd5088-precision': async () => (await import('#protocol/vd5088/precisionKb')).Vd5088PrecisionKb,
  'vd5088-cafe': async () => (await variants()).Vd5088CafeResetKb,
  'vd5088-yc3121': async () => (await variants()).CommonKbVd5088Yc3121,
  pan1086: async () => (await variants()).CommonKbPan1086,
  'pan1086-shared': async () => (await variants()).SharedPan1086Profile,
  yc3123: async () => (await variants()).CommonKbYc3123,
  vd6602: async () => (await variants()).CommonKbVd6602,
  vd6609: async () => (await variants()).CommonKbVd6609,
  yc500: async () => (await import('#protocol/yc500/commonKbYc500')).CommonKbYc500,
  'yc500-shared': async () => (await yc500Variants()).SharedYc500Profile,
  'yc500-highrate': async () => (await yc500Variants()).Yc500HighRateKb,
  'yc500-sidelight': async () => (await yc500Variants()).Yc500SideLightProfile,
};

/** Builds a model's class from its factory data: `vd5088S60_A` from the profile S60_A. Undefined without a profile. */
export async function loadProfileClass(name: string): Promise<DeviceClass | undefined> {
  const profile = await loadProfileOfModel(name);
  const Keyboard = profile && (await keyboardClasses[profile.deviceClass]?.());
  if (!Keyboard) return undefined;

  // Without their own matrices, mac and ios both use fn; ios doesn't follow a mac matrix that
  // differs.
  const { base, fn, mac = fn, ios = fn, light, sideLight, editions } = profile;
  const Model = class extends Keyboard {
    constructor(device: DeviceRecord) {
      super(device);
      // Runs after super and after the field initialisers below, so the profile's light values
      // replace inherited ones. The constructor of the base class still sees its own defaults.
      Object.assign(this, light, { sideLightModes: sideLight?.modes });
    }
    override defaultMatrix = base;
    override defaultFnMatrix = fn;
    override defaultFnMacMatrix = mac;
    override defaultFnIosMatrix = ios;
    override skuCount = editions.length;
    override skuToText = (sku: number) => editions[sku - 1] ?? editions[0] ?? '';
  };
  // A class's name is read-only but configurable, so plain assignment would fail. `vd5088S60_A`
  // becomes `Vd5088S60_A`.
  return Object.defineProperty(Model, 'name', { value: name.replace(/^./, (first) => first.toUpperCase()) });
}
