import { useRef } from 'react';
import type { TextKey } from '#i18n/text';
import { notify } from '#services/notify';
import { MAX_TITLE_LENGTH, shortTitle } from '#works/titles';

/** Milliseconds in which a key that is held down brings no second message. */
const QUIET_TIME = 1000;

/** Returns a function that gives what a name field shows after a keystroke, and tells of a text that is too long. */
export function useNameLimit(message: TextKey): (text: string, before: string) => string {
  const quietUntil = useRef(0);
  return (text, before) => {
    // A downloaded work may come with a longer name, which has to be possible to shorten.
    if (text.length <= MAX_TITLE_LENGTH || text.length < before.length) return text;
    if (performance.now() >= quietUntil.current) {
      quietUntil.current = performance.now() + QUIET_TIME;
      notify('error', message);
    }
    return before;
  };
}

/** As much of a typed title as fits. Tells of the rest. */
export function cutTitle(typed: string): string {
  if (typed.length > MAX_TITLE_LENGTH) notify('error', '名称不能超过20个字符');
  return shortTitle(typed);
}
