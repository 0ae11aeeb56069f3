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

/** Shown in the web edition if the local services are missing or outdated. `type` is the page below the prompt. */
export function IotPrompt({ type, setIsIotInstallGuideClosed = ignore }: IotPromptProps) {
  // Don't cover a firmware upgrade: a slow server may report a newer version of the services in the middle of it.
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
