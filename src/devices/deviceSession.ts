import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import { sleep, tryEach } from '#base/waiting';
import { Platform } from '#services/build/platform';
import type { ReportDescriptor } from '#services/hid/filters';
import { HidHandle } from '#services/hid/handle';
import { iotManager } from '#services/iot/iotManager';
import { BluetoothLink } from './bluetoothLink';
import { deviceStatusBus, pageVisibilityBus, vendorEventBus } from './buses';
import type { DongleSession, PairedKind } from './dongleSession';
import { ChecksumMode, frameCommand } from './frame';
import { askForId, DEVICE_ID_COMMAND, deviceIdOf, LONG_PAUSES, reportUnsupported } from './identity';
import { interfaceQueue } from './interfaceQueue';
import { createDeviceRecord } from './records';
import { announceDevice, dongleSessions } from './registries';
import { type ProfileCheck, SwitchWatch } from './switchWatch';
import type { ConnectKind, DeviceRecord, VendorEvent } from './types';
import { vendorKey } from './vendorEvents';

export { ChecksumMode, sumBytes } from './frame';

/** Interval of the checks whether a wait has ended, in milliseconds. */
const WAIT_STEP = 100;
const ONLINE_CHECK_INTERVAL = 2000;
const POLL_DELAY = 2000;
const POLL_INTERVAL = { bt: 5000, usb: 2000, '24g': 2000 };

/**
 * Sends commands to a keyboard, mouse or receiver over its current connection. Also tracks its online state and
 * battery, and holds back commands while it is busy.
 */
export class DeviceSession extends HidHandle {
  readonly deviceType: DeviceRecord;
  readonly CONNECT: ConnectKind;
  readonly UNIQUE_KEY: string;
  /** Milliseconds before a send. */
  SEND_TIME = 10;
  /** Milliseconds between a send and the fetch of its reply. */
  READ_TIME = 10;
  defaultVendorSleepTime = 100;
  isOnline = false;
  /** Percent. */
  battery = 0;
  /** Set for devices behind a receiver, and for receivers that aren't in their boot loader. */
  private readonly dongle: DongleSession | undefined;

  #isDestroyed = false;
  /** Whether messages have to wait because the device is busy. */
  #blockCommonData = false;
  #maxVendorClearTime = 0;
  #vendorNotifyTimer: number | undefined;
  /** The timeout before the first poll, then the interval of the polls. `clearTimeout` stops both. */
  #pollTimer: ReturnType<typeof setTimeout> | undefined;
  #forceSwitch = false;
  /** Set while `untilSwitched` runs. */
  #watch: SwitchWatch | undefined;
  readonly #bluetooth: BluetoothLink | undefined;

  constructor(device: DeviceRecord) {
    super(device.filter, device.thid, device.isExclusive);
    this.deviceType = device;
    this.CONNECT = device.connect;
    const isBluetooth = device.connect === 'bt';
    // Use the interface's IDs, not the model's: behind a receiver, reports arrive under the receiver's IDs.
    this.UNIQUE_KEY = isBluetooth
      ? device.devAddr
      : vendorKey(device.filter.vendorId, device.filter.productId, this.deviceInfo.productName);
    if (isBluetooth) {
      this.SEND_TIME = 100;
      this.READ_TIME = 200;
      // A device whose ID is known is online. If it started as offline, its first sleep wouldn't count as a change.
      this.isOnline = device.id !== 0;
      this.#bluetooth = new BluetoothLink(this);
      this.addOnRecvCallback(this.___decodeBtInputData);
      this.listenToReports();
    }
    if (device.connect === 'usb') this.___setStatus(true, 100);
    if (device.connect === '24g' || (device.type === 'dongle' && !device.isBoot)) {
      this.dongle = dongleSessions.get(device.devAddr);
      if (!this.dongle) {
        this.destory();
        return;
      }
    }
    vendorEventBus.subscribe(this.___vendorSubscribe);
    pageVisibilityBus.subscribe(this.___eventSubscribe);
  }

