import type { DJ } from '#devices/dj';
import { deviceKey, OFFLINE, recordKey } from './devices';
import { requestRerender } from './frameTicker';
import type { AppStore } from './index';
import { enqueueKeyChange } from './keyData/pendingChanges';

/**
 * The current device, which all pages show.
 *
 *              disconnects or falls asleep            5 s
 *     in use ──────────────────────────▶ away ────────────▶ replaced by another device
 *       ▲                                 │  the window is
 *       └─────────────────────────────────┘  locked
 *          wakes or reconnects, also over
 *          another connection or address
 */
export interface DeviceOnShow {
  currentDeviceIdAddr: string | undefined;
  /**
   * Key of the device that the user switched to or is recovering. Any other device in its boot loader is replaced as
   * soon as a normal one connects, because the recovery page offers no way to switch devices.
   */
  chosenDeviceIdAddr: string | undefined;
  /**
   * Whether the current device has replaced another one by itself, which the user may not have noticed yet. False if
   * the device became current because it connected or woke.
   */
  isNewcomer: boolean;
  /** Public API, unused here: use `getCurrentDevice`. */
  readonly currentDevice: DJ;
  /** Whether there is a current device. It may be asleep, or disconnected for up to 5 s. */
  readonly isDeviceConnected: boolean;
  /** Public API, unused here. */
  readonly isNoActualDeviceConnected: boolean;

  /** Key of the current device ("<id>_<devAddr>"), or "offline" if there is none. */
  getCurrentDeviceIdAddr(): string;
  /** Record of the current device, or a placeholder with default values if there is none. */
  getCurrentDevice(): DJ;
  getCurrentDeviceId(): number | undefined;
  setCurrentDeviceIdAddr(id: number, devAddr: string): void;
  /**
   * Decides which device is current. Call this whenever a device connects, disconnects, falls asleep or wakes. `isNew`
   * means that no device of this model was at this address before. If another device becomes current, or the current
   * one wakes, it is checked for changes made elsewhere.
   */
  updateCurrentDevice(changed?: DJ, isNew?: boolean): void;
  handleSwitchDevice(key: string): Promise<void>;
}

/** Milliseconds for which an absent device stays current: some restart for a new report rate, or change to cable. */
const ABSENCE = 5000;

/**
 * Whether the device is awake and can replace a sleeping one. A receiver can't: it would stay current when the
 * sleeping device wakes. Nor can a boot loader: its recovery page offers no way to switch devices.
 */
export const isAwakeForUser = ({ isOnline, isSleep, deviceType }: DJ): boolean =>
  isOnline && !isSleep && deviceType.type !== 'dongle' && !deviceType.isBoot;

/** Chooses the next current device: if possible awake and of the same model as `last`, at worst a boot loader. */
function successor(online: readonly DJ[], last: DJ | undefined): DJ | undefined {
  const usable = online.filter(({ deviceType }) => !deviceType.isBoot);
  const best = [online.filter(isAwakeForUser), usable].find(({ length }) => length > 0) ?? online;
  const isOfModel = ({ deviceType }: DJ) => deviceType.id === last?.deviceType.id;
  return best.find((record) => record === last) ?? best.find(isOfModel) ?? best[0];
}

