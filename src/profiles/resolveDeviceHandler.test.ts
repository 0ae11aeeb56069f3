/*
 * Resolves a record for each catalogue row that is neither a mouse nor a boot device, and checks
 * the handler that comes back. All records share one simulated device, since only their catalogue
 * fields decide the class. The other tests cover records and classes that have to end in undefined
 * and not in an exception.
 */
import { expect, it, onTestFinished, vi } from 'vitest';
import { SupportedDevices } from '#devices/catalogue';
import { keyboardRecord } from '#devices/records';
import type { DeviceCatalogueEntry } from '#devices/types';
import { deviceFilters } from '#services/hid/filters';
import { createSimulator } from '#simulator';
import { deviceClassFinder } from './finders';
import { resolveDeviceHandler } from './resolveDeviceHandler';

const { webHid } = createSimulator({ devices: ['magneticKeyboard'] });
const device = (await webHid.getDevices())[0]!;

/**
 * The row is spread last, so its own fields replace the defaults above it.
 */
const recordOf = (entry: DeviceCatalogueEntry) =>
  keyboardRecord({
    isExclusive: false,
    connect: 'usb',
    deviceType: entry.type,
    filter: { ...deviceFilters[0]!, devicePath: 'here' },
    thid: { type: 'web', device },
    ...entry,
  });

const models = SupportedDevices.filter(({ type, isBoot }) => type !== 'mouse' && !isBoot);
const keyboards = models.filter(({ type }) => type === 'keyboard');

it.each(models.map((entry) => [entry.name, entry] as const))('%s has its class', async (_name, entry) => {
  const record = { ...recordOf(entry), type: entry.type };
  const handler = await resolveDeviceHandler(record);
  expect(handler).toMatchObject({ type: entry.type });
  // The handler keeps the very record it was given, not a copy, and a second call creates another
  // handler.
  expect(handler?.deviceType).toBe(record);
  expect(await resolveDeviceHandler(record)).not.toBe(handler);
  if (handler?.type === 'dongle')
    expect(handler.getOLEDDataDirection()).toBe(entry.other?.screen?.size.w === 160 ? 'row' : 'col');
});

// Every plain object inherits `constructor`, so a careless lookup by name would find something.
// The display name `help` leads to the boot help classes alone, and the other finders aren't tried
// afterwards.
it.each([
  ['an unknown name', { name: 'constructor' }],
  ['no name', { name: '' }],
  ['an unknown help key, though a finder has the name', { displayName: 'help' }],
])('nothing for %s', async (_case, change) => {
  expect(await resolveDeviceHandler({ ...recordOf(keyboards[0]!), ...change })).toBeUndefined();
});

it('a class that fails to load or to start gives nothing', async () => {
  class Broken {
    constructor() {
      throw new Error('no');
    }
  }
  const find = deviceClassFinder({
    lost: () => Promise.reject(new Error('offline')),
    broken: async () => Broken as never,
  });
  vi.useFakeTimers();
  // Registered before the expectations, so real timers return even if one of them fails.
  onTestFinished(() => void vi.useRealTimers());
  const record = recordOf(keyboards[0]!);
  // The promise isn't awaited yet: with fake timers, a delay before another attempt would not end
  // until the next line runs the timers.
  const lost = find({ ...record, name: 'lost' });
  await vi.runAllTimersAsync();
  expect(await lost).toBeUndefined();
  expect(await find({ ...record, name: 'broken' })).toBeUndefined();
});
