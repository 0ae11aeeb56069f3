import type { DJ } from '#devices/dj';
import type { AppStore } from './index';
import { baseLayer } from './keyData/layers';
import { HomePageIndex } from './navigation';

/** A keyboard may be at work when another layer is chosen. Until it is free, its record has the last one's keys. */
const awaitsLayer = (device: DJ): boolean =>
  device.deviceType.type === 'keyboard' && device.KB改键设置.所有改键信息.length > 0 && !baseLayer(device);

/**
 * Whether the current device is away or has something on its way that what the user does next would get in the way of.
 * Asked for on every redraw.
 */
export function mustWaitForDevice(store: AppStore): boolean {
  const device = store.getCurrentDevice();
  const { isAway, 按键修改动作, 按键层切换事件, fn层切换事件, layerArrival, 灯效编辑, 鼠标设置 } = device;
  // It may come at any time, and holds nobody up who draws or records a macro.
  const showsKeys = store.currentHomePageIndex === HomePageIndex.键盘设置页;
  return (
    isAway ||
    按键修改动作 !== undefined ||
    (showsKeys && awaitsLayer(device)) ||
    [
      按键层切换事件,
      fn层切换事件,
      showsKeys ? layerArrival : 'none_调用结束',
      灯效编辑.写入自定义层,
      灯效编辑.读取自定义层,
      灯效编辑.写入动态灯效,
      鼠标设置.读取所有枪械信息事件,
      鼠标设置.state_同步枪械信息到设备.事件,
    ].some((event) => event !== 'none_调用结束')
  );
}

/** Locks the window for a moment after an action. A lock that the device or somebody else needs is left alone. */
export function lockWindowFor(store: AppStore, milliseconds: number): void {
  if (store.isLoading) return;
  store.isLoading = true;
  setTimeout(() => {
    store.isLoading = false;
  }, milliseconds);
}
