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
 * The local services find every device by themselves, so with them the welcome page has done its work as soon as
 * they run. Without them the user still has to choose a device there.
 */
export const isWelcomeOver = (facts: WelcomeFacts): boolean =>
  facts.isUseIotSDK &&
  !facts.isBootDevice &&
  !facts.isAutoConnectWhenDeviceIsConnected &&
  (facts.isDeviceConnected || facts.isShowDeviceRecoveryPage || facts.isOpenedIot === 'success');
