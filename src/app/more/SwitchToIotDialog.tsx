import { getString } from '#i18n/text';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import { DialogActions } from '../prompts/darkDialog';
import styles from './more.module.css';

interface SwitchToIotDialogProps {
  readonly onSwitchToIot: () => void;
  readonly onClose: () => void;
}

/** Offers to switch to the local services before a firmware upgrade: boot loaders can't be reached without them. */
export const SwitchToIotDialog = ({ onSwitchToIot, onClose }: SwitchToIotDialogProps) => (
  <DialogFrame
    label={getString('切换至IOT驱动')}
    tone="dark"
    width={470}
    isDismissible
    onClose={onClose}
    actions={
      <DialogActions
        cancelText={getString('取消')}
        onCancel={onClose}
        confirmText={getString('切换至IOT驱动')}
        onConfirm={onSwitchToIot}
      />
    }
  >
    <p className={styles.question}>{getString('固件升级功能需要切换到IOT模式是否切换')}</p>
  </DialogFrame>
);
