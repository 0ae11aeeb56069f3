/*
 * Pairs a profile with its catalogue entry and device class, then connects that class to the
 * profile's simulated keyboard.
 */
import { SupportedDevices } from '#devices/catalogue';
import { loadProfileClass } from '#profiles/define';
import { loadProfile } from '#profiles/families';
import { modelKeyboard } from '#simulator/devices/models';
import { connectKeyboard } from './deviceClass';

/** Plugs in the simulated keyboard of a profile and opens it with the model's own class. */
export async function connectedModel(profileId: string) {
  const profile = await loadProfile(profileId);
  // The profile leads to its entry by device ID, and the entry's name then selects the class.
  const entry = SupportedDevices.find(({ id }) => id === profile?.deviceId);
  const [Model, keyboard] = [await loadProfileClass(entry?.name ?? ''), await modelKeyboard(profileId)];
  if (!Model) throw new Error(`No keyboard is called ${profileId}`);
  const { device, ...others } = await connectKeyboard(Model, keyboard, entry);
  // Also narrows the type of `device` for callers.
  if (device.type !== 'keyboard') throw new Error(`${profileId} is no keyboard`);
  return { device, ...others };
}
