import { useEffect } from 'react';
import { progressBus } from '#devices/buses';
import { slowsRedraws } from './busyLock';
import { onEveryFrame, requestRerender } from './frameTicker';
import { type AppStore, appStore } from './index';
import { useRerender } from './useRerender';

const HIGH_RATE = 60;
const LOW_RATE = 1;

/** Redraws per second that the store's state asks for. */
export function redrawRate(store: AppStore, forceHighRate: boolean): number {
  if (forceHighRate) return HIGH_RATE;
  if (store.isInitializingDevice || slowsRedraws(store.getCurrentDevice())) return LOW_RATE;
  if (store.state_lightCustomizationPage.isPlayingPreview) return HIGH_RATE;
  return store.isMouseMoving || store.mouseIdleDuration <= 3 ? HIGH_RATE : LOW_RATE;
}

/**
 * Makes the calling component follow the store, which sends no notifications: it renders again on animation
 * frames, once a second while a device operation runs or the pointer rests.
 */
export function useFrameRateRerender(forceHighRate = false, enabled = true): void {
  const rerender = useRerender();
  useEffect(() => {
    if (!enabled) return;
    const isHurried = () => redrawRate(appStore, forceHighRate) === HIGH_RATE;
    return onEveryFrame((isFull) => (isFull || isHurried()) && rerender(), isHurried);
  }, [forceHighRate, enabled]);
}

// What begins or ends at a device shows at once; the lock over the page would else outlast it by up to a second.
progressBus.subscribe(requestRerender);
