import { useState } from 'react';
import { appStore } from '#store';
import { useWindowKeyListener } from '#ui/kit/runtime/widgetHooks';

const isWithin = ({ target }: Event, selector: string) =>
  target instanceof Element && target.closest(selector) !== null;

const others = 'textarea, select, [contenteditable], dialog';

/**
 * Elements that use Space themselves while focused. Inputs for digits don't: they accept no spaces. Buttons do: only
 * keyboard users focus them, and press them with Space.
 */
const spaceTakers = `input:not([inputmode="numeric"]), button, ${others}`;

/** Returns the key's Latin letter. On Cyrillic or Arabic layouts, `key` is another letter, so `code` is used. */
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
    onBlur: () => setIsPanning(false),
  });

  return isPanning;
}
