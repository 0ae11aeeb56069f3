import { create } from '@bufbuild/protobuf';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { HidDeviceSchema } from '../generated/hid_pb';
import { commonHid } from './commonHid';
import {
  bleFilters,
  bleFiltersWithReports,
  bootFilters,
  deviceFilters,
  type ReportDescriptor,
  vendorFilters,
} from './filters';
import { HidHandle, type HidInterfaceRecord, type InputReportCallback, LockResult } from './handle';

const interfaceRecord = (reports?: ReportDescriptor[]): HidInterfaceRecord => ({
  type: 'keyboard',
  vendorId: 0x3151,
  productId: 0x5029,
  usage: 2,
  usagePage: 0xffff,
  interfaceNumber: 2,
  devicePath: 'given',
  reports,
});

function serviceHandle(reports?: ReportDescriptor[]) {
  const device = create(HidDeviceSchema, { path: 'p', productString: 'Alder' });
  return new HidHandle(interfaceRecord(reports), { type: 'proto', device });
}

function webHandle(reports?: ReportDescriptor[]) {
  const listeners = new Set<(event: unknown) => void>();
  const sent: [kind: string, reportId: number, data: Uint8Array][] = [];
  const device = {
    productName: 'Alder',
    sendFeatureReport: async (id: number, data: Uint8Array) => void sent.push(['feature', id, data]),
    sendReport: async (id: number, data: Uint8Array) => void sent.push(['output', id, data]),
    receiveFeatureReport: async (id: number) => new DataView(Uint8Array.of(id, 1, 2).buffer),
    addEventListener: (_: string, listener: () => void) => listeners.add(listener),
    removeEventListener: (_: string, listener: () => void) => listeners.delete(listener),
  };
  const handle = new HidHandle(interfaceRecord(reports), { type: 'web', device: device as never });
  const report = (reportId: number, ...bytes: number[]) => {
    const data = new DataView(Uint8Array.of(99, ...bytes).buffer, 1);
    for (const listener of listeners) listener({ reportId, data });
  };
  return { handle, sent, report };
}

const padded = (length: number, ...bytes: number[]) => Uint8Array.from({ length }, (_, i) => bytes[i] ?? 0);
const command = [0x8f, 0, 0, 0, 0, 0, 0, 0x70, 0];

afterEach(() => {
  vi.restoreAllMocks();
});

describe('the interface tables', () => {
  it('hold every interface once, with the exceptions', () => {
    expect([deviceFilters.length, bootFilters.length, vendorFilters.length]).toEqual([516, 40, 230]);
    for (const list of [deviceFilters, bootFilters]) {
      const keys = list.map((f) => [f.vendorId, f.productId, f.usage, f.usagePage].join());
      expect(new Set(keys).size).toBe(list.length);
    }
    const odd = vendorFilters.filter(({ usagePage }) => usagePage !== 0xffff);
    expect(odd).toMatchObject([{ vendorId: 0x3151, productId: 0x4017, usagePage: 0xfffe }]);
    expect(bleFilters.some(({ reports }) => reports)).toBe(false);
    expect(bleFiltersWithReports.every(({ reports }) => reports?.[0]?.reportCount === 65)).toBe(true);
    const rate = (product: number) => deviceFilters.find((f) => f.productId === product)?.reportRate;
    expect([rate(0x402d), rate(0x4014), rate(0x4027)]).toEqual([8000, undefined, 1000]);
  });
});

