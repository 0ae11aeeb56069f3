/*
 * Draws a confirmation dialog that keeps no state and stores nothing itself. CompatibilitySwitch
 * shows it when its toggle is turned off, and changes the setting only in onConfirm.
 */
import { getString } from '#i18n/text';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import { DialogActions, WarningMark } from './darkDialog';
import styles from './prompts.module.css';

interface CloseCompatibilityPromptDialogProps {
  /**
   * If false, the component returns false, which React draws as nothing.
   */
  readonly visible: boolean;
  readonly onClose: () => void;
  /**
   * Has to hide the dialog as well, since confirming doesn't close it by itself.
   */
  readonly onConfirm: () => void;
  readonly onCancel: () => void;
}

/** Asks for confirmation before the user turns off notifications about unsupported devices. */
export const CloseCompatibilityPromptDialog = ({
  visible,
  onClose,
  onConfirm,
  onCancel,
}: CloseCompatibilityPromptDialogProps) =>
  visible && (
    <DialogFrame
      tone="dark"
      width={487}
      dim={0.8}
      icon={<WarningMark />}
      title={getString('关闭设备兼容性提示')}
      onClose={onClose}
      style={{ minHeight: 225 }}
      actions={
        <DialogActions
          cancelText={getString('取消')}
          onCancel={onCancel}
          confirmText={getString('确认关闭')}
          onConfirm={onConfirm}
        />
      }
    >
      <p className={styles.text}>
        {getString('关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?')}
      </p>
    </DialogFrame>
  );
