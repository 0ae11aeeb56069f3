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

/** Interval of the checks whether a wait is over. */
const WAIT_STEP = 100;
const ONLINE_CHECK_INTERVAL = 2000;
const POLL_DELAY = 2000;
const POLL_INTERVAL = { bt: 5000, usb: 2000, '24g': 2000 };

/**
 * Command channel to one keyboard or mouse, or to a receiver itself. Carries the commands over the connection that
 * the device uses, follows its online state and battery, and pauses while the device is busy with itself.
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
  /** The receiver that relays the commands, or whose own session this is. */
  private readonly dongle: DongleSession | undefined;

  #isDestroyed = false;
  /** The device is busy with itself. */
  #blockCommonData = false;
  #maxVendorClearTime = 0;
  #vendorNotifyTimer: number | undefined;
  /** For the delay before the polls, then for their interval. `clearTimeout` ends either. */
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
    // The interface's IDs, not the model's: behind a receiver the reports come under the receiver's.
    this.UNIQUE_KEY = isBluetooth
      ? device.devAddr
      : vendorKey(device.filter.vendorId, device.filter.productId, this.deviceInfo.productName);
    if (isBluetooth) {
      this.SEND_TIME = 100;
      this.READ_TIME = 200;
      // It has just told its ID. Taken for offline, its first sleep would be no news.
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

  /** Returns whether the command was handed over. To a device that is offline nothing is. */
  sendMsg(command: ArrayLike<number>, mode: ChecksumMode, delay = this.SEND_TIME): Promise<boolean> {
    return this.runExclusive(() => this.#deliver(command, mode, delay));
  }

  /**
   * Commands that need no pause and get no reply. One that fails doesn't stop the rest. On a cable they are handed
   * over together, so a pause that the device asks for meanwhile begins after the last.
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

  /** One question and its answer. */
  commonMsg(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    sendDelay?: number,
    readDelay?: number,
  ): Promise<Uint8Array | undefined> {
    return this.runExclusive(() => this.#ask(command, mode, sendDelay, readDelay));
  }

  /**
   * From the moment that the device reports a reset until `work` ends, every message fails without traffic. With a check
   * also when it was switched to another profile: for commands that go to whichever it is on.
   */
  async untilSwitched<T>(work: () => Promise<T>, check?: ProfileCheck): Promise<T> {
    // In the turn of the message that waits for the answer, or the device could be switched between the two.
    const ask = (command: readonly number[]) => this.#ask(command, ChecksumMode.Bit7).catch(() => undefined);
    this.#watch = new SwitchWatch(ask, check);
    try {
      return await work();
    } finally {
      this.#watch = undefined;
    }
  }

  /**
   * The pause that a device needs after some writes. On Windows the caller goes on at once and only this session's
   * next message waits. Over Bluetooth nothing else tells whether a write was heard, so there it goes on once the
   * device has told its state. False when it has slept through the write.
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

  /** Over Bluetooth it is asked whether it sleeps; a receiver knows that, and a cable keeps it awake. */
  protected async isListening(): Promise<boolean> {
    return this.#bluetooth?.isListening() ?? true;
  }

  /** Asks for the online state and battery; the answer arrives as a status event. */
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

  /** Reads the device's ID and announces the device, which ends this session: the device gets one of its own. */
  async whoAmI(onSilence?: () => void): Promise<void> {
    const ask = () => this.___getNormalID();
    const isOver = () => this.#isDestroyed || !this.isOnline;
    let id: number | undefined;
    do {
      for (let waited = 0; !this.isOnline && !this.#isDestroyed; waited += WAIT_STEP) {
        // The first answer may have come before anyone listened, and the polls take seconds.
        if (waited % ONLINE_CHECK_INTERVAL === 0) this.checkStatus().catch(() => {});
        await sleep(WAIT_STEP);
      }
      id = await askForId(ask, isOver);
      if (id === undefined && !isOver()) onSilence?.();
      // It may only need longer, or be another maker's and never answer.
      id ??= await askForId(ask, isOver, LONG_PAUSES);
      // One that has left could tell nothing, or 0.
    } while (!id && !this.isOnline && !this.#isDestroyed);
    if (id === undefined || this.#isDestroyed) return;
    const { filter, thid } = this.deviceType;
    const device = createDeviceRecord(id, this.CONNECT, filter, thid);
    // Ended first, or its input reports would be switched off under the session that the announcement starts.
    this.destory();
    if (device) {
      announceDevice(device, this.battery);
      return;
    }
    await iotManager.controlDeviceLoopCheckStatus(filter.devicePath, true);
    await this.unlock();
    reportUnsupported();
  }

  /** Ends the session for good: messages that still wait end without traffic. */
  destory(): void {
    if (this.#isDestroyed) return;
    this.#isDestroyed = true;
    clearTimeout(this.#pollTimer);
    clearUnthrottledTimeout(this.#vendorNotifyTimer);
    this.#bluetooth?.end();
    vendorEventBus.unsubscribe(this.___vendorSubscribe);
    pageVisibilityBus.unsubscribe(this.___eventSubscribe);
    this.stopListenToReports();
    // This session's polls stood in for the receiver's own, which find the paired devices.
    this.dongle?.___startLoopGet24GStatus();
  }

  /** The receiver that the device is reached through. */
  get #relay(): DongleSession | undefined {
    return this.CONNECT === '24g' ? this.dongle : undefined;
  }

  protected get passesForAsleep(): boolean {
    const { CONNECT, dongle } = this;
    return !(CONNECT === '24g' ? dongle?.paired[this.#pairedKind] : this)?.isOnline;
  }

  /** Which of a receiver's devices this one is. */
  get #pairedKind(): PairedKind {
    return this.deviceType.type === 'keyboard' ? 'keyboard' : 'mouse';
  }

  /** Runs a message while nobody else uses the interface. */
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
      return this.#bluetooth ? this.#bluetooth.insist(exchange) : exchange();
    }, undefined);
  }

  #watched<T>(message: () => Promise<T>, neutral: T): Promise<T> {
    return this.#watch ? this.#watch.carry(message, neutral) : message();
  }

  /** Runs a message when the device is free, with the status polling stopped meanwhile. */
  async #unpolled<T>(message: () => Promise<T>, neutral: T): Promise<T> {
    this.___stopLoopCheckStatus();
    try {
      while (this.#blockCommonData && !this.#isDestroyed) await sleep(WAIT_STEP);
      return this.#isDestroyed ? neutral : await message();
    } finally {
      this.___startLoopCheckStatus();
    }
  }

  /** A receiver knows by itself whether its devices are awake. */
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
    // The travel test forces its polls off, and nobody else would learn that it's back.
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
          // A device that leaves is told by its interface, not by a failed poll.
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
   * The next message starts the polls again, also in a hidden page: whoever feeds a screen from there has to learn that
   * the device sleeps, and that it is back.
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
      // The longest pause asked for holds, counted from the last event of a burst.
      this.#maxVendorClearTime = Math.max(
        this.#maxVendorClearTime,
        needSleepTime ?? this.defaultVendorSleepTime,
      );
      this.#vendorNotifyTimer = setUnthrottledTimeout(this.#openTraffic, this.#maxVendorClearTime);
    }
    this.___startLoopCheckStatus();
    // Every report puts off the polls, which would find it awake.
    const isReport = type !== '开始' && value.length > 0;
    if (isReport && this.passesForAsleep) this.checkStatus(true).catch(() => {});
  };

  readonly #openTraffic = (): void => {
    this.#blockCommonData = false;
    this.#maxVendorClearTime = 0;
  };
}
