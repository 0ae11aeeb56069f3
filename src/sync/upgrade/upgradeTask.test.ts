/*
 * Runs whole firmware upgrades against simulated devices whose boot loaders can be told to fail,
 * stall or stay away. `plugNew` connects a fresh device, `upgrade` puts the request on its record
 * and starts the loop, an optional callback interferes at a chosen moment, and `upgradeEnd` waits
 * until the device has come back and been read. The tests then compare the bytes in the simulated
 * chip with the file, and check the toasts and the devices left in the list. A recurring rule is
 * that a doubtful situation ends in a single error and leaves foreign devices unwritten.
 */
import {
  controls,
  fastForwardUntil,
  resolveQuickly,
  simulatedPage,
  simulator,
} from '#tests/support/simulatedPage';
import '#protocol/boot/helpClasses';

import { createClient, createRouterTransport } from '@connectrpc/connect';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { sleep } from '#base/waiting';
import { DeviceCatalogue } from '#devices/catalogue';
import { KeyboardDevices } from '#devices/catalogue/keyboards';
import { deviceManager } from '#devices/deviceManager';
import type { DJ } from '#devices/dj';
import { bootInterfaces } from '#devices/registries';
import type { FirmwareUpgradePart, UpgradeMethod } from '#devices/types';
import { noteUpgrade } from '#devices/unfinishedUpgrades';
import { flashPage } from '#protocol/boot/oledFlashUpgrader';
import { UpgradableSession } from '#protocol/boot/upgradableSession';
import { Platform } from '#services/build/platform';
import { CommonHid } from '#services/generated/hid_pb';
import { CommonHidConnection, commonHid } from '#services/hid/commonHid';
import type { HidInterfaceFilter } from '#services/hid/filters';
import type { PlatformName } from '#services/platform/shellBridge';
import type { UpgradeFaults } from '#simulator/devices/boot/bootLoaders';
import { type BootBuild, bootBuilds, type Chip, firmwareFile } from '#simulator/devices/boot/builds';
import { deviceKinds, type Pluggable } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { recordKey } from '#store/devices';
import { isUpgrading } from '#store/firmware/index';
import { canBeModel } from '#store/firmware/rescuedModel';
import { readStoredKeyInfo } from '#store/keyData/storedKeys';

const page = simulatedPage();

const VERSION = 0x0411;
/**
 * Names the simulated chip that each method writes. `nordic` has no entry, so `fileFor` falls back
 * to a radio file for it.
 */
const chips: Partial<Record<UpgradeMethod, Chip>> = {
  usb: 'usb',
  rf: 'rf',
  oled: 'screen',
  flash: 'screenFlash',
};

/** Whether interfaces get a new path each time they connect, as on some operating systems. */
let namesAnew = false;
let arrivals = 0;

beforeAll(() => {
  // Find devices like the local services do: including boot loaders, and with the old path after a reconnection.
  deviceManager.iotSwitch = true;
  Object.assign(deviceManager, {
    ___getWebHidDevicePath({ productId, usage }: HidInterfaceFilter) {
      // Without `namesAnew` the search starts at 0: a device that reconnects gets its old path
      // back if that is free, while a second equal one gets 1 as long as the first is attached.
      // With it, each search starts at a higher number, so a returning device can't be found by
      // its old path.
      let place = namesAnew ? ++arrivals : 0;
      while (deviceManager.allDevices.has(`${productId}-${usage}-${place}`)) place++;
      return `${productId}-${usage}-${place}`;
    },
  });
});

/**
 * Goes into the names of new devices. Tests that add further devices themselves use the same
 * counter, so that names don't collide.
 */
let added = 0;

/** Plugs in a new device, because upgrades can't be undone. Its chip `stranded` is stuck in the boot loader. */
async function plugNew(make: (name: string) => Pluggable | Promise<Pluggable>, stranded?: Chip) {
  const pluggable = await make(`device${added++}`);
  const { name } = pluggable.device;
  simulator.add(pluggable);
  // The chip has to be stranded before the device is plugged in, so that it is in its boot loader
  // from the moment it arrives.
  if (stranded) controls.strand(name, stranded);
  await page.plug(name);
  // Lets the arrival begin. Without this, the list of devices being read could still be empty, and
  // the next wait would end at once.
  await vi.advanceTimersByTimeAsync(3000);
  await fastForwardUntil(() => page.store.初始化设备列表.length === 0);
  // A receiver also brings its wireless keyboard into the list. The newest entry connected by
  // cable is the device that was plugged in.
  const record = page.store
    .getCurrentDeviceList()
    .findLast(({ deviceType }) => deviceType.connect === 'usb')!;
  return { name, record, loaders: simulator.bootLoaders(name) };
}

type Plugged = Awaited<ReturnType<typeof plugNew>>;

const keyboard = (name: string) => deviceKinds.magneticKeyboard({ name, versions: { rf: 0x0400 } });

const yc3121 = (name: string) => ({
  ...deviceKinds.keyboard({ name, id: 3903 }),
  boot: bootBuilds.yc3121,
});

const mouse = (name: string) => deviceKinds.modelMouse({ name, model: 'MC02' });

