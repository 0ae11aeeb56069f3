import './simulatedHid';
// Loaded on demand otherwise, which takes real time.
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

/** Lets the clock run until something has happened. */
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

/** The real classes without the pauses around every report, thousands of which a test would have to wait for. */
export const resolveQuickly: DeviceResolver = async (device) => {
  const dev = await resolveDeviceHandler(device);
  return dev && Object.assign(dev, { SEND_TIME: 0, READ_TIME: 0 });
};

const lightSyncMock = () => ({
  stopLight: vi.fn(async () => {}),
  resumeLightSync: vi.fn(async () => {}),
  changeMicrophone: vi.fn(),
});

/** The application's page with real classes on simulated devices. */
export class SimulatedPage {
  store: AppStore = createAppStore();
  deviceTaskMap: DeviceLoopParts['deviceTaskMap'] = new Map();
  toasts: ToastMessage[] = [];
  lightSync = lightSyncMock();
  #loop: DeviceLoop | undefined;
  #resolve: DeviceResolver = resolveQuickly;
  #stopListening = () => {};

  /** Closes the last page first. */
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

  /** Lets the loop make its passes by itself, as in the application. */
  run(): void {
    this.#loop?.run();
  }

  /** One pass over all devices. */
  runPass = async (times = 1): Promise<void> => {
    for (let left = times; left > 0; left--) await fastForward(this.#loop?.pass() ?? Promise.resolve());
  };

  /** Plugs a device in; answers its record once it was read. */
  async plug(...device: Parameters<typeof controls.plug>): Promise<DJ> {
    const { store } = this;
    const known = new Set(store.getCurrentDeviceList());
    controls.plug(...device);
    await deviceManager.autoConnect();
    const arrived = () => store.getCurrentDeviceList().find((record) => !known.has(record));
    await fastForwardUntil(() => arrived() !== undefined && store.初始化设备列表.length === 0);
    return arrived() as DJ;
  }

  /** The keyboard after a loss of power, on a new page that has the stored copy or nothing. */
  async restart(name: string, isStored: boolean): Promise<DJ> {
    controls.unplug(name);
    if (!isStored) localStorage.clear();
    this.open();
    return this.plug(name);
  }

  /** The keyboard is changed on another computer, and comes back to the stored copy that it left here. */
  async changeElsewhere(name: string, change: () => unknown): Promise<DJ> {
    const id = this.store.getCurrentDevice().deviceType.id!;
    const stored = readStoredKeyInfo(id);
    await this.restart(name, false);
    change();
    await this.runPass();
    writeStoredKeyInfo(id, stored);
    return this.restart(name, true);
  }

  /** Loads the page again: what it has stored stays, and the devices notice nothing. */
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

  /** Chooses a key as a click on the picture does. */
  select = (key: string): void => {
    this.store.取消选择();
    this.store.当前选中按键_单键 = key;
  };

  /** Gives a key another one's action. */
  remap = (key: string, to: string): void => {
    this.select(key);
    this.store.改键_组合键列表_全局 = [to];
    this.store.设置改键('组合键');
  };

  /** Gives a key a macro that presses another one. */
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

  /** What the user sees of a keyboard's keys; one action may have several forms. */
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
      // Without magnetic switches they mean nothing.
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

/** Pulls out every device, makes it as good as new and forgets what the application stored. */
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

/** A page for the tests of a file, new for every test, on a clock of its own. */
export function simulatedPage(): SimulatedPage {
  const page = new SimulatedPage();
  beforeEach(() => {
    vi.useFakeTimers();
    // The services' own work on a device takes no part here, and their ports may belong to others.
    vi.spyOn(iotManager, 'controlDeviceLight').mockResolvedValue(false);
    vi.spyOn(iotManager, 'controlDeviceLoopCheckStatus').mockResolvedValue(false);
    page.open();
  });
  afterEach(async () => {
    await clearDesk();
    page.close();
    // What is still under way would keep the turn of its interface from the next test.
    await vi.advanceTimersByTimeAsync(10_000);
    vi.restoreAllMocks();
    vi.useRealTimers();
  });
  return page;
}

/** What a key does on a layer, by the keyboard's own memory. */
export function cellOf(name: string, key: string, profile = 0, sonProfile = 0): readonly number[] {
  const keyboard = simulator.keyboard(name);
  return cellAt([...keyboard.layer(profile, sonProfile)], slotOf(key, keyboard.factoryLayer));
}

/** A key's place on a board, the small one unless told. */
export function slotOf(key: string, board: Iterable<number> = smallBoard): number {
  const matrix = [...board];
  const own = hidToMatrix(keyIdentity(key)?.original ?? 0);
  return matrix.findIndex((_, at) => at % 4 === 0 && deepEqual(cellAt(matrix, at / 4), own)) / 4;
}

/** Press travel of a key in the keyboard's memory, in hundredths of a millimetre. */
export function travelOf(name: string, key: string, profile = 0): number | undefined {
  const travels = simulator.keyboard(name).switches?.table(0, profile);
  return travels && travels[2 * slotOf(key)]! + 256 * travels[2 * slotOf(key) + 1]!;
}
