import { sleep } from '#base/waiting';
import { type HidDeviceRef, HidHandle, type HidInterfaceRecord } from '#services/hid/handle';
import { iotManager } from '#services/iot/iotManager';
import { deviceStatusBus, pageVisibilityBus } from './buses';
import { IdReadableDongles } from './catalogue';
import { ChecksumMode, frameCommand } from './frame';
import { askForId, DEVICE_ID_COMMAND, deviceIdOf, reportUnsupported, SHORT_PAUSES } from './identity';
import { interfaceQueue } from './interfaceQueue';
import { createDeviceRecord } from './records';
import { announceDevice, DeviceFinder, withdrawDevice } from './registries';
import type { DeviceRecord } from './types';

/** A receiver connects at most one keyboard and one mouse. */
export type PairedKind = 'keyboard' | 'mouse';

/** "none" is the receiver itself. */
export type RelayTarget = PairedKind | 'none' | 'all';

export interface DongleDeviceStatus {
  /** Whether the receiver has the device's reply to the last command. */
  isCanRead: boolean;
  /** Percent. */
  battery: number;
  isOnline: boolean;
  /** Whether the receiver is ready to take a command for the device. */
  isCanSend: boolean;
  /** Whether a radio chip runs its boot loader. The receiver reports the same value for keyboard and mouse. */
  isRFBoot: boolean;
}

export type DongleStatus = Record<PairedKind, DongleDeviceStatus>;

interface PairedDevice {
  /** Undefined until the device has reported it. */
  id: number | undefined;
  isOnline: boolean;
  battery: number;
  /** When the device was last known to be online, by `Date.now`; 0 if it has been offline since. */
  seenAt: number;
  /** How often the device has reported 0, or the ID of the receiver's other device, instead of its own ID. */
  wrongIdReports: number;
}

enum Command {
  Select = 0xf6,
  Status = 0xf7,
  NoticeRead = 0xfc,
  ReceiverId = 0xf1,
}

const selectCodes = { keyboard: 0x0a, mouse: 0x05 };

/**
 * Indexes of the battery and offline bytes in a status reply. `covered` is the mask of the bit in byte 6 that is set if
 * the reply covers this device.
 */
const statusPlaces = {
  keyboard: { battery: 1, offline: 3, covered: 1 },
  mouse: { battery: 2, offline: 4, covered: 2 },
};

const COMMAND_PAUSE = 10;
const CHECKS = 5;
const CHECK_INTERVAL = 100;
const LOOP_INTERVAL = 2000;
/**
 * Milliseconds without a status after which the ID of a paired device is checked again. Regular polls are more
 * frequent, except if the page is hidden or the computer sleeps.
 */
const UNWATCHED_TIME = 10_000;

const always = (): boolean => true;

const isPaired = (target: RelayTarget): target is PairedKind => target === 'keyboard' || target === 'mouse';

/** Whether a different device may have been paired since the known one was last seen. */
const mayBeOther = ({ id, seenAt }: PairedDevice): boolean =>
  id !== undefined && Date.now() - seenAt > UNWATCHED_TIME;

/** Session of a 2.4 GHz receiver: relays commands to its paired devices, and finds and announces those devices. */
export class DongleSession extends HidHandle {
  readonly THID: HidDeviceRef;
  readonly DEVICE_FILTER: HidInterfaceRecord;
  /** Last known state of the paired devices. They count as online until a status says otherwise. */
  readonly paired: Record<PairedKind, PairedDevice> = {
    keyboard: { id: undefined, isOnline: true, battery: 0, seenAt: 0, wrongIdReports: 0 },
    mouse: { id: undefined, isOnline: true, battery: 0, seenAt: 0, wrongIdReports: 0 },
  };
  private current24GUsedDevice: RelayTarget = 'none';
  private loopGetStatusTimer: ReturnType<typeof setInterval> | undefined;
  /** Whether the receiver was being polled when the page was hidden, so that polling resumes later. */
  private isPollPaused = false;
  /** Whether the receiver has reported an unsupported ID. The ID isn't read again then. */
  private isUnsupported = false;
  private isDestroyed = false;
  private statusCheck: Promise<DongleStatus> | undefined;
  /**
   * Whether the receiver has had its pause after the last relayed command, and nothing was sent since. The next status
   * check then needs no pause.
   */
  isRested = false;

  constructor(filter: HidInterfaceRecord, thid: HidDeviceRef) {
    super(filter, thid);
    this.DEVICE_FILTER = filter;
    this.THID = thid;
    pageVisibilityBus.subscribe(this.followPage);
  }