/**
 * Takes the first catalogue model whose name begins with `start` and that has a display name. If
 * there is none, `start` itself is passed on as the name.
 */
const ofClass = (start: string) => async () => {
  const model = KeyboardDevices.find(({ name, displayName }) => name.startsWith(start) && displayName);
  return modelKeyboard(model?.displayName ?? start);
};

/**
 * Called once for the request and again by `expectImage`, so equal arguments have to give equal
 * bytes. `length` is the size of the image without the file's header.
 */
const fileFor = ({ loaders }: Plugged, method: UpgradeMethod, length?: number) =>
  firmwareFile(loaders.build, chips[method] ?? 'rf', VERSION, length);

/**
 * `升级事件` triggers the upgrade. The list of parts is set in the same step, so that a pass can't
 * find the trigger without it.
 */
function request(record: DJ, parts: FirmwareUpgradePart[]) {
  Object.assign(record.设备升级, { 需要升级的列表: parts, 升级事件: 'start_开始调用' });
}

/** Waits until the upgrade has ended, and the reconnected devices have been read. */
async function upgradeEnd(record: DJ) {
  // Gives up after 120 simulated seconds, so that a stuck upgrade ends in a failed expectation
  // instead of a hang. Fake timers don't load modules, hence the separate wait for dynamic imports
  // in each round.
  for (let seconds = 0; isUpgrading(record) && seconds < 120; seconds++) {
    await vi.advanceTimersByTimeAsync(1000);
    await vi.dynamicImportSettled();
  }
  // The device may still be reconnecting when the upgrade ends. These four seconds let its arrival
  // start, so that the wait for an empty list below doesn't end too early.
  await vi.advanceTimersByTimeAsync(4000);
  await vi.dynamicImportSettled();
  await fastForwardUntil(() => page.store.初始化设备列表.length === 0);
}

async function upgrade(
  device: Plugged,
  methods: UpgradeMethod[],
  meanwhile?: () => Promise<void>,
  length?: number,
) {
  // The request is placed before the loop starts, so the first pass already finds it. `meanwhile`
  // then runs alongside the upgrade, and its end is awaited before that of the upgrade.
  request(
    device.record,
    methods.map((method) => ({ method, file: fileFor(device, method, length).file })),
  );
  page.run();
  await meanwhile?.();
  await upgradeEnd(device.record);
}

function expectImage(device: Plugged, method: UpgradeMethod, length?: number) {
  const { image } = fileFor(device, method, length);
  const flashed = controls.flashed(device.name, chips[method]);
  // The chip may hold more bytes than the image, because the last packet is padded. The next check
  // allows zeros there and nothing else.
  expect(flashed.slice(0, image.length)).toEqual([...image]);
  expect(flashed.slice(image.length).filter(Boolean)).toEqual([]);
}

const told = () => page.toasts.map(({ type }) => type);
const online = () => page.store.getCurrentDeviceList().map(({ deviceType }) => deviceType.displayName);

// A record that still looks for its device would keep later arrivals from being handled, so each
// test has to end with both flags down.
afterEach(() => {
  const { store } = page;
  const isHeld = [...store.deviceDic.values()].some(({ 设备升级 }) => 设备升级.升级查找设备中);
  expect([isHeld, store.isFirmwareUpgradeRunning]).toEqual([false, false]);
});

/**
 * Each row gives a maker and the methods whose parts are written, in that order. Rows with several
 * methods are used again below, for devices that come back at a new path.
 */
const families: [string, Parameters<typeof plugNew>[0], UpgradeMethod[]][] = [
  ['VD5088', keyboard, ['usb', 'rf', 'oled', 'flash']],
  ['VD6602', (name) => deviceKinds.keyboard({ name }), ['usb']],
  ['VD6609', (name) => ({ ...deviceKinds.keyboard({ name, id: 3198 }), boot: bootBuilds.vd6609 }), ['usb']],
  ['YC3121', yc3121, ['usb']],
  ['PAN1086', ofClass('pan1086'), ['usb', 'rf']],
  [
    'PAN1086 with the boot loader of a VD5088',
    async () => ({ ...(await ofClass('pan1086')()), boot: { ...bootBuilds.pan1086, productId: 0x502a } }),
    ['usb'],
  ],
  ['YC3123', ofClass('yc3123'), ['usb', 'rf']],
  ['YC500', (name) => deviceKinds.yc500Keyboard({ name }), ['usb', 'oled', 'flash']],
  [
    'YC500 with the oldest boot loader',
    (name) => ({
      ...deviceKinds.yc500Keyboard({ name }),
      boot: { ...bootBuilds.yc500, hasTwoInterfaces: true },
    }),
    ['usb'],
  ],
  ['CH585 mouse', mouse, ['usb']],
  [
    'mouse whose boot loader the catalogue lacks',
    (name) => ({ ...mouse(name), boot: { ...bootBuilds.ch585Mouse, productId: 0x5036 } }),
    ['usb'],
  ],
  ['PAN1080 mouse', (name) => deviceKinds.modelMouse({ name, model: 'MP05' }), ['usb']],
  ['8 kHz mouse', (name) => deviceKinds.modelMouse({ name, model: 'MP10' }), ['usb', 'rf']],
  [
    'receiver',
    (name) => deviceKinds.receiver({ name, keyboard: undefined, mouse: undefined }),
    ['usb', 'rf', 'oled'],
  ],
  [
    'CH585 receiver',
    (name) => deviceKinds.ch585Receiver({ name, keyboard: undefined, mouse: undefined }),
    ['usb', 'oled'],
  ],
];