describe('both transports', () => {
  it('bring the same command to the device', async () => {
    const feature = vi.spyOn(commonHid.CLIENT, 'sendFeatureReport').mockResolvedValue({} as never);
    commonHid.sessionId = 's';
    const { handle, sent } = webHandle();
    expect(await serviceHandle().sendFeature(0, command)).toBe(true);
    expect(await handle.sendFeature(0, command)).toBe(true);
    expect(feature.mock.calls[0]![0]).toMatchObject({ path: 'p', data: padded(65, 0, ...command) });
    expect(sent).toEqual([['feature', 0, padded(64, ...command)]]);
    commonHid.sessionId = undefined;
  });

  it.each([
    ['no list', undefined, 0, 64, [true, true, false]],
    ['out-input', [{ reportId: 6, reportCount: 65, type: 'out-input' }], 6, 65, [false, false, true]],
    ['all', [{ reportId: 3, type: 'all' }], 3, 64, [true, true, true]],
    ['input', [{ reportId: 0, type: 'input' }], 0, 64, [false, false, false]],
    ['another ID', [{ reportId: 1, type: 'all' }], 0, 64, [false, false, false]],
  ] as const)('serve the transfers that fit the reports: %s', async (_, reports, id, length, expected) => {
    vi.spyOn(commonHid, 'sendFeatureReport').mockResolvedValue(true);
    vi.spyOn(commonHid, 'getFeatureReport').mockResolvedValue(new Uint8Array(1));
    vi.spyOn(commonHid, 'write').mockResolvedValue(true);
    const list = reports && [...reports];
    for (const handle of [serviceHandle(list), webHandle(list).handle]) {
      const read = (await handle.getFeature(id)) !== undefined;
      expect([await handle.sendFeature(id, [1]), read, await handle.write(id, [1])]).toEqual(expected);
    }
    const { handle, sent } = webHandle(list);
    expect(await handle.sendFeature(id, new Uint8Array(length + 1))).toBe(false);
    expect(await handle.write(id, new Uint8Array(length + 1))).toBe(false);
    expect(sent).toEqual([]);
  });

  it('deliver input reports with their ID to every callback, once', () => {
    let deliver: InputReportCallback = () => {};
    const listen = vi.spyOn(commonHid, 'listenToReports').mockImplementation((_, callback) => {
      deliver = callback;
    });
    const stop = vi.spyOn(commonHid, 'stopListenToReports').mockReturnValue();
    const web = webHandle();
    const roads: [HidHandle, (id: number, ...bytes: number[]) => void][] = [
      [serviceHandle(), (id, ...bytes) => deliver(Uint8Array.of(id, ...bytes))],
      [web.handle, web.report],
    ];
    for (const [handle, report] of roads) {
      const [first, second] = [vi.fn(), vi.fn()];
      for (const callback of [first, second, first]) handle.addOnRecvCallback(callback);
      handle.listenToReports();
      handle.listenToReports();
      handle.removeOnRecvCallback(first);
      report(5, 1, 2);
      expect(first.mock.calls).toEqual([[Uint8Array.of(5, 1, 2)]]);
      expect(second).toHaveBeenCalledOnce();
      handle.stopListenToReports();
      report(5, 3);
      handle.addOnRecvCallback(second);
      handle.listenToReports();
      report(5, 4);
      expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 2]);
    }
    // Listeners are removed one by one, so that other handles on the same path keep theirs.
    expect(stop.mock.calls).toEqual(listen.mock.calls.slice(0, 2));
  });
});

it('marks requests as exclusive while the lock is held', async () => {
  const send = vi.spyOn(commonHid, 'sendFeatureReport').mockResolvedValue(true);
  const lock = vi.spyOn(commonHid, 'lockDevice');
  vi.spyOn(commonHid, 'unlockDevice').mockResolvedValueOnce(false).mockResolvedValue(true);
  const handle = serviceHandle();
  const exclusive = async () => {
    await handle.sendFeature(0, [1]);
    return send.mock.lastCall?.[4];
  };
  lock.mockResolvedValue(LockResult.LOCKED_BY_OTHER);
  expect([await handle.lock(), await exclusive()]).toEqual([2, false]);
  lock.mockResolvedValue(LockResult.SUCCESS);
  expect([await handle.lock(), await exclusive()]).toEqual([0, true]);
  expect([await handle.unlock(), await exclusive()]).toEqual([false, true]);
  expect([await handle.unlock(), await exclusive()]).toEqual([true, false]);
  expect(await webHandle().handle.lock()).toBe(LockResult.FAILED);
});

it('drops the report ID that browsers put before numbered feature reports', async () => {
  const { handle } = webHandle([
    { reportId: 0, type: 'feature' },
    { reportId: 4, type: 'feature' },
  ]);
  expect(await handle.getFeature(0)).toEqual(Uint8Array.of(0, 1, 2));
  expect(await handle.getFeature(4)).toEqual(Uint8Array.of(1, 2));
  expect(handle.deviceInfo).toMatchObject({ devicePath: 'given', productName: 'Alder' });
});
