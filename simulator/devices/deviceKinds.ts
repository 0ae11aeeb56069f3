import { SupportedDevices } from '#devices/catalogue';
import { type AudioOptions, VirtualAudioDevice } from './audio/audioDevice';
import { ordinaryKeyboard } from './boards';
import { type BootBuild, bootBuilds } from './boot/builds';
import { type KeyboardOptions, VirtualKeyboard } from './keyboard';
import { LegacyKeyboard } from './legacy/legacyKeyboard';
import { Ch585Mouse } from './mice/ch585';
import { factoryMouse, mouseModel } from './mice/models';
import type { MouseOptions } from './mice/mouse';
import { Pan1080Mouse, type Pan1080Options } from './mice/pan1080';
import { bluetoothPorts, type HidPort, usbPorts } from './ports';
import { type ReceiverOptions, VirtualReceiver } from './receiver';
import type { VirtualDevice } from './virtualDevice';
import { Yc500Keyboard, type Yc500Options } from './yc500/yc500Keyboard';

/** A device, and the HID interfaces that it has while plugged in. */
export interface Pluggable {
  /** Name for `controls.plug`; by default, the device's own name. */
  name?: string;
  device: VirtualDevice;
  ports: HidPort[];
  /** The device is powered by its cable: unplugging it loses changes that weren't saved. */
  wired?: boolean;
  /** The device has a battery, and uses its radio while this cable is unplugged. */
  isChargingCable?: boolean;
  /** Charging cables and Bluetooth connections of the devices behind a receiver. */
  pairedConnections?: Pluggable[];
  /** Boot loaders of the device; undefined if its firmware can't be upgraded. */
  boot?: BootBuild;
}

interface ProductOptions {
  /** USB product ID. To simulate another model, set its `id` as well. */
  productId?: number;
}

export interface ModelMouseOptions extends Pan1080Options {
  /** Display name of a mouse in the catalogue. */
  model?: string;
  /** With "24g", `name` is the receiver's name, and the mouse behind it is called `name` + "Mouse". */
  connect?: 'usb' | '24g' | 'bt';
  /** The interface that reports events has no product name. */
  hidesEventName?: boolean;
}

export interface ConnectedYc500Options extends Yc500Options, ProductOptions {
  /** With "24g", `name` is the receiver's name, and the keyboard behind it is called `name` + "Keyboard". */
  connect?: 'usb' | '24g' | 'bt';
}

const wired = (
  device: VirtualDevice,
  productId: number,
  productName: string,
  boot?: BootBuild,
): Pluggable => ({
  device,
  boot,
  ports: usbPorts(device, { vendorId: 0x3151, productId, productName }),
  wired: true,
});

function wiredMouse(mouse: VirtualDevice, productId: number, productName: string): Pluggable {
  const { ch585Mouse, pan1080Mouse, pan1080Mouse8k } = bootBuilds;
  const pan1080 = mouse.versions.rf ? pan1080Mouse8k : pan1080Mouse;
  return wired(mouse, productId, productName, mouse instanceof Pan1080Mouse ? pan1080 : ch585Mouse);
}

function bluetooth(device: VirtualDevice, productId: number, name = device.name): Pluggable {
  const ids = { vendorId: 0x3151, productId, productName: name };
  return { name, device, ports: bluetoothPorts(device, ids, name) };
}

function bluetoothOnly(device: VirtualDevice, productId: number): Pluggable {
  device.setRadio('bt');
  return bluetooth(device, productId);
}

/** Returns the charging cable of a device behind a receiver, called like the device, and its Bluetooth connection. */
function otherConnections(device: VirtualDevice): Pluggable[] {
  const productId = SupportedDevices.find(({ id }) => id === device.id)?.pid ?? 0;
  return [
    { ...wired(device, productId, device.name), wired: false, isChargingCable: true },
    bluetooth(device, 0x5027, `${device.name}Bluetooth`),
  ];
}

const receiver = (
  options: ReceiverOptions,
  productId: number,
  boot: BootBuild = bootBuilds.receiver,
): Pluggable => {
  const { name = 'receiver' } = options;
  const device = new VirtualReceiver({
    keyboard: new VirtualKeyboard({
      name: `${name}Keyboard`,
      id: 9999,
      magnetic: true,
      versions: { rf: 0x0400 },
    }),
    mouse: new Ch585Mouse({ name: `${name}Mouse`, id: 9998 }),
    ...options,
  });
  return {
    ...wired(device, productId, 'Receiver', boot),
    pairedConnections: device.paired.flatMap(otherConnections),
  };
};