it.each(families)(
  'upgrades a %s, and rescues it from its boot loader',
  async (_, make, methods) => {
    const device = await plugNew(make);
    const { name, loaders, record } = device;
    await upgrade(device, methods);
    for (const method of methods) {
      expectImage(device, method);
      expect(simulator.device(name).versions[chips[method]!]).toBe(VERSION);
    }
    const fresh = page.store.getCurrentDevice();
    // All parts belong to one request and end in a single toast. The device has reconnected, so
    // the store holds a new record, and the old one serves just for its model data.
    expect([told(), online(), fresh === record]).toEqual([
      ['success'],
      [record.deviceType.displayName],
      false,
    ]);
    expect(fresh.deviceType.version.usb).toBeGreaterThanOrEqual(0x0400);

    // Empties the simulated chips. Otherwise the image of the first upgrade would satisfy the
    // check after the rescue.
    loaders.images.clear();
    controls.strand(name);
    await fastForwardUntil(() => page.store.isBootDevice);
    const stranded = page.store.getCurrentDevice();
    const model = DeviceCatalogue.getSupportDevById(record.deviceType.id ?? 0)!;
    expect(await canBeModel(stranded.deviceType, model)).toBe(true);
    // The stranded device is upgraded as the model set here. The line above confirms that its boot
    // loader fits this model.
    page.store.firmwareUpgradeModel = model;
    // The request has to go to the record of the boot loader, because `device.record` belongs to
    // the device as it was first plugged in.
    await upgrade({ ...device, record: stranded }, ['usb']);
    expectImage(device, 'usb');
    expect([told(), online()]).toEqual([['success', 'success'], [record.deviceType.displayName]]);
  },
  30_000,
);

it.each<[string, BootBuild]>([
  ['shows two interfaces', { ...bootBuilds.yc500, hasTwoInterfaces: true }],
  ["is listed as another family's", { ...bootBuilds.yc500, productId: 0x502a }],
])('writes a boot loader that %s', async (_, boot) => {
  // In the second row, the YC500 shows the product ID that the table above uses for the boot
  // loader of a VD5088, so the product ID alone can't settle the family.
  const device = await plugNew((name) => ({ ...deviceKinds.yc500Keyboard({ name }), boot }));
  await upgrade(device, ['usb']);
  expectImage(device, 'usb');
  expect([told(), online()]).toEqual([['success'], [device.record.deviceType.displayName]]);
});

it("writes a boot loader that comes late, also when its family can't be found out", async () => {
  // Makes the question about the family fail, so that the upgrade has to go on without an answer.
  vi.spyOn(UpgradableSession, 'canBootLoaderTake').mockImplementation(() => {
    throw new Error('Not loaded');
  });
  const device = await plugNew(keyboard);
  // The device ignores the command to enter its boot loader. It gets there only when it is
  // stranded by hand, two seconds after the upgrade began.
  controls.hinderUpgrade(device.name, { ignoresEntry: true });
  await upgrade(device, ['usb'], async () => {
    await fastForwardUntil(() => page.store.isFirmwareUpgradeRunning);
    await vi.advanceTimersByTimeAsync(2000);
    controls.strand(device.name);
  });
  expectImage(device, 'usb');
});

// Calculated by hand, so that the upgrader and the simulator can't contain the same mistake: 300 bytes of 255 are 5
// packets or 6 pages, and their sum is 0x012ad4.
const transfer = 'bac005002c010053 bac20500d42a01002c01';
// Numbers are little-endian: `0500` is 5 packets, `2c01` is 300 bytes and `d42a01` is the sum. In
// the flash row, five pages carry 0x38 = 56 bytes each and the sixth carries 0x14 = 20, which
// makes 300. The fourth column is the number of zero bytes before the image in the file. They must
// not be counted in any frame.
it.each<[string, UpgradeMethod, Parameters<typeof plugNew>[0], number, string]>([
  ['VD5088', 'usb', keyboard, 20_480, `7f55aa55aa000082 ${transfer}`],
  [
    'YC3123',
    'usb',
    ofClass('yc3123'),
    65_536,
    '7f55aa55aa000082 bac000000000008505 bac200000000000005000000d42a01',
  ],
  [
    'VD5088',
    'rf',
    keyboard,
    65_536,
    `f700000000000008 f855aa55aa000009 f700000000000008 ${transfer} f700000000000008`,
  ],
  ['VD5088', 'oled', keyboard, 65_536, '3055aa55aa0000d1 b00000000000004f 31050000000000c9 b1d42a010000004f'],
  [
    'VD5088',
    'flash',
    keyboard,
    0,
    'b206000000000047 3200003800000095 3201003800000094 3202003800000093 3203003800000092 3204003800000091 32050014000000b4',
  ],
])('sends a %s the frames for %s', async (_, method, make, header, expected) => {
  const { name, record } = await plugNew(make);
  controls.clearLog(name);
  request(record, [{ method, file: new Uint8Array(header + 300).fill(255, header) }]);
  page.run();
  await fastForwardUntil(() => record.设备升级.升级查找设备中);
  // Small steps stop close to the moment when the upgrade ends. A longer one would let messages
  // into the log that read the returned device.
  while (page.store.isFirmwareUpgradeRunning) await vi.advanceTimersByTimeAsync(10);
  // The image consists of 255s, so cutting trailing `ff` and `00` leaves nothing of a plain data
  // packet, and the empty strings are dropped below. What remains are the command frames, and the
  // first eight bytes of each flash page. Zeros at the end of a command are cut as well.
  const frames = controls
    .log(name)
    .filter(({ kind }) => kind === 'set')
    .map(({ bytes }) =>
      Buffer.from(bytes)
        .toString('hex')
        .replace(/(ff)*(00)*$/, ''),
    );
  await upgradeEnd(record);
  expect([told(), frames.filter(Boolean).join(' ')]).toEqual([['success'], expected]);
});

