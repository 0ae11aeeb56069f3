import { getString } from '#i18n/text';
import { switchLocalServices } from '#store/localServices';
import { Pressable } from '#ui/kit/Pressable';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import styles from './iotRequiredDialog.module.css';

/** Offers to start the page anew with the local services, for an effect that needs them. */
export const IotRequiredDialog = ({ onClose }: { readonly onClose: () => void }) => (
  <DialogFrame
    title={<span className={styles.title}>{getString('需要启用iot驱动')}</span>}
    tone="dark"
    width={470}
    dim={0.6}
    isDismissible
    onClose={onClose}
  >
    <p className={styles.reason}>{getString('此功能需要启用iot驱动后使用请点击下方按钮启用')}</p>
    <Pressable className={styles.enable} onClick={() => switchLocalServices(true)}>
      {getString('启用iot驱动', '启用IOT驱动')}
    </Pressable>
  </DialogFrame>
);
