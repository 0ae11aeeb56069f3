import { setUnthrottledTimeout } from '#base/unthrottledTimer';
import { layOut, REPORT_LENGTH } from './bytes';
import { emptyReport, TransportError, type VirtualDevice } from './virtualDevice';

type InputListener = (reportId: number, data: Uint8Array) => void;

/** A HID interface as the computer sees it. The `data` of a report doesn't include its report ID. */
export interface HidPort {
  path: string;
  readonly vendorId: number;
  readonly productId: number;
  readonly productName: string;
  readonly usage: number;
  readonly usagePage: number;
  /** -1 over Bluetooth. */
  readonly interfaceNumber: number;
  setFeature(reportId: number, data: Uint8Array): void;
  getFeature(reportId: number): Uint8Array;
  write(reportId: number, data: Uint8Array): void;
  onInput(listener: InputListener): () => unknown;
}

export type PortFilter = Partial<
  Pick<HidPort, 'vendorId' | 'productId' | 'usagePage' | 'usage' | 'interfaceNumber'>
>;

/** Returns a function that checks whether a filter matches this interface. Omitted fields match everything. */
export const fits = (port: HidPort) => (filter: PortFilter) =>
  (filter.vendorId ?? port.vendorId) === port.vendorId &&
  (filter.productId ?? port.productId) === port.productId &&
  (filter.usagePage ?? port.usagePage) === port.usagePage &&
  (filter.usage ?? port.usage) === port.usage &&
  (filter.interfaceNumber ?? port.interfaceNumber) === port.interfaceNumber;

export interface PortIds {
  vendorId: number;
  productId: number;
  productName: string;
}

const BLUETOOTH_REPORT = 6;

/** Default functions of an interface, for the kinds of report that it doesn't support. */
const unsupported = (path: string) => ({
  setFeature: (reportId: number): void => {
    throw new TransportError(`${path} has no feature report ${reportId}`);
  },
  getFeature: (reportId: number): Uint8Array => {
    throw new TransportError(`${path} has no feature report ${reportId}`);
  },
  write: (reportId: number): void => {
    throw new TransportError(`${path} has no output report ${reportId}`);
  },
  onInput: () => () => {},
});

function inputListeners(device: VirtualDevice, reportId: number) {
  const listeners = new Set<InputListener>();
  return {
    add: (listener: InputListener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    send: (report: Uint8Array) => {
      device.record('input', report);
      for (const listener of listeners) listener(reportId, report);
    },
  };
}

/** Creates the HID interface that accepts commands as feature reports. */
export function commandPort(device: VirtualDevice, ids: PortIds, path: string): HidPort {
  // The report that the host reads. Reading doesn't clear it, so a host that reads too early gets the old reply.
  let register: Uint8Array | undefined = emptyReport();
  const refused = unsupported(path);
  return {
    ...refused,
    ...ids,
    path,
    usage: 2,
    usagePage: 0xffff,
    interfaceNumber: 2,
    setFeature: (reportId, data) => {
      if (reportId !== 0) refused.setFeature(reportId);
      const outcome = device.receive('set', layOut([0, data.subarray(0, REPORT_LENGTH)]));
      if (outcome === 'ignored') return;
      if (outcome === 'lost') register = undefined;
      else register = outcome === 'done' ? emptyReport() : outcome;
    },
    getFeature: (reportId) => {
      if (reportId !== 0) refused.getFeature(reportId);
      device.record('get', register ?? new Uint8Array(), register ? undefined : 'reply lost');
      if (!register) throw new TransportError(`${device.name} did not answer`);
      return register.slice();
    },
  };
}

/** Creates the two USB interfaces of a wired device or a receiver: one for commands, one that reports events. */
export function usbPorts(device: VirtualDevice, ids: PortIds): HidPort[] {
  const path = `/virtual/${device.name}`;
  const inputs = inputListeners(device, 0);
  device.onEvent((payload) => device.connection === 'usb' && inputs.send(layOut([0, payload])));
  const vendor: HidPort = {
    ...unsupported(`${path}/events`),
    ...ids,
    path: `${path}/events`,
    usage: 1,
    usagePage: 0xffff,
    interfaceNumber: 1,
    onInput: inputs.add,
  };
  return [commandPort(device, ids, path), vendor];
}

/**
 * Creates the HID interface of a Bluetooth device. Commands, replies, state and events share report 6. The interface
 * stays connected while the device sleeps or uses another connection.
 */
export function bluetoothPorts(device: VirtualDevice, ids: PortIds, name = device.name): HidPort[] {
  const path = `/virtual/${name}`;
  const refused = unsupported(path);
  const inputs = inputListeners(device, BLUETOOTH_REPORT);
  const send = (kind: number, bytes: ArrayLike<number>) => {
    const report = new Uint8Array(REPORT_LENGTH + 1);
    report[0] = kind;
    report.set(bytes, 1);
    const { airTime } = device.habits;
    if (airTime) setUnthrottledTimeout(() => inputs.send(report), airTime);
    else inputs.send(report);
  };
  const sendState = () => (device.listensTo('bt') ? send(0x77, [device.battery]) : send(0x88, []));
  let wasInUse = false;
  device.onEvent((payload) => device.connection === 'bt' && send(0x66, payload));
  device.onStateChange(() => {
    const isInUse = device.connection === 'bt';
    if ((isInUse || wasInUse) && !device.habits.nap) sendState();
    wasInUse = isInUse;
  });
  return [
    {
      ...refused,
      ...ids,
      path,
      usage: 0x0202,
      usagePage: 0xff55,
      interfaceNumber: -1,
      write: (reportId, data) => {
        if (reportId !== BLUETOOTH_REPORT) refused.write(reportId);
        if (data[0] === 0x77) {
          device.record('write', data);
          const isSilent = device.isBusy || (device.habits.nap === 'silent' && !device.listensTo('bt'));
          if (!isSilent) sendState();
        } else if (data[0] === 0x55) {
          const outcome = device.receive('write', layOut([0, data.subarray(1, REPORT_LENGTH + 1)]));
          if (outcome instanceof Uint8Array) send(0x55, outcome);
        }
      },
      onInput: inputs.add,
    },
  ];
}
