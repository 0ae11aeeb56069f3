import { useLayoutEffect } from 'react';
import { useLatest } from '../runtime/useLatest';

/** The `onEscape` handlers of open dialogs and popovers, in the order of opening. */
const open: { current: (() => void) | undefined }[] = [];

function closeTopmost(event: KeyboardEvent): void {
  // While an input method is composing, Escape only cancels the composition.
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
  const close = open.at(-1)?.current;
  if (!close) return;
  // Stop the event: otherwise, an editor behind the layer would bind Escape to a key.
  event.stopPropagation();
  close();
}

/** Escape calls only the handler of the layer that was opened last. If that has none, Escape closes nothing at all. */
export function useEscape(onEscape: (() => void) | undefined): void {
  const latest = useLatest(onEscape);
  useLayoutEffect(() => {
    open.push(latest);
    document.addEventListener('keydown', closeTopmost);
    return () => {
      open.splice(open.indexOf(latest), 1);
      if (open.length === 0) document.removeEventListener('keydown', closeTopmost);
    };
  }, []);
}
