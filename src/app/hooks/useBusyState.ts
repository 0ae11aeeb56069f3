import { sessionTexts } from '#base/localStore';
import { appStore } from '#store';
import { coversScreenPage } from '#store/busyLock';
import { isUpgrading } from '#store/firmware/index';
import { isRunning, lockMessage, type RootLockMessage } from './lockMessage';

export type { RootLockMessage } from './lockMessage';

/** Devices are served one after the other, and an animation takes minutes. A screen that waits for another is at 0. */
function screenProgress(): number | undefined {
  const busy = appStore.getCurrentDeviceList().filter(coversScreenPage);
  return busy.length > 0 ? Math.max(...busy.map(({ 屏幕设置 }) => 屏幕设置.state.progress)) : undefined;
}

/** The lock that the current device asks for by what it is doing; nothing while the user may go on. */
export function useBusyState(connectionMessage: string | undefined): RootLockMessage | undefined {
  const device = appStore.getCurrentDevice();
  const { isAway, areKeysBeingRead, 恢复默认状态事件, 读取设备状态事件 } = device;

  // Its own panel takes all input, and the user has to see how far it is.
  if (isUpgrading(appStore.firmwareUpgradeDevice)) return undefined;
  return lockMessage({
    恢复默认状态事件,
    读取设备状态事件,
    isAway,
    areKeysBeingRead: areKeysBeingRead || isRunning(device.鼠标设置.读取所有枪械信息事件),
    connectionMessage,
    isInitializingDevice: appStore.isInitializingDevice,
    isDeviceInWirelessMode: appStore.isDeviceInWirelessMode,
    isLoading: appStore.isLoading,
    screenProgress: screenProgress(),
    isUpdatingApplication: sessionTexts.getItem('appUpPath') !== null,
  });
}
