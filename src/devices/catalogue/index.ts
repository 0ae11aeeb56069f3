import type { DeviceCatalogueEntry, KeyLayoutId } from '../types';
import { BootHelperDevices } from './bootLoaders';
import {
  audioDevice,
  ch585Receiver,
  commonReceiver,
  makerUniversalDevices,
  UniversalDriverDevices,
} from './generic';
import { KeyboardDevices, WangBaResetKeyboards } from './keyboards';
import { AdvancedSensorMice, MouseDevices, WangBaResetMice } from './mice';
import { DongleDevices } from './receivers';

export { BootHelperDevices, WangBaResetKeyboards, WangBaResetMice };

/** Freezes the catalogue: device records share its objects, so a change would affect all devices of a model. */
function deepFreeze<T>(value: T): T {
  if (typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.freeze(value);
    Object.values(value).forEach(deepFreeze);
  }
  return value;
}

/** Every model that some build recognises. Where an ID occurs twice the first entry counts. */
export const SupportedDevices: readonly DeviceCatalogueEntry[] = deepFreeze([
  ...WangBaResetKeyboards,
  ...WangBaResetMice,
  ...BootHelperDevices,
  ...KeyboardDevices,
  ...UniversalDriverDevices,
  ...MouseDevices,
  ...AdvancedSensorMice,
  ...DongleDevices,
  audioDevice,
  commonReceiver,
  ...makerUniversalDevices,
  ch585Receiver,
]);

const entryById = new Map<number, DeviceCatalogueEntry>();
for (const entry of SupportedDevices) if (!entryById.has(entry.id)) entryById.set(entry.id, entry);

export const DeviceCatalogue = {
  /** Finds models of all companies, even of those that this build doesn't support. */
  getSupportDevById: (id: number): DeviceCatalogueEntry | undefined => entryById.get(id),
};

export const getKeyLayoutByDeviceId = (id: number | undefined): KeyLayoutId =>
  (id === undefined ? undefined : entryById.get(id)?.keyLayout) ?? 'Unknown';

/** Receivers that can report an ID of their own. Only these are asked for it. */
export const IdReadableDongles = SupportedDevices.filter(({ type, isBoot }) => type === 'dongle' && !isBoot);
