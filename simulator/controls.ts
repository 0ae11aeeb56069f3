import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import type { CloudFault, CloudStandIn } from './cloud/index';
import { BootLoaders, type UpgradeFaults } from './devices/boot/bootLoaders';
import type { Chip } from './devices/boot/builds';
import {
  type ConnectedYc500Options,
  type DeviceKind,
  deviceKinds,
  type ModelMouseOptions,
  type Pluggable,
} from './devices/deviceKinds';
import type { HidBus } from './devices/hidBus';
import { VirtualKeyboard } from './devices/keyboard';
import { VirtualMouse } from './devices/mice/mouse';
import { type ReceiverOptions, VirtualReceiver } from './devices/receiver';
import type { Screen } from './devices/screen';
import type { HandSwitch, LoggedFrame, Radio, VirtualDevice } from './devices/virtualDevice';
import type { CommonHidStandIn } from './services/commonHid';
import type { IotManagerStandIn } from './services/iotManager';
import type { RhythmStandIn } from './services/rhythm';
import type { ScreenCaptureStandIn } from './services/screenCapture';

/** Delay between a new report rate and the restart of the device, in milliseconds. */
const RESTART_DELAY = 150;

/** The devices a simulator has, plugged in or not, by name. */
export class Shelf {
  readonly #pluggables = new Map<string, Pluggable>();
  readonly #bootLoaders = new Map<string, BootLoaders>();
  readonly #restarts = new Map<VirtualDevice, number>();

  constructor(readonly bus: HidBus) {}

  add(pluggable: Pluggable): void {
    const { device, name = device.name, boot, pairedConnections = [] } = pluggable;
    this.#pluggables.set(name, pluggable);
    if (boot) this.#bootLoaders.set(name, new BootLoaders(boot, pluggable, this.bus));
    for (const other of pairedConnections) this.add(other);
    if (pluggable.wired) device.restart = () => this.#restart(pluggable);
  }

