import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';
import { isWelcomeOver } from '../welcome/leaveRule';

/** Brings the welcome page when the last device has left, and takes it away when one is there. */
export function useWelcomePageSwitch(): void {
  useEffectOn(appStore.isDeviceConnected, (isConnected) => {
    // A page that would leave at once must not flash up.
    appStore.isShowWelcomePage = !appStore.skipWelcomePage && !isConnected && !isWelcomeOver(appStore);
  });
}
