import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { IotDownloadPrompt, IotInstallGuidePrompt } from '../lazyViews';
import { PromptLoadingFallback } from './PromptLoadingFallback';

interface IotPromptProps {
  readonly type: 'homePage' | 'welcomePage';
  readonly setIsIotInstallGuideClosed?: (closed: boolean) => void;
}

const ignore = () => {};

/** Tells the user of the web edition that the local services are missing or too old, in the form for the page. */
export function IotPrompt({ type, setIsIotInstallGuideClosed = ignore }: IotPromptProps) {
  // Few users ever see it, so it isn't even loaded before it is due. A slow server's answer may come amid an upgrade.
  if (isDesktopBuild || !appStore.showDownloadIotPrompt || isUpgrading(appStore.firmwareUpgradeDevice)) {
    return null;
  }
  const fallback = <PromptLoadingFallback />;
  return type === 'homePage' ? (
    <IotDownloadPrompt fallback={fallback} />
  ) : (
    <IotInstallGuidePrompt fallback={fallback} setIsIotInstallGuideClosed={setIsIotInstallGuideClosed} />
  );
}
