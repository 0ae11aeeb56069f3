/*
 * Tests how firmware is chosen for a device, from comparing version texts up to the offer on the
 * upgrade page. The check compares a release with the versions that the device reports, while the
 * recovery serves a device stuck in an upgrade and relies on a model ID that the user types. Most
 * tests go through `setUp`, which puts a release into a simulated cloud and a device into a new
 * store, and then compare a single outcome: the offered parts or the messages shown.
 */
import { zipSync } from 'fflate';
import { describe, expect, it } from 'vitest';
import { createDeviceRecord } from '#devices/records';
import { bootInterfaces } from '#devices/registries';
import type { DeviceRecord } from '#devices/types';
import { bootFilters, deviceFilters } from '#services/hid/filters';
import type { FirmwareRelease } from '#simulator/cloud/releases';
import { createAppStore } from '#store';
import { testCloud } from '#tests/support/cloud';
import { addDevice } from '#tests/support/testStore';
import { listenToMessages } from '#tests/support/works';
import { newerKnownParts, newerParts, offeredParts } from './upgradeLists';

/**
 * Each image has a different byte, so the `file` in a result tells which one was chosen.
 */
const [fw, fwRF, fwOled] = [Uint8Array.of(1), Uint8Array.of(2), Uint8Array.of(3)];
const images = { fw, fwRF, fwOled };
const ID = 2348;

// The last columns are the results of `newerParts`, and of `newerKnownParts` if different.
it.each([
  ['keyboard', 'v105_rfv1.0.6', { usb: 0x104, rf: 0x106 }, 'usb'],
  ['keyboard', '_v104__oledv2_rfv107_', { usb: 0x104, rf: 0x106, oled: 1 }, 'oled rf'],
  ['keyboard', 'v20a_mledv9', { usb: 0x21 }, ''],
  ['keyboard', 'latest', { usb: 1 }, ''],
  ['keyboard', 'v105_rfv2', { usb: 0x104 }, undefined, 'usb'],
  ['keyboard', 'v105', { usb: 0 }, undefined, 'usb'],
  ['dongle', 'v106_rfv209_oledv11', { usb: 0x105, rf: 210, oled: 16 }, 'usb oled', 'usb rf oled'],
  ['dongle', 'v100', { usb: 200, rf: 200 }, 'usb'],
] as const)('a %s and %s', (type, text, version, checked, listed: string | undefined = checked) => {
  // `newerParts` gives undefined if the device doesn't tell the version of an offered part, as
  // with `rfv2` against a device without `rf`. `newerKnownParts` passes over that part and still
  // lists `usb`. Version texts are read as hex here: `oledv11` is 17 and beats 16, and `v100` is
  // 256 and beats 200.
  const lists = [newerParts, newerKnownParts].map((list) =>
    list(offeredParts(text, images) ?? [], { type, version }),
  );
  expect(lists.map((list) => list?.map(({ method }) => method).join(' '))).toEqual([checked, listed]);
});

/** Not compressed, so that only the checksum reveals the damage. */
const damaged = zipSync({ 'firmwareRFFile.bin': new Uint8Array(100), 'firmwareFile.bin': fw }, { level: 0 });
// The first entry's data starts after a header of 30 bytes and a name of 18, so it fills bytes 48
// to 147. Byte 100 therefore damages the radio image and leaves the main image intact.
damaged[100]! ^= 1;

/**
 * By default only the main part is newer: 0x105 against 0x104, with the radio at 0x201 on both
 * sides. `device` is spread last and replaces `version` as a whole, so a version with only `usb`
 * leaves the radio's unknown.
 */
async function setUp(device: Partial<DeviceRecord>, release: Partial<FirmwareRelease> = {}) {
  const cloud = await testCloud();
  cloud.releases.addFirmware(ID, { version: 'v105_rfv201', images, ...release });
  const store = createAppStore();
  const record = addDevice(store, { id: ID, version: { usb: 0x104, rf: 0x201 }, ...device });
  const messages = listenToMessages();
  // Evaluated when called, so it must come after the awaited operation. If the upgrade page isn't
  // shown, it gives the messages joined by commas, or an empty string if there were none.
  const outcome = () =>
    store.isShowFirmwareUpgradePage ? record.设备升级.需要升级的列表 : messages().join();
  return { cloud, store, record, outcome };
}

