import { isDesktopBuild } from '#services/platform/desktop';
import type { AppStore } from '#store';

type CompatibilityFacts = Pick<
  AppStore,
  | 'isConnectingWirelessDevicesInWebHidMode'
  | 'showJumpToOldDriverModal'
  | 'isUseIotSDK'
  | 'isCompatibilityPromptDisabled'
>;

/** The user can only be spared the prompt where the local services go on serving the other devices. */
export const needsCompatibilityPrompt = (facts: CompatibilityFacts, isDesktop = isDesktopBuild): boolean =>
  !isDesktop &&
  (facts.isConnectingWirelessDevicesInWebHidMode ||
    (facts.showJumpToOldDriverModal && !(facts.isUseIotSDK && facts.isCompatibilityPromptDisabled)));
