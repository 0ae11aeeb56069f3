import { expect, it, vi } from 'vitest';
import { deviceManager } from '#devices/deviceManager';
import type { DJ } from '#devices/dj';
import { VirtualReceiver } from '#simulator/devices/receiver';
import type { HandSwitch } from '#simulator/devices/virtualDevice';
import { deviceKey } from '#store/devices';
import { waitingChanges } from '#store/keyData/pendingChanges';
import { controls, type SimulatedPage, simulatedPage, simulator, until } from '../syncEngine';
import { Dice } from './dice';

type Plug = Parameters<typeof controls.plug>;

/** Something that the user does in the application, with the device under test as the current one. */
export type Operation = (page: SimulatedPage, dice: Dice, record: DJ) => void;

/** A kind of device on one connection. A family joins the campaign with a list of these. */
export interface Subject {
  /** What goes into the computer. */
  plug: Plug;
  /** The simulated device, where it sits behind what is plugged in. */
  device?: string;
  /** The identity that it reports. */
  id: number;
  /** A device of another model, which is there all the time. */
  beside: Plug;
  operations: Readonly<Record<string, Operation>>;
  /** What the device's own keys switch, and how many values each has. */
  handSwitches: Readonly<Partial<Record<HandSwitch, number>>>;
  /** What the record says and what the device's memory says, in one form. */
  shown(record: DJ): unknown;
  held(device: string): unknown;
  /** A failed write left something that no record can express and `held` leaves out. The user must have been told. */
  isTorn?(device: string): boolean;
  /** Brings an onboard layer on show. */
  chooseLayer?(page: SimulatedPage, layer: number): void;
}

const STEPS = 22;
/** Milliseconds between two steps: most come in the middle of what the last one set off. */
const PAUSES = [0, 15, 40, 110, 250, 600, 1100, 2500, 8000];
/** Longer than the way of one frame: a shorter absence is a write lost in silence. */
const SHORTEST_ABSENCE = 700;

const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

const isAtWork = (value: unknown, depth = 3): boolean =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && depth > 0
    ? Object.values(value).some((inner) => isAtWork(inner, depth - 1))
    : value === 'start_开始调用' || value === 'ing_调用中';

/** One random history of a device. */
class Run {
  /** What happened, for the message of a failure. */
  readonly history: string[] = [];
  readonly #name: string;
  #hasLostPower = false;

  constructor(
    private readonly page: SimulatedPage,
    private readonly subject: Subject,
    private readonly dice: Dice,
  ) {
    this.#name = subject.device ?? subject.plug[0];
  }

