/*
 * Plugs in four simulated keyboards of two alternating kinds, announces each on deviceAttachBus
 * and waits until the store has taken them in. Then it averages the time of many passes of the
 * loop, and compares the devices' logs around one further pass to see whether idle keyboards are
 * sent anything.
 */
import '#tests/support/memoryStorage';
import { deviceAttachBus } from '#devices/buses';
import { createDeviceRecord } from '#devices/records';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { deviceFilters } from '#services/hid/filters';
import { createSimulator } from '#simulator';
import { createAppStore } from '#store';
import { LightSyncBridge } from '#sync/lightSync';
import { DeviceLoop } from '#sync/taskLoop';

const DEVICES = 4;
const RUNS = 500;

/** Measures one pass of the task loop over idle keyboards. The application makes one every second. */
export async function measure(): Promise<Record<string, string>> {
  const simulator = createSimulator();
  const store = createAppStore();
  const loop = new DeviceLoop({
    store,
    lightSync: LightSyncBridge,
    deviceTaskMap: new Map(),
    resolve: resolveDeviceHandler,
  });
  loop.listen();

  // Skip all pauses: reading a keyboard takes seconds, nearly all of them pauses between reports.
  const realTimeout = globalThis.setTimeout;
  // The replacement ignores the delay but still defers the work to a later turn of the event loop.
  // It stays in place until the last pass is over.
  globalThis.setTimeout = ((work: () => void) => setImmediate(work)) as never;
  for (let number = 0; number < DEVICES; number++) {
    simulator.controls.plug(`keyboard ${number}`, number % 2 === 0 ? 'magneticKeyboard' : 'keyboard');
  }
  const ports = (await simulator.webHid.getDevices()).filter(
    ({ collections }) => collections[0]?.usage === 2,
  );
  for (const [number, device] of ports.entries()) {
    await device.open();
    const filter = deviceFilters.find(
      ({ productId, usage }) => productId === device.productId && usage === 2,
    );
    // The ids follow the same parity as the plugging above, which relies on getDevices returning
    // the ports in that order.
    const id = number % 2 === 0 ? 9999 : 3330;
    const thid = { type: 'web', device } as const;
    const record =
      filter && createDeviceRecord(id, 'usb', { ...filter, devicePath: device.productName + number }, thid);
    if (record) deviceAttachBus.next({ type: 'add', deviceType: record });
  }
  while (store.getCurrentDeviceList().length < DEVICES || store.初始化设备列表.length > 0) {
    await new Promise((resolve) => setImmediate(resolve));
  }
  // This pass goes untimed, so that work left over from attaching the keyboards doesn't raise the
  // average.
  await loop.pass();

  const start = performance.now();
  for (let run = 0; run < RUNS; run++) await loop.pass();
  const time = (performance.now() - start) / RUNS;
  const sent = () => simulator.controls.devices().map(({ name }) => simulator.controls.log(name).length);
  // The lengths of the logs form one string, such as 12,9,12,9, so one more entry for any keyboard
  // changes it.
  const before = sent().join();
  await loop.pass();
  globalThis.setTimeout = realTimeout;
  return {
    [`idle pass over ${DEVICES} keyboards`]: `${(1000 * time).toFixed(0)} µs`,
    'reports sent by it': sent().join() === before ? 'none' : 'some',
  };
}
