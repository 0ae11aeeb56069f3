import { useEffect } from 'react';
import { progressBus } from '#devices/buses';
import { onEveryFrame, wakeViews } from './frameTicker';
import { type AppStore, appStore } from './index';
import { useRedraw } from './useRedraw';

const HIGH_RATE = 60;
const LOW_RATE = 1;

/** A device operation runs, so nothing the user does can show anyway. */
function isBusy(store: AppStore): boolean {
  const device = store.getCurrentDevice();
  return (
    store.isInitializingDevice ||
    device.按键修改动作 !== undefined ||
    device.磁轴.磁轴按键校准页面是否开启 ||
    device.屏幕设置.写入事件 === 'ing_调用中' ||
    device.读取设备状态事件 === 'ing_调用中' ||
    device.恢复默认状态事件 === 'ing_调用中' ||
    device.按键层切换事件 === 'ing_调用中' ||
    device.fn层切换事件 === 'ing_调用中' ||
    device.灯效编辑.写入动态灯效 === 'ing_调用中' ||
    device.灯效编辑.写入自定义层 === 'ing_调用中' ||
    device.灯效编辑.读取自定义层 === 'ing_调用中'
  );
}

/** Redraws per second that the store's state asks for. */
export function redrawRate(store: AppStore, forceHighRate: boolean): number {
  if (forceHighRate) return HIGH_RATE;
  if (isBusy(store)) return LOW_RATE;
  if (store.state_lightCustomizationPage.isPlayingPreview) return HIGH_RATE;
  return store.isMouseMoving || store.mouseIdleDuration <= 3 ? HIGH_RATE : LOW_RATE;
}

/**
 * Makes the calling component follow the store, which sends no notifications: it renders again on animation
 * frames, once a second while a device operation runs or the pointer rests.
 */
export function useFrameRateRerender(forceHighRate = false, enabled = true): void {
  const redraw = useRedraw();
  useEffect(() => {
    if (!enabled) return;
    const isHurried = () => redrawRate(appStore, forceHighRate) === HIGH_RATE;
    return onEveryFrame((isFull) => (isFull || isHurried()) && redraw(), isHurried);
  }, [forceHighRate, enabled]);
}

// What begins or ends at a device shows at once; the lock over the page would else outlast it by up to a second.
progressBus.subscribe(wakeViews);