it('rescues a radio on the normal interface, and has the device read afterwards', async () => {
  const device = await plugNew((name) => deviceKinds.modelMouse({ name, model: 'MP10' }), 'rf');
  // With just the radio stranded, the device still connects on its normal interface, but its
  // record counts as `isBoot`.
  expect(device.record.deviceType.isBoot).toBe(true);
  await upgrade(device, ['rf']);
  expectImage(device, 'rf');
  expect(page.store.getCurrentDevice().deviceType).toMatchObject({ isBoot: false, version: { rf: VERSION } });
});

it.each<[string, Parameters<typeof plugNew>[0], isThere: boolean, forgetsId?: boolean]>([
  ['mouse', (name) => deviceKinds.modelMouse({ name, model: 'MP10' }), true],
  ['mouse', (name) => deviceKinds.modelMouse({ name, model: 'MP10' }), false],
  // Without an ID, the mouse counts as the model that the catalogue has for its boot loader: a keyboard.
  ['keyboard', (name) => deviceKinds.modelMouse({ name, model: 'MP10' }), true, true],
  ['dongle', (name) => deviceKinds.receiver({ name, keyboard: undefined, mouse: undefined }), false],
])('stays with a %s between the halves of its rescue, beside a keyboard', async (...row) => {
  const [type, make, isThere, forgetsId] = row;
  const { store } = page;
  if (isThere) await page.plug('keyboard');
  const device = await plugNew(make, 'usb');
  // Now both chips are stranded, and the upgrade below repairs the main one. The device therefore
  // comes back with `isBoot` still true, and has to stay current although a healthy keyboard is
  // connected.
  controls.strand(device.name, 'rf');
  await store.handleSwitchDevice(recordKey(device.record));
  // Looked up before the upgrade, while the simulated device still has its ID. In the row with
  // `forgetsId`, the ID is gone by the time the device returns.
  store.firmwareUpgradeModel = DeviceCatalogue.getSupportDevById(simulator.device(device.name).id);
  await upgrade(device, ['usb'], async () => {
    await fastForwardUntil(() => store.isFirmwareUpgradeRunning);
    if (!isThere) controls.plug('keyboard');
    if (forgetsId) Object.assign(simulator.device(device.name), { id: -1 });
  });
  expectImage(device, 'usb');
  expect([store.getCurrentDeviceList().length, store.getCurrentDevice().deviceType]).toMatchObject([
    2,
    { type, isBoot: true },
  ]);
});

it('makes way for a keyboard that comes before it has told that it is stranded', async () => {
  page.open(async (device) => {
    const dev = await resolveQuickly(device);
    const tellLate = () => sleep(2000).then(() => true);
    return dev && device.type === 'mouse' ? Object.assign(dev, { getDeviceIsBoot: tellLate }) : dev;
  });
  // This arrival isn't awaited: the keyboard has to come while the mouse still takes two seconds
  // to tell whether it is in its boot loader.
  controls.plug('pan1080Mouse');
  await page.plug('keyboard');
  // A device key begins with the ID and an underscore, so this compares the model and leaves the
  // address open.
  expect(page.store.currentDeviceIdAddr).toMatch(`${simulator.device('keyboard').id}_`);
});

it('calls the rescue of an 8 kHz mouse failed while its boot loader still answers', async () => {
  const device = await plugNew((name) => deviceKinds.modelMouse({ name, model: 'MP10' }), 'usb');
  await upgrade(device, ['usb'], async () => {
    // The main chip leaves `waiting` when its rescue has been written. Stranding it again makes
    // the boot loader answer at a time when the normal device is expected.
    await fastForwardUntil(() => !device.loaders.waiting.has('usb'));
    controls.strand(device.name);
  });
  expect(told()).toEqual(['error']);
});

it("keeps the polls for a receiver's devices out of its image", async () => {
  const device = await plugNew((name) => deviceKinds.receiver({ name, mouse: undefined }));
  // 40,000 bytes take 625 packets of 64. Such a long transfer gives the polls many chances to fall
  // between two packets.
  await upgrade(device, ['rf'], undefined, 40_000);
  expectImage(device, 'rf', 40_000);
  expect([told(), online().length]).toEqual([['success'], 2]);
}, 30_000);

