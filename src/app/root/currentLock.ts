import { safeSessionStorage } from '#base/localStore';
import { getString, type TextKey } from '#i18n/text';
import type { AppStore } from '#store';
import { coversScreenPage, isOpen } from '#store/busyLock';
import { isUpgrading } from '#store/firmware/index';

export interface RootLockMessage {
  readonly key: string;
  /** Already translated. */
  readonly text: string;
}

const lock = (key: string, text: TextKey): RootLockMessage => ({ key, text: getString(text) });

const slowReading = () => lock('reading-device-configs-wireless', '读取设备配置加载文本_无线模式');

/**
 * Returns the generic message. While a device writes to its screen or erases it, the message includes the progress:
 * this can take minutes, and other devices have to wait. Requests that are still queued have progress 0.
 */
function genericLock(store: AppStore): RootLockMessage {
  const { key, text } = lock('global-loading', '请稍候');
  const busy = store.getCurrentDeviceList().filter(coversScreenPage);
  if (busy.length === 0) return { key, text };
  const progress = Math.max(...busy.map(({ 屏幕设置 }) => 屏幕设置.state.progress));
  return { key, text: `${text} ${Math.floor(progress * 100)}%` };
}

/**
 * Returns the most important reason to lock the window, or undefined if the user can go on. `connectionMessage` is
 * about the local services.
 */
export function currentLock(store: AppStore, connectionMessage?: string): RootLockMessage | undefined {
  // The upgrade panel blocks all input itself, and its progress has to stay visible.
  if (isUpgrading(store.firmwareUpgradeDevice)) return undefined;
  const record = store.getCurrentDevice();
  const isWireless = store.isDeviceInWirelessMode;
  if (isOpen(record.恢复默认状态事件)) return lock('resetting', '恢复出厂提示文本');
  if (store.isInitializingDevice) return lock('initializing-device', '初始化设备加载文本');
  if (isOpen(record.读取设备状态事件)) {
    return isWireless ? slowReading() : lock('reading-device-configs-wired', '读取设备配置加载文本_有线模式');
  }
  // Ignore the message during an application update, which restarts the services anyway.
  if (connectionMessage && safeSessionStorage.getItem('appUpPath') === null) {
    return { key: 'iot-connection-status', text: connectionMessage };
  }
  if (!store.isLoading) return undefined;
  if (record.isAway) return lock('wireless-device-disconnected', '设备未连接');
  const areKeysBeingRead = record.areKeysBeingRead || isOpen(record.鼠标设置.读取所有枪械信息事件);
  return areKeysBeingRead && isWireless ? slowReading() : genericLock(store);
}
