import { appStore } from '#store';
import { DownloadDialog } from './DownloadDialog';

interface IotInstallGuidePromptProps {
  /** Called with true when the prompt has been closed. */
  readonly setIsIotInstallGuideClosed: (closed: boolean) => void;
}

/** Shown above the welcome page if the local services are missing or outdated. */
export function IotInstallGuidePrompt({ setIsIotInstallGuideClosed }: IotInstallGuidePromptProps) {
  if (appStore.showJumpToOldDriverModal) return null;
  return (
    <DownloadDialog
      title="下载驱动支持"
      hint={appStore.iotPromptType === '版本低' ? '当前IOT版本过低' : '下载驱动支持_提示文本'}
      onClose={() => {
        appStore.showDownloadIotPrompt = false;
        setIsIotInstallGuideClosed(true);
        appStore.showInstallIotGuide = false;
      }}
    />
  );
}
