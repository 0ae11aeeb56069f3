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

/** The devices that a receiver can carry, one of each. */
export type PairedKind = 'keyboard' | 'mouse';

/** "none" is the receiver itself. */
export type RelayTarget = PairedKind | 'none' | 'all';

export interface DongleDeviceStatus {
  /** A reply of the device can be fetched. */
  isCanRead: boolean;
  /** Percent. */
  battery: number;
  isOnline: boolean;
  /** A command for the device can be sent. */
  isCanSend: boolean;
  /** The device runs its boot loader over the radio link. */
  isRFBoot: boolean;
}

export type DongleStatus = Record<PairedKind, DongleDeviceStatus>;

interface PairedDevice {
  /** Known once the device has told it. */
  id: number | undefined;
  isOnline: boolean;
  battery: number;
  /** When it was last known to be there, by `Date.now`; 0 once it was away. */
  seenAt: number;
  /** How often it has told 0, or the ID of the receiver's other device, in place of its own. */
  doubts: number;
}

enum Command {
  Select = 0xf6,
  Status = 0xf7,
  NoticeRead = 0xfc,
  ReceiverId = 0xf1,
}

const selectCodes = { keyboard: 0x0a, mouse: 0x05 };

/** Where a status reply tells a device's battery and online state, and the bit that says it covers the device. */
const statusPlaces = {
  keyboard: { battery: 1, offline: 3, covered: 1 },
  mouse: { battery: 2, offline: 4, covered: 2 },
};

const COMMAND_PAUSE = 10;
const CHECKS = 5;
const CHECK_INTERVAL = 100;
const LOOP_INTERVAL = 2000;
/** Longer than the pauses between two status queries, unless the page is hidden or the computer sleeps. */
const UNWATCHED_TIME = 10_000;

const always = (): boolean => true;

const isPaired = (target: RelayTarget): target is PairedKind => target === 'keyboard' || target === 'mouse';

/** Out of sight, another device may have been paired in its place. */
const mayBeOther = ({ id, seenAt }: PairedDevice): boolean =>
  id !== undefined && Date.now() - seenAt > UNWATCHED_TIME;

/** The one object that talks to a 2.4 GHz receiver: relays its devices' commands, finds and announces them. */
export class DongleSession extends HidHandle {
  readonly THID: HidDeviceRef;
  readonly DEVICE_FILTER: HidInterfaceRecord;
  /** Last known state of the paired devices. They pass for online until a status says otherwise. */
  readonly paired: Record<PairedKind, PairedDevice> = {
    keyboard: { id: undefined, isOnline: true, battery: 0, seenAt: 0, doubts: 0 },
    mouse: { id: undefined, isOnline: true, battery: 0, seenAt: 0, doubts: 0 },
  };
  private current24GUsedDevice: RelayTarget = 'none';
  private loopGetStatusTimer: ReturnType<typeof setInterval> | undefined;
  /** The page was hidden while the receiver was polled. */
  private isPollPaused = false;
  /** It told an ID that isn't known here, and needn't tell it again. */
  private isStrange = false;
  private isDestroyed = false;
  private statusCheck: Promise<DongleStatus> | undefined;
  /** Since the last write it has had its pause and no command, be it for a paired device or for itself. */
  isRested = false;

  constructor(filter: HidInterfaceRecord, thid: HidDeviceRef) {
    super(filter, thid);
    this.DEVICE_FILTER = filter;
    this.THID = thid;
    pageVisibilityBus.subscribe(this.followPage);
  }

  /**
   * This and the next two are for whoever has the turn on the interface. `maySend` is asked at the last moment: the way
   * to a paired device takes more than 100 ms.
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
   * Asks the receiver for its devices and announces those that are new. Several sessions poll the same receiver; while
   * one check runs, the others share it. With `isPatient` it finds devices awake, but none asleep.
   */
  instantlyCheckStatus(isPatient = false): Promise<DongleStatus> {
    this.statusCheck ??= this.checkPairedDevices(isPatient).finally(() => {
      this.statusCheck = undefined;
    });
    return this.statusCheck;
  }

