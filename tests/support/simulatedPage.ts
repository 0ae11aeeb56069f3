import './simulatedHid';
// Import these here: loading them on demand takes real time, which fake timers can't skip.
import '#profiles/finders';
import '#profiles/mouseClasses';
import '#protocol/receiver/commonDongle';
import '#protocol/vd5088/precisionKb';
import '#protocol/vd5088/variants';

import { afterEach, beforeEach, vi } from 'vitest';
import { deepEqual } from '#base/equality';
import { deviceManager } from '#devices/deviceManager';
import type { DJ } from '#devices/dj';
import { cellAt, hidToMatrix } from '#keys/actionCodes';
import { configToMatrix, type KeyConfig } from '#keys/keyConfigs';
import type { UiMacro } from '#keys/macro';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { commonHid } from '#services/hid/commonHid';
import { iotManager } from '#services/iot/iotManager';
import { messageBus, type ToastMessage } from '#services/streams';
import { smallBoard } from '#simulator/devices/boards';
import { VirtualReceiver } from '#simulator/devices/receiver';
import { type AppStore, createAppStore } from '#store';
import { keyIdentity } from '#store/keyData/identity';
import { readStoredKeyInfo, writeStoredKeyInfo } from '#store/keyData/storedKeys';
import { blankMacro } from '#store/macros';
import type { DeviceResolver } from '#sync/deviceArrivals';
import { DeviceLoop, type DeviceLoopParts } from '#sync/taskLoop';
import { fastForward } from './deviceClass';
import { simulator } from './simulatedHid';

export { simulator };
export const { controls } = simulator;

/** Advances the fake clock until the condition is met. Throws after `limit` milliseconds. */
export async function fastForwardUntil(hasHappened: () => boolean, limit = 60_000): Promise<void> {
  for (let time = 0; !hasHappened(); time += 10) {
    if (time > limit) throw new Error(`Not within ${limit} ms: ${hasHappened}`);
    await vi.advanceTimersByTimeAsync(10);
    await vi.dynamicImportSettled();
  }
}

/** A macro that presses a key, as the macro page makes it. */
export const macroOf = (keyCode: string): UiMacro => ({
  ...blankMacro(),
  id: keyCode,
  event: [
    { type: 'keyboard', keyCode, isDown: true },
    { type: 'delay', delay: 10 },
    { type: 'keyboard', keyCode, isDown: false },
  ],
});

/** Returns the device's real class without the pauses around each report, which would slow down the tests. */
export const resolveQuickly: DeviceResolver = async (device) => {
  const dev = await resolveDeviceHandler(device);
  return dev && Object.assign(dev, { SEND_TIME: 0, READ_TIME: 0 });
};

const lightSyncMock = () => ({
  stopLight: vi.fn(async () => {}),
  resumeLightSync: vi.fn(async () => {}),
  changeMicrophone: vi.fn(),
});

/** The application's store and sync loop, with real device classes on simulated devices. It has no views. */
export class SimulatedPage {
  store: AppStore = createAppStore();
  deviceTaskMap: DeviceLoopParts['deviceTaskMap'] = new Map();
  toasts: ToastMessage[] = [];
  lightSync = lightSyncMock();
  #loop: DeviceLoop | undefined;
  #resolve: DeviceResolver = resolveQuickly;
  #stopListening = () => {};