// The last column tells what the device list shows afterwards: `help` is the entry of a device
// that is still in its boot loader, `itself` the device under its own name, and `nothing` an empty
// list.
it.each<[string, UpgradeMethod[], UpgradeFaults, 'help' | 'itself' | 'nothing']>([
  ['a wrong sum', ['usb', 'rf'], { wrongSum: true }, 'help'],
  ['a failing packet', ['usb'], { failingPacket: 3 }, 'help'],
  ['no reply to ten starts', ['usb'], { silentStarts: 10 }, 'help'],
  ['no boot loader', ['usb'], { ignoresEntry: true }, 'nothing'],
  ['no boot loader of the radio', ['rf'], { ignoresEntry: true }, 'nothing'],
  ['a radio that stays in its boot loader', ['rf'], { neverReturns: true }, 'nothing'],
  ['no boot loader of the screen', ['oled'], { ignoresEntry: true }, 'nothing'],
  ['a wrong sum in the screen', ['oled'], { wrongSum: true }, 'nothing'],
  ['a failing page', ['flash'], { failingPacket: 1 }, 'nothing'],
  ['a chip that nobody can write', ['usb', 'nordic', 'rf'], {}, 'itself'],
])('tells once of %s', async (_, methods, faults, left) => {
  const device = await plugNew(keyboard);
  controls.hinderUpgrade(device.name, faults);
  await upgrade(device, methods);
  const shown = { help: ['help'], itself: [device.record.deviceType.displayName], nothing: [] }[left];
  expect([told(), online()]).toEqual([['error'], shown]);
  // After a failed part, no other part may be written.
  if (methods.length > 1) expect(controls.flashed(device.name, 'rf')).toEqual([]);
});

it('outlasts nine silent starts and a failing light pause, and keeps nothing of a device that never returns', async () => {
  const device = await plugNew(keyboard);
  const storedLayers = () => readStoredKeyInfo(device.record.deviceType.id ?? 0).configs.length;
  expect(storedLayers()).toBeGreaterThan(0);
  // Nine is one fewer than the ten silent starts that fail in the table above, so the tenth start
  // gets its answer. `neverReturns` then keeps the device away after its image is complete, which
  // still counts as a success here.
  controls.hinderUpgrade(device.name, { silentStarts: 9, neverReturns: true });
  page.lightSync.stopLight.mockRejectedValue(new Error('No pause'));
  await upgrade(device, ['usb']);
  expectImage(device, 'usb');
  // The stored layers have to be gone even though the device didn't come back, so dropping them
  // can't wait for its return.
  expect([told(), online(), storedLayers()]).toEqual([['success'], [], 0]);
});

// 65,535 × 64 + 1 bytes need 65,536 packets, one more than a two-byte count can hold.
it.each<[UpgradeMethod, string, number]>([
  ['usb', 'is all header', 0],
  ['usb', 'has more packets than can be told', 65_535 * 64 + 1],
  ['rf', 'is all header', 0],
  ['oled', 'is all header', 0],
  ['oled', 'has more packets than can be told', 65_535 * 64 + 1],
])('sends nothing for a %s file that %s', async (method, _, length) => {
  const device = await plugNew(keyboard);
  controls.clearLog(device.name);
  const { file, image } = fileFor(device, method);
  // The difference between file and image is the size of the header, so a `length` of 0 leaves a
  // bare header.
  request(device.record, [{ method, file: new Uint8Array(file.length - image.length + length) }]);
  await page.runPass();
  // The log is empty, so the file has to be refused before the first command, and the device isn't
  // even sent to its boot loader.
  expect([told(), controls.log(device.name)]).toEqual([['error'], []]);
});

it('leaves the pages with the upgraded device, as they were, while another one is there', async () => {
  const { store } = page;
  await page.plug('keyboard');
  const device = await plugNew(keyboard);
  await store.handleSwitchDevice(recordKey(device.record));
  const editor = store.state_lightCustomizationPage;
  await upgrade(device, ['usb']);
  expect(store.getCurrentDevice().deviceType.version.usb).toBe(VERSION);
  // `toBe` compares identity: the editor's state has to be the same object as before, although the
  // device's record was replaced.
  expect(store.state_lightCustomizationPage).toBe(editor);
});

