import { sessionTexts } from '#base/localStore';
import type { DJ } from '#devices/dj';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { postKeyChange } from '#store/keyData/pendingChanges';
import { PageKindFlags } from '#store/navigation';
import { isScreenBusy } from '#store/screen/requests';
import { useWatch } from '#store/useWatch';
import { isRunning, lockMessage, type RootLockMessage } from './lockMessage';

export type { RootLockMessage } from './lockMessage';

/**
 * It locks the window too: the redraw that finds the device back comes before its refreshment, and the key that woke it
 * could press a button.
 */
let wasAway = false;

/** A device may have changed while another was in use. */
function refreshDevice(device: DJ): void {
  const isReady = device.deviceType.id !== undefined && !appStore.isInitializingDevice;
  if (isReady && !PageKindFlags.isDanglePage) postKeyChange(device, '切换设备', []);
}

/** Devices are served one after the other, and an animation takes minutes. A screen that waits for another is at 0. */
function screenProgress(): number | undefined {
  const screens = appStore.getCurrentDeviceList().map((device) => device.屏幕设置);
  const busy = screens.filter(isScreenBusy);
  return busy.length > 0 ? Math.max(...busy.map(({ state }) => state.progress)) : undefined;
}

/**
 * Follows what the current device is doing and answers the lock that it asks for; nothing while the user may go on.
 */
export function useBusyState(connectionMessage: string | undefined): RootLockMessage | undefined {
  const device = appStore.getCurrentDevice();
  const { isAway, areKeysBeingRead, 恢复默认状态事件, 读取设备状态事件 } = device;

  useWatch(`${isAway} ${appStore.getCurrentDeviceIdAddr()}`, () => {
    wasAway = isAway;
    if (!isAway) refreshDevice(device);
  });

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
    isLoading: wasAway || appStore.isLoading,
    screenProgress: screenProgress(),
    isUpdatingApplication: sessionTexts.getItem('appUpPath') !== null,
  });
}