  open(resolve: DeviceResolver = resolveQuickly): void {
    this.close();
    this.#resolve = resolve;
    this.store = createAppStore();
    this.deviceTaskMap = new Map();
    this.toasts = [];
    this.lightSync = lightSyncMock();
    const { store, lightSync, deviceTaskMap } = this;
    this.#loop = new DeviceLoop({ store, lightSync, deviceTaskMap, resolve });
    const stop = this.#loop.listen();
    const noteToast = (toast: ToastMessage) => void this.toasts.push(toast);
    messageBus.subscribe(noteToast);
    this.#stopListening = () => {
      stop();
      messageBus.unsubscribe(noteToast);
    };
  }

  close(): void {
    this.#stopListening();
  }

  /** Starts the sync loop, which then runs a pass every second, as in the application. */
  run(): void {
    this.#loop?.run();
  }

  /** Runs passes of the sync loop one by one, while advancing the fake clock. */
  runPass = async (times = 1): Promise<void> => {
    for (let left = times; left > 0; left--) await fastForward(this.#loop?.pass() ?? Promise.resolve());
  };

  /** Plugs in a device, and returns its record once it has been read. */
  async plug(...device: Parameters<typeof controls.plug>): Promise<DJ> {
    const { store } = this;
    const known = new Set(store.getCurrentDeviceList());
    controls.plug(...device);
    await deviceManager.autoConnect();
    const arrived = () => store.getCurrentDeviceList().find((record) => !known.has(record));
    await fastForwardUntil(() => arrived() !== undefined && store.初始化设备列表.length === 0);
    return arrived() as DJ;
  }

  /** Replugs a keyboard on a new page. The keyboard loses unsaved changes. Clears local storage unless `isStored`. */
  async restart(name: string, isStored: boolean): Promise<DJ> {
    controls.unplug(name);
    if (!isStored) localStorage.clear();
    this.open();
    return this.plug(name);
  }

  /** Changes a keyboard as on another computer, then replugs it on a page that has the old stored copy of its keys. */
  async changeElsewhere(name: string, change: () => unknown): Promise<DJ> {
    const id = this.store.getCurrentDevice().deviceType.id!;
    const stored = readStoredKeyInfo(id);
    await this.restart(name, false);
    change();
    await this.runPass();
    writeStoredKeyInfo(id, stored);
    return this.restart(name, true);
  }

  /** Reloads the page. Local storage and the devices keep their state. `meanwhile` is called while no page is open. */
  async reload(meanwhile?: () => void): Promise<void> {
    for (const device of await simulator.webHid.getDevices()) {
      simulator.webHid.dispatchEvent(Object.assign(new Event('disconnect'), { device }));
      await device.close();
    }
    commonHid.stopDeviceMonitoring();
    commonHid.stopListenManyReports();
    await vi.advanceTimersByTimeAsync(10_000);
    this.close();
    meanwhile?.();
    this.open(this.#resolve);
    this.run();
    await deviceManager.autoConnect();
  }

  keyboard(record: DJ): KeyboardProtocol {
    const dev = [...this.deviceTaskMap.values()].find(
      (entry) => entry.dev.deviceType === record.deviceType,
    )?.dev;
    if (dev?.type !== 'keyboard') throw new Error('The keyboard is gone');
    return dev;
  }

  /** Selects a key, as a click on the keyboard's picture does. */
  select = (key: string): void => {
    this.store.取消选择();
    this.store.当前选中按键_单键 = key;
  };

  remap = (key: string, to: string): void => {
    this.select(key);
    this.store.改键_组合键列表_全局 = [to];
    this.store.设置改键('组合键');
  };

  /** Assigns a macro that presses the key `played`. */
  bindMacro = (key: string, played: string): void => {
    this.select(key);
    this.store.currentSelectedMacro_键盘设置_宏设置 = macroOf(played);
    this.store.设置改键('宏设置');
  };

  /** Sets the press travel of a key. */
  setTravel = (key: string, millimetres: number): void => {
    this.select(key);
    this.store.设置按下(millimetres);
  };

  /** Returns what pages show of a keyboard's keys. Different configs of the same action give the same text. */
  shownKeys({ KB改键设置, 磁轴, deviceType }: DJ) {
    const switches = 磁轴.所有按键.map((setting) => [
      setting.按键,
      JSON.stringify(setting, (name, value) => (name.includes('改键') ? actionText(value) : value)),
    ]);
    const bindings = this.store.高级键_当前绑定项.map(({ type, originalKeys }) => [
      type,
      ...originalKeys.sort(),
    ]);
    return {
      base: actionTexts(KB改键设置.所有改键信息[0]?.configs),
      fn: actionTexts(KB改键设置.所有Fn改键信息[0]?.configs),
      // Ignore the settings of keyboards without magnetic switches: they have no effect.
      switches: deviceType.magnetism ? Object.fromEntries(switches) : {},
      bindings: new Set(bindings.map(String)),
    };
  }
}

const actionText = (config: KeyConfig): string =>
  config.type === 'ConfigMacro'
    ? JSON.stringify([config.macro, config.macroType, config.repeatCount])
    : configToMatrix(config).join(' ');

const actionTexts = (configs: readonly KeyConfig[] = []) =>
  Object.fromEntries(configs.map((config) => [`${config.original}/${config.index}`, actionText(config)]));

/** Unplugs all simulated devices, restores their initial state, and clears local storage. */
async function clearDesk(): Promise<void> {
  for (const { name, plugged } of controls.devices()) {
    if (plugged) controls.unplug(name);
    const device = simulator.device(name);
    device.factoryReset();
    device.powerCycle();
    device.log.length = 0;
    Object.assign(device, { dropReplies: 0, failSends: 0, loseWrites: 0, busyUntil: 0, habits: {} });
    if (device instanceof VirtualReceiver) for (const paired of device.paired) paired.setRadio('24g');
  }
  await vi.advanceTimersByTimeAsync(1000);
  localStorage.clear();
}

/** Returns a page that is opened anew, with fake timers, for each test of the file. */
export function simulatedPage(): SimulatedPage {
  const page = new SimulatedPage();
  beforeEach(() => {
    vi.useFakeTimers();
    // Don't call the IoT service: it isn't running here, and another program may use its port.
    vi.spyOn(iotManager, 'controlDeviceLight').mockResolvedValue(false);
    vi.spyOn(iotManager, 'controlDeviceLoopCheckStatus').mockResolvedValue(false);
    page.open();
  });
  afterEach(async () => {
    await clearDesk();
    page.close();
    // Let pending commands end: otherwise they would block their interface's queue in the next test.
    await vi.advanceTimersByTimeAsync(10_000);
    vi.restoreAllMocks();
    vi.useRealTimers();
  });
  return page;
}

/** Returns the bytes of a key's action on an onboard layer, from the simulated keyboard's memory. */
export function cellOf(name: string, key: string, profile = 0, sonProfile = 0): readonly number[] {
  const keyboard = simulator.keyboard(name);
  return cellAt([...keyboard.layer(profile, sonProfile)], slotOf(key, keyboard.factoryLayer));
}

/** Returns the slot of a key in a factory layer; by default, in that of the simulated `magneticKeyboard`. */
export function slotOf(key: string, board: Iterable<number> = smallBoard): number {
  const matrix = [...board];
  const own = hidToMatrix(keyIdentity(key)?.original ?? 0);
  return matrix.findIndex((_, at) => at % 4 === 0 && deepEqual(cellAt(matrix, at / 4), own)) / 4;
}

/** Returns a key's press travel from the simulated keyboard's memory, in hundredths of a millimetre. */
export function travelOf(name: string, key: string, profile = 0): number | undefined {
  const travels = simulator.keyboard(name).switches?.table(0, profile);
  return travels && travels[2 * slotOf(key)]! + 256 * travels[2 * slotOf(key) + 1]!;
}