// Each row does something between the failed upgrade and the reconnection. The noted ID outlasts a
// day but not a week. It no longer counts once the device has been back to normal, or once a
// second stranded device or model makes it ambiguous.
it.each<[string, string, (device: Plugged) => unknown]>([
  ['its ID', '9999', () => {}],
  ['no ID once it was back', '', ({ loaders }) => loaders.waiting.clear()],
  ['no ID when that of another model did too', '', () => noteUpgrade(4001)],
  ['its ID the next day', '9999', () => vi.setSystemTime(Date.now() + 24 * 3_600_000)],
  ['no ID a week later', '', () => vi.setSystemTime(Date.now() + 7 * 24 * 3_600_000)],
  [
    'no ID once another one was stranded beside it',
    '',
    async () => {
      simulator.add(keyboard('beside'));
      controls.strand('beside');
      await page.plug('beside');
      controls.unplug('beside');
    },
  ],
])('suggests for a device whose upgrade broke off %s', async (_, id, meanwhile) => {
  const device = await plugNew(keyboard);
  controls.hinderUpgrade(device.name, { failingPacket: 3 });
  await upgrade(device, ['usb']);
  expect(await page.store.suggestRecoveryId()).toBe('9999');
  await meanwhile(device);
  controls.unplug(device.name);
  await page.plug(device.name);
  // If the boot loader was left meanwhile, the device comes back as a normal one. It has to be
  // stranded again before an ID can be suggested at all.
  if (!page.store.isBootDevice) controls.strand(device.name);
  await fastForwardUntil(() => page.store.isBootDevice);
  expect(await page.store.suggestRecoveryId()).toBe(id);
});

it('suggests no ID after a finished upgrade, also when the device is pulled right after it', async () => {
  const device = await plugNew(keyboard);
  await upgrade(device, ['rf'], async () => {
    // Pulls the cable as soon as the upgrade counts as ended. Forgetting the noted ID therefore
    // can't be left to a later read of the device.
    await fastForwardUntil(() => !isUpgrading(device.record));
    controls.unplug(device.name);
  });
  controls.strand(device.name);
  await page.plug(device.name);
  await fastForwardUntil(() => page.store.isBootDevice);
  expect(await page.store.suggestRecoveryId()).toBe('');
});

it.each<[string, UpgradeMethod, { answersLock?: boolean; keepsPath?: boolean }?]>([
  ['the main chip', 'usb'],
  ["the main chip, whose boot loader connects at the device's path,", 'usb', { keepsPath: true }],
  ['the radio', 'rf'],
  ['the screen', 'oled'],
  ['the radio, without an answer to its lock,', 'rf', { answersLock: false }],
])(
  'writes %s through the HID service, while the page and another program poll',
  async (_, method, { answersLock = true, keepsPath = false } = {}) => {
    // Serves the simulated HID service through an in-memory transport, without a network.
    const hid = createRouterTransport((router) => simulator.services.hid.routes(router));
    commonHid.CLIENT = createClient(CommonHid, hid);
    // This promise doesn't settle, so the upgrade would hang if it waited for the lock without a
    // limit.
    if (!answersLock) vi.spyOn(commonHid, 'lockDevice').mockReturnValue(new Promise(() => {}));
    deviceManager.setHIDConnectMethod('proto');
    const device = await plugNew((name) => {
      const receiver = deviceKinds.receiver({ name, keyboard: undefined, mouse: undefined });
      // Use the path at which the receiver's simulated boot loader connects.
      if (keepsPath) receiver.ports[0]!.path += '/boot';
      return receiver;
    });
    // Fetched before the upgrade, so the polls below keep using the old protocol object after the
    // device has restarted.
    const [own] = page.deviceTaskMap.values();
    // Use the real pause between messages: otherwise polls from before the restart end before the image is written.
    Object.assign(own!.dev, { SEND_TIME: 10 });
    const other = new CommonHidConnection();
    other.CLIENT = commonHid.CLIENT;
    other.startDeviceMonitoring(deviceManager.filters, () => {});
    const polls = setInterval(() => {
      void own!.dev.getDeviceIsBoot();
      // If the lock isn't answered, the other program stays quiet, and just the page's own polls
      // run against the upgrade.
      const paths = answersLock ? [...other.ALL_HID_DEVICES.keys()] : [];
      // Reports may well be rejected while the device is locked or away. Without the `catch`, such
      // a rejection would go unhandled and fail the test run.
      for (const path of paths) other.sendFeatureReport(path, 0, 64, [0xf7]).catch(() => {});
    }, 100);
    await upgrade(device, [method]);
    clearInterval(polls);
    other.stopDeviceMonitoring();
    // Noted before the device is unplugged, because that empties the list. The expectations come
    // after the cleanup, so that a failing one can't leave later tests on the HID service.
    const outcome = [told(), online()];
    controls.unplug(device.name);
    // Monitoring has to go on until the removal has arrived. Otherwise the device would stay in
    // `allDevices`.
    await fastForwardUntil(() => deviceManager.allDevices.size === 0);
    commonHid.stopDeviceMonitoring();
    deviceManager.setHIDConnectMethod('web');
    expectImage(device, method);
    expect(outcome).toEqual([['success'], [device.record.deviceType.displayName]]);
  },
);

