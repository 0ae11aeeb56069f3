import type { AppStore } from '#store';

type WelcomeFacts = Pick<
  AppStore,
  | 'isBootDevice'
  | 'isUseIotSDK'
  | 'isAutoConnectWhenDeviceIsConnected'
  | 'isDeviceConnected'
  | 'isShowDeviceRecoveryPage'
  | 'isOpenedIot'
>;

/**
 * With the local services, the welcome page closes as soon as they run: they find all devices themselves. Without them,
 * the user first has to choose a device there.
 */
export const isWelcomeOver = (facts: WelcomeFacts): boolean =>
  facts.isUseIotSDK &&
  !facts.isBootDevice &&
  !facts.isAutoConnectWhenDeviceIsConnected &&
  (facts.isDeviceConnected || facts.isShowDeviceRecoveryPage || facts.isOpenedIot === 'success');
