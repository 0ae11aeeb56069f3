/*
 * Asks the user to confirm or cancel, with the wording supplied by the caller. Closing the frame
 * counts as cancelling, and Enter anywhere outside a button counts as confirming. The dialog
 * discards nothing itself: the owner acts in the callbacks and has to remove it.
 */
import { getString } from '#i18n/text';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import { useWindowKeyListener } from '#ui/kit/runtime/widgetHooks';
import styles from './recoil.module.css';

interface DiscardGunEditsDialogProps {
  readonly title: string;
  readonly message: string;
  readonly onCancel: () => void;
  readonly onConfirm: () => void;
}

export function DiscardGunEditsDialog({ title, message, onCancel, onConfirm }: DiscardGunEditsDialogProps) {
  useWindowKeyListener({
    preventDefault: false,
    onKeyDown(event) {
      // Ignore Enter on a button, which presses that button, and auto-repeat of the press that opened the dialog.
      if (event.key !== 'Enter' || event.repeat || event.target instanceof HTMLButtonElement) return;
      // Comes after the checks, so an ignored Enter keeps its default action and can still press
      // the focused button, such as "Cancel".
      event.preventDefault();
      onConfirm();
    },
  });
  return (
    <DialogFrame
      title={title}
      tone="dark"
      width={380}
      isDismissible
      style={{ background: 'var(--color-background-grey-dialog)' }}
      onClose={onCancel}
      actions={
        <>
          <CancelButton text={getString('取消')} onClick={onCancel} />
          <ConfirmButton text={getString('确定')} onClick={onConfirm} />
        </>
      }
    >
      <p className={styles.question}>{message}</p>
    </DialogFrame>
  );
}