describe('where a device comes back at another path', () => {
  beforeEach(() => {
    namesAnew = true;
  });
  afterEach(() => {
    namesAnew = false;
  });

  // The device returns at a new path after a part, so the upgrade has to find it again before it
  // can write the next one.
  it.each(families.filter(([, , methods]) => methods.length > 1))(
    'writes all parts of a %s',
    async (_, make, methods) => {
      const device = await plugNew(make);
      await upgrade(device, methods);
      for (const method of methods) expectImage(device, method);
      expect([told(), online()]).toEqual([['success'], [device.record.deviceType.displayName]]);
    },
    30_000,
  );

  // True in the gap after the boot loader has gone and before the device is back. The standard
  // image has 16 packets, so 16 received means that all of it has arrived.
  const hasLeftBootLoader = ({ loaders }: Plugged) => loaders.received === 16 && bootInterfaces.size === 0;

  // An equal keyboard that comes while packets are still being sent does no harm: its own device
  // returns later and gets both parts. Once the boot loader has gone, the newcomer could be
  // mistaken for the returning device, so the upgrade fails rather than write the radio of the
  // wrong one.
  it.each<[string, UpgradeFaults, isTime: (device: Plugged) => boolean, 'success' | 'error', PlatformName?]>([
    ['amid the packets', {}, ({ loaders }) => loaders.received > 5, 'success'],
    [
      'amid the packets, when its own never returns',
      { neverReturns: true },
      ({ loaders }) => loaders.received > 5,
      'error',
    ],
    ['together with its own', {}, hasLeftBootLoader, 'error'],
    ['on Windows in place of its own', { neverReturns: true }, hasLeftBootLoader, 'error', 'win64'],
  ])('writes no part to an equal keyboard that comes %s', async (...row) => {
    const [, faults, isTime, outcome, platform = 'mac'] = row;
    // Fixes the platform in each row, `mac` unless the row names another, so that the result
    // doesn't depend on the machine that runs the test.
    vi.spyOn(Platform, 'platform', 'get').mockReturnValue(platform);
    const other = `equal${added++}`;
    simulator.add(keyboard(other));
    const device = await plugNew(keyboard);
    controls.hinderUpgrade(device.name, faults);
    await upgrade(device, ['usb', 'rf'], async () => {
      await fastForwardUntil(() => isTime(device));
      controls.plug(other);
    });
    // The main chip gets its image in each row. What is at stake is the second part, which must
    // not reach the other keyboard.
    expectImage(device, 'usb');
    expect([told(), controls.flashed(other, 'rf')]).toEqual([[outcome], []]);
  });
});

describe('beside another boot loader', () => {
  // Prepares a device that is stuck in its boot loader, but leaves it unplugged. The caller
  // decides when it appears.
  const shelveStranded = (make: (name: string) => Pluggable = keyboard) => {
    const name = `stranded${added++}`;
    simulator.add(make(name));
    controls.strand(name);
    return name;
  };

  it('writes its own, and the user stays with the upgraded device', async () => {
    const other = shelveStranded();
    // This boot loader is there before the upgrade starts, so it can be told from the one that
    // appears when the upgraded device restarts.
    await page.plug(other);
    const device = await plugNew(keyboard);
    await upgrade(device, ['usb']);
    expectImage(device, 'usb');
    expect(controls.flashed(other)).toEqual([]);
    expect(page.store.getCurrentDevice().deviceType.version.usb).toBe(VERSION);
  });

  it.each([
    ['model', true],
    ['unknown model', false],
  ])('stays with a rescued %s when another stranded one came meanwhile', async (_, isKnown) => {
    const other = shelveStranded();
    const device = await plugNew(keyboard, 'usb');
    const { id } = simulator.device(device.name);
    // With `undefined`, the upgrade has no model to recognise the rescued device by, and still has
    // to end on it rather than on `other`.
    page.store.firmwareUpgradeModel = isKnown ? DeviceCatalogue.getSupportDevById(id) : undefined;
    await upgrade(device, ['usb'], async () => {
      await fastForwardUntil(() => page.store.isFirmwareUpgradeRunning);
      controls.plug(other);
    });
    expect([told(), page.store.getCurrentDevice().deviceType.version.usb]).toEqual([['success'], VERSION]);
  });

  // What happens around the arrival of the other device. The steps keep this order: the delay, the
  // pulled cable, the other device, then the return of the own one.
  interface Mishap {
    faults?: UpgradeFaults;
    /**
     * Whether the upgraded device is unplugged just before the other one arrives.
     */
    isPulled?: boolean;
    /** Milliseconds until the unplugged device itself is connected again. */
    isBackAfter?: number;
    /**
     * Makes the other device. If it is left out, that is an equal keyboard.
     */
    make?: typeof keyboard;
  }

  // The number is the delay in milliseconds between the start of the upgrade and the arrival of
  // the other boot loader. The rows all end alike: one error, and neither device written, not even
  // the one for which the upgrade was requested.
  it.each<[string, number, Mishap]>([
    ['before its own', 100, {}],
    ['after its own', 1500, {}],
    ['in place of its own', 500, { faults: { ignoresEntry: true } }],
    ['after its own has left', 600, { isPulled: true }],
    [
      'and its own is back as it was',
      100,
      { faults: { ignoresEntry: true }, isPulled: true, isBackAfter: 300 },
    ],
    ['as a mouse in place of its own', 100, { isPulled: true, make: mouse }],
    ['from another family, and late', 1500, { faults: { ignoresEntry: true }, isPulled: true, make: yc3121 }],
    ['from another family, and its own late', 100, { isPulled: true, isBackAfter: 4000, make: yc3121 }],
  ])('writes none when the other arrives %s', async (_, delay, { faults, isPulled, isBackAfter, make }) => {
    // An undefined `make` selects the default of `shelveStranded`. The stranded device is made
    // first but not connected, so `plugNew` finds just its own device.
    const [other, device] = [shelveStranded(make), await plugNew(keyboard)];
    controls.hinderUpgrade(device.name, faults);
    await upgrade(device, ['usb'], async () => {
      await fastForwardUntil(() => page.store.isFirmwareUpgradeRunning);
      await vi.advanceTimersByTimeAsync(delay);
      if (isPulled) controls.unplug(device.name);
      controls.plug(other);
      if (!isBackAfter) return;
      // Counted from the arrival of the other device: in the last row, the own one returns 100 +
      // 4000 = 4100 ms after the start.
      await vi.advanceTimersByTimeAsync(isBackAfter);
      controls.plug(device.name);
    });
    expect([told(), controls.flashed(other), controls.flashed(device.name)]).toEqual([['error'], [], []]);
  });
});

