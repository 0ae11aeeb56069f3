/*
 * Asks for the name of a work to save, with texts that depend on the kind of work. The form exists
 * only while the dialog is visible, so a typed name is dropped when it is hidden. Typing passes
 * through a filter first, and both Enter and the confirm button run the same checks before the
 * name reaches the caller. A refused name leaves the dialog open with a message.
 */
import { type FormEvent, useId, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { notify } from '#services/notify';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { classNames } from '#ui/kit/classNames';
import { Dialog } from '#ui/kit/layers/Dialog';
import { keyCaptureBypassAttribute } from '#ui/kit/page/keyCapture';
import { useFilteredInput } from '#ui/kit/typing/useFilteredInput';
import { MAX_TITLE_LENGTH, shortTitle } from '#works/titles';
import { cutTitle } from './useNameLimit';
import styles from './workDialog.module.css';

const texts = {
  config: ['保存配置', '配置名称', '新的配置'],
  fnConfig: ['保存Fn配置', '保存Fn配置', '新的Fn配置'],
  image: ['保存图片', '图片名称', '新的图片'],
  gif: ['保存动画', '动画名称', '新的动画'],
  staticLightEffect: ['保存静态灯效', '灯效名称', '新的灯效'],
  dynamicLightEffect: ['保存动态灯效', '灯效名称', '新的灯效'],
} as const satisfies Record<string, readonly [title: TextKey, label: TextKey, defaultName: TextKey]>;

type SaveToMyWorksDialogType = keyof typeof texts;

interface SaveToMyWorksDialogProps {
  readonly type: SaveToMyWorksDialogType;
  readonly visible: boolean;
  /** Name of the existing work that will be replaced, if any. */
  readonly oldName?: string | undefined;
  /**
   * Called on cancelling and on Escape, but not after `onSave`.
   */
  readonly onClose: () => void;
  /** Gets the name as typed, including spaces at its ends. */
  readonly onSave: (name: string) => void;
}

/**
 * The default name serves as its key, so switching to a kind with another default name starts it
 * afresh, while the two light effects share one state.
 */
function NameDialog({ type, oldName, onClose, onSave }: Omit<SaveToMyWorksDialogProps, 'visible'>) {
  const [title, label, defaultName] = texts[type];
  // Only the first render uses this: a later change of `oldName` doesn't overwrite what was typed.
  const [name, setName] = useState(oldName === undefined ? getString(defaultName) : shortTitle(oldName));
  const titleId = useId();
  const typing = useFilteredInput(name, cutTitle, setName);

  const save = (event?: FormEvent) => {
    // Submitting with Enter passes an event, whose default action would load the page anew; the
    // confirm button is outside the form and passes none.
    event?.preventDefault();
    if (name.trim() === '') notify('error', '名称不能为空');
    else if (name.length > MAX_TITLE_LENGTH) notify('error', '名称不能超过20个字符');
    else onSave(name);
  };

  return (
    <Dialog
      aria-labelledby={titleId}
      className={classNames(styles.panel, styles.saveDialog)}
      onEscape={onClose}
    >
      <h2 id={titleId}>{getString(title)}</h2>
      <form onSubmit={save} {...{ [keyCaptureBypassAttribute]: '' }}>
        <label className={styles.field}>
          {getString(label)}
          <input
            {...typing}
            autoFocus
            value={name}
            spellCheck={false}
            onFocus={({ target }) => target.select()}
          />
        </label>
      </form>
      <footer>
        <CancelButton text={getString('取消')} onClick={onClose} />
        <ConfirmButton text={getString('确定')} onClick={() => save()} />
      </footer>
    </Dialog>
  );
}

/** Lets the user enter a name for a work. The caller saves the work and hides the dialog. */
export const SaveToMyWorksDialog = ({ visible, ...dialog }: SaveToMyWorksDialogProps) =>
  visible && <NameDialog key={getString(texts[dialog.type][2])} {...dialog} />;