  /**
   * Call `sendMsg`, `readMsg` and `commonMsg` only inside `interfaceQueue`. `maySend` is checked right before the send,
   * because it can take more than 100 ms until the receiver is ready.
   */
  sendMsg(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    delay = COMMAND_PAUSE,
    target: RelayTarget = 'none',
    maySend = always,
  ): Promise<boolean> {
    return this.message(
      async () =>
        (await this.withdrawUnlessSame(target)) &&
        (await this.send(command, mode, delay, target, maySend)) &&
        this.isStillThere(target),
      false,
    );
  }

  readMsg(delay = COMMAND_PAUSE, target: RelayTarget = 'none'): Promise<Uint8Array | undefined> {
    return this.message(() => this.read(delay, target), undefined);
  }

  commonMsg(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    sendDelay = COMMAND_PAUSE,
    readDelay = COMMAND_PAUSE,
    target: RelayTarget = 'none',
    maySend = always,
  ): Promise<Uint8Array | undefined> {
    return this.message(
      async () =>
        (await this.withdrawUnlessSame(target)) &&
        (await this.send(command, mode, sendDelay, target, maySend))
          ? this.read(readDelay, target)
          : undefined,
      undefined,
    );
  }

  /**
   * Reads which paired devices are online, and announces new ones. Simultaneous calls share one check. With
   * `isPatient`, devices can change to awake, but not to asleep.
   */
  instantlyCheckStatus(isPatient = false): Promise<DongleStatus> {
    this.statusCheck ??= this.checkPairedDevices(isPatient).finally(() => {
      this.statusCheck = undefined;
    });
    return this.statusCheck;
  }

  /** Announces the receiver as a device if it can report an ID. Otherwise, only polls it for its paired devices. */
  async dongleWhoAmI(): Promise<void> {
    const { vendorId, productId } = this.DEVICE_FILTER;
    if (
      this.isUnsupported ||
      !IdReadableDongles.some(({ vid, pid }) => vid === vendorId && pid === productId)
    ) {
      this.___startLoopGet24GStatus();
      return;
    }
    const id = await askForId(
      () => this.___getDongleID(),
      () => this.isDestroyed,
    );
    if (id === undefined || this.isDestroyed) return;
    const device = createDeviceRecord(id, 'usb', this.DEVICE_FILTER, this.THID);
    this.isUnsupported = !device;
    if (device) announceDevice(device);
    else await this.giveUp();
  }

  ___stopLoopGet24GStatus(): void {
    clearInterval(this.loopGetStatusTimer);
    this.loopGetStatusTimer = undefined;
  }

  /** Call this when the receiver is disconnected. Messages that are still queued fail without being sent. */
  destory(): void {
    this.isDestroyed = true;
    this.___stopLoopGet24GStatus();
    pageVisibilityBus.unsubscribe(this.followPage);
  }

  ___startLoopGet24GStatus(): void {
    this.___stopLoopGet24GStatus();
    if (this.isDestroyed) return;
    this.loopGetStatusTimer = setInterval(this.poll, LOOP_INTERVAL);
  }

  private readonly poll = (): void => {
    this.instantlyCheckStatus().catch(() => {
      // Ignore failed polls: if the receiver has disconnected, its interface reports that.
    });
  };

  /** Pauses polling while the page is hidden. Usually the devices' sessions poll instead, and pause by themselves. */
  private readonly followPage = (isVisible: boolean): void => {
    if (!isVisible) {
      this.isPollPaused = this.loopGetStatusTimer !== undefined;
      this.___stopLoopGet24GStatus();
    } else if (this.isPollPaused) {
      this.poll();
      this.___startLoopGet24GStatus();
    }
  };

  private async message<T>(work: () => Promise<T>, neutral: T): Promise<T> {
    this.___stopLoopGet24GStatus();
    try {
      return this.isDestroyed ? neutral : await work();
    } finally {
      this.___startLoopGet24GStatus();
    }
  }

  /** For the receiver's own requests. Commands relayed for a `DeviceSession` already hold the interface. */
  private runExclusive<T>(work: () => Promise<T>): Promise<T> {
    return interfaceQueue.run(this.DEVICE_FILTER.devicePath, work);
  }

  private ask(command: number, target: RelayTarget): Promise<Uint8Array | undefined> {
    return this.runExclusive(() =>
      this.commonMsg([command], ChecksumMode.Bit7, COMMAND_PAUSE, COMMAND_PAUSE, target),
    );
  }

