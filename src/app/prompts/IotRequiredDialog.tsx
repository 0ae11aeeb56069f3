import { getString } from '#i18n/text';
import { appStore } from '#store';
import { switchLocalServices } from '#store/localServices';
import { Pressable } from '#ui/kit/Pressable';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import styles from './iotRequiredDialog.module.css';

function close(): void {
  appStore.showIotRequiredPrompt = false;
}

/** Shown when the user opens a feature that needs the local services. Enabling them reloads the page. */
export const IotRequiredDialog = () => (
  <DialogFrame
    title={<span className={styles.title}>{getString('需要启用iot驱动')}</span>}
    tone="dark"
    width={470}
    dim={0.6}
    isDismissible
    onClose={close}
  >
    <p className={styles.reason}>{getString('此功能需要启用iot驱动后使用请点击下方按钮启用')}</p>
    <Pressable className={styles.enable} onClick={() => switchLocalServices(true)}>
      {getString('启用iot驱动', '启用IOT驱动')}
    </Pressable>
  </DialogFrame>
);
