import { useEffect, useState } from 'react';
import { appStore } from '#store';
import { useWindowKeyListener } from '#ui/kit/runtime/widgetHooks';

const isWithin = ({ target }: Event, selector: string) =>
  target instanceof Element && target.closest(selector) !== null;

const others = 'textarea, select, [contenteditable], dialog';

/**
 * What Space is meant for when it has the focus. A box for digits takes no blank, and keeps the focus after Enter. A
 * button has the focus only for those who go by the keyboard, and they press it with Space.
 */
const spaceTakers = `input:not([inputmode="numeric"]), button, ${others}`;

/** As the user knows it: on a Cyrillic or Arabic layout the key of "Z" gives another letter. */
const latinLetter = ({ key, code }: KeyboardEvent) =>
  (/^[a-z]$/i.test(key) ? key : code.replace('Key', '')).toLowerCase();

/** Binds undo and redo, and returns whether Space is held to move the board. */
export function useBoardKeys(): boolean {
  const [isPanning, setIsPanning] = useState(false);

  useWindowKeyListener({
    preventDefault: false,
    onKeyDown(event) {
      const { key, ctrlKey, metaKey, shiftKey } = event;
      if (isWithin(event, key === ' ' ? spaceTakers : `input, ${others}`)) return;
      const letter = latinLetter(event);
      if (key === ' ') {
        event.preventDefault();
        setIsPanning(true);
      } else if ((ctrlKey || metaKey) && !shiftKey && (letter === 'z' || letter === 'y')) {
        event.preventDefault();
        appStore.drawingBoard[letter === 'z' ? 'undo' : 'redo']();
      }
    },
    onKeyUp: ({ key }) => key === ' ' && setIsPanning(false),
  });

  // The key may be let go in another window.
  useEffect(() => {
    const stop = () => setIsPanning(false);
    window.addEventListener('blur', stop);
    return () => window.removeEventListener('blur', stop);
  }, []);

  return isPanning;
}
