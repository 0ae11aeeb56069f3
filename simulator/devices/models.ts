import { SupportedDevices } from '#devices/catalogue';
import { chipOf } from '#devices/catalogue/chips';
import { loadProfile, loadProfileOfModel } from '#profiles/families';
import { type BootBuild, bootBuilds } from './boot/builds';
import { deviceKinds, type Pluggable } from './deviceKinds';
import type { KeyboardOptions } from './keyboard';

/** Options of device classes whose firmware differs from the common one. */
const traits: Readonly<Record<string, KeyboardOptions>> = {
  'vd5088-precision': { precision: 1 },
  pan1086: { family: 'pan1086' },
  'pan1086-shared': { family: 'pan1086' },
  vd6609: { family: 'vd6609' },
};

/** Boot loaders by device class or by chip. */
const boots: Readonly<Record<string, BootBuild>> = { ...bootBuilds, 'vd5088-yc3121': bootBuilds.yc3121 };

/** Creates a keyboard with its factory settings, by display name or profile name. Throws if it has no factory data. */
export async function modelKeyboard(name: string): Promise<Pluggable> {
  const shown = SupportedDevices.find(({ displayName }) => displayName === name);
  const profile = await (shown ? loadProfileOfModel(shown.name) : loadProfile(name));
  const entry = SupportedDevices.find(({ id }) => id === profile?.deviceId);
  if (!profile || !entry) throw new Error(`No keyboard is called ${name}`);
  const { base, fn, mac = fn, ios = fn } = profile;
  const factory = {
    name,
    id: entry.id,
    productId: entry.pid,
    matrix: base,
    fnLayers: { 0: fn, 1: mac, 2: ios },
  };
  if (chipOf(profile.deviceClass) === 'yc500') {
    const highRate = profile.deviceClass === 'yc500-highrate';
    return deviceKinds.yc500Keyboard({ ...factory, magnetic: entry.magnetism === true, highRate });
  }
  const options = {
    ...factory,
    ...(entry.other?.sleep24 && { versions: { rf: 0x0400 } }),
    ...traits[profile.deviceClass],
  };
  const keyboard = entry.magnetism ? deviceKinds.magneticKeyboard(options) : deviceKinds.keyboard(options);
  return { ...keyboard, boot: boots[profile.deviceClass] ?? boots[chipOf(profile.deviceClass)] };
}
