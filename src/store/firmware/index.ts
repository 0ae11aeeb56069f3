import { tryAwait } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { DeviceCatalogueEntry, FirmwareUpgradePart, ShownDeviceRecord } from '#devices/types';
import { notify } from '#services/notify';
import { messageBus } from '#services/streams';
import type { AppStore } from '../index';
import type { FirmwareOffer } from './queries';

/** Searching for firmware, and the upgrade panel from the offer to the result. */
export interface Firmware {
  /** The device that the upgrade panel is about, even if another device has become the current one. */
  firmwareUpgradeDevice: DJ | undefined;
  /** Model with the ID that the user typed to recover a device, if that ID is known. */
  firmwareUpgradeModel: DeviceCatalogueEntry | undefined;
  isFirmwareUpgradeRunning: boolean;

  /** Public API, unused here. Shows no messages, unlike `checkFirmwareUpgrade`. */
  getFirmwareUpgradeListFromServer(): Promise<FirmwareUpgradePart[] | undefined>;
  /** Opens the upgrade panel if there is newer firmware for the current device, otherwise shows the reason. */
  checkFirmwareUpgrade(): Promise<void>;
  /** Like `checkFirmwareUpgrade`, for a device in its boot loader. The user has to type the device's ID. */
  findRecoveryFirmware(typedId: string): Promise<void>;
  /** Returns the probable ID of the device to recover, for the user to confirm, or an empty text. */
  suggestRecoveryId(): Promise<string>;
  /** Whether the device of the upgrade panel is still the current one and connected. */
  isFirmwareOfferValid(): boolean;
  confirmFirmwareUpgrade(): void;
  /** Closes the upgrade panel and cancels the search for firmware. Does nothing once the upgrade has been confirmed. */
  cancelFirmwareUpgrade(): void;
  /** Closes the upgrade panel and shows the result, which is in the record. */
  finishFirmwareUpgrade(record: DJ): void;
  closeFirmwareUpgradeNotice(): void;

  /** Newest version of the local services that the cloud offers. */
  getServerWebIotManagerVersion(): Promise<string | undefined>;
  /** Public API, unused here. */
  getServerIotVersion(): Promise<string | undefined>;
}

/** How long the error message is shown, in milliseconds. Long, because users may look away during an upgrade. */
const ERROR_DURATION = 10_000;

const queries = () => import('./queries');

export const isUpgrading = (record: DJ | undefined): boolean =>
  record !== undefined && record.设备升级.升级事件 !== 'none_调用结束';

export const firmware = (store: AppStore): Firmware => {
  let newestQuery = 0;
  let queriedDevice: DJ | undefined;

  const isCurrent = (record: DJ | undefined) => record === store.getCurrentDevice() && record.isOnline;

  /** Opens the upgrade panel, unless the device changed during the search: the images would damage another device. */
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
      store.deviceIdToRecovery = Number(typedId);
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
      // Cancel a running query: otherwise its result would open the panel again after the upgrade.
      newestQuery++;
      record.设备升级.升级事件 = 'start_开始调用';
    },
    cancelFirmwareUpgrade() {
      if (isUpgrading(store.firmwareUpgradeDevice)) return;
      // Cancel the running query, unless its device has disconnected: that closes the page too, but the user still
      // expects a result.
      if (isCurrent(queriedDevice)) newestQuery++;
      closePanel();
    },
    finishFirmwareUpgrade({ deviceType: { magnetism, isBoot }, 设备升级: { state } }) {
      closePanel();
      if (state.errMsg) {
        const message = isBoot
          ? '固件升级失败!(升级失败请插拔重试)'
          : ['固件升级失败', ' (', '错误码', ': ', state.errMsg, ')'];
        messageBus.next({ type: 'error', message, options: { autoClose: ERROR_DURATION } });
        return;
      }
      notify('success', '固件升级完成');
      if (isBoot) return;
      // The notice asks the user to calibrate the keyboard, which only magnetic switches need.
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
