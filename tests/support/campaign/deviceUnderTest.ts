import { deepClone } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { HandSwitch } from '#simulator/devices/virtualDevice';
import { baseLayer } from '#store/keyData/layers';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import type { controls, SimulatedPage } from '../simulatedPage';
import type { Asked } from './ledger';
import type { SeededRandom } from './seededRandom';

type Plug = Parameters<typeof controls.plug>;

/**
 * An action of the user on the current device. Returns the paths of values that the device has to get even if the page
 * showed them before. Settings return none: choosing the current value again does nothing.
 */
export type Operation = (page: SimulatedPage, random: SeededRandom, record: DJ) => readonly Asked[];

/** A device on one connection, and how to operate and check it in the random tests of `campaign`. */
export interface DeviceUnderTest {
  /** Arguments of `controls.plug` for the device, or for the receiver that it is behind. */
  plug: Plug;
  /** Name of the simulated device if it is behind a receiver. */
  device?: string;
  /** Device ID that the device reports. */
  id: number;
  /** A device of another model, which stays plugged in. */
  beside: Plug;
  operations: Readonly<Record<string, Operation>>;
  /** Faults of this connection, in addition to those that all devices have. */
  mishaps?: Readonly<Record<string, (page: SimulatedPage) => unknown>>;
  /** Milliseconds after plugging in, in which key presses on the device go unnoticed. No user presses one that soon. */
  deafTime?: number;
  /** Settings that can be switched by keys on the device, by their names in `shown`, and how many values each has. */
  handSwitches: Readonly<Partial<Record<HandSwitch, number>>>;
  /** Names in `shown` of values that each onboard layer has separately: its keys, and its settings. */
  perLayer: { keys: string; settings: readonly string[] };
  /**
   * Return the device's state in the same form: `shown` from its record, `held` from the simulated device's memory.
   * After use on another computer (`wasElsewhere`), `shown` accepts any value that can't be read from the device.
   */
  shown(record: DJ, wasElsewhere?: boolean): unknown;
  held(device: string): { profile: number };
  /** Opens the page whose data is read only while it is displayed. */
  open?(page: SimulatedPage): void;
  /**
   * Whether a failed write left the device in a state that no record can express, such as half a pair of keys. `held`
   * leaves it out, and the user must have seen a message.
   */
  isTorn?(device: string): boolean;
  chooseLayer(page: SimulatedPage, layer: number): readonly Asked[];
}

/** Operations that the pages offer for every device. */
export const commonOperations = ({ perLayer }: DeviceUnderTest): Readonly<Record<string, Operation>> => ({
  wholeLayer: (_page, _random, record) => {
    if (baseLayer(record)) {
      // Clone the settings: a configuration replaces them by new objects, even if the values are equal.
      record.磁轴.所有按键 = deepClone(record.磁轴.所有按键);
      enqueueKeyChange(record, '配置修改', []);
    }
    return [perLayer.keys];
  },
  readOrReset: ({ store }, random) => {
    if (random.below(2)) {
      store.读取设备配置();
      return [];
    }
    store.恢复出厂设置();
    return [{ restored: '' }];
  },
});
