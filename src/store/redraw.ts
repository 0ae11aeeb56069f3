import { useEffect } from 'react';
import { progressBus } from '#devices/buses';
import { slowsRedraws } from './busyLock';
import { onEveryFrame, requestRerender } from './frameTicker';
import { type AppStore, appStore } from './index';
import { useRerender } from './useRerender';

const HIGH_RATE = 60;
const LOW_RATE = 1;

/** Returns how often per second views have to redraw in the store's current state. */
export function redrawRate(store: AppStore, forceHighRate: boolean): number {
  if (forceHighRate) return HIGH_RATE;
  if (store.isInitializingDevice || slowsRedraws(store.getCurrentDevice())) return LOW_RATE;
  if (store.state_lightCustomizationPage.isPlayingPreview) return HIGH_RATE;
  return store.isMouseMoving || store.mouseIdleDuration <= 3 ? HIGH_RATE : LOW_RATE;
}

/**
 * Makes the calling component follow the store, which sends no notifications: the component renders again on animation
 * frames, but only once a second while a device operation runs or the user is idle.
 */
export function useFrameRateRerender(forceHighRate = false, enabled = true): void {
  const rerender = useRerender();
  useEffect(() => {
    if (!enabled) return;
    const isHurried = () => redrawRate(appStore, forceHighRate) === HIGH_RATE;
    return onEveryFrame((isFull) => (isFull || isHurried()) && rerender(), isHurried);
  }, [forceHighRate, enabled]);
}

// Redraw when a device operation starts or ends: otherwise the blocking overlay changes up to a second late.
progressBus.subscribe(requestRerender);
