/*
 * Shows a work's title as a button and swaps it for an input while the row is being renamed. The
 * row menu holds the renaming state, so a click here and the menu entry lead to the same input. A
 * committed title that is not blank goes through onRename to the store, and the list is drawn
 * again once that has finished. The shelf decides whether the input starts with the old title and
 * how strictly it treats long or empty texts.
 */
import { useEffect, useState } from 'react';
import { finishBeforeQuitting } from '#base/unfinishedWork';
import { getString } from '#i18n/text';
import type { WorkEntry } from '#services/kv/items';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { renameWork } from '#store/works/storedWorks';
import { useFocusAfterEdit } from '#ui/kit/focus/useFocusAfterEdit';
import { Pressable } from '#ui/kit/Pressable';
import { Tooltip } from '#ui/kit/tooltip/Tooltip';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import type { Shelf } from '#works/kinds';
import { MAX_TITLE_LENGTH, shortTitle } from '#works/titles';
import type { RowDropdown } from './RowMenu';
import styles from './workTitle.module.css';

interface TitleFieldProps {
  /**
   * Shown only as the placeholder; it is not compared with the new title.
   */
  readonly oldTitle: string;
  readonly startText?: string;
  /** Whether leaving the empty input shows an error, as Enter always does, and too long texts are cut, not rejected. */
  readonly isStrict?: boolean;
  /**
   * Not called for a title that is empty or consists of spaces.
   */
  readonly onRename: (title: string) => void;
  readonly onClose: (isByKey: boolean) => void;
}

function TitleField({ oldTitle, startText = '', isStrict = false, onRename, onClose }: TitleFieldProps) {
  const { input } = useDraftInput({
    value: startText,
    // A text over the limit shows the message in both modes. Strict mode then goes on with the
    // shortened text, while otherwise undefined is returned. A text of exactly the maximum length
    // still fits.
    accept(typed) {
      const fits = typed.length <= MAX_TITLE_LENGTH;
      if (!fits) notify('error', '名称不能超过20个字符');
      return fits || isStrict ? shortTitle(typed) : undefined;
    },
    onCommit(title, isByKey) {
      // The trimmed text serves only for this test, so spaces around a name are passed on. A blank
      // text is never saved; leaving the input that way stays silent if the mode is not strict.
      if (title.trim() !== '') onRename(title);
      else if (isByKey || isStrict) notify('error', '名称不能为空');
      return title;
    },
    onClose,
  });
  return (
    <input
      {...input}
      aria-label={getString('rename')}
      className={styles.field}
      placeholder={oldTitle}
      spellCheck={false}
    />
  );
}

interface WorkTitleProps {
  readonly menu: RowDropdown;
  /**
   * 'screen' starts with the old title, the others with an empty input. Only 'config' is not
   * strict.
   */
  readonly shelf: Shelf;
  readonly work: Pick<WorkEntry, 'id' | 'title'>;
}

/** Title of a local work in its list. A click on the title, or the row's menu, replaces it by an input. */
export function WorkTitle({ menu, shelf, work: { id, title } }: WorkTitleProps) {
  // Also set by keyboard focus, so that the full title can be read without a pointer.
  const [isPointedAt, setIsPointedAt] = useState(false);
  const isRenaming = menu.isRenaming(id);
  const { button, hasClosed } = useFocusAfterEdit(isRenaming);
  // The button disappears while renaming and may get no leave event. Without this reset, the
  // tooltip could open by itself when the button returns.
  useEffect(() => setIsPointedAt(false), [isRenaming]);

  // Must stay below the hooks, which have to run in the same order in each render.
  if (isRenaming) {
    const startText = shelf === 'screen' ? title : '';
    const rename = (newTitle: string) => {
      // Skips saving an unchanged title on 'screen'. Elsewhere startText is empty, so typing the
      // old title again still saves it.
      if (newTitle !== startText)
        void finishBeforeQuitting(renameWork(appStore, shelf, id, newTitle)).then(menu.rerender);
    };
    const close = (isByKey: boolean) => {
      // Reported before the renaming state changes, so the focus hook knows how the input was
      // closed by the time the button is back.
      hasClosed(isByKey);
      menu.setRenaming(id, false);
    };
    return (
      <TitleField
        oldTitle={title}
        startText={startText}
        isStrict={shelf !== 'config'}
        onRename={rename}
        onClose={close}
      />
    );
  }

  // A title of exactly the maximum length is shown whole, without dots or tooltip.
  const isCut = title.length > MAX_TITLE_LENGTH;
  // A blank title would leave the button without a name, hence the label. Focus opens the tooltip
  // only if it is visible focus, as from the keyboard.
  return (
    <>
      <Pressable
        ref={button}
        label={title.trim() === '' ? getString('rename') : undefined}
        className={styles.title}
        onClick={() => menu.setRenaming(id, true)}
        onPointerEnter={() => setIsPointedAt(true)}
        onPointerLeave={() => setIsPointedAt(false)}
        onFocus={({ target }) => target.matches(':focus-visible') && setIsPointedAt(true)}
        onBlur={() => setIsPointedAt(false)}
      >
        {isCut ? `${shortTitle(title)}...` : title}
      </Pressable>
      <Tooltip
        visible={isCut && isPointedAt}
        triggerRef={button}
        text={title}
        width="auto"
        onClickOutside={() => setIsPointedAt(false)}
      />
    </>
  );
}
