import { sessionTexts } from '#base/localStore';
import { tryAwait } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { DeviceCallState } from '#devices/types';
import { appStore } from '#store';
import { isAwakeForUser, recordKey } from '#store/devices';
import { isUpgrading } from '#store/firmware/index';
import { postKeyChange } from '#store/keyData/pendingChanges';
import { HomePageIndex, PageKindFlags } from '#store/navigation';
import { isRedrawnSlowly } from '#store/redraw';
import { isScreenBusy } from '#store/screen/requests';
import { useRedraw } from '#store/useRedraw';
import { useEachRedrawWhile, useWatch } from '#store/useWatch';
import { isRunning, lockMessage, type RootLockMessage } from './lockMessage';

export type { RootLockMessage } from './lockMessage';

const isInitializing = (device: DJ) => appStore.初始化设备列表.includes(recordKey(device));

const searchInterval = 500;

/** Locks the window until a device is awake; the answer ends the search. */
function findAwakeDevice(): () => void {
  appStore.isLoading = true;
  const timer = setInterval(() => {
    const awake = appStore.getCurrentDeviceList().find(isAwakeForUser);
    // A switch that fails is tried again the next time.
    if (awake) void tryAwait(appStore.handleSwitchDevice(recordKey(awake)));
  }, searchInterval);
  return () => clearInterval(timer);
}

/** A device may have changed while another was in use. */
function refreshDevice(device: DJ): void {
  const isReady = device.deviceType.id !== undefined && !isInitializing(device);
  if (isReady && !PageKindFlags.isDanglePage) postKeyChange(device, '切换设备', []);
  appStore.isLoading = false;
}

const followEvent = (event: DeviceCallState) => {
  appStore.isLoading = isRunning(event);
};

/**
 * Follows what the current device is doing and answers the lock that it asks for; nothing while the user may go
 * on. `isLoading` belongs to everybody: where several watches write it in one redraw, the last one counts.
 */
export function useBusyState(connectionMessage: string | undefined): RootLockMessage | undefined {
  const device = appStore.getCurrentDevice();
  const { isSleep, areKeysBeingRead, 恢复默认状态事件, 读取设备状态事件, 灯效编辑 } = device;
  const { isLoading } = appStore;
  const redraw = useRedraw();

  useWatch(`${isSleep} ${appStore.getCurrentDeviceIdAddr()}`, () =>
    isSleep ? findAwakeDevice() : refreshDevice(device),
  );
  useWatch(isInitializing(device), (value) => {
    appStore.isInitializingDevice = value;
  });
  useWatch(恢复默认状态事件, (event) => {
    if (!isRunning(event)) appStore.isLoading = false;
  });
  useWatch(device.按键修改动作, (change) => {
    appStore.isLoading = change !== undefined;
  });
  useWatch(device.按键层切换事件, followEvent);
  useWatch(device.fn层切换事件, followEvent);
  // It may come at any time, and holds nobody up who draws or records a macro.
  const showsKeys = !PageKindFlags.isMousePage && appStore.currentHomePageIndex === HomePageIndex.键盘设置页;
  useWatch(showsKeys ? device.layerArrival : 'none_调用结束', followEvent);
  useWatch(灯效编辑.写入自定义层, followEvent);
  useWatch(灯效编辑.读取自定义层, followEvent);
  useWatch(灯效编辑.写入动态灯效, followEvent);
  // While a device is busy the next redraw is a second away, too late for a lock.
  useEachRedrawWhile(isRedrawnSlowly(appStore), () => {
    if (appStore.isLoading !== isLoading) redraw();
  });

  // Its own panel takes all input, and the user has to see how far it is.
  if (isUpgrading(appStore.firmwareUpgradeDevice)) return undefined;
  return lockMessage({
    恢复默认状态事件,
    读取设备状态事件,
    isSleep,
    areKeysBeingRead: areKeysBeingRead || isRunning(device.鼠标设置.读取所有枪械信息事件),
    connectionMessage,
    isInitializingDevice: isInitializing(device),
    isDeviceInWirelessMode: appStore.isDeviceInWirelessMode,
    isLoading,
    // Devices are served one after the other, and an animation takes minutes.
    screenProgress: appStore
      .getCurrentDeviceList()
      .find((other) => other !== device && isScreenBusy(other.屏幕设置))?.屏幕设置.state.progress,
    isUpdatingApplication: sessionTexts.getItem('appUpPath') !== null,
  });
}
