import { type KeyboardEvent, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import type { ImageLikeItem } from '#services/kv/items';
import { tell } from '#services/tell';
import { appStore } from '#store';
import { renameWork } from '#store/works/storedWorks';
import { Pressable } from '#ui/kit/Pressable';
import { Tooltip } from '#ui/kit/tooltip/Tooltip';
import type { Shelf } from '#works/kinds';
import { MAX_TITLE_LENGTH } from '#works/titles';
import type { RowDropdown } from './RowMenu';
import styles from './workTitle.module.css';

interface TitleFieldProps {
  readonly oldTitle: string;
  readonly startText?: string;
  /** Leaving the field empty is refused aloud, as Enter always is, and a long text is cut instead of ignored. */
  readonly isStrict?: boolean;
  /** Called once; without a title when the old one stays. */
  readonly onEnd: (title: string | undefined, isByKey: boolean) => void;
}

function TitleField({ oldTitle, startText = '', isStrict = false, onEnd }: TitleFieldProps) {
  const [text, setText] = useState(startText);
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => field.current?.focus(), []);
  // The field loses the focus when it goes after Enter, which must not end it again.
  const hasEnded = useRef(false);
  const end = (title: string, isByKey: boolean) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    onEnd(title.trim() === '' ? undefined : title, isByKey);
  };

  const leave = () => {
    if (isStrict && !hasEnded.current && text.trim() === '') tell('error', '名称不能为空');
    end(text, false);
  };

  const type = (typed: string) => {
    const fits = typed.length <= MAX_TITLE_LENGTH;
    if (!fits) tell('error', '名称不能超过20个字符');
    if (fits || isStrict) setText(typed.slice(0, MAX_TITLE_LENGTH));
  };

  const pressKey = (event: KeyboardEvent) => {
    if (event.nativeEvent.isComposing || (event.key !== 'Enter' && event.key !== 'Escape')) return;
    // Else Enter would go on to press what gets the focus next.
    event.preventDefault();
    if (event.key === 'Enter' && text.trim() === '') tell('error', '名称不能为空');
    end(event.key === 'Enter' ? text : '', true);
  };

  return (
    <input
      ref={field}
      aria-label={getString('rename')}
      className={styles.field}
      placeholder={oldTitle}
      value={text}
      spellCheck={false}
      onChange={({ target }) => type(target.value)}
      onKeyDown={pressKey}
      onBlur={leave}
    />
  );
}

interface WorkTitleProps {
  readonly menu: RowDropdown;
  readonly shelf: Shelf;
  readonly work: Pick<ImageLikeItem, 'id' | 'title'>;
}

/** The title of a local work in its list. A click on it, or the row's menu, turns it into a field for a new one. */
export function WorkTitle({ menu, shelf, work: { id, title } }: WorkTitleProps) {
  const button = useRef<HTMLButtonElement>(null);
  const [isPointedAt, setIsPointedAt] = useState(false);
  const takesFocus = useRef(false);
  const isRenaming = menu.isRenaming(id);

  useEffect(() => {
    if (takesFocus.current) button.current?.focus();
    takesFocus.current = false;
    setIsPointedAt(false);
  }, [isRenaming]);

  if (isRenaming) {
    const startText = shelf === 'screen' ? title : '';
    const end = (newTitle: string | undefined, isByKey: boolean) => {
      takesFocus.current = isByKey;
      menu.setRenaming(id, false);
      if (newTitle !== undefined && newTitle !== startText)
        void renameWork(appStore, shelf, id, newTitle).then(menu.redraw);
    };
    return <TitleField oldTitle={title} startText={startText} isStrict={shelf !== 'config'} onEnd={end} />;
  }

  const isCut = title.length > MAX_TITLE_LENGTH;
  return (
    <>
      <Pressable
        ref={button}
        label={title.trim() === '' ? getString('rename') : undefined}
        className={styles.title}
        onClick={() => menu.setRenaming(id, true)}
        onPointerEnter={() => setIsPointedAt(true)}
        onPointerLeave={() => setIsPointedAt(false)}
        onFocus={() => setIsPointedAt(true)}
        onBlur={() => setIsPointedAt(false)}
      >
        {isCut ? `${title.slice(0, MAX_TITLE_LENGTH)}...` : title}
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
