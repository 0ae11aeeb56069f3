import { useLayoutEffect } from 'react';
import { useLatest } from '../runtime/useLatest';

/** In the order of opening. */
const open: { current: (() => void) | undefined }[] = [];

function closeTopmost(event: KeyboardEvent): void {
  // While an input method composes, Escape only ends that.
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
  const close = open.at(-1)?.current;
  if (!close) return;
  // An editor behind would take it for a key to bind.
  event.stopPropagation();
  close();
}

/** Escape closes what was opened last, and only that. Without `onEscape` it closes nothing, neither behind it. */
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