describe('the firmware check', () => {
  // The damaged archive appears twice. With the radio at 0x200 the broken image is needed and the
  // check fails. With a release that names no radio version, only the main image is needed and is
  // offered.
  it.each<[Partial<DeviceRecord>, Partial<FirmwareRelease>, unknown]>([
    [{}, {}, [{ method: 'usb', file: fw }]],
    [{ connect: '24g' }, {}, 'error: 升级模式只能在有线模式下进行'],
    [{ id: 1 }, {}, 'info: 当前设备固件为最新无需升级'],
    [{}, { version: 'v104' }, 'info: 当前设备固件为最新无需升级'],
    [{ version: { usb: 0x104 } }, {}, 'error: 设备版本读取异常'],
    [{}, { lowestAppVersion: '99.0.0' }, 'error: 当前固件版本过低'],
    [{}, { version: '_' }, 'error: 获取不到版本'],
    [{}, { images: { fwRF } }, 'error: 获取不到版本'],
    [{}, { images: Uint8Array.of(255, 255, 255) }, 'error: 获取不到版本'],
    [{ version: { usb: 0x104, rf: 0x200 } }, { images: damaged }, 'error: 获取不到版本'],
    [{}, { version: 'v105_oledv1', images: damaged }, [{ method: 'usb', file: fw }]],
  ])('of %o with %o', async (device, release, expected) => {
    const { store, outcome } = await setUp(device, release);
    await store.checkFirmwareUpgrade();
    expect(outcome()).toEqual(expected);
  });

  it('blames neither the device nor the typed ID when the server is down', async () => {
    const { cloud, store, outcome } = await setUp({});
    // The server's failure must give the same message for both ways, not one about the device's
    // version or the ID.
    cloud.hinder({ reply: { status: 502, body: 'Bad gateway' } });
    await store.checkFirmwareUpgrade();
    await store.findRecoveryFirmware('2348');
    expect(outcome()).toBe('error: 获取不到版本,error: 获取不到版本');
  });

  it('ends without a word when the user leaves its page', async () => {
    const { store, outcome } = await setUp({});
    // Not awaited yet, so that the user leaves while the check is still running.
    const check = store.checkFirmwareUpgrade();
    store.cancelFirmwareUpgrade();
    await check;
    expect(outcome()).toBe('');
  });

  it.each(['switched', 'replugged', 'in its boot loader'])(
    'offers nothing to a device %s meanwhile',
    async (how) => {
      const { store, record, outcome } = await setUp({});
      const check = store.checkFirmwareUpgrade();
      // A replugged device gets a new record under the same ID and address, so comparing keys
      // wouldn't reveal the change.
      if (how === 'in its boot loader') record.deviceType.isBoot = true;
      else addDevice(store, { id: ID, devAddr: how === 'switched' ? 'other' : 'path' });
      if (how === 'switched') store.setCurrentDeviceIdAddr(ID, 'other');
      await check;
      // The list is read from the device that is current now, which must not inherit the offer
      // made for the earlier one.
      expect([outcome(), store.getCurrentDevice().设备升级.需要升级的列表]).toEqual([
        'error: 设备已变更请重试',
        [],
      ]);
    },
  );

  it('is confirmed for its own device only', async () => {
    const { store, record } = await setUp({});
    await store.checkFirmwareUpgrade();
    const other = addDevice(store, { id: 1 });
    // The offer belongs to the first device, so confirming it while another one is current must
    // start an upgrade on neither.
    store.setCurrentDeviceIdAddr(1, 'path');
    store.confirmFirmwareUpgrade();
    expect([record, other].map(({ 设备升级 }) => 设备升级.升级事件)).toEqual([
      'none_调用结束',
      'none_调用结束',
    ]);
  });
});

