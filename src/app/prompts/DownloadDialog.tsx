import type { ReactNode } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { tell } from '#services/tell';
import { appStore } from '#store';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import styles from './prompts.module.css';

const systems: readonly (readonly [platform: string, label: TextKey])[] = [
  ['win', 'IOTPrompt_Windows'],
  ['mac', 'IOTPrompt_Mac'],
];

function download(): void {
  window.open(appStore.iotDownloadUrl, '_blank', 'noopener');
  tell('info', '下载开始');
}

interface DownloadDialogProps {
  readonly title: TextKey;
  readonly hint: TextKey;
  readonly onClose: () => void;
  readonly children?: ReactNode;
}

/** Hands out the installer of the local services for the system of the user. */
export const DownloadDialog = ({ title, hint, onClose, children }: DownloadDialogProps) => (
  <DialogFrame width={450} title={getString(title)} onClose={onClose}>
    <p className={styles.text}>{getString(hint)}</p>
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
    {children}
  </DialogFrame>
);
