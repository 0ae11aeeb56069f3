/*
 * Builds a record and a device handler for each mouse in the catalogue while the module loads, so
 * importers wait until all are resolved. The records share one simulated HID device and differ by
 * catalogue entry and filter.
 */
import { SupportedDevices } from '#devices/catalogue';
import { createDeviceRecord } from '#devices/records';
import type { MouseKey } from '#keys/actionCodes';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { mouseFilters } from '#services/hid/filters';
import { createSimulator } from '#simulator';

const device = (await createSimulator({ devices: ['mouse'] }).webHid.getDevices())[0]!;

/** Every mouse of the catalogue with its device class. */
export const mice = await Promise.all(
  SupportedDevices.filter(({ type }) => type === 'mouse').map(async (entry) => {
    const filter = mouseFilters.find(
      ({ vendorId, productId }) => vendorId === entry.vid && productId === entry.pid,
    );
    const record = createDeviceRecord(
      entry.id,
      'usb',
      { ...filter!, devicePath: 'here' },
      { type: 'web', device },
    );
    const dev = await resolveDeviceHandler(record!);
    // The type check narrows `dev` to the classes with a default matrix; without such a handler
    // the slot is undefined.
    const slotOf = (button: MouseKey, index = 0) =>
      dev?.type === 'mouse' || dev?.type === 'mousePan1080'
        ? dev.findIndexInDefaultMatrix(button, index)
        : undefined;
    return { ...entry, record, dev, slotOf };
  }),
);