  private async send(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    delay: number,
    target: RelayTarget,
    maySend: () => boolean,
  ): Promise<boolean> {
    if (isPaired(target)) {
      if (!(await this.waitUntilReady(target, 'isCanSend'))) return false;
      if (!(await this.___dongleSend24GDeviceByF6(target))) return false;
      await sleep(COMMAND_PAUSE);
    }
    if (delay > 0) await sleep(delay);
    return maySend() && this.___sendFeature(frameCommand(command, mode));
  }

  /**
   * Whether a paired device is still online after a command. Nothing confirms that it was received, but a sleeping
   * device can't have received it.
   */
  private async isStillThere(target: RelayTarget): Promise<boolean> {
    if (!isPaired(target)) return true;
    this.isRested = await this.waitUntilReady(target);
    // If the receiver has disconnected, count the command as sent: some commands make receivers restart.
    return this.isRested || this.isDestroyed;
  }

  private async read(delay: number, target: RelayTarget): Promise<Uint8Array | undefined> {
    if (delay > 0) await sleep(delay);
    if (isPaired(target)) {
      if (!(await this.waitUntilReady(target, 'isCanRead'))) return undefined;
      await sleep(COMMAND_PAUSE);
      // Request the device's reply first: otherwise the read returns the receiver's own status.
      if (!(await this.___sendFeature([Command.NoticeRead]))) return undefined;
      await sleep(COMMAND_PAUSE);
    }
    return this.___getFeature();
  }

  /**
   * Waits until a paired device is online and, if `state` is given, until the receiver is ready to send or read. Unless
   * `isRested`, pauses even before the first check, because a check can make a receiver drop the previous command.
   */
  private async waitUntilReady(kind: PairedKind, state?: 'isCanSend' | 'isCanRead'): Promise<boolean> {
    // If the first check needs no pause, add one check, so that the total wait stays the same.
    for (let left = CHECKS + Number(this.isRested); left > 0 && !this.isDestroyed; left--) {
      if (!this.isRested) await sleep(CHECK_INTERVAL);
      // Until the last check, don't report a device as asleep that was just online: it may only be busy.
      const isPatient = left > 1 && (state === 'isCanRead' || this.paired[kind].isOnline);
      const { [kind]: status } = await this.___dongleCheck24GStatusByF7(isPatient);
      // Check the device, too: the receiver also accepts commands for an offline device.
      const isThere = status.isOnline || status.isRFBoot;
      if (isThere && (!state || status[state])) return true;
      if (!isThere && !isPatient) return false;
    }
    return false;
  }

  private async ___dongleSend24GDeviceByF6(target: PairedKind): Promise<boolean> {
    if (target === this.current24GUsedDevice) return true;
    await sleep(COMMAND_PAUSE);
    if (!(await this.___sendFeature([Command.Select, selectCodes[target]]))) return false;
    this.current24GUsedDevice = target;
    return true;
  }

  /** With `isPatient`, a device that isn't reported as online keeps its previous state. */
  private async ___dongleCheck24GStatusByF7(isPatient = false): Promise<DongleStatus> {
    const reply = await this.___commonFeature([Command.Status]).catch(() => undefined);
    const status = { keyboard: this.statusOf('keyboard', reply), mouse: this.statusOf('mouse', reply) };
    for (const kind of ['keyboard', 'mouse'] as const) {
      const isKnown = status[kind].isOnline || (reply && !isPatient);
      if (isKnown && !this.isDestroyed) this.noteChange(kind, status[kind]);
    }
    return status;
  }

  private statusOf(kind: PairedKind, reply: Uint8Array | undefined): DongleDeviceStatus {
    const places = statusPlaces[kind];
    const covered = reply?.[6] ?? 0;
    if (!reply || covered > 3 || !(covered & places.covered)) {
      const { battery } = this.paired[kind];
      return { isCanRead: false, battery, isOnline: false, isCanSend: false, isRFBoot: false };
    }
    return {
      isCanRead: reply[0] === 1,
      battery: reply[places.battery] ?? 0,
      isOnline: reply[places.offline] === 0,
      isCanSend: reply[5] === 1,
      isRFBoot: reply[8] === 1,
    };
  }

  private noteChange(
    kind: PairedKind,
    { isOnline, battery }: Pick<PairedDevice, 'isOnline' | 'battery'>,
  ): void {
    const known = this.paired[kind];
    // A different device may have been paired: `withdrawUnlessSame` has to check its ID first.
    if (isOnline && mayBeOther(known)) return;
    known.seenAt = isOnline ? Date.now() : 0;
    if (known.isOnline === isOnline && known.battery === battery) return;
    known.isOnline = isOnline;
    known.battery = battery;
    const deviceType = this.announced(known);
    if (deviceType) deviceStatusBus.next({ type: isOnline ? 'wake' : 'sleep', deviceType, battery });
  }

