import { isDesktopBuild } from '#services/platform/desktop';
import type { AppStore } from '#store';

type CompatibilityFacts = Pick<
  AppStore,
  | 'isConnectingWirelessDevicesInWebHidMode'
  | 'showJumpToOldDriverModal'
  | 'isUseIotSDK'
  | 'isCompatibilityPromptDisabled'
>;

/** The prompt about an unsupported device can only be disabled if the local services still serve other devices. */
export const needsCompatibilityPrompt = (facts: CompatibilityFacts, isDesktop = isDesktopBuild): boolean =>
  !isDesktop &&
  (facts.isConnectingWirelessDevicesInWebHidMode ||
    (facts.showJumpToOldDriverModal && !(facts.isUseIotSDK && facts.isCompatibilityPromptDisabled)));
