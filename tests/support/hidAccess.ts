import type { BrowserContext } from 'playwright-core';

/** What the page learns about a simulated device. */
interface KnownDevice extends Pick<HIDDevice, 'vendorId' | 'productId' | 'productName' | 'collections'> {
  readonly id: number;
}

interface News {
  readonly type: 'connect' | 'disconnect' | 'inputreport';
  readonly known: KnownDevice;
  readonly reportId?: number;
  readonly bytes?: number[];
}

/** Runs in the page before its scripts, and replaces `navigator.hid`. Bytes go to and from the test as plain arrays. */
function standInForHid() {
  /** Calls an operation in the test: of a simulated device, or of the simulated `HID` if `device` is undefined. */
  const ask = (device: Device | undefined, operation: string, ...args: unknown[]) =>
    Reflect.get(window, 'askSimulatedHid')(device?.known.id, operation, ...args);

  class Device extends EventTarget {
    opened = false;
    constructor(readonly known: KnownDevice) {
      super();
      Object.assign(this, known);
    }
    async open() {
      await ask(this, 'open');
      this.opened = true;
    }
    async close() {
      this.opened = false;
      await ask(this, 'close');
    }
    sendReport = (reportId: number, data: Uint8Array) => ask(this, 'sendReport', reportId, [...data]);
    sendFeatureReport = (reportId: number, data: Uint8Array) =>
      ask(this, 'sendFeatureReport', reportId, [...data]);
    receiveFeatureReport = async (reportId: number) =>
      new DataView(Uint8Array.from(await ask(this, 'receiveFeatureReport', reportId)).buffer);
  }

  const devices = new Map<number, Device>();
  const deviceOf = (known: KnownDevice) => {
    const device = devices.get(known.id) ?? new Device(known);
    devices.set(known.id, device);
    return device;
  };
  const hid = Object.assign(new EventTarget(), {
    getDevices: async () => (await ask(undefined, 'getDevices')).map(deviceOf),
    requestDevice: async (options: unknown) => (await ask(undefined, 'requestDevice', options)).map(deviceOf),
  });
  Object.defineProperty(navigator, 'hid', { value: hid });
  Object.assign(window, {
    tellOfSimulatedHid({ type, known, reportId, bytes = [] }: News) {
      const device = deviceOf(known);
      const data = new DataView(Uint8Array.from(bytes).buffer);
      const event = Object.assign(new Event(type), { device, reportId, data });
      (type === 'inputreport' ? device : hid).dispatchEvent(event);
    },
  });
}

const bytesOf = ({ buffer, byteOffset, byteLength }: DataView) => [
  ...new Uint8Array(buffer, byteOffset, byteLength),
];

/** Gives pages a simulated `navigator.hid`. Its state is in the test, so devices and permissions survive a reload. */
export async function provideHid(context: BrowserContext, hid: HID): Promise<void> {
  const devices: HIDDevice[] = [];
  const tell = (news: News) => {
    for (const page of context.pages()) {
      // A page that is still loading misses the event, as with a real device.
      page.evaluate((one) => Reflect.get(window, 'tellOfSimulatedHid')?.(one), news).catch(() => {});
    }
  };
  const introduce = (device: HIDDevice): KnownDevice => {
    if (!devices.includes(device)) {
      devices.push(device);
      device.addEventListener('inputreport', ({ reportId, data }) =>
        tell({ type: 'inputreport', known: introduce(device), reportId, bytes: bytesOf(data) }),
      );
    }
    const { vendorId, productId, productName, collections } = device;
    return { id: devices.indexOf(device), vendorId, productId, productName, collections };
  };
  for (const type of ['connect', 'disconnect'] as const) {
    hid.addEventListener(type, ({ device }) => tell({ type, known: introduce(device) }));
  }
  await context.exposeFunction(
    'askSimulatedHid',
    async (id: number | undefined, operation: string, ...args: unknown[]) => {
      const target = id === undefined ? hid : devices[id]!;
      const given = args.map((arg) => (Array.isArray(arg) ? Uint8Array.from(arg) : arg));
      const answer: unknown = await Reflect.apply(Reflect.get(target, operation), target, given);
      if (answer instanceof DataView) return bytesOf(answer);
      return Array.isArray(answer) ? answer.map(introduce) : undefined;
    },
  );
  await context.addInitScript(standInForHid);
}