  private announced({ id }: PairedDevice): DeviceRecord | undefined {
    return id === undefined ? undefined : DeviceFinder.findSameDevice(this.DEVICE_FILTER.devicePath, id);
  }

  /**
   * Checks that the paired device is still the same before it counts as awake or gets a command. Otherwise a different
   * device would get the former one's settings. If the ID has changed, withdraws the former device and returns false.
   * Also returns false if the ID can't be requested. A device that doesn't reply to the request counts as the same.
   */
  private async withdrawUnlessSame(target: RelayTarget): Promise<boolean> {
    if (!isPaired(target) || !mayBeOther(this.paired[target])) return true;
    const known = this.paired[target];
    let id: number | undefined;
    // A different ID may be a late reply, even from the receiver's other device. Believe it only after `CHECKS` reads.
    for (let left = CHECKS; left > 0 && id !== known.id; left--) {
      if (!(await this.send([DEVICE_ID_COMMAND], ChecksumMode.Bit7, COMMAND_PAUSE, target, always)))
        return false;
      id = deviceIdOf(await this.read(COMMAND_PAUSE, target)) || id;
    }
    if (id && id !== known.id) {
      const former = this.announced(known);
      known.id = undefined;
      if (former) withdrawDevice(former);
      return false;
    }
    known.seenAt = Date.now();
    this.noteChange(target, { isOnline: true, battery: known.battery });
    return true;
  }

  private async checkPairedDevices(isPatient: boolean): Promise<DongleStatus> {
    const status = await this.runExclusive(() => this.___dongleCheck24GStatusByF7(isPatient));
    if (status.keyboard.isRFBoot || status.mouse.isRFBoot) {
      await this.dongleWhoAmI();
    } else {
      await this.identify('keyboard', status.keyboard);
      await this.identify('mouse', status.mouse);
    }
    return status;
  }

  private async identify(kind: PairedKind, { isOnline, battery }: DongleDeviceStatus): Promise<void> {
    const known = this.paired[kind];
    if (isOnline && mayBeOther(known)) await this.runExclusive(() => this.withdrawUnlessSame(kind));
    if (!isOnline || known.id !== undefined) return;
    const id = await askForId(
      async () => deviceIdOf(await this.ask(DEVICE_ID_COMMAND, kind)),
      () => this.isDestroyed,
      SHORT_PAUSES,
    );
    if (id === undefined || this.isDestroyed) return;
    const other = this.paired[kind === 'keyboard' ? 'mouse' : 'keyboard'];
    // Ask again at the next poll: a device may report 0 right after waking. If keyboard and mouse report the same ID,
    // one reply may have come late from the other device, so check both.
    if ((id === 0 || id === other.id) && ++known.wrongIdReports < CHECKS) {
      if (id > 0) other.seenAt = 0;
      return;
    }
    known.wrongIdReports = 0;
    known.id = id;
    const device = createDeviceRecord(known.id, '24g', this.DEVICE_FILTER, this.THID);
    if (device) {
      announceDevice(device, battery);
      return;
    }
    await iotManager.controlDeviceLoopCheckStatus(this.DEVICE_FILTER.devicePath, true);
    await this.giveUp();
  }

  /** Reports an unsupported device. Polling goes on: the receiver's other device may still wake up. */
  private async giveUp(): Promise<void> {
    await this.unlock();
    this.current24GUsedDevice = 'none';
    reportUnsupported();
  }

  private async ___getDongleID(): Promise<number | undefined> {
    const reply = await this.ask(Command.ReceiverId, 'none');
    return reply?.[0] === Command.ReceiverId ? (reply[1] ?? 0) + 256 * (reply[2] ?? 0) : undefined;
  }

  private async ___commonFeature(command: number[]): Promise<Uint8Array | undefined> {
    await sleep(COMMAND_PAUSE);
    if (!(await this.___sendFeature(command))) return undefined;
    await sleep(COMMAND_PAUSE);
    return this.___getFeature();
  }

  private get featureReportId(): number | undefined {
    return this.deviceInfo.reports?.find((report) => report.type === 'feature')?.reportId;
  }

  private async ___sendFeature(data: ArrayLike<number>): Promise<boolean> {
    this.isRested = false;
    const reportId = this.featureReportId;
    return reportId === undefined || this.isDestroyed ? false : this.sendFeature(reportId, data);
  }

  private async ___getFeature(): Promise<Uint8Array | undefined> {
    const reportId = this.featureReportId;
    return reportId === undefined || this.isDestroyed ? undefined : this.getFeature(reportId);
  }
}
