/*
 * Asks for a name and description before a work is shared, and hands them to the caller, which
 * does the upload. `ShareDialog` picks the texts for the kind of work and mounts the form only
 * while it is shown, so typed text is lost on closing. `ListShareDialog` ties it to the store's
 * `showShareModal` flag: it closes the dialog first and only then reports the result.
 */
import { useEffect, useId, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { tell } from '#services/tell';
import { appStore } from '#store';
import { useRedraw } from '#store/useRedraw';
import { DialogButtonRow, DialogCloseButton } from '#ui/artwork/DialogButtons';
import { Pictogram } from '#ui/artwork/Pictogram';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { classNames } from '#ui/kit/classNames';
import { Dialog } from '#ui/kit/layers/Dialog';
import type { Shelf } from '#works/kinds';
import { useNameLimit } from '../library/useNameLimit';
import styles from '../library/workDialog.module.css';

export interface ShareDialogResult {
  /** Only for the kinds whose name can be edited. */
  name?: string;
  /** Absent when empty. */
  description?: string;
}

/**
 * The part of the dialog that depends on the kind of work. Without `isNameEditable`, the name is
 * shown as plain text and left out of the result.
 */
interface ShareForm {
  readonly title: TextKey;
  readonly nameLabel: TextKey;
  readonly descriptionLabel: TextKey;
  readonly isNameEditable?: boolean;
}

/**
 * The `Record` type demands an entry for every `Shelf`, so a new kind of work doesn't compile
 * until its texts are added.
 */
const forms: Readonly<Record<Shelf, ShareForm>> = {
  config: { title: '分享配置', nameLabel: '配置名称', descriptionLabel: '配置描述' },
  macro: { title: '宏分享', nameLabel: '宏名称', descriptionLabel: '宏描述' },
  light: { title: '分享灯光', nameLabel: '灯光名称', descriptionLabel: '灯光描述', isNameEditable: true },
  screen: { title: '分享屏幕', nameLabel: '屏幕名称', descriptionLabel: '屏幕描述', isNameEditable: true },
};

interface ShareFormDialogProps extends ShareForm {
  readonly name: string;
  /**
   * Disables the cancel button as well as the confirm button. Escape and the close button in the
   * corner keep working.
   */
  readonly disableConfirm?: boolean;
  readonly onCancel: () => void;
  readonly onConfirm: (result: ShareDialogResult) => void;
}

function ShareFormDialog(props: ShareFormDialogProps) {
  const { title, nameLabel, descriptionLabel, isNameEditable, disableConfirm, onCancel, onConfirm } = props;
  // Takes the prop only as the initial value: a new `name` doesn't change a form that is already
  // open.
  const [name, setName] = useState(props.name);
  const [description, setDescription] = useState('');
  // Receives the new text and the present one, and returns the text to keep, so that the limit
  // applies while typing.
  const typed = useNameLimit('名称不能超过20个字符');
  const titleId = useId();

  const confirm = () => {
    // Trims only for this check. The name is passed on as typed, including spaces at its ends.
    if (isNameEditable && name.trim() === '') return tell('error', '名称不能为空');
    // Spreading `false` or an empty text adds no key, so omitted fields are absent rather than
    // undefined. A macro without a description gives `{}`; a light named "A" without one gives `{
    // name: 'A' }`.
    onConfirm({ ...(isNameEditable && { name }), ...(description && { description }) });
  };

  return (
    <Dialog
      aria-labelledby={titleId}
      className={classNames(styles.panel, styles.shareDialog)}
      onEscape={onCancel}
    >
      <h2 id={titleId}>{getString(title)}</h2>
      {isNameEditable ? (
        <label className={styles.field}>
          {getString(nameLabel)}
          <input
            value={name}
            spellCheck={false}
            onChange={({ target }) => setName(typed(target.value, name))}
          />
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
        <CancelButton text={getString('取消')} disabled={disableConfirm} onClick={onCancel} />
        <ConfirmButton text={getString('确认')} disabled={disableConfirm} onClick={confirm} />
      </DialogButtonRow>
      <DialogCloseButton aria-label={getString('关闭')} onClick={onCancel}>
        <Pictogram name="cross" size={18} />
      </DialogCloseButton>
    </Dialog>
  );
}

interface ShareDialogProps extends Pick<ShareFormDialogProps, 'name' | 'onCancel' | 'onConfirm'> {
  readonly show: boolean;
  readonly type: Shelf;
  readonly disableButtons?: boolean;
}

/** Asks for the name and description under which a work is shared. Its owner uploads, and hides the dialog. */
const ShareDialog = ({ show, type, disableButtons, ...dialog }: ShareDialogProps) =>
  show && <ShareFormDialog {...forms[type]} {...dialog} disableConfirm={disableButtons} />;

interface ListShareDialogProps extends Pick<ShareDialogProps, 'type' | 'name'> {
  /** Called once, when the dialog has gone. */
  readonly onShare: (result: ShareDialogResult) => void;
}

/** The dialog of a list of works, which `showShareModal` opens. */
export function ListShareDialog({ type, name, onShare }: ListShareDialogProps) {
  // Not with the next frame, which would leave time for a second click.
  const redraw = useRedraw();
  // Sets the flag before redrawing, because the redraw reads it. The effect below keeps the
  // `close` of the first render for unmounting, so this function must not depend on props or state
  // that change later.
  const close = () => {
    appStore.showShareModal = false;
    redraw();
  };
  // The flag is that of every list, and must not open another page's dialog.
  useEffect(() => close, []);
  return (
    <ShareDialog
      type={type}
      name={name}
      show={appStore.showShareModal}
      disableButtons={appStore.isWaitingServerResponse}
      onCancel={close}
      onConfirm={(result) => {
        // Closing comes first, so that the form can't be confirmed again while `onShare` is
        // working.
        close();
        onShare(result);
      }}
    />
  );
}
