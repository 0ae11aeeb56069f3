/*
 * Checks the catalogue's data and the way from a reported device ID and USB interface to a device
 * record. The lookups run on the real lists, so expected values change with the catalogue. A stub
 * stands in for the HID handle, since building a record only passes it on.
 */
import { describe, expect, it } from 'vitest';
import type { HidDeviceRef } from '#services/hid/handle';
import { DeviceCatalogue, getKeyLayoutByDeviceId, SupportedDevices } from './catalogue';
import { createDeviceRecord, findRecognisedEntry } from './records';
import type { DeviceCatalogueEntry } from './types';

const thid = { type: 'proto', device: {} } as HidDeviceRef;

/**
 * For `boot`, the type's prefix makes `createDeviceRecord` ignore `id` and search by USB IDs
 * alone. Usages and path are only copied into the record.
 */
function record(
  id: number,
  [vendorId, productId]: [number, number],
  interfaceType: 'normal' | 'boot' = 'normal',
) {
  const isBoot = interfaceType === 'boot';
  return createDeviceRecord(
    id,
    'usb',
    {
      type: isBoot ? 'bootKeyboard' : 'keyboard',
      vendorId,
      productId,
      usage: isBoot ? 1 : 2,
      usagePage: isBoot ? 0xff01 : 0xffff,
      interfaceNumber: 2,
      devicePath: 'here',
    },
    thid,
  );
}

describe('catalogue', () => {
  it('finds the entry of the build before the copy of the maker, and shares frozen records', () => {
    const mouse = DeviceCatalogue.getSupportDevById(9998);
    expect(mouse).toMatchObject({
      company: 'tovenQX518',
      sensor: 'PAW3950',
      other: { hasRecoilControl: true },
    });
    // `filter` keeps the list's order, so the skipped first element is the entry that a search
    // from the start meets first.
    const [, copy] = SupportedDevices.filter(({ id }) => id === 9998);
    expect(copy).toMatchObject({ company: 'vandry', sensor: 'PAW3395' });
    expect(copy?.other).not.toHaveProperty('hasRecoilControl');
    // `toBe` compares identity: records are shallow copies, so all records of a model share
    // `other`. A write through one would reach the rest, hence the frozen values.
    expect(record(9998, [0x3151, 0x503a])?.other).toBe(mouse?.other);
    expect(Object.isFrozen(mouse?.other?.defaultDPI)).toBe(true);
  });

  it('knows the layout of keyboards only', () => {
    expect([3902, 9999, 9998, 1, undefined].map(getKeyLayoutByDeviceId)).toEqual([
      'Common100_Classic_18',
      'Unknown',
      'Unknown',
      'Unknown',
      'Unknown',
    ]);
  });

  it('hides models by company and by shown name', () => {
    const entry = (company: string, displayName = 'Board') =>
      ({ ...SupportedDevices[0], id: 7, company, displayName }) as DeviceCatalogueEntry;
    const entries = [entry('arqen'), entry('vandry', 'Kestrel Preview'), entry('vandry')];
    // Relies on the default company list, which is empty in an exclusive company build:
    // `entries[0]` would then be found.
    expect(findRecognisedEntry(7, entries)).toBe(entries[2]);
    expect(findRecognisedEntry(7, entries, [])).toBe(entries[0]);
    expect(findRecognisedEntry(7, entries.slice(0, 2))).toBeUndefined();
  });
});

describe('createDeviceRecord', () => {
  it('joins the model with the way to it', () => {
    // The device has another USB product ID than its model. The record gets the model's.
    expect(record(9999, [0x3151, 0x5030])).toMatchObject({
      id: 9999,
      type: 'keyboard',
      deviceType: 'keyboard',
      connect: 'usb',
      pid: 0x5029,
      devAddr: 'here',
      isBoot: false,
      layer: 4,
      magnetism: true,
      reportRate: 8000,
    });
    expect(record(3330, [0x3151, 0x5056])?.reportRate).toBeUndefined();
  });

  // The reported ID, USB IDs and interface type lead to the expected record ID. For example,
  // 0x5046 is looked up as 0x503e and gives -108, while 0x400d has no entry and falls back to the
  // legacy one, -114.
  it.each<[string, number, [number, number], 'normal' | 'boot', number | undefined]>([
    ['boot loader', 0, [0x3151, 0x502a], 'boot', -104],
    ['boot loader that shares an entry', 0, [0x3151, 0x5046], 'boot', -108],
    ['any other boot loader of the maker', 0, [0x3151, 0x400d], 'boot', -114],
    ['boot loader of another vendor', 0, [0x25aa, 0x200c], 'boot', undefined],
    ['legacy boot loader itself', 0, [0x0461, 0x4001], 'boot', undefined],
    ['all-ones ID of a damaged receiver', -1, [0x3151, 0x5007], 'normal', -111],
    ['all-ones ID of another device', -1, [0x3151, 0x5029], 'normal', undefined],
    ['audio device', -2, [0x3151, 0x4026], 'normal', undefined],
    ['unknown ID', 5, [0x3151, 0x5029], 'normal', undefined],
  ])('%s', (_case, id, usb, interfaceType, expected) => {
    // An expected undefined means that no record was created, as every record has an ID.
    expect(record(id, usb, interfaceType)?.id).toBe(expected);
  });
});
