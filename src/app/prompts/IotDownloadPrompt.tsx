/*
 * Fills the shared DownloadDialog with texts for an outdated or a missing service, and adds a tick
 * box that mutes the prompt for 30 days. The tick box is left out on the 更多页 page.
 */
import { useState } from 'react';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import { TickBox } from '#ui/kit/page/TickBox';
import { DownloadDialog } from './DownloadDialog';
import { muteUpdatePrompt } from './serviceUpdate';

/** Shown above the main pages if the local services are missing or outdated. */
export function IotDownloadPrompt() {
  // Starts unticked each time the prompt is mounted; the stored mute isn't read here.
  const [isMuted, setMuted] = useState(false);
  const isTooOld = appStore.iotPromptType === '版本低';
  return (
    <DownloadDialog
      title={isTooOld ? '驱动支持更新' : '下载驱动支持'}
      hint={isTooOld ? '当前IOT版本过低' : '下载驱动支持_提示文本'}
      onClose={() => {
        appStore.showDownloadIotPrompt = false;
        appStore._iotPromptType = undefined;
      }}
    >
      {appStore.currentHomePageIndex !== HomePageIndex.更多页 && (
        <TickBox
          label="_30天内不再提示"
          checked={isMuted}
          onChange={(checked) => {
            // The mute is stored at once and not on closing, so unticking takes it back.
            setMuted(checked);
            muteUpdatePrompt(checked);
          }}
        />
      )}
    </DownloadDialog>
  );
}