  /**
   * Returns whether the command was sent. Behind a receiver, also returns false if the device is asleep afterwards: it
   * may have missed the command. Nothing is sent to an offline device.
   */
  sendMsg(command: ArrayLike<number>, mode: ChecksumMode, delay = this.SEND_TIME): Promise<boolean> {
    return this.runExclusive(() => this.#deliver(command, mode, delay));
  }

  /**
   * Sends commands that need no pauses and get no replies. A failed one doesn't stop the rest. Over USB, all are sent
   * together: a pause that the device requests meanwhile starts after the last one.
   */
  sendBurst(commands: readonly ArrayLike<number>[], mode: ChecksumMode): Promise<void> {
    return this.runExclusive(() => {
      if (this.dongle || this.CONNECT !== 'usb') {
        return tryEach(commands, (command) => this.#deliver(command, mode, 0));
      }
      const frames = commands.map((command) => frameCommand(command, mode));
      return this.#unpolled(async () => {
        const reportId = this.#reportIdOf('feature', 'all');
        if (reportId !== undefined && this.#maySend()) await this.sendFeatures(reportId, frames);
      }, undefined);
    });
  }

  readMsg(delay = this.READ_TIME): Promise<Uint8Array | undefined> {
    return this.runExclusive(() => this.#read(delay));
  }

  /** Sends a command and reads its reply, with no other message in between. */
  commonMsg(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    sendDelay?: number,
    readDelay?: number,
  ): Promise<Uint8Array | undefined> {
    return this.runExclusive(() => this.#ask(command, mode, sendDelay, readDelay));
  }

  /**
   * Runs `work`. Once the device reports a reset, messages fail without being sent until `work` ends. With `check`, a
   * switch to another profile has the same effect: commands that can't name a profile would write to the wrong one.
   */
  async untilSwitched<T>(work: () => Promise<T>, check?: ProfileCheck): Promise<T> {
    // `commonMsg` would deadlock: it waits for the interface, but the message that triggers this check is holding it.
    const ask = (command: readonly number[]) => this.#ask(command, ChecksumMode.Bit7).catch(() => undefined);
    this.#watch = new SwitchWatch(ask, check);
    try {
      return await work();
    } finally {
      this.#watch = undefined;
    }
  }

  /**
   * Waits until the device has processed a write. On Windows, this returns immediately, and the session's next message
   * waits instead. Over Bluetooth, it also waits for the device's status, and returns false if the device slept through
   * the write.
   */
  async vendorSleep(milliseconds = this.defaultVendorSleepTime, questions?: number): Promise<boolean> {
    this.#bluetooth?.pollAfterWrite();
    if (Platform.platform === 'win32' || Platform.platform === 'win64') {
      vendorEventBus.next({
        type: '开始',
        value: new Uint8Array(),
        uniqueKey: this.UNIQUE_KEY,
        needSleepTime: milliseconds,
      });
      await this.#bluetooth?.waitForState(milliseconds);
    } else {
      await sleep(milliseconds);
    }
    return this.#bluetooth?.isAwake(questions) ?? true;
  }

  /**
   * Returns false if a Bluetooth device is asleep. Always true otherwise: `DongleSession` checks before each send, and
   * cables prevent sleep.
   */
  protected async isListening(): Promise<boolean> {
    return this.#bluetooth?.isListening() ?? true;
  }

  /** Requests the online state and battery. If they have changed, `deviceStatusBus` publishes them. */
  async checkStatus(isPatient = false): Promise<void> {
    await (this.#bluetooth?.poll() ?? this.dongle?.instantlyCheckStatus(isPatient));
  }

  async instantlyCheckStatus(): Promise<boolean> {
    if (this.#bluetooth) {
      await this.#bluetooth.poll();
      await sleep(this.READ_TIME);
    }
    return this.isOnline;
  }

  forceStopLoopCheckStatus(): void {
    this.___stopLoopCheckStatus();
    this.#forceSwitch = true;
  }

  forceStartLoopCheckStatus(): void {
    this.#forceSwitch = false;
    this.___startLoopCheckStatus();
  }

  /** Reads the device's ID, then ends this session and announces the device, which gets a new session. */
  async whoAmI(onSilence?: () => void): Promise<void> {
    const ask = () => this.___getNormalID();
    const isOver = () => this.#isDestroyed || !this.isOnline;
    let id: number | undefined;
    do {
      for (let waited = 0; !this.isOnline && !this.#isDestroyed; waited += WAIT_STEP) {
        // Request the status now: its first report may have been missed, and the regular polls take seconds.
        if (waited % ONLINE_CHECK_INTERVAL === 0) this.checkStatus().catch(() => {});
        await sleep(WAIT_STEP);
      }
      id = await askForId(ask, isOver);
      if (id === undefined && !isOver()) onSilence?.();
      // Go on with longer pauses: the device may need more time, or be another maker's and never reply.
      id ??= await askForId(ask, isOver, LONG_PAUSES);
      // Start over if the device went offline meanwhile: its ID then reads as undefined or 0.
    } while (!id && !this.isOnline && !this.#isDestroyed);
    if (id === undefined || this.#isDestroyed) return;
    const { filter, thid } = this.deviceType;
    const device = createDeviceRecord(id, this.CONNECT, filter, thid);
    // End this session first: doing it later would switch off the input reports of the device's new session.
    this.destory();
    if (device) {
      announceDevice(device, this.battery);
      return;
    }
    await iotManager.controlDeviceLoopCheckStatus(filter.devicePath, true);
    await this.unlock();
    reportUnsupported();
  }

  /** Ends the session. Messages that are still queued fail without being sent. */
  destory(): void {
    if (this.#isDestroyed) return;
    this.#isDestroyed = true;
    clearTimeout(this.#pollTimer);
    clearUnthrottledTimeout(this.#vendorNotifyTimer);
    this.#bluetooth?.end();
    vendorEventBus.unsubscribe(this.___vendorSubscribe);
    pageVisibilityBus.unsubscribe(this.___eventSubscribe);
    this.stopListenToReports();
    // Restart the receiver's own polls, which find its paired devices. This session's polls had replaced them.
    this.dongle?.___startLoopGet24GStatus();
  }

  /** Set only for a device behind a receiver, not for the receiver's own session. */
  get #relay(): DongleSession | undefined {
    return this.CONNECT === '24g' ? this.dongle : undefined;
  }

  protected get passesForAsleep(): boolean {
    const { CONNECT, dongle } = this;
    return !(CONNECT === '24g' ? dongle?.paired[this.#pairedKind] : this)?.isOnline;
  }

  get #pairedKind(): PairedKind {
    return this.deviceType.type === 'keyboard' ? 'keyboard' : 'mouse';
  }

  protected runExclusive<T>(message: () => Promise<T>): Promise<T> {
    return interfaceQueue.run(this.deviceType.devAddr, message);
  }

  #deliver(command: ArrayLike<number>, mode: ChecksumMode, delay: number): Promise<boolean> {
    return this.#watched(() => this.#send(command, mode, delay), false);
  }

  #ask(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    sendDelay = this.SEND_TIME,
    readDelay = this.READ_TIME,
  ): Promise<Uint8Array | undefined> {
    const relay = this.#relay;
    const exchange = async () =>
      (await this.#send(command, mode, sendDelay)) ? this.#read(readDelay) : undefined;
    return this.#watched(() => {
      if (relay) {
        return this.#unpolled(
          () => relay.commonMsg(command, mode, sendDelay, readDelay, this.#pairedKind, this.#maySend),
          undefined,
        );
      }
      return this.#bluetooth ? this.#bluetooth.repeatUntilReply(exchange) : exchange();
    }, undefined);
  }

  #watched<T>(message: () => Promise<T>, neutral: T): Promise<T> {
    return this.#watch ? this.#watch.carry(message, neutral) : message();
  }

  /** Runs a message once the device isn't busy, and stops the status polls meanwhile. */
  async #unpolled<T>(message: () => Promise<T>, neutral: T): Promise<T> {
    this.___stopLoopCheckStatus();
    try {
      while (this.#blockCommonData && !this.#isDestroyed) await sleep(WAIT_STEP);
      return this.#isDestroyed ? neutral : await message();
    } finally {
      this.___startLoopCheckStatus();
    }
  }

  /** Behind a receiver, `isOnline` is ignored: `DongleSession` checks before each send whether the device is awake. */
  readonly #maySend = (): boolean =>
    !this.#isDestroyed && (this.isOnline || this.CONNECT === '24g') && (this.#watch?.maySend ?? true);

  #send(command: ArrayLike<number>, mode: ChecksumMode, delay: number): Promise<boolean> {
    return this.#unpolled(async () => {
      if (this.#relay) return this.#relay.sendMsg(command, mode, delay, this.#pairedKind, this.#maySend);
      const frame = frameCommand(command, mode);
      if (delay > 0) await sleep(delay);
      if (!this.#maySend()) return false;
      return this.#bluetooth ? this.#bluetooth.send(frame) : this.___sendFeature(frame);
    }, false);
  }

  #read(delay: number): Promise<Uint8Array | undefined> {
    return this.#unpolled(async () => {
      if (this.#relay) return this.#relay.readMsg(delay, this.#pairedKind);
      if (delay > 0) await sleep(delay);
      if (this.#isDestroyed) return undefined;
      return this.#bluetooth ? this.#bluetooth.takeReply() : this.___getFeature();
    }, undefined);
  }

  #reportIdOf(...types: ReportDescriptor['type'][]): number | undefined {
    return this.deviceInfo.reports?.find((report) => types.includes(report.type))?.reportId;
  }

  async ___write(data: ArrayLike<number>): Promise<boolean> {
    const reportId = this.#reportIdOf('output', 'out-input', 'all');
    return reportId === undefined ? false : this.write(reportId, data);
  }

  private async ___sendFeature(data: ArrayLike<number>): Promise<boolean> {
    if (this.dongle) this.dongle.isRested = false;
    const reportId = this.#reportIdOf('feature', 'all');
    return reportId === undefined ? false : this.sendFeature(reportId, data);
  }

  private async ___getFeature(): Promise<Uint8Array | undefined> {
    const reportId = this.#reportIdOf('feature', 'all');
    return reportId === undefined ? undefined : this.getFeature(reportId);
  }

  private async ___getNormalID(): Promise<number | undefined> {
    const id = deviceIdOf(await this.commonMsg([DEVICE_ID_COMMAND], ChecksumMode.Bit7));
    return id === 0xffffffff ? -1 : id;
  }

  ___setStatus(isOnline: boolean, battery: number): void {
    if (isOnline === this.isOnline && battery === this.battery) return;
    this.isOnline = isOnline;
    this.battery = battery;
    // Restart polls that were forced off, such as by the travel test: otherwise the device's return goes unnoticed.
    if (!isOnline && this.#forceSwitch) this.forceStartLoopCheckStatus();
    deviceStatusBus.next({ type: isOnline ? 'wake' : 'sleep', deviceType: this.deviceType, battery });
  }

  private readonly ___decodeBtInputData = (report: Uint8Array): void => this.#bluetooth?.receive(report);

  private ___startLoopCheckStatus(): void {
    if (this.#forceSwitch || this.#isDestroyed) return;
    if (this.CONNECT === 'usb' && this.deviceType.type !== 'dongle') return;
    this.___stopLoopCheckStatus();
    this.#pollTimer = setTimeout(() => {
      this.#pollTimer = setInterval(() => {
        this.checkStatus().catch(() => {
          // Ignore failed polls: if the device has disconnected, its interface reports that.
        });
      }, POLL_INTERVAL[this.CONNECT]);
    }, POLL_DELAY);
  }

