import { useRef } from 'react';
import type { TextKey } from '#i18n/text';
import { notify } from '#services/notify';
import { MAX_TITLE_LENGTH, shortTitle } from '#works/titles';

/** Minimum time between two messages, in milliseconds. A held key would otherwise cause dozens. */
const QUIET_TIME = 1000;

/** Returns a filter for `useFilteredInput`, which rejects texts that are too long and shows the message. */
export function useNameLimit(message: TextKey): (text: string, before: string) => string {
  const quietUntil = useRef(0);
  return (text, before) => {
    // Allow shortening: the name of a downloaded work may be too long.
    if (text.length <= MAX_TITLE_LENGTH || text.length < before.length) return text;
    if (performance.now() >= quietUntil.current) {
      quietUntil.current = performance.now() + QUIET_TIME;
      notify('error', message);
    }
    return before;
  };
}

/** Cuts a title to the maximum length, and shows a message if it was longer. */
export function cutTitle(typed: string): string {
  if (typed.length > MAX_TITLE_LENGTH) notify('error', '名称不能超过20个字符');
  return shortTitle(typed);
}
