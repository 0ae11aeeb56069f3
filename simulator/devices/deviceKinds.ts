import { type KeyboardOptions, VirtualKeyboard } from './keyboard';
import { type MouseOptions, VirtualMouse } from './mouse';
import { bluetoothPorts, type HidPort, usbPorts } from './ports';
import { type ReceiverOptions, VirtualReceiver } from './receiver';
import type { VirtualDevice } from './virtualDevice';

/** A device with what it shows on the bus when it is plugged in. */
export interface Pluggable {
  device: VirtualDevice;
  ports: HidPort[];
  /** Lives on the cable: unplugged, it forgets what was not committed. */
  wired?: boolean;
  /** Devices behind a receiver. */
  paired?: VirtualDevice[];
}

interface ProductOptions {
  /** USB product of another model; its identity goes with it. */
  productId?: number;
}

const wired = (device: VirtualDevice, productId: number, productName: string): Pluggable => ({
  device,
  ports: usbPorts(device, { vendorId: 0x3151, productId, productName }),
  wired: true,
});

const receiver = (options: ReceiverOptions, productId: number): Pluggable => {
  const { name = 'receiver' } = options;
  const device = new VirtualReceiver({
    keyboard: new VirtualKeyboard({
      name: `${name}Keyboard`,
      id: 9999,
      magnetic: true,
      versions: { rf: 0x0400 },
    }),
    mouse: new VirtualMouse({ name: `${name}Mouse`, id: 9998 }),
    ...options,
  });
  return { ...wired(device, productId, 'Receiver'), paired: device.paired };
};

/** The models that can be plugged in. Each is called by its kind unless it is given a name. */
export const deviceKinds = {
  magneticKeyboard: ({ productId = 0x5029, ...options }: KeyboardOptions & ProductOptions = {}) =>
    wired(
      new VirtualKeyboard({ name: 'magneticKeyboard', id: 9999, magnetic: true, ...options }),
      productId,
      'Magnetic keyboard',
    ),
  keyboard: ({ productId = 0x5056, ...options }: KeyboardOptions & ProductOptions = {}) =>
    wired(new VirtualKeyboard({ name: 'keyboard', id: 3330, ...options }), productId, 'Keyboard'),
  bluetoothKeyboard: (options: KeyboardOptions = {}): Pluggable => {
    const device = new VirtualKeyboard({
      name: 'bluetoothKeyboard',
      id: 9999,
      magnetic: true,
      versions: { rf: 0x0400 },
      ...options,
    });
    return {
      device,
      ports: bluetoothPorts(device, { vendorId: 0x3151, productId: 0x5027, productName: 'Keyboard BT' }),
    };
  },
  mouse: (options: MouseOptions = {}) =>
    wired(new VirtualMouse({ name: 'mouse', id: 9998, ...options }), 0x503a, 'Mouse'),
  receiver: (options: ReceiverOptions = {}) => receiver({ name: 'receiver', id: 2726, ...options }, 0x503f),
  ch585Receiver: (options: ReceiverOptions = {}) =>
    receiver({ name: 'ch585Receiver', id: 9996, ...options }, 0x5040),
};

export type DeviceKind = keyof typeof deviceKinds;