  #restart(pluggable: Pluggable): void {
    const { device } = pluggable;
    const { restartTime, changesPath } = device.habits;
    if (!restartTime) return;
    this.stopRestart(device);
    const later = (work: () => void, time: number) =>
      this.#restarts.set(device, setUnthrottledTimeout(work, time));
    later(() => {
      const { ports } = pluggable;
      this.bus.detach(ports);
      device.powerCycle();
      later(() => this.bus.attach(ports, changesPath), restartTime);
    }, RESTART_DELAY);
  }

  /** Cancels a pending restart, which would plug the device in again after its cable was unplugged. */
  stopRestart(device: VirtualDevice): void {
    clearUnthrottledTimeout(this.#restarts.get(device));
  }

  bootLoaders(name: string): BootLoaders {
    const found = this.#bootLoaders.get(name);
    if (!found) throw new Error(`${name} has no boot loader`);
    return found;
  }

  find(name: string): Pluggable | undefined {
    return this.#pluggables.get(name);
  }

  get all(): [name: string, Pluggable][] {
    return [...this.#pluggables];
  }

  device(name: string): VirtualDevice {
    const found = this.find(name);
    if (!found) throw new Error(`No simulated device is called ${name}`);
    return found.device;
  }

  keyboard(name: string): VirtualKeyboard {
    const device = this.device(name);
    if (!(device instanceof VirtualKeyboard)) throw new Error(`${name} is no keyboard`);
    return device;
  }

  screen(name: string): Screen {
    const device = this.device(name);
    const screen = (device instanceof VirtualKeyboard || device instanceof VirtualReceiver) && device.screen;
    if (!screen) throw new Error(`${name} has no screen`);
    return screen;
  }

  mouse(name: string): VirtualMouse {
    const device = this.device(name);
    if (!(device instanceof VirtualMouse)) throw new Error(`${name} is no mouse`);
    return device;
  }
}

export interface Services {
  hid: CommonHidStandIn;
  iot: IotManagerStandIn;
  cloud: CloudStandIn;
  rhythm: RhythmStandIn;
  capture: ScreenCaptureStandIn;
}

export type ServiceName = keyof Services;

/**
 * Operations for tests on the simulated devices and services. Arguments and results are plain data, so that other
 * processes can call them too.
 */
export function createControls(shelf: Shelf, services: Services) {
  const { bus } = shelf;
  const pluggable = (name: string) => {
    const found = shelf.find(name);
    if (!found) throw new Error(`${name} can't be plugged in or out`);
    return found;
  };
  return {
    devices: () =>
      shelf.all.map(([name, { device, ports }]) => ({
        name,
        plugged: ports.some((port) => bus.port(port.path) === port),
        asleep: device.asleep,
        battery: device.battery,
      })),

    /**
     * Plugs in a device, and creates it first if no device has this name. A device behind a receiver also has a
     * charging cable, which is plugged in by the device's name, and a Bluetooth connection, called like the device with
     * "Bluetooth" appended. The device uses the cable if it's plugged in, otherwise the connection chosen with `radio`.
     */
    plug: (
      name: string,
      kind = name,
      options: ConnectedYc500Options & ModelMouseOptions & ReceiverOptions = {},
    ) => {
      if (!shelf.find(name)) {
        if (!Object.hasOwn(deviceKinds, kind)) throw new Error(`There is no kind of device ${kind}`);
        shelf.add(deviceKinds[kind as DeviceKind]({ ...options, name }));
      }
      const { device, ports, isChargingCable } = pluggable(name);
      if (isChargingCable) device.setOnCable(true);
      bus.attach(ports, device.habits.changesPath);
    },
    unplug: (name: string) => {
      const { device, ports, wired, isChargingCable } = pluggable(name);
      shelf.stopRestart(device);
      bus.detach(ports);
      if (wired) device.powerCycle();
      if (isChargingCable) device.setOnCable(false);
    },
    /** Sets the device's switch between receiver and Bluetooth. No HID interface disconnects. */
    radio: (name: string, radio: Radio) => shelf.device(name).setRadio(radio),
    /** Cuts the device's power and restores it: changes that weren't saved are lost. */
    powerCycle: (name: string) => {
      const ports = shelf.find(name)?.ports.filter((port) => bus.port(port.path) === port) ?? [];
      bus.detach(ports);
      shelf.device(name).powerCycle();
      bus.attach(ports);
    },

    /** Presses the key in this slot down to a depth and holds it; 0 releases it. */
    press: (name: string, slot: number, millimetres: number) => {
      const { switches } = shelf.keyboard(name);
      if (!switches) throw new Error(`${name} has no magnetic switches`);
      switches.press(slot, millimetres);
    },
    /** Changes a setting as if the user pressed the device's own keys for it. */
    switch: (name: string, what: HandSwitch, value: number) => shelf.device(name).switchByHand(what, value),
    reset: (name: string) => shelf.device(name).resetByHand(),
    /** Sends an event report with these bytes, such as [0x0f, 1, 0] for busy or [0x0f, 0, 0] for idle. */
    emit: (name: string, payload: number[]) => shelf.device(name).emit(...payload),
    sleep: (name: string, asleep = true) => shelf.device(name).setAsleep(asleep),
    battery: (name: string, percentage: number) => shelf.device(name).setBattery(percentage),

    dropReplies: (name: string, count: number) => {
      shelf.device(name).dropReplies = count;
    },
    /** Loses the next `count` writes without an error, as happens over radio. */
    loseWrites: (name: string, count: number) => {
      shelf.device(name).loseWrites = count;
    },
    failSends: (name: string, count: number) => {
      shelf.device(name).failSends = count;
    },

    /** Sets whether a receiver reports that it's ready for commands, and the delay of its replies, in milliseconds. */
    hinderReceiver: (name: string, canSend: boolean, replyDelay = 0) => {
      const receiver = shelf.device(name);
      if (!(receiver instanceof VirtualReceiver)) throw new Error(`${name} is no receiver`);
      Object.assign(receiver, { canSend, replyDelay });
    },

    /** Returns the pixels of a frame or layer on a screen of this size, as 0xRRGGBB row by row. */
    screenPixels: (name: string, width: number, height: number, frame = 0) =>
      shelf.screen(name).pixels(width, height, frame),
    /** Makes a screen reject the next `busy` pictures as "not ready". `eraseTime` is in milliseconds. */
    hinderScreen: (name: string, busy: number, eraseTime?: number) => {
      Object.assign(shelf.screen(name), { busy }, eraseTime !== undefined && { eraseTime });
    },

    /** Leaves a chip stuck in its boot loader, as an interrupted upgrade does. */
    strand: (name: string, chip: Chip = 'usb') => shelf.bootLoaders(name).strand(chip),
    /** Sets the faults of all later firmware upgrades of the device. Without `faults`, upgrades succeed again. */
    hinderUpgrade: (name: string, faults: UpgradeFaults = {}) => {
      shelf.bootLoaders(name).faults = faults;
    },
    /** Returns the firmware image that was last sent to a chip, even if the transfer failed. */
    flashed: (name: string, chip: Chip = 'usb') => [...(shelf.bootLoaders(name).images.get(chip) ?? [])],

    log: (name: string): LoggedFrame[] => shelf.device(name).log,
    clearLog: (name: string) => {
      shelf.device(name).log.length = 0;
    },

    /** Ends a service's open streams with an error, as in a crash. The service itself keeps running. */
    killStreams: (service: 'hid' | 'iot' | 'rhythm' | 'capture') => services[service].killStreams(),
    /** Ends a service's open streams without an error, as when it quits or is updated. */
    endSessions: (service: 'hid' | 'iot') => services[service].killStreams(true),
    stopService: (service: ServiceName) => services[service].stop(),
    startService: (service: ServiceName) => services[service].start(),
    startServiceLate: (service: 'rhythm' | 'capture', milliseconds: number) =>
      services[service].startLate(milliseconds),
    openStreams: () => ({ rhythm: services.rhythm.openStreams, capture: services.capture.openStreams }),
    /** Sets the simulated sound to a steady level from 0 to 1. Without `level`, the test tones play again. */
    holdSound: (level?: number) => {
      services.rhythm.steadyLevel = level;
    },

    /** The key-value store refuses `count` writes, beginning with the n-th from now. */
    refuseDbWrite: (nth = 1, count = 1) => services.iot.refuseWrite(nth, count),
    hinderCloud: (fault: CloudFault) => services.cloud.hinder(fault),
    mendCloud: () => services.cloud.mend(),
    expireSessions: () => services.cloud.accounts.expireSessions(),
  };
}

export type Controls = ReturnType<typeof createControls>;

/** The controls as another process calls them: all results are promises. */
export type RemoteControls = {
  [Name in keyof Controls]: (
    ...args: Parameters<Controls[Name]>
  ) => Promise<Awaited<ReturnType<Controls[Name]>>>;
};