  /** Announces the receiver itself, when it is of a kind that has an ID. */
  async dongleWhoAmI(): Promise<void> {
    const { vendorId, productId } = this.DEVICE_FILTER;
    if (this.isStrange || !IdReadableDongles.some(({ vid, pid }) => vid === vendorId && pid === productId)) {
      this.___startLoopGet24GStatus();
      return;
    }
    const id = await askForId(
      () => this.___getDongleID(),
      () => this.isDestroyed,
    );
    if (id === undefined || this.isDestroyed) return;
    const device = createDeviceRecord(id, 'usb', this.DEVICE_FILTER, this.THID);
    this.isStrange = !device;
    if (device) announceDevice(device);
    else await this.giveUp();
  }

  ___stopLoopGet24GStatus(): void {
    clearInterval(this.loopGetStatusTimer);
    this.loopGetStatusTimer = undefined;
  }

  /** The receiver has left: messages that still wait end without traffic. */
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
      // A receiver that leaves is told by its interface, not by a failed poll.
    });
  };

  /** Most of the time the sessions of its devices poll in its place, and see to it themselves. */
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

  /** For what the receiver is asked on its own account. */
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
      if (!(await this.becomes(target, 'isCanSend'))) return false;
      if (!(await this.___dongleSend24GDeviceByF6(target))) return false;
      await sleep(COMMAND_PAUSE);
    }
    if (delay > 0) await sleep(delay);
    return maySend() && this.___sendFeature(frameCommand(command, mode));
  }

  /** Nothing confirms a relayed command, but a device that dozed off since the last status can't have got it. */
  private async isStillThere(target: RelayTarget): Promise<boolean> {
    if (!isPaired(target)) return true;
    this.isRested = await this.becomes(target);
    // A receiver that has left proves nothing: some restart for what their device was just told.
    return this.isRested || this.isDestroyed;
  }

  private async read(delay: number, target: RelayTarget): Promise<Uint8Array | undefined> {
    if (delay > 0) await sleep(delay);
    if (isPaired(target)) {
      if (!(await this.becomes(target, 'isCanRead'))) return undefined;
      await sleep(COMMAND_PAUSE);
      // Else the receiver's own status would be taken for the reply.
      if (!(await this.___sendFeature([Command.NoticeRead]))) return undefined;
      await sleep(COMMAND_PAUSE);
    }
    return this.___getFeature();
  }

  /**
   * Waits until one of its devices is there, and the receiver is ready for the next step with it. The first question has
   * its pause, too: a receiver may drop the command before for it.
   */
  private async becomes(kind: PairedKind, state?: 'isCanSend' | 'isCanRead'): Promise<boolean> {
    // Right after a write this question comes on top of the others.
    for (let left = CHECKS + Number(this.isRested); left > 0 && !this.isDestroyed; left--) {
      if (!this.isRested) await sleep(CHECK_INTERVAL);
      // One that was there may only be busy.
      const isPatient = left > 1 && (state === 'isCanRead' || this.paired[kind].isOnline);
      const { [kind]: status } = await this.___dongleCheck24GStatusByF7(isPatient);
      // The receiver would take a command for a device that is away all the same.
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

  /** With `isPatient` a device that is missing from the answer keeps its state. */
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
    // It has to tell its ID first.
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
   * Asked before a device counts as awake again, and before anything is sent to it: another one would get the settings of
   * the one before, which is withdrawn then. A device that keeps silent passes for the same.
   */
  private async withdrawUnlessSame(target: RelayTarget): Promise<boolean> {
    if (!isPaired(target) || !mayBeOther(this.paired[target])) return true;
    const known = this.paired[target];
    let id: number | undefined;
    // Another ID may be a late answer, also that of the receiver's other device, unless it is told again and again.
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
    // Right after it woke it may not know better, or one has got the other's late answer: then both are asked again.
    if ((id === 0 || id === other.id) && ++known.doubts < CHECKS) {
      if (id > 0) other.seenAt = 0;
      return;
    }
    known.doubts = 0;
    known.id = id;
    const device = createDeviceRecord(known.id, '24g', this.DEVICE_FILTER, this.THID);
    if (device) {
      announceDevice(device, battery);
      return;
    }
    await iotManager.controlDeviceLoopCheckStatus(this.DEVICE_FILTER.devicePath, true);
    await this.giveUp();
  }

  /** Something here isn't supported. The polls go on: another device behind the receiver may still wake up. */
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
