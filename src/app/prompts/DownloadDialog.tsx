/*
 * Draws the dialog shared by the two prompts about the local services, which supply the title, the
 * hint and what closing does. The user's platform is compared with the systems table, and this
 * decides the text, which download button is enabled and whether the way back to the browser's own
 * access is offered.
 */
import type { ReactNode } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { switchLocalServices } from '#store/localServices';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import styles from './prompts.module.css';

/**
 * A pair added here gives a new row and also makes its platform count as one with an installer.
 */
const systems: readonly (readonly [platform: string, label: TextKey])[] = [
  ['win', 'IOTPrompt_Windows'],
  ['mac', 'IOTPrompt_Mac'],
];

/**
 * Both rows open the same address from the store; the platform of the row isn't passed on.
 */
function download(): void {
  window.open(appStore.iotDownloadUrl, '_blank', 'noopener');
  notify('info', '下载开始');
}

interface DownloadDialogProps {
  readonly title: TextKey;
  /**
   * Replaced by a fixed text if the user's system has no installer.
   */
  readonly hint: TextKey;
  readonly onClose: () => void;
  readonly children?: ReactNode;
}

const Installers = () => (
  <ul className={styles.downloadSystems}>
    {systems.map(([platform, label]) => (
      <li key={platform}>
        {getString(label)}
        <NormalButton
          text={getString('下载')}
          label={`${getString('下载')} ${getString(label)}`}
          w={110}
          h={36}
          disabled={appStore.getPlatform() !== platform}
          onClick={download}
        />
      </li>
    ))}
  </ul>
);

/**
 * Offers to download the local services. If they are missing, or don't exist for the user's system, the user can also
 * switch to the browser's own device access.
 */
export function DownloadDialog({ title, hint, onClose, children }: DownloadDialogProps) {
  // On a platform such as 'linux' no pair matches: both buttons are disabled, and the switch to
  // browser access appears whatever iotPromptType is.
  const hasInstaller = systems.some(([platform]) => platform === appStore.getPlatform());
  return (
    <DialogFrame width={450} title={getString(title)} onClose={onClose}>
      <p className={styles.text}>{getString(hasInstaller ? hint : '此系统没有iot驱动')}</p>
      <Installers />
      {(!hasInstaller || appStore.iotPromptType === '无iot') && (
        <NormalButton
          w={386}
          h={45}
          text={getString('关闭iot驱动')}
          onClick={() => switchLocalServices(false)}
        />
      )}
      {children}
    </DialogFrame>
  );
}
