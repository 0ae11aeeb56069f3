/*
 * Renders a question with a cancel and a confirm button while `isOpen` is true, and nothing
 * otherwise. It has no state of its own: it only calls the callbacks, so the caller decides when
 * it disappears.
 */
import { getString } from '#i18n/text';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { DialogFrame } from '#ui/kit/page/DialogFrame';

interface LowPowerConfirmDialogProps {
  readonly isOpen: boolean;
  /**
   * Shared by the cancel button and the frame, so it must leave the setting unchanged.
   */
  readonly onClose: () => void;
  /**
   * Has to close the dialog as well, because confirming doesn't call `onClose`.
   */
  readonly onConfirm: () => void;
}

/** Warns that low-power mode dims the lights and lowers performance, before the user switches it on. */
export const LowPowerConfirmDialog = ({ isOpen, onClose, onConfirm }: LowPowerConfirmDialogProps) =>
  isOpen && (
    <DialogFrame
      label={getString('低功耗模式')}
      tone="dark"
      width={500}
      onClose={onClose}
      style={{
        padding: 45,
        borderRadius: 24,
        background: 'var(--color-background-grey-dialog)',
        color: 'var(--color-text-default)',
        textAlign: 'center',
      }}
    >
      <strong style={{ fontSize: 20 }}>{getString('低功耗模式')}</strong>
      <span style={{ textWrap: 'balance' }}>{getString('低功耗模式提示文本')}</span>
      <div style={{ display: 'flex', justifyContent: 'center', gap: 24, marginTop: 8 }}>
        <CancelButton text={getString('取消')} onClick={onClose} />
        <ConfirmButton text={getString('确认')} onClick={onConfirm} />
      </div>
    </DialogFrame>
  );
