import { useEffect, useState } from 'react';
import { appStore } from '#store';
import { useWindowKeyListener } from '#ui/kit/runtime/widgetHooks';

const isWithin = ({ target }: Event, selector: string) =>
  target instanceof Element && target.closest(selector) !== null;

const isForOthers = (event: Event) => isWithin(event, 'input, textarea, select, [contenteditable], dialog');

/** Binds undo and redo, and returns whether Space is held to move the board. */
export function useBoardKeys(): boolean {
  const [isPanning, setIsPanning] = useState(false);

  useWindowKeyListener({
    preventDefault: false,
    onKeyDown(event) {
      if (isForOthers(event)) return;
      const { key, ctrlKey, metaKey } = event;
      // A button has the focus only for those who go by the keyboard, and they press it with Space.
      if (key === ' ' && !isWithin(event, 'button')) {
        event.preventDefault();
        setIsPanning(true);
      } else if ((ctrlKey || metaKey) && (key === 'z' || key === 'y')) {
        event.preventDefault();
        appStore.drawingBoard[key === 'z' ? 'undo' : 'redo']();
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
