import { useId, useRef, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { tell } from '#store/works/tell';
import { DialogButtonRow, DialogCloseButton } from '#ui/artwork/DialogButtons';
import { Pictogram } from '#ui/artwork/Pictogram';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { classNames } from '#ui/kit/classNames';
import { Dialog } from '#ui/kit/layers/Dialog';
import type { Shelf } from '#works/kinds';
import { MAX_TITLE_LENGTH } from '#works/titles';
import styles from '../library/workDialog.module.css';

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
  readonly isNameEditable?: boolean;
}

const forms: Readonly<Record<Shelf, ShareForm>> = {
  config: { title: '分享配置', nameLabel: '配置名称', descriptionLabel: '配置描述' },
  macro: { title: '宏分享', nameLabel: '宏名称', descriptionLabel: '宏描述' },
  light: { title: '分享灯光', nameLabel: '灯光名称', descriptionLabel: '灯光描述', isNameEditable: true },
  screen: { title: '分享屏幕', nameLabel: '屏幕名称', descriptionLabel: '屏幕描述', isNameEditable: true },
};

/** Milliseconds in which a key that is held down brings no second message. */
const QUIET_TIME = 1000;

interface ShareFormDialogProps extends ShareForm {
  readonly name: string;
  readonly disableConfirm?: boolean;
  readonly onCancel: () => void;
  readonly onConfirm: (result: ShareDialogResult) => void;
}

function ShareFormDialog(props: ShareFormDialogProps) {
  const { title, nameLabel, descriptionLabel, isNameEditable, disableConfirm, onCancel, onConfirm } = props;
  const [name, setName] = useState(props.name);
  const [description, setDescription] = useState('');
  const quietUntil = useRef(0);
  const titleId = useId();

  const typeName = (text: string) => {
    // A downloaded work may come with a longer name, which has to be possible to shorten.
    if (text.length <= MAX_TITLE_LENGTH || text.length < name.length) return setName(text);
    if (performance.now() < quietUntil.current) return;
    quietUntil.current = performance.now() + QUIET_TIME;
    tell('error', '名称不能超过20个字符');
  };

  const confirm = () => {
    if (isNameEditable && name.trim() === '') return tell('error', '名称不能为空');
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
          <input value={name} spellCheck={false} onChange={({ target }) => typeName(target.value)} />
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
export const ShareDialog = ({ show, type, disableButtons, ...dialog }: ShareDialogProps) =>
  show && <ShareFormDialog {...forms[type]} {...dialog} disableConfirm={disableButtons} />;
