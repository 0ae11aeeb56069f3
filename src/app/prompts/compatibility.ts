import { isDesktopBuild } from '#services/platform/desktop';
import type { AppStore } from '#store';

type CompatibilityFacts = Pick<
  AppStore,
  | 'isConnectingWirelessDevicesInWebHidMode'
  | 'showJumpToOldDriverModal'
  | 'isUseIotSDK'
  | 'isCompatibilityPromptDisabled'
>;

/** With the local services, the user can disable the prompt about unsupported devices: other devices still work. */
export const needsCompatibilityPrompt = (facts: CompatibilityFacts, isDesktop = isDesktopBuild): boolean =>
  !isDesktop &&
  (facts.isConnectingWirelessDevicesInWebHidMode ||
    (facts.showJumpToOldDriverModal && !(facts.isUseIotSDK && facts.isCompatibilityPromptDisabled)));
