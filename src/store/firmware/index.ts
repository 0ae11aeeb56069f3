import { tryAwait } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { DeviceCatalogueEntry, FirmwareUpgradePart, ShownDeviceRecord } from '#devices/types';
import { notify } from '#services/notify';
import { messageBus } from '#services/streams';
import type { AppStore } from '../index';
import type { FirmwareOffer } from './queries';

/** Finding firmware for a device, and the way from the offer to the outcome of its upgrade. */
export interface Firmware {
  /** The device that the upgrade panel is about, whichever is the current one by now. */
  firmwareUpgradeDevice: DJ | undefined;
  /** Which model it is by the ID that the user typed, if that is a known one. */
  firmwareUpgradeModel: DeviceCatalogueEntry | undefined;
  /** Images are being written. */
  isFirmwareUpgradeRunning: boolean;

  /**
   * Tells the user nothing but that the application is too old for the package.
   * Nothing in the application calls it.
   */
  getFirmwareUpgradeListFromServer(): Promise<FirmwareUpgradePart[] | undefined>;
  /** Opens the upgrade panel when there is newer firmware for the current device, else says why not. */
  checkFirmwareUpgrade(): Promise<void>;
  /** The same for a device in its boot loader, whose model only the user knows. */
  findRecoveryFirmware(typedId: string): Promise<void>;
  /** For the user to confirm; empty when it isn't known. */
  suggestRecoveryId(): Promise<string>;
  /** The offer in the panel was made for the current device, and still stands. */
  isFirmwareOfferValid(): boolean;
  confirmFirmwareUpgrade(): void;
  /** Ends a query too. Does nothing once the upgrade is confirmed. */
  cancelFirmwareUpgrade(): void;
  /** Closes the panel and tells the outcome that the record holds. */
  finishFirmwareUpgrade(record: DJ): void;
  closeFirmwareUpgradeNotice(): void;

  /** Newest versions of the local services that the cloud knows. */
  getServerWebIotManagerVersion(): Promise<string | undefined>;
  /** Nothing in the application calls it. */
  getServerIotVersion(): Promise<string | undefined>;
}

/** Milliseconds. An upgrade takes long enough for the user to look away. */
const FAILURE_SHOWN = 10_000;

const queries = () => import('./queries');

export const isUpgrading = (record: DJ | undefined): boolean =>
  record !== undefined && record.设备升级.升级事件 !== 'none_调用结束';

export const firmware = (store: AppStore): Firmware => {
  let newestQuery = 0;
  /** The device that it is about. */
  let queriedDevice: DJ | undefined;

  const isCurrent = (record: DJ | undefined) => record === store.getCurrentDevice() && record.isOnline;

  /** The images are for the device of the press. In any other they would do harm. */
  async function offer(find: (device: ShownDeviceRecord) => Promise<FirmwareOffer>): Promise<void> {
    const query = ++newestQuery;
    const record = store.getCurrentDevice();
    queriedDevice = record;
    const { isBoot } = record.deviceType;
    const [found] = await tryAwait(find(record.deviceType));
    if (query !== newestQuery || isUpgrading(store.firmwareUpgradeDevice)) return;
    if (!found) return notify('error', '获取不到版本');
    if (found.notice) notify(...found.notice);
    if (!found.parts) return;
    if (!isCurrent(record) || record.deviceType.isBoot !== isBoot) return notify('error', '设备已变更请重试');
    record.设备升级.需要升级的列表 = found.parts;
    store.firmwareUpgradeDevice = record;
    store.firmwareUpgradeModel = found.model;
    store.isShowFirmwareUpgradePage = true;
  }

  function closePanel(): void {
    if (store.firmwareUpgradeDevice) store.firmwareUpgradeDevice.设备升级.需要升级的列表 = [];
    store.firmwareUpgradeDevice = undefined;
    store.firmwareUpgradeModel = undefined;
    store.isShowFirmwareUpgradePage = false;
  }

  const serviceVersion = async () => (await queries()).findServiceVersion(store.getPlatform());

  return {
    firmwareUpgradeDevice: undefined,
    firmwareUpgradeModel: undefined,
    isFirmwareUpgradeRunning: false,

    async getFirmwareUpgradeListFromServer() {
      const { deviceType } = store.getCurrentDevice();
      return (await queries()).findUpgradeList(deviceType);
    },
    async checkFirmwareUpgrade() {
      if (!store.isDeviceConnected) return notify('error', '设备未连接');
      await offer(async (device) => (await queries()).findUpgrade(device));
    },
    findRecoveryFirmware(typedId) {
      store.deviceIdToRecovery = typedId;
      return offer(async (device) => (await queries()).findRecovery(device, typedId));
    },
    async suggestRecoveryId() {
      const { deviceType } = store.getCurrentDevice();
      const [id] = await tryAwait(queries().then(({ findRecoveryId }) => findRecoveryId(deviceType)));
      return id ?? '';
    },

    isFirmwareOfferValid: () => isCurrent(store.firmwareUpgradeDevice),
    confirmFirmwareUpgrade() {
      const record = store.firmwareUpgradeDevice;
      if (!record || isUpgrading(record) || !isCurrent(record)) return;
      if (record.设备升级.需要升级的列表.length === 0) return notify('info', '当前设备固件为最新无需升级');
      // A query that is still under way must not reopen the panel afterwards.
      newestQuery++;
      record.设备升级.升级事件 = 'start_开始调用';
    },
    cancelFirmwareUpgrade() {
      if (isUpgrading(store.firmwareUpgradeDevice)) return;
      // A device that leaves closes the page too. Then the user still waits for an answer.
      if (isCurrent(queriedDevice)) newestQuery++;
      closePanel();
    },
    finishFirmwareUpgrade({ deviceType: { magnetism, isBoot }, 设备升级: { state } }) {
      closePanel();
      if (state.errMsg) {
        const message = isBoot
          ? '固件升级失败!(升级失败请插拔重试)'
          : ['固件升级失败', ' (', '错误码', ': ', state.errMsg, ')'];
        messageBus.next({ type: 'error', message, options: { autoClose: FAILURE_SHOWN } });
        return;
      }
      notify('success', '固件升级完成');
      if (isBoot) return;
      // The notice asks to calibrate the keyboard, which only magnetic switches need.
      store.isShowFirmwareUpgradeSuccessDialogBeforeWelcomePage = magnetism === true;
      store.isAutoConnectWhenDeviceIsConnected = true;
    },
    closeFirmwareUpgradeNotice() {
      store.isShowFirmwareUpgradeSuccessDialogBeforeWelcomePage = false;
      if (!store.isDeviceConnected) store.isShowWelcomePage = true;
    },

    getServerWebIotManagerVersion: serviceVersion,
    getServerIotVersion: serviceVersion,
  };
};
