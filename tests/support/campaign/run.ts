import { afterEach, expect, it, vi } from 'vitest';
import { deviceManager } from '#devices/deviceManager';
import type { DJ } from '#devices/dj';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { Platform } from '#services/build/platform';
import { type Habits, habits as knownHabits } from '#simulator/devices/habits';
import { VirtualReceiver } from '#simulator/devices/receiver';
import type { Connection, HandSwitch } from '#simulator/devices/virtualDevice';
import { recordKey } from '#store/devices';
import { pendingChanges } from '#store/keyData/pendingChanges';
import { hidePage, showPage } from '../hiddenPage';
import { controls, fastForwardUntil, type SimulatedPage, simulatedPage, simulator } from '../simulatedPage';
import { commonOperations, type DeviceUnderTest } from './deviceUnderTest';
import { type Asked, Ledger } from './ledger';
import { SeededRandom } from './seededRandom';

const STEPS = 22;
/** Milliseconds between two steps. Most pauses are so short that a step interrupts what the last one started. */
const PAUSES = [0, 15, 40, 110, 250, 600, 1100, 2500, 8000];
/** Minimum milliseconds for which a device is asleep: during a shorter sleep, a write could get lost unnoticed. */
const SHORTEST_ABSENCE = 700;

/** Command by which the application polls whether a Bluetooth device is awake. */
const POLL = 0x77;

/** Milliseconds in which the page has to notice that the device fell asleep before an operation. */
const NAP = 4000;

const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

const isAtWork = (value: unknown, depth = 3): boolean =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && depth > 0
    ? Object.values(value).some((inner) => isAtWork(inner, depth - 1))
    : value === 'start_开始调用' || value === 'ing_调用中';

/** One random history of a device. */
class Run {
  /** Steps and pauses so far, for failure messages. */
  readonly history: string[] = [];
  readonly #name: string;
  #asked = new Ledger();
  /** Local storage of another computer, to which the user takes the device now and then. */
  #otherStorage: (readonly [name: string, text: string])[] = [];
  #isOutOfDate = false;
  #wasElsewhere = false;
  #hasLostPower = false;
  /** Result of the last comparison of each onboard layer. A failed write may leave any layer half changed. */
  readonly #compared = new Map<number, { isTorn: boolean; failures: number }>();
  /** Failures without a message, and those whose messages were lost with a reload of the page. */
  #earlierFailures = 0;
  /** Number of failures and resets when the ledger was last cleared. */
  #heededSetbacks = 0;

  constructor(
    private readonly page: SimulatedPage,
    private readonly subject: DeviceUnderTest,
    private readonly random: SeededRandom,
    private readonly habits?: Habits,
  ) {
    this.#name = subject.device ?? subject.plug[0];
  }

