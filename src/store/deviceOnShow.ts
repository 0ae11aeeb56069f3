import type { DJ } from '#devices/dj';
import { deviceKey, OFFLINE, recordKey } from './devices';
import { requestRerender } from './frameTicker';
import type { AppStore } from './index';
import { enqueueKeyChange } from './keyData/pendingChanges';

/**
 * The device that all pages show: the current one.
 *
 *              leaves, falls asleep                  5 s
 *     there ─────────────────────────▶ away ────────────────▶ another one there
 *       ▲                               │  the window is          (a newcomer)
 *       └───────────────────────────────┘  locked
 *          comes back, also by another
 *          connection or address, or wakes
 */
export interface DeviceOnShow {
  currentDeviceIdAddr: string | undefined;
  /**
   * Key of the device that the user has turned to. Any other in its boot loader makes way, since its page has no way
   * back.
   */
  chosenDeviceIdAddr: string | undefined;
  /** The current device took another one's place by itself, which the user may not have noticed yet. */
  isNewcomer: boolean;
  /** Nothing in the application reads it: `getCurrentDevice` is called instead. */
  readonly currentDevice: DJ;
  /** A device is on show. It may be away for a moment. */
  readonly isDeviceConnected: boolean;
  /** Nothing in the application reads it. */
  readonly isNoActualDeviceConnected: boolean;

  /** Key of the current device, "offline" when none is on show. */
  getCurrentDeviceIdAddr(): string;
  /** Record of the current device; without one a placeholder whose groups hold their defaults. */
  getCurrentDevice(): DJ;
  getCurrentDeviceId(): number | undefined;
  setCurrentDeviceIdAddr(id: number, devAddr: string): void;
  /**
   * To be told of each device that comes, leaves, falls asleep or wakes. `isNew`: it came to an address where none of its
   * model was before. Has the device looked at again that comes on show or wakes there.
   */
  updateCurrentDevice(changed?: DJ, isNew?: boolean): void;
  handleSwitchDevice(key: string): Promise<void>;
}

/** Milliseconds for which a device keeps its place: some restart for a new report rate, or go over to their cable. */
const ABSENCE = 5000;

/** Can take the place of a device that sleeps. A receiver or a boot loader can't: nothing would lead back. */
export const isAwakeForUser = ({ isOnline, isSleep, deviceType }: DJ): boolean =>
  isOnline && !isSleep && deviceType.type !== 'dongle' && !deviceType.isBoot;

/** Takes the place of one that stays away: best an awake device, at worst a boot loader, and if possible of its model. */
function successor(online: readonly DJ[], last: DJ | undefined): DJ | undefined {
  const usable = online.filter(({ deviceType }) => !deviceType.isBoot);
  const best = [online.filter(isAwakeForUser), usable].find(({ length }) => length > 0) ?? online;
  const isOfModel = ({ deviceType }: DJ) => deviceType.id === last?.deviceType.id;
  return best.find((record) => record === last) ?? best.find(isOfModel) ?? best[0];
}

export const deviceOnShow = (store: AppStore): DeviceOnShow => {
  /** Runs while the device on show is away and keeps its place. */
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
   * The same device with another record. Two on the same kind of connection are two devices, unless one came to a new
   * address. A wireless one's own cable comes just before its radio falls silent: one that was there earlier isn't its.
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

  /** Whether the device on show, which is away, keeps its place. */
  const mayReturn = (last: DJ, changed?: DJ): boolean => {
    // Once its firmware runs, it is another device.
    if (last.deviceType.isBoot) return false;
    if (absence || changed === last) return true;
    // Whoever comes back from a break may touch the mouse first, and go on with the keyboard that still sleeps. One that
    // took the place by itself and has been asleep ever since isn't what they had been using.
    return changed !== undefined && last.isOnline && !store.isNewcomer;
  };

  /** Keys that were selected on the last device would take on this one what was meant for them there. */
  const dropSelection = () => store.reset_键盘状态_UI层();

  /**
   * The editors' layer numbers, pictures and steps to undo were made for the device that has left. Not a whole page
   * reset: a loose cable would cost the user the choices of light sync.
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
    // The look-up above names a key that is there.
    getCurrentDevice: () => store.deviceDic.get(store.getCurrentDeviceIdAddr()) as DJ,
    getCurrentDeviceId: () => store.getCurrentDevice().deviceType.id,
    setCurrentDeviceIdAddr(id, devAddr) {
      const key = deviceKey(id, devAddr);
      if (!store.deviceDic.has(key)) return;
      const last = store.currentDeviceIdAddr;
      store.currentDeviceIdAddr = key;
      if (last !== undefined && last !== key) renewEditors();
      // The device may be the same and its record new.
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
      // The lock over the page would else come or go up to a second late.
      requestRerender();
      const next = found ?? successor(store.getCurrentDeviceList(), last);
      if (!next) return;
      if (last?.isAway && next !== last) store.isNewcomer = next !== changed;
      const { chosenDeviceIdAddr: chosen = '' } = store;
      // One that came back while another was on show is no longer the user's choice.
      if (store.deviceDic.get(chosen)?.isOnline && chosen !== recordKey(next))
        store.chosenDeviceIdAddr = undefined;
      const { id = 0, devAddr = '' } = next.deviceType;
      store.setCurrentDeviceIdAddr(id, devAddr);
      // It may have been changed elsewhere. One that has just arrived is being read.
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
