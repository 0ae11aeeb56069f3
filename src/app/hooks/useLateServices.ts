import { iotManager } from '#services/iot/iotManager';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';

/**
 * Joins the local services that the user has started or installed after the page gave them up. Their devices come by
 * themselves, but nothing could be saved, and the prompt to install them would stay.
 */
export function useLateServices(): void {
  useEffectOn(appStore.isDeviceConnected, async (isConnected) => {
    if (isDesktopBuild || !isConnected || !appStore.isUseIotSDK || appStore.isOpenedIot !== 'failed') return;
    // Without an answer, the browser would ask once more whether to start them.
    const version = await iotManager.getVersion();
    if (version?.usageEnvironment === 'Web') await appStore.handleAutoConnectDevice();
  });
}
