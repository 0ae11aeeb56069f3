/*
 * Asks for the texts with which a work is shared, and stays open until the caller reports success
 * or the user closes it. The outer part opens and closes the dialog by a flag in the store and
 * remembers the submitted texts by work. The inner part holds the fields and runs one attempt at a
 * time. On confirming, the texts are stored first, then handed to the caller, whose call of `done`
 * drops them and closes the dialog. If that call never comes, the next opening for the work starts
 * from the stored texts.
 */
import { useEffect, useId, useRef, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { useRerender } from '#store/useRerender';
import { DialogButtonRow, DialogCloseButton } from '#ui/artwork/DialogButtons';
import { Pictogram } from '#ui/artwork/Pictogram';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { classNames } from '#ui/kit/classNames';
import { Dialog } from '#ui/kit/layers/Dialog';
import { useFilteredInput } from '#ui/kit/typing/useFilteredInput';
import type { Shelf } from '#works/kinds';
import { useAsyncAction } from '../useAsyncAction';
import { useNameLimit } from './useNameLimit';
import styles from './workDialog.module.css';

export interface ShareDialogResult {
  /** Only for the kinds whose name can be edited. */
  name?: string;
  /** Absent when empty. */
  description?: string;
}

interface ShareForm {
  readonly title: TextKey;
  readonly nameLabel: TextKey;
  readonly descriptionLabel: TextKey;
  /**
   * If absent, the name is shown as plain text and left out of the result.
   */
  readonly isNameEditable?: boolean;
}

const forms: Readonly<Record<Shelf, ShareForm>> = {
  config: { title: '分享配置', nameLabel: '配置名称', descriptionLabel: '配置描述' },
  macro: { title: '宏分享', nameLabel: '宏名称', descriptionLabel: '宏描述' },
  light: { title: '分享灯光', nameLabel: '灯光名称', descriptionLabel: '灯光描述', isNameEditable: true },
  screen: { title: '分享屏幕', nameLabel: '屏幕名称', descriptionLabel: '屏幕描述', isNameEditable: true },
};

interface ShareFormDialogProps extends ShareForm {
  readonly name: string;
  readonly description?: string;
  readonly isWaiting: boolean;
  readonly onClose: () => void;
  /** Has to call `done` once the work is shared. */
  readonly onShare: (result: ShareDialogResult, done: () => void) => Promise<unknown>;
}

function ShareFormDialog(props: ShareFormDialogProps) {
  const { title, nameLabel, descriptionLabel, isNameEditable, onClose, onShare } = props;
  const [name, setName] = useState(props.name);
  const [description, setDescription] = useState(props.description ?? '');
  // Tells a finished attempt whether the form it came from is still mounted; a reopened form has a
  // ref of its own.
  const isShown = useRef(false);
  const typing = useFilteredInput(name, useNameLimit('名称不能超过20个字符'), setName);
  const titleId = useId();
  useEffect(() => {
    // Set in the effect, so that it is true again after React's strict mode has run the cleanup
    // once in development.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const [confirm, isSharing] = useAsyncAction(async () => {
    // Returning here ends the attempt without `onShare`, so the user can correct the name and
    // confirm again.
    if (isNameEditable && name.trim() === '') return notify('error', '名称不能为空');
    // Spreading undefined or '' adds no field: an editable name 'A' without a description gives {
    // name: 'A' }, a fixed name without one gives {}.
    const result = { ...(isNameEditable && { name }), ...(description && { description }) };
    // Close only this dialog: the user may have closed it already and opened another one.
    await onShare(result, () => isShown.current && onClose());
  });
  // Escape and the cross still work meanwhile, so an attempt can outlive its form.
  const isOff = isSharing || props.isWaiting;

  return (
    <Dialog
      aria-labelledby={titleId}
      className={classNames(styles.panel, styles.shareDialog)}
      onEscape={onClose}
    >
      <h2 id={titleId}>{getString(title)}</h2>
      {isNameEditable ? (
        <label className={styles.field}>
          {getString(nameLabel)}
          <input {...typing} value={name} spellCheck={false} />
        </label>
      ) : (
        <div className={styles.field}>
          {getString(nameLabel)}
          <span className={styles.fixedName}>{name}</span>
        </div>
      )}
      <hr />
      <label className={styles.field}>
        {getString(descriptionLabel)}
        <textarea value={description} onChange={({ target }) => setDescription(target.value)} />
      </label>
      <DialogButtonRow>
        <CancelButton text={getString('取消')} disabled={isOff} onClick={onClose} />
        <ConfirmButton text={getString(isSharing ? '请稍候' : '确认')} disabled={isOff} onClick={confirm} />
      </DialogButtonRow>
      <DialogCloseButton aria-label={getString('关闭')} onClick={onClose}>
        <Pictogram name="cross" size={18} />
      </DialogCloseButton>
    </Dialog>
  );
}

interface ListShareDialogProps extends Pick<ShareFormDialogProps, 'name' | 'onShare'> {
  readonly type: Shelf;
  readonly workId: string;
}

/** Share dialog for a list of works, opened by `showShareModal`. Keeps the texts of a failed attempt. */
export function ListShareDialog({ type, workId, name, onShare }: ListShareDialogProps) {
  // Lives as long as this component, so drafts survive closing the dialog, but not leaving the
  // list.
  const [drafts] = useState(() => new Map<string, ShareDialogResult>());
  // Redraw at once, not with the next frame: until then, the user could click again.
  const rerender = useRerender();
  const close = () => {
    appStore.showShareModal = false;
    rerender();
  };
  // Clear the flag on unmount: all lists share it, so the next page would open its own dialog.
  useEffect(() => close, []);
  return (
    appStore.showShareModal && (
      <ShareFormDialog
        {...forms[type]}
        name={name}
        {...drafts.get(workId)}
        isWaiting={appStore.isWaitingServerResponse}
        onClose={close}
        onShare={(result, done) => {
          // Stored before the outcome is known, so a failure needs no handling here. A draft's
          // name takes precedence over the `name` prop; for a macro the draft has none, so the
          // prop stays.
          drafts.set(workId, result);
          return onShare(result, () => {
            // Happens even if the form is closed by then, since only `onClose` depends on that.
            drafts.delete(workId);
            done();
          });
        }}
      />
    )
  );
}