describe('the recovery', () => {
  // A device in its boot loader, found through the first of the given filters. Which list that
  // filter comes from decides the part to recover.
  const stuck = (filters: typeof bootFilters) => ({
    isBoot: true,
    filter: { ...filters[0]!, devicePath: 'path' },
  });

  // A device found through `bootFilters` gets the main image, one found through `deviceFilters`
  // the radio image. So the archive with the damaged radio image still serves the first, but not
  // the second.
  it.each([
    [bootFilters, '2348', images, [{ method: 'usb', file: fw }]],
    [deviceFilters, '2348', images, [{ method: 'rf', file: fwRF }]],
    [deviceFilters, '2348', { fw }, 'error: 未找到当前可升级的固件'],
    [bootFilters, '2348', damaged, [{ method: 'usb', file: fw }]],
    [deviceFilters, '2348', damaged, 'error: 获取不到版本'],
    [bootFilters, '', images, 'error: 未找到当前可升级的固件请检查ID'],
    // `Number` would read this as 2348.
    [bootFilters, '0x92c', images, 'error: 未找到当前可升级的固件请检查ID'],
  ])('chooses the image (%#)', async (filters, typed, offered, expected) => {
    const { store, outcome } = await setUp(stuck(filters), { images: offered });
    await store.findRecoveryFirmware(typed);
    expect(outcome()).toEqual(expected);
  });

  const main = { method: 'usb', file: fw };

  /** USB product ID of the device, and the model ID that the user types. */
  it.each<[string, number, number, object | undefined]>([
    ['a mouse for a keyboard', 0x502a, 6105, undefined],
    ['a receiver for a keyboard', 0x502a, 1759, undefined],
    ['a keyboard for a mouse', 0x503b, 4001, undefined],
    ['a keyboard for an unlisted mouse', 0x5036, 4001, undefined],
    ['a keyboard for a receiver', 0x402e, 4001, undefined],
    ['a keyboard whose files have a longer header', 0x502a, 3903, undefined],
    ['a keyboard that is written in other frames', 0x5001, 4344, undefined],
    ['a mouse whose files have a longer header', 0x503b, 6105, undefined],
    ['a keyboard for a mouse with a damaged radio', 0x402a, 4001, undefined],
    ['a mouse of another family for that', 0x402a, 6105, undefined],
    ['its own model, where the radio is damaged', 0x402a, 6110, { method: 'rf', file: fwRF }],
    ['its own model', 0x502a, 4001, main],
    ['its own model, where the boot loader is unlisted', 0x5036, 6105, main],
    ['a model that the catalogue lacks', 0x503b, ID, main],
  ])("takes no ID of a model that the device can't be: %s", async (_, product, id, part) => {
    // The product ID must occur in one of the lists. Boot filters come first and win if both
    // contain it.
    const filter = [...bootFilters, ...deviceFilters].find(({ productId }) => productId === product)!;
    const thid = { type: 'proto', device: { path: 'path' } } as DeviceRecord['thid'];
    // Made by `createDeviceRecord` instead of by hand, so that the record carries what is derived
    // from the filter.
    const record = createDeviceRecord(-1, 'usb', { ...filter, devicePath: 'path' }, thid)!;
    const { cloud, store, outcome } = await setUp(record);
    // The typed ID has a release with both images, so a refusal can't come from a missing file but
    // only from the model not fitting the device.
    cloud.releases.addFirmware(id, { version: 'v1_rfv1', images });
    await store.findRecoveryFirmware(`${id}`);
    expect(outcome()).toEqual(part ? [part] : 'error: 未找到当前可升级的固件');
  });

  it.each([
    ['bootKeyboard', 'error: 只保留要恢复的设备'],
    ['bootMouse', [main]],
  ])('beside another %s', async (type, expected) => {
    // Takes the last filter of the type, whereas the device to recover uses the first of the list.
    const other = bootFilters.findLast((filter) => filter.type === type)!;
    // A second keyboard in its boot loader blocks the recovery, while a mouse doesn't.
    bootInterfaces.set('other', { filter: { ...other, devicePath: 'other' } } as DeviceRecord);
    const { store, outcome } = await setUp({ ...stuck(bootFilters), id: -104 });
    await store.findRecoveryFirmware(`${ID}`);
    // The registry is shared by the tests of this module. It is emptied before the assertion, so
    // that a failure there leaves nothing behind for the next test.
    bootInterfaces.clear();
    expect(outcome()).toEqual(expected);
  });

  it('takes no other ID than the device has told', async () => {
    // The release for 2348 exists, but the device has already reported 6110, so the typed ID is
    // refused.
    const { store, outcome } = await setUp({ ...stuck(deviceFilters), id: 6110 });
    await store.findRecoveryFirmware('2348');
    expect(outcome()).toBe('error: 未找到当前可升级的固件请检查ID');
  });

  it('offers nothing for a device behind a receiver', async () => {
    // The connection alone rules out the recovery, although the ID has a release with a radio
    // image.
    const { store, outcome } = await setUp({ ...stuck(deviceFilters), connect: '24g' });
    await store.findRecoveryFirmware('2348');
    expect(outcome()).toBe('error: 升级模式只能在有线模式下进行');
  });

  it('goes by the ID that was typed last, though an earlier download ends later', async () => {
    const { cloud, store, outcome } = await setUp({ ...stuck(bootFilters), id: -104 });
    // Uses other bytes than the release for 2348, so the outcome shows whose download won.
    cloud.releases.addFirmware(12, { version: 'v1', images: { fw: fwOled } });
    const held = cloud.hold(`firmware/${ID}`);
    const mistyped = store.findRecoveryFirmware('2348');
    // Makes sure that the first download is under way before the second ID is typed. Without this
    // wait the two searches might not overlap.
    await held.reached;
    // Leading zeros are accepted: this finds the release for 12.
    await store.findRecoveryFirmware('0012');
    held.release();
    // The first search ends last and must not replace the offer for 12.
    await mistyped;
    expect(outcome()).toEqual([{ method: 'usb', file: fwOled }]);
  });
});