export const deviceOnShow = (store: AppStore): DeviceOnShow => {
  /** Timer that runs while the current device is asleep or disconnected, but may still return. */
  let absence: ReturnType<typeof setTimeout> | undefined;

  const endAbsence = () => {
    absence = undefined;
    store.updateCurrentDevice();
  };

  const isOnShow = (record: DJ) =>
    record.isOnline &&
    !record.isSleep &&
    (!record.deviceType.isBoot || recordKey(record) === store.chosenDeviceIdAddr);

  /**
   * Finds the current device under another record, after a change of its connection or address. Records with the same
   * kind of connection are different devices, unless one has just appeared at a new address. A device's cable connects
   * just before its radio goes silent, so a wired record that is older than the wireless one is another device.
   */
  const findReturned = (last: DJ, changed?: DJ, isNew = false) => {
    const arrivals = [...store.deviceDic.values()];
    const later = arrivals.slice(arrivals.indexOf(last));
    const mayBeSame = (record: DJ) => {
      const { connect } = record.deviceType;
      if (connect === last.deviceType.connect) return record === changed && isNew;
      if (record === changed) return true;
      return last.deviceType.connect !== 'usb' && (connect !== 'usb' || later.includes(record));
    };
    return arrivals.findLast((record) => {
      const { id, isBoot } = record.deviceType;
      return id === last.deviceType.id && record.isOnline && !record.isSleep && !isBoot && mayBeSame(record);
    });
  };

  /** Whether the current device stays current although it is asleep or disconnected. */
  const mayReturn = (last: DJ, changed?: DJ): boolean => {
    // A device that leaves its boot loader reconnects as another device.
    if (last.deviceType.isBoot) return false;
    if (absence || changed === last) return true;
    // When another device wakes, wait a few seconds for the sleeping one: after a break, users may touch the mouse
    // before the keyboard. Don't wait for a device that has just become current by itself.
    return changed !== undefined && last.isOnline && !store.isNewcomer;
  };

  /** Deselects all keys: otherwise a change meant for the last device's keys would be made on the new device. */
  const dropSelection = () => store.reset_键盘状态_UI层();

  /**
   * Resets the light and screen editors, because their layers, pictures and undo steps belong to the last device.
   * Doesn't reset all pages: after a loose connection, the user would have to set up light sync again.
   */
  const renewEditors = () => {
    dropSelection();
    store.state_lightCustomizationPage = store.createLightCustomizationPageState();
    store.shouldUpdateKeyboardColors = false;
    store.state_screenSettingsPage = store.createScreenSettingPageState();
  };

  return {
    currentDeviceIdAddr: undefined,
    chosenDeviceIdAddr: undefined,
    isNewcomer: false,
    get currentDevice() {
      return store.getCurrentDevice();
    },
    get isDeviceConnected() {
      return store.getCurrentDeviceIdAddr() !== OFFLINE;
    },
    get isNoActualDeviceConnected() {
      return !store.isDeviceConnected;
    },

    getCurrentDeviceIdAddr() {
      const key = store.currentDeviceIdAddr ?? OFFLINE;
      const record = store.deviceDic.get(key);
      return record && (record.isOnline || absence) ? key : OFFLINE;
    },
    // `getCurrentDeviceIdAddr` only returns keys of existing records.
    getCurrentDevice: () => store.deviceDic.get(store.getCurrentDeviceIdAddr()) as DJ,
    getCurrentDeviceId: () => store.getCurrentDevice().deviceType.id,
    setCurrentDeviceIdAddr(id, devAddr) {
      const key = deviceKey(id, devAddr);
      if (!store.deviceDic.has(key)) return;
      const last = store.currentDeviceIdAddr;
      store.currentDeviceIdAddr = key;
      if (last !== undefined && last !== key) renewEditors();
      // Call this even if the device key is the same: after a replug, the device has a new record.
      store.takeDrawingAlong();
    },
    updateCurrentDevice(changed, isNew) {
      const last = store.deviceDic.get(store.currentDeviceIdAddr ?? OFFLINE);
      const found = last && (isOnShow(last) ? last : findReturned(last, changed, isNew));
      if (!found && last && mayReturn(last, changed)) {
        absence ??= setTimeout(endAbsence, ABSENCE);
        return;
      }
      clearTimeout(absence);
      absence = undefined;
      // Redraw now: otherwise the blocking overlay appears or disappears up to a second late.
      requestRerender();
      const next = found ?? successor(store.getCurrentDeviceList(), last);
      if (!next) return;
      if (last?.isAway && next !== last) store.isNewcomer = next !== changed;
      const { chosenDeviceIdAddr: chosen = '' } = store;
      // Forget the user's choice if the chosen device is connected, but another one becomes current.
      if (store.deviceDic.get(chosen)?.isOnline && chosen !== recordKey(next))
        store.chosenDeviceIdAddr = undefined;
      const { id = 0, devAddr = '' } = next.deviceType;
      store.setCurrentDeviceIdAddr(id, devAddr);
      // Check for changes made elsewhere, unless the device has just connected and is being read anyway.
      const isBack = next !== last || next === changed;
      if (isBack && !next.isAway && !store.isInitializingDevice) enqueueKeyChange(next, '切换设备', []);
    },

    async handleSwitchDevice(key) {
      const record = store.deviceDic.get(key);
      if (!record?.isOnline || key === store.getCurrentDeviceIdAddr()) return;
      store.currentDeviceIdAddr = key;
      store.isNewcomer = false;
      dropSelection();
      store.resetAllPageState();
      store.updateCurrentDevice(record);
    },
  };
};
