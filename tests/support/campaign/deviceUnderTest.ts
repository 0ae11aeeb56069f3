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
 * Something that the user does in the application, with the device under test as the current one. A setting tells by its
 * change: one that the page shows already is no choice.
 */
export type Operation = (page: SimulatedPage, random: SeededRandom, record: DJ) => readonly Asked[];

/** A kind of device on one connection. A family joins the campaign with a list of these. */
export interface DeviceUnderTest {
  /** What goes into the computer. */
  plug: Plug;
  /** The simulated device, where it sits behind what is plugged in. */
  device?: string;
  /** The identity that it reports. */
  id: number;
  /** A device of another model, which is there all the time. */
  beside: Plug;
  operations: Readonly<Record<string, Operation>>;
  /** What else goes wrong on its connection. */
  mishaps?: Readonly<Record<string, (page: SimulatedPage) => unknown>>;
  /** Milliseconds after its arrival in which its connection doesn't hear its keys yet. No hand is that quick. */
  deafTime?: number;
  /** What the device's own keys switch, by its name in `shown`, and how many values each has. */
  handSwitches: Readonly<Partial<Record<HandSwitch, number>>>;
  /** The values of `shown` that every onboard layer has for itself: those of its keys and the other ones. */
  perLayer: { keys: string; settings: readonly string[] };
  /**
   * What the record says and what the device's memory says, in one form. `wasElsewhere`: another computer may have
   * changed what the device doesn't give back, so that it is no fault not to know it.
   */
  shown(record: DJ, wasElsewhere?: boolean): unknown;
  held(device: string): { profile: number };
  /** Opens what is read only while the user looks at it. */
  open?(page: SimulatedPage): void;
  /** A failed write left something that no record can express and `held` leaves out. The user must have been told. */
  isTorn?(device: string): boolean;
  /** Brings an onboard layer on show. */
  chooseLayer(page: SimulatedPage, layer: number): readonly Asked[];
}

/** What the pages of every device offer. */
export const commonOperations = ({ perLayer }: DeviceUnderTest): Readonly<Record<string, Operation>> => ({
  wholeLayer: (_page, _random, record) => {
    if (baseLayer(record)) {
      // A configuration brings settings of its own, even where they are the same.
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
