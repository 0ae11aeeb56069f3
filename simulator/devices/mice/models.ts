/*
 * Turns catalogue entries into simulated mice. The catalogue is filtered once, at load, and both
 * the name list and the lookup by display name use that result. An entry found this way can go to
 * the factory, which merges catalogue and profile data and picks the chip's class.
 */
import { SupportedDevices } from '#devices/catalogue';
import type { DeviceCatalogueEntry } from '#devices/types';
import { ch585Profiles, pan1080Profiles } from '#profiles/mice';
import { Ch585Mouse } from './ch585';
import type { VirtualMouse } from './mouse';
import { Pan1080Mouse, type Pan1080Options } from './pan1080';

const mice = SupportedDevices.filter(({ type, isBoot }) => type === 'mouse' && !isBoot);

/** Display names of the mice that have their own factory data. */
export const mouseModelNames: readonly string[] = mice
  .filter(({ name }) => ch585Profiles.has(name) || pan1080Profiles.has(name))
  .map(({ displayName }) => displayName)
  .sort();

export const mouseModel = (model: string): DeviceCatalogueEntry | undefined =>
  mice.find(({ displayName }) => displayName === model);

/** Creates a mouse with the factory settings of its model. `own` overrides them. */
export function factoryMouse(entry: DeviceCatalogueEntry, own: Pan1080Options = {}): VirtualMouse {
  const pan1080 = pan1080Profiles.get(entry.name);
  // An undefined matrix or DPI list makes `VirtualMouse` use its own defaults. The stage needs the
  // explicit 0, as the default there is 1.
  const options = {
    name: entry.displayName,
    id: entry.id,
    matrix: (pan1080 ?? ch585Profiles.get(entry.name))?.matrix,
    dpi: entry.other?.defaultDPI,
    stage: entry.other?.defaultCurrentDPI ?? 0,
    ...own,
  };
  // Without a PAN1080 profile the catalogue name decides, so a mouse in neither profile map
  // becomes a CH585 unless its name contains `Pan1080`.
  const family = pan1080?.deviceClass ?? entry.name;
  if (!family.includes('Pan1080')) return new Ch585Mouse(options);
  return new Pan1080Mouse({ ...(/8k/i.test(family) && { radioVersion: 0x0203 }), ...options });
}
