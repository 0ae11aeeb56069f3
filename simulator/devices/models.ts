import { SupportedDevices } from '#devices/catalogue';
import { loadProfile } from '#profiles/families';
import { deviceKinds, type Pluggable } from './deviceKinds';

/** A keyboard of the catalogue as it leaves the factory, by its shown name; nothing for a model without factory data. */
export async function modelKeyboard(name: string): Promise<Pluggable | undefined> {
  const profile = await loadProfile(name);
  const entry = SupportedDevices.find(({ displayName }) => displayName === name);
  if (!profile || !entry) return undefined;
  const { base, fn, mac = fn, ios = fn } = profile;
  return deviceKinds.magneticKeyboard({
    name,
    id: entry.id,
    productId: entry.pid,
    matrix: base,
    fnLayers: { 0: fn, 1: mac, 2: ios },
  });
}