/** Creates simulated devices by kind. A device's default name is its kind; for `modelMouse`, it's the model's name. */
export const deviceKinds = {
  magneticKeyboard: ({ productId = 0x5029, ...options }: KeyboardOptions & ProductOptions = {}) =>
    wired(
      new VirtualKeyboard({ name: 'magneticKeyboard', id: 9999, magnetic: true, ...options }),
      productId,
      'Magnetic keyboard',
      bootBuilds.vd5088,
    ),
  keyboard: ({ productId = 0x5056, ...options }: KeyboardOptions & ProductOptions = {}) =>
    wired(
      new VirtualKeyboard({ name: 'keyboard', ...ordinaryKeyboard, ...options }),
      productId,
      'Keyboard',
      bootBuilds.vd6602,
    ),
  bluetoothKeyboard: (options: KeyboardOptions = {}) =>
    bluetoothOnly(
      new VirtualKeyboard({
        name: 'bluetoothKeyboard',
        id: 9999,
        magnetic: true,
        versions: { rf: 0x0400 },
        ...options,
      }),
      0x5027,
    ),
  /** The application doesn't recognise this keyboard: the catalogue has no model with the plain legacy protocol. */
  legacyKeyboard: (options: KeyboardOptions = {}) =>
    wired(
      new LegacyKeyboard({ name: 'legacyKeyboard', ...options }),
      0x4007,
      'Legacy keyboard',
      bootBuilds.legacy,
    ),
  yc500Keyboard: ({
    connect = 'usb',
    productId = 0x4007,
    ...options
  }: ConnectedYc500Options = {}): Pluggable => {
    const { name = 'yc500Keyboard' } = options;
    const keyboard = new Yc500Keyboard({
      id: 3914,
      magnetic: true,
      ...options,
      name: connect === '24g' ? `${name}Keyboard` : name,
    });
    if (connect === 'usb') return wired(keyboard, productId, 'YC500 keyboard', bootBuilds.yc500);
    if (connect === '24g') return receiver({ name, keyboard, mouse: undefined, hasScreen: false }, 0x4011);
    return bluetoothOnly(keyboard, 0x4013);
  },
  mouse: (options: MouseOptions = {}) =>
    wiredMouse(new Ch585Mouse({ name: 'mouse', id: 9998, ...options }), 0x503a, 'Mouse'),
  pan1080Mouse: (options: Pan1080Options = {}) =>
    wiredMouse(new Pan1080Mouse({ name: 'pan1080Mouse', id: 9997, ...options }), 0x4026, 'Mouse'),
  modelMouse: ({
    model = 'MC01',
    connect = 'usb',
    hidesEventName = false,
    ...options
  }: ModelMouseOptions = {}): Pluggable => {
    const entry = mouseModel(model);
    if (!entry) throw new Error(`No mouse is called ${model}`);
    const { name = model } = options;
    const mouse = factoryMouse(entry, { ...options, name: connect === '24g' ? `${name}Mouse` : name });
    if (connect === 'bt') return bluetoothOnly(mouse, 0x4028);
    const plugged =
      connect === 'usb'
        ? wiredMouse(mouse, entry.pid, name)
        : receiver({ name, keyboard: undefined, mouse, hasScreen: false }, 0x402d);
    const [commands, events] = plugged.ports;
    return hidesEventName ? { ...plugged, ports: [commands!, { ...events!, productName: '' }] } : plugged;
  },
  receiver: (options: ReceiverOptions = {}) => receiver({ name: 'receiver', id: 2726, ...options }, 0x503f),
  /** The application doesn't recognise this device; tests use it directly. */
  audio: (options: AudioOptions = {}) => wired(new VirtualAudioDevice(options), 0x4026, 'Audio'),
  ch585Receiver: (options: ReceiverOptions = {}) =>
    receiver(
      { name: 'ch585Receiver', id: 9996, pixelOrder: 'row', ...options },
      0x5040,
      bootBuilds.ch585Receiver,
    ),
};

export type DeviceKind = keyof typeof deviceKinds;