  private ___stopLoopCheckStatus(): void {
    if (this.#forceSwitch || this.#isDestroyed) return;
    this.dongle?.___stopLoopGet24GStatus();
    clearTimeout(this.#pollTimer);
  }

  /**
   * Stops the polls while the page is hidden. The next message restarts them even then: if the page keeps updating a
   * device screen, it has to notice when the device falls asleep or wakes up.
   */
  private readonly ___eventSubscribe = (isVisible: boolean): void => {
    if (!isVisible) {
      this.___stopLoopCheckStatus();
    } else if (!this.#forceSwitch) {
      this.checkStatus().catch(() => {});
      this.___startLoopCheckStatus();
    }
  };

  private readonly ___vendorSubscribe = (event: VendorEvent): void => {
    const { type, value, uniqueKey, needSleepTime } = event;
    if (uniqueKey !== this.UNIQUE_KEY || type === '磁轴行程') return;
    if (type === '开始') this.#watch?.note(event);
    clearUnthrottledTimeout(this.#vendorNotifyTimer);
    if (type === '停止') {
      this.#openTraffic();
    } else {
      this.#blockCommonData = true;
      // The longest requested pause applies, counted from the last event of a burst.
      this.#maxVendorClearTime = Math.max(
        this.#maxVendorClearTime,
        needSleepTime ?? this.defaultVendorSleepTime,
      );
      this.#vendorNotifyTimer = setUnthrottledTimeout(this.#openTraffic, this.#maxVendorClearTime);
    }
    this.___startLoopCheckStatus();
    // Poll now: the device must be awake if it reports something, but each report delays the regular polls.
    const isReport = type !== '开始' && value.length > 0;
    if (isReport && this.passesForAsleep) this.checkStatus(true).catch(() => {});
  };

  readonly #openTraffic = (): void => {
    this.#blockCommonData = false;
    this.#maxVendorClearTime = 0;
  };
}