// Each condition picks a moment by the state of the simulated device. The image has 16 packets, so
// at 16 just the finish frame is left. In the last row, `received` alone could already exceed 5
// during the part for the main chip, so the condition also asks for an image of the radio.
it.each<[string, (device: Plugged) => boolean]>([
  ['before the pass', () => true],
  ['on the way to the boot loader', ({ loaders }) => loaders.waiting.has('usb')],
  ['after the start frame', ({ loaders }) => loaders.images.has('usb')],
  ['amid the packets', ({ loaders }) => loaders.received > 5],
  ['before the finish frame', ({ loaders }) => loaders.received === 16],
  ['between two parts', ({ name }) => simulator.device(name).versions.usb === VERSION],
  ['amid the packets of the radio', ({ loaders }) => loaders.images.has('rf') && loaders.received > 5],
])(
  'fails when the cable is pulled %s, and follows other devices meanwhile',
  async (_, isTime) => {
    await page.plug('pan1080Mouse');
    const device = await plugNew(keyboard);
    await upgrade(device, ['usb', 'rf'], async () => {
      await fastForwardUntil(() => isTime(device));
      // The mouse leaves and a keyboard arrives while the upgrade is still busy. Both events have
      // to take effect all the same, so that the final list holds just the keyboard.
      for (const name of [device.name, 'pan1080Mouse']) controls.unplug(name);
      controls.plug('keyboard');
    });
    const ids = page.store.getCurrentDeviceList().map(({ deviceType }) => deviceType.id);
    expect([told(), ids]).toEqual([['error'], [simulator.device('keyboard').id]]);
  },
  30_000,
);

it.each<[string, UpgradeMethod, UpgradeFaults]>([
  ['start frames', 'usb', { silentStarts: 10 }],
  ['packets', 'rf', {}],
  ['pages', 'flash', {}],
])('sends no %s to the next device on the same socket', async (_, method, faults) => {
  // For the start frames, the device is already in its boot loader, so the upgrade doesn't have to
  // wait for a restart before it sends them.
  const device = await plugNew(keyboard, method === 'usb' ? 'usb' : undefined);
  const { name, loaders, record } = device;
  controls.hinderUpgrade(name, faults);
  await upgrade(device, [method], async () => {
    // The simulator counts `silentStarts` down in this same object, so 9 means that one start
    // frame has gone unanswered. The other rows have no such count and wait for the sixth packet
    // or page.
    await fastForwardUntil(() => faults.silentStarts === 9 || loaders.received > 5);
    // Simulate another device at the same path.
    const { devAddr = '' } = record.deviceType;
    const attached = deviceManager.allDevices.get(devAddr)!;
    // The path stays the same, but the objects behind it are new. The upgrade therefore has to
    // notice the changed identity, because the path can't tell it that the device was replaced.
    deviceManager.allDevices.set(devAddr, { ...attached, thid: { ...attached.thid } });
    controls.clearLog(name);
  });
  // Allow one command: it may have been sent just before the device was replaced.
  const sent = controls.log(name).filter(({ kind }) => kind === 'set');
  expect([told(), sent.length < 2]).toEqual([['error'], true]);
});

it('shares the progress among the parts', async () => {
  const device = await plugNew(keyboard);
  // Taken before the upgrade, so the progress has to be written to this same object until the end,
  // also after the device has reconnected.
  const { state } = device.record.设备升级;
  await upgrade(device, ['usb', 'rf'], async () => {
    await fastForwardUntil(() => device.loaders.images.has('rf'));
    // Two parts share 0.99 equally, so the first one ends at 0.99 / 2 = 0.495. The last hundredth
    // is added when the whole upgrade has ended.
    expect(state.progress).toBe(0.495);
    await fastForwardUntil(() => !page.store.isFirmwareUpgradeRunning);
    expect(state.progress).toBe(0.99);
  });
  expect(state).toEqual({ progress: 1, errMsg: '' });
});

it('splits the index of a flash page around its length', () => {
  // The low half of the index, 1 and 2, follows the command byte 50. Then come the length 1 and
  // the high half, 3 and 4. The data byte 9 starts at the ninth position.
  expect(flashPage(0x04030201, Uint8Array.of(9))).toEqual([50, 1, 2, 1, 3, 4, 0, 0, 9]);
});
