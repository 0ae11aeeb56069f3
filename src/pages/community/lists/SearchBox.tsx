/*
 * Turns typing into searches: a pause, Enter or the search button reports the text to the parent,
 * and emptying the field ends the search at once. A single timer is shared by all these ways, and
 * each of them cancels it first, so a pending search can't follow a newer one.
 */
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import styles from './sharedList.module.css';

/** Milliseconds without typing after which the search starts by itself. */
const DEBOUNCE_TIME = 600;

/** `onSearch` gets undefined when the input is cleared. */
export function SearchBox({ onSearch }: { readonly onSearch: (keyword: string | undefined) => void }) {
  const [text, setText] = useState('');
  const input = useRef<HTMLInputElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a search could still start after the list has been left.
  useEffect(() => () => clearTimeout(timer.current), []);

  const search = (keyword: string | undefined) => {
    clearTimeout(timer.current);
    onSearch(keyword);
  };

  // With 200 ms between the keys of "ab", the timer started by "a" is cancelled and one search for
  // "ab" starts 600 ms after the last key.
  const type = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    if (typed.trim() === '') search(undefined);
    else timer.current = setTimeout(search, DEBOUNCE_TIME, typed);
  };

  const pressKey = ({ key, nativeEvent }: KeyboardEvent) => {
    // During composition, Enter and Escape belong to the input method and must neither search nor
    // clear the text.
    if (nativeEvent.isComposing) return;
    if (key === 'Enter') search(text);
    if (key !== 'Escape') return;
    type('');
    input.current?.blur();
  };

  return (
    <div className={styles.search}>
      <input
        ref={input}
        aria-label={getString('搜索')}
        placeholder={getString('搜索')}
        value={text}
        spellCheck={false}
        onChange={({ target }) => type(target.value)}
        onKeyDown={pressKey}
      />
      {text !== '' && (
        <Pressable
          label={getString('清空')}
          onClick={() => {
            type('');
            input.current?.focus();
          }}
        >
          <Pictogram name="cross" size={14} />
        </Pressable>
      )}
      <Pressable label={getString('搜索')} onClick={() => search(text)}>
        <Pictogram name="search" size={18} />
      </Pressable>
    </div>
  );
}