  /** The device's record for the connection that it currently uses. */
  get #record(): DJ | undefined {
    return this.page.store
      .getCurrentDeviceList()
      .find(
        ({ deviceType: { id, connect } }) => id === this.subject.id && connect === this.#device.connection,
      );
  }

  get #device() {
    return simulator.device(this.#name);
  }

  async play(): Promise<void> {
    const { page, subject, random, habits } = this;
    if (habits) {
      // Open the page anew with real pauses between reports, which devices with habits need.
      page.open(resolveDeviceHandler);
    }
    await page.plug(...subject.beside);
    page.run();
    controls.plug(...subject.plug);
    vi.spyOn(this.#device, 'factoryReset');
    if (habits) this.#device.habits = habits;
    const { keys, settings } = subject.perLayer;
    this.#asked = new Ledger(subject.held(this.#name), [keys, ...settings]);
    await this.#plugIn(subject.plug[0]);
    if (random.below(3) > 0) await this.#settle();
    for (let step = 0; step < STEPS; step++) {
      await (random.below(5) < 2 ? this.#suffer() : this.#operate());
      const pause = random.pick(PAUSES);
      this.history.push(String(pause));
      await wait(pause);
      // Compare in between, too: a later reset or reading would hide a lost write. This also lets slow readings end.
      if (random.below(5) === 0) await this.#compareAtRest();
    }
  }

  /** Checks that the record equals the device's memory, also after a power cycle and on every onboard layer. */
  async check(): Promise<void> {
    const { page, subject } = this;
    const record = await this.#compareAtRest();
    this.#device.powerCycle();
    this.#hasLostPower = true;
    await this.#readIfOutOfDate();
    this.#compare(record, 'what is committed');
    for (let layer = 0; layer < (record.deviceType.layer ?? 1); layer++) {
      this.#ask(record, () => subject.chooseLayer(page, layer));
      await this.#settle();
      this.#compare(record, `layer ${layer}`);
    }
  }

  async #compareAtRest(): Promise<DJ> {
    this.history.push('|');
    showPage();
    this.#mend();
    await this.#use();
    this.subject.open?.(this.page);
    await this.#settle();
    await this.#readIfOutOfDate();
    const record = await this.#use();
    this.#compare(record, 'the memory');
    return record;
  }

  /**
   * Reads the device again if it has changed without reporting it: on another computer, or through a power cycle, which
   * reverts a half-written change.
   */
  async #readIfOutOfDate(): Promise<void> {
    if (this.#isOutOfDate || (this.#hasLostPower && this.#failures > 0)) {
      this.page.store.读取设备配置();
      this.#forgetTypes();
      await this.#settle();
    }
    this.#isOutOfDate = false;
    this.#hasLostPower = false;
  }

  #compare(record: DJ, what: string): void {
    const { subject } = this;
    const story = this.history.join(' ');
    const held = subject.held(this.#name);
    const isTorn = subject.isTorn?.(this.#name) ?? false;
    const last = this.#compared.get(held.profile);
    if (!last?.isTorn && this.#failures === (last?.failures ?? 0)) {
      expect(isTorn, `half a change after ${story}`).toBe(false);
    }
    this.#compared.set(held.profile, { isTorn, failures: this.#failures });
    expect(subject.shown(record, this.#wasElsewhere), `${what} after ${story}`).toEqual(held);
    this.#heedSetbacks();
    this.#asked.demand(held, story);
  }

  get #failures(): number {
    return this.#earlierFailures + this.page.toasts.filter(({ message }) => message === '写入失败').length;
  }

  get #setbacks(): number {
    return this.#failures + vi.mocked(this.#device.factoryReset).mock.calls.length;
  }

  /** Clears the ledger after a failure, which may concern any earlier change, and after a reset, which undoes all. */
  #heedSetbacks(): void {
    if (this.#setbacks > this.#heededSetbacks) this.#asked.forget();
    this.#heededSetbacks = this.#setbacks;
  }

  async #operate(): Promise<void> {
    const { page, subject, random } = this;
    const [name, operation] = random.pick(
      Object.entries({ ...commonOperations(subject), ...subject.operations }),
    );
    this.history.push(name);
    const record = await this.#use();
    // A wireless keyboard may fall asleep while the user works with the mouse, right before the next operation.
    const isNapping = this.#isWireless && this.habits?.nap && random.below(4) === 0;
    if (isNapping) await this.#fallAsleep();
    // Skip this while the device is locked: a reset or reading would undo changes that are still being written.
    if (name === 'readOrReset' && this.#isLocked(record)) return;
    // Skip this during a factory reset: it locks the window, and may have deleted macros that the shown layer plays.
    if (name === 'wholeLayer' && isAtWork(record.恢复默认状态事件)) return;
    this.#ask(record, () => operation(page, random, record));
    if (name === 'readOrReset') this.#forgetTypes();
    if (isNapping) await wait(NAP);
  }

  /** Forgets the expected switch types: after a read, the page may display older ones, which other layers contain. */
  #forgetTypes(): void {
    this.#asked.forget('types');
  }

  #ask(record: DJ, operation: () => readonly Asked[]): void {
    this.#heedSetbacks();
    const [before, isLocked] = [this.subject.shown(record), this.#isLocked(record)];
    const about = operation();
    this.#asked.note(before, this.subject.shown(record), about, !isLocked);
  }

  /**
   * Whether the page blocks operations, or still shows another layer than the device uses. An operation may get lost
   * then, but must do no harm.
   */
  #isLocked(record: DJ): boolean {
    const { isSleep, 恢复默认状态事件, 读取设备状态事件, 按键层切换事件, fn层切换事件 } = record;
    const events = [恢复默认状态事件, 读取设备状态事件, 按键层切换事件, fn层切换事件];
    const isBetweenLayers = record.KB改键设置.当前按键层 !== this.subject.held(this.#name).profile;
    return isSleep || isBetweenLayers || this.#isBeingRead(record) || events.some((event) => isAtWork(event));
  }

  #isBeingRead = (record: DJ): boolean => this.page.store.初始化设备列表.includes(recordKey(record));

  async #suffer(): Promise<void> {
    const [name, mishap] = this.random.pick(Object.entries({ ...this.#mishaps, ...this.subject.mishaps }));
    this.history.push(`<${name}>`);
    await mishap(this.page);
  }

  readonly #mishaps: NonNullable<DeviceUnderTest['mishaps']> = {
    lostReplies: () => controls.dropReplies(this.#name, this.random.pick([1, 1, 2, 4, 9, 30])),
    refusedSends: () => controls.failSends(this.#name, this.random.pick([1, 1, 2, 3, 12])),
    refusedAtThePlug: () => controls.failSends(this.#plug, this.random.pick([1, 2])),
    replug: async () => {
      const plug = this.#plug;
      controls.unplug(plug);
      await wait(this.random.pick([50, 1500]));
      await this.#plugIn(plug);
    },
    powerCycle: async () => {
      this.#hasLostPower = true;
      if (this.#device.connection === '24g') await this.#doze(() => this.#device.powerCycle());
      else {
        const plug = this.#plug;
        controls.unplug(plug);
        this.#device.powerCycle();
        await this.#plugIn(plug);
      }
    },
    cable: () => this.#move(this.#isWireless ? 'usb' : this.random.pick(['24g', 'bt'])),
    radio: () => this.#move(this.#device.connection === 'bt' ? '24g' : 'bt'),
    reload: () => this.#reload(),
    otherComputer: async () => {
      await this.#reload(() => {
        const names = Array.from({ length: localStorage.length }, (_, at) => localStorage.key(at)!);
        const stored = names.map((name) => [name, localStorage.getItem(name)!] as const);
        localStorage.clear();
        for (const [name, text] of this.#otherStorage) localStorage.setItem(name, text);
        this.#otherStorage = stored;
      });
      this.#isOutOfDate = true;
      this.#wasElsewhere = true;
      // Some mice have a single report rate, and only the page's storage knows the rate for each profile.
      this.#asked.forget('rate');
      this.#forgetTypes();
    },
    hiddenPage: async () => {
      hidePage();
      await this.#suffer();
      await wait(this.random.pick([200, 5000, 400_000]));
      showPage();
    },
    doze: () => this.#isWireless && this.#doze(),
    sleep: () => this.#isWireless && this.#fallAsleep(),
    byHand: () => {
      const [what, count] = this.random.pick(Object.entries(this.subject.handSwitches));
      return this.#switch(what as HandSwitch, count);
    },
    profileKey: () => this.#switch('profile', this.subject.handSwitches.profile ?? 1),
    resetByHand: () => this.#touch(() => controls.reset(this.#name)),
    otherReset: () => {
      controls.reset(this.random.pick([this.subject.beside[0], ...this.#siblings.map(({ name }) => name)]));
    },
    otherInUse: () => this.#switchTo(this.random.pick(this.page.store.getCurrentDeviceList())),
  };

  /** Other devices behind the same receiver. */
  get #siblings() {
    const plug = simulator.device(this.subject.plug[0]);
    return plug instanceof VirtualReceiver ? plug.paired.filter(({ name }) => name !== this.#name) : [];
  }

  get #isWireless(): boolean {
    return this.#device.connection !== 'usb';
  }

  /** Name of what has to be unplugged to end the device's current connection. */
  get #plug(): string {
    return this.subject.device ? this.#plugOf(this.#device.connection) : this.subject.plug[0];
  }

  #plugOf(connection: Connection): string {
    return { usb: this.#name, bt: `${this.#name}Bluetooth`, '24g': this.subject.plug[0] }[connection];
  }

  /** Changes the connection, by the cable or the switch on the device. The old connection may stay available. */
  async #move(to: Connection): Promise<void> {
    if (!this.subject.device) return;
    await this.#leave();
    const from = this.#device.connection;
    this.history.push(to);
    if (to !== 'usb') {
      controls.unplug(this.#name);
      controls.radio(this.#name, to);
    }
    if (this.random.below(3) === 0) controls.unplug(this.#plugOf(from));
    await this.#plugIn(this.#plugOf(to));
  }

  async #reload(meanwhile?: () => void): Promise<void> {
    await this.#leave();
    this.#earlierFailures = this.#failures;
    await this.page.reload(meanwhile);
    this.#mend();
    if (this.#isWireless) showPage();
    await fastForwardUntil(() => this.#record !== undefined);
  }

  /** Compares the device first, or counts a failure: leaving may interrupt a write without a message. */
  async #leave(): Promise<void> {
    if (this.random.below(2)) await this.#compareAtRest();
    else this.#earlierFailures++;
  }

  async #switch(what: HandSwitch, count: number): Promise<void> {
    await this.#touch(() => controls.switch(this.#name, what, this.random.below(count)));
    this.#asked.forget(what);
    if (what !== 'profile') return;
    // Settings that are still pending may be written to the wrong layer now.
    for (const setting of this.subject.perLayer.settings) this.#asked.forget(setting);
  }

  /** Presses a key on the device, which wakes it. */
  async #touch(press: () => void): Promise<void> {
    const { deafTime } = this.subject;
    if (deafTime) await wait(deafTime);
    controls.sleep(this.#name, false);
    press();
  }

  async #fallAsleep(): Promise<void> {
    this.history.push('(asleep)');
    controls.sleep(this.#name);
    await wait(SHORTEST_ABSENCE);
  }

  async #doze(meanwhile?: () => void): Promise<void> {
    controls.sleep(this.#name);
    await wait(SHORTEST_ABSENCE + this.random.pick([0, 5000, 400_000]));
    meanwhile?.();
    controls.sleep(this.#name, false);
  }

  #mend(): void {
    for (const name of [this.#name, this.#plug]) {
      Object.assign(simulator.device(name), { dropReplies: 0, failSends: 0 });
    }
    controls.sleep(this.#name, false);
  }

  /** Returns as soon as the page has a record of the device, so that faults can hit its first reading, too. */
  async #plugIn(plug: string): Promise<void> {
    const isThere = controls.devices().some(({ name, plugged }) => name === plug && plugged);
    const gone = isThere ? [] : this.page.store.getCurrentDeviceList();
    controls.plug(plug);
    this.#mend();
    await deviceManager.autoConnect();
    // Show the page: while it is hidden, it doesn't look for wireless devices.
    if (this.#isWireless) showPage();
    await fastForwardUntil(() => this.#record !== undefined && !gone.includes(this.#record));
  }

  async #use(): Promise<DJ> {
    // Wait for the device: it may be restarting.
    await fastForwardUntil(() => this.#record !== undefined).catch(() => {});
    const record = this.#record;
    if (!record) throw new Error(`The device is gone after ${this.history.join(' ')}`);
    await this.#switchTo(record);
    return record;
  }

  #switchTo(record: DJ): Promise<void> {
    return this.page.store.handleSwitchDevice(recordKey(record));
  }

  /** Waits until nothing locks the window any more, and the device has got no commands for a while. */
  async #settle(): Promise<void> {
    const { store } = this.page;
    const isBusy = (one: DJ) =>
      this.#isBeingRead(one) || one.isSleep || pendingChanges(one).length > 0 || isAtWork(one);
    // Ignore the device's records for other connections: on these it always counts as asleep.
    const isLocked = () =>
      store
        .getCurrentDeviceList()
        .some((one) => (one === this.#record || one.deviceType.id !== this.subject.id) && isBusy(one));
    const quiet = this.#patience;
    for (let waited = 0, frames = -1; frames !== this.#frames || isLocked(); waited += quiet) {
      if (waited > 900_000) throw new Error(`A lock stays after ${this.history.join(' ')}`);
      // Wait once more after a lock: changes that were pending while the device slept are only sent now.
      frames = isLocked() ? -1 : this.#frames;
      await wait(quiet);
    }
  }

  /**
   * Milliseconds without a command after which the device counts as idle. This is longer than the pauses after another
   * device's reset or a mouse's profile key, and than the delay before a failed reading is retried, which grows.
   */
  get #patience(): number {
    const log = this.#device.log.filter(({ bytes }) => bytes[0] !== POLL);
    const missesOf = (question: number | undefined) => {
      const asked = log.filter(({ bytes }) => bytes[0] === question);
      return asked.length - 1 - asked.findLastIndex(({ fault }) => !fault);
    };
    if (log.some(({ bytes: [question], fault }) => fault && missesOf(question) > 9)) return 400_000;
    return this.page.toasts.length > 0 || log.some(({ fault }) => fault) ? 20_000 : 5000;
  }

  /** Number of commands so far, except Bluetooth polls, with those to other devices behind the same receiver. */
  get #frames(): number {
    return [this.#device, ...this.#siblings]
      .flatMap(({ log }) => log)
      .filter(({ kind, bytes }) => kind !== 'input' && bytes[0] !== POLL).length;
  }
}

function drawHabits(seed: number): Habits {
  // Use separate random numbers: otherwise a new habit would change the history of every seed.
  const random = new SeededRandom(~seed);
  // Sometimes simulate Windows, where the page goes on while the device saves, and only its next command waits.
  if (random.below(4) === 0) vi.spyOn(Platform, 'platform', 'get').mockReturnValue('win32');
  return Object.assign({}, ...random.several(knownHabits, 1 + random.below(2)));
}

/**
 * Plays random operations of the user, mixed with everything that can go wrong with a device. The seeds alternate
 * between the subjects. `CAMPAIGN_SEEDS=2000` plays more seeds, `-t 'seed 17 '` a single one. Every test run plays the
 * first `seeds`, a third of them with habits of real devices; all later ones have habits.
 */
export function campaign(subjects: Readonly<Record<string, DeviceUnderTest>>, seeds: number): void {
  const page = simulatedPage();
  afterEach(showPage);
  const entries = Object.entries(subjects);
  for (let seed = 0; seed < Number(process.env['CAMPAIGN_SEEDS'] ?? seeds); seed++) {
    const [name, subject] = entries[seed % entries.length]!;
    it(`seed ${seed} on ${name}`, { timeout: 60_000 }, async () => {
      vi.spyOn(console, 'warn').mockImplementation(() => {});
      const hasHabits = seed >= seeds || Math.trunc(seed / entries.length) % 3 === 2;
      const run = new Run(page, subject, new SeededRandom(seed), hasHabits ? drawHabits(seed) : undefined);
      await run.play();
      await run.check();
    });
  }
}
