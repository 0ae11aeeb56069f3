import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';
import { isWelcomeOver } from '../welcome/leaveRule';

export function useWelcomePageSwitch(): void {
  useEffectOn(appStore.isDeviceConnected, (isConnected) => {
    // Don't show the welcome page if it would close immediately.
    appStore.isShowWelcomePage = !appStore.skipWelcomePage && !isConnected && !isWelcomeOver(appStore);
  });
}
