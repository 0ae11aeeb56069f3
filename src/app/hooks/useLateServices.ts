import { iotManager } from '#services/iot/iotManager';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';

/**
 * Connects to local services that the user has started or installed after the page had given up on them. Devices would
 * appear without this, but nothing could be saved, and the prompt to install the services would stay.
 */
export function useLateServices(): void {
  useEffectOn(appStore.isDeviceConnected, async (isConnected) => {
    if (isDesktopBuild || !isConnected || !appStore.isUseIotSDK || appStore.isOpenedIot !== 'failed') return;
    // Check that the services run: otherwise, connecting would make the browser ask again whether to start them.
    const version = await iotManager.getVersion();
    if (version?.usageEnvironment === 'Web') await appStore.handleAutoConnectDevice();
  });
}