  get #record(): DJ | undefined {
    return this.page.store.getCurrentDeviceList().find(({ deviceType }) => deviceType.id === this.subject.id);
  }

  get #device() {
    return simulator.device(this.#name);
  }

  async play(): Promise<void> {
    const { page, subject, dice } = this;
    await page.plug(...subject.beside);
    page.run();
    await this.#plugIn();
    if (dice.below(3) > 0) await this.#settle();
    for (let step = 0; step < STEPS; step++) {
      await (dice.below(5) < 2 ? this.#suffer() : this.#operate());
      const pause = dice.pick(PAUSES);
      this.history.push(String(pause));
      await wait(pause);
      // The next reset or reading would hide a lost write, and over the radio one reading outlasts many steps.
      if (dice.below(5) === 0) await this.#compareAtRest();
    }
  }

  /** The record equals the device, on every layer; what the device hasn't committed, the user was told of. */
  async check(): Promise<void> {
    const { page, subject } = this;
    const record = await this.#compareAtRest();
    if (!this.#wasTold) this.#device.powerCycle();
    this.#compare(record, 'what is committed');
    for (let layer = 0; subject.chooseLayer && layer < (record.deviceType.layer ?? 1); layer++) {
      subject.chooseLayer(page, layer);
      await this.#settle();
      this.#compare(record, `layer ${layer}`);
    }
  }

  async #compareAtRest(): Promise<DJ> {
    this.history.push('|');
    this.#mend();
    const record = await this.#use();
    await this.#settle();
    this.#compare(record, 'the memory');
    return record;
  }

  #compare(record: DJ, what: string): void {
    const { subject } = this;
    // The half of a change that was reported as failed may go with the power, and nothing tells of that.
    if (this.#wasTold && this.#hasLostPower) return;
    const story = this.history.join(' ');
    if (!this.#wasTold) expect(subject.isTorn?.(this.#name), `half a change after ${story}`).toBeFalsy();
    expect(subject.shown(record), `${what} after ${story}`).toEqual(subject.held(this.#name));
  }

  /** A reading that failed excuses no lost write. */
  get #wasTold(): boolean {
    return this.page.toasts.some(({ type, message }) => type === 'error' && message !== '读取失败');
  }

  async #operate(): Promise<void> {
    const [name, operation] = this.dice.pick(Object.entries(this.subject.operations));
    this.history.push(name);
    operation(this.page, this.dice, await this.#use());
  }

  async #suffer(): Promise<void> {
    const [name, mishap] = this.dice.pick(Object.entries(this.#mishaps));
    this.history.push(`<${name}>`);
    await mishap();
  }

  readonly #mishaps: Readonly<Record<string, () => unknown>> = {
    lostReplies: () => controls.dropReplies(this.#name, this.dice.pick([1, 1, 2, 4, 9, 30])),
    refusedSends: () => controls.failSends(this.#name, this.dice.pick([1, 1, 2, 3, 12])),
    refusedAtThePlug: () => controls.failSends(this.subject.plug[0], this.dice.pick([1, 2])),
    replug: async () => {
      controls.unplug(this.subject.plug[0]);
      await wait(this.dice.pick([50, 1500]));
      await this.#plugIn();
    },
    powerCycle: async () => {
      if (this.subject.device) {
        this.#hasLostPower = true;
        await this.#doze(() => this.#device.powerCycle());
      } else {
        this.#hasLostPower ||= this.#wasTold;
        controls.unplug(this.#name);
        this.#device.powerCycle();
        await this.#plugIn();
      }
    },
    doze: () => this.#isWireless && this.#doze(),
    sleep: async () => {
      if (!this.#isWireless) return;
      controls.sleep(this.#name);
      await wait(SHORTEST_ABSENCE);
    },
    byHand: () => {
      const [what, count] = this.dice.pick(Object.entries(this.subject.handSwitches));
      this.#touch(() => controls.switch(this.#name, what as HandSwitch, this.dice.below(count)));
    },
    profileKey: () => {
      const count = this.subject.handSwitches.profile;
      if (count) this.#touch(() => controls.switch(this.#name, 'profile', this.dice.below(count)));
    },
    resetByHand: () => this.#touch(() => controls.reset(this.#name)),
    otherReset: () => {
      controls.reset(this.dice.pick([this.subject.beside[0], ...this.#siblings.map(({ name }) => name)]));
    },
    otherInUse: () => this.#switchTo(this.dice.pick(this.page.store.getCurrentDeviceList())),
  };

  /** The other devices behind its receiver. */
  get #siblings() {
    const plug = simulator.device(this.subject.plug[0]);
    return plug instanceof VirtualReceiver ? plug.paired.filter(({ name }) => name !== this.#name) : [];
  }

  get #isWireless(): boolean {
    return this.#record?.deviceType.connect !== 'usb';
  }

  /** A key wakes the device. */
  #touch(press: () => void): void {
    controls.sleep(this.#name, false);
    press();
  }

  async #doze(meanwhile?: () => void): Promise<void> {
    controls.sleep(this.#name);
    await wait(SHORTEST_ABSENCE + this.dice.pick([0, 5000]));
    meanwhile?.();
    controls.sleep(this.#name, false);
  }

  #mend(): void {
    for (const name of [this.#name, this.subject.plug[0]]) {
      Object.assign(simulator.device(name), { dropReplies: 0, failSends: 0 });
    }
    controls.sleep(this.#name, false);
  }

  /** Returns as soon as the device is announced, so that its first reading has its share of the faults. */
  async #plugIn(): Promise<void> {
    const before = this.#record;
    controls.plug(...this.subject.plug);
    this.#mend();
    await deviceManager.autoConnect();
    await until(() => ![undefined, before].includes(this.#record));
  }

  async #use(): Promise<DJ> {
    const record = this.#record;
    if (!record) throw new Error(`The device is gone after ${this.history.join(' ')}`);
    await this.#switchTo(record);
    return record;
  }

  #switchTo({ deviceType: { id = 0, devAddr = '' } }: DJ): Promise<void> {
    return this.page.store.handleSwitchDevice(deviceKey(id, devAddr));
  }

  /** Waits until nothing that locks the window is left and the device has been left alone for a while. */
  async #settle(): Promise<void> {
    const { store } = this.page;
    const isLocked = () =>
      store.初始化设备列表.length > 0 ||
      store
        .getCurrentDeviceList()
        .some((one) => one.isSleep || waitingChanges(one).length > 0 || isAtWork(one));
    // Long enough for the next try of a question that got no answer again and again.
    const quiet =
      this.page.toasts.length + this.#device.log.filter(({ fault }) => fault).length > 0 ? 20_000 : 3000;
    for (let waited = 0, frames = -1; frames !== this.#frames || isLocked(); waited += quiet) {
      if (waited > 900_000) throw new Error(`A lock stays after ${this.history.join(' ')}`);
      frames = this.#frames;
      await wait(quiet);
    }
  }

  /** Commands so far, without the polls of a Bluetooth device. A sibling's count too: its turn holds up the pass. */
  get #frames(): number {
    return [this.#device, ...this.#siblings]
      .flatMap(({ log }) => log)
      .filter(({ kind, bytes }) => kind !== 'input' && bytes[0] !== 0x77).length;
  }
}

/**
 * Random operations of the user, mixed with everything that goes wrong with a device. The seeds take turns on the
 * subjects. `CAMPAIGN_SEEDS=2000` runs more of them, `-t 'seed 17 '` one.
 */
export function campaign(subjects: Readonly<Record<string, Subject>>, seeds: number): void {
  const page = simulatedPage();
  const entries = Object.entries(subjects);
  for (let seed = 0; seed < Number(process.env['CAMPAIGN_SEEDS'] ?? seeds); seed++) {
    const [name, subject] = entries[seed % entries.length]!;
    it(`seed ${seed} on ${name}`, { timeout: 60_000 }, async () => {
      vi.spyOn(console, 'warn').mockImplementation(() => {});
      const run = new Run(page, subject, new Dice(seed));
      await run.play();
      await run.check();
    });
  }
}
