import { appStore } from '#store';
import { useWatch } from '#store/useWatch';
import { isWelcomeOver } from '../welcome/leaveRule';

/** Brings the welcome page when the last device has left, and takes it away when one is there. */
export function useWelcomePageSwitch(): void {
  useWatch(appStore.isDeviceConnected, (isConnected) => {
    // A page that would leave at once must not flash up.
    appStore.isShowWelcomePage = !appStore.skipWelcomePage && !isConnected && !isWelcomeOver(appStore);
  });
}
