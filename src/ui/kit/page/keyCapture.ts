import { useEffect } from 'react';
import { notify } from '#services/notify';

/** Marks a view whose key presses are typing, never keys to bind. */
export const keyCaptureBypassAttribute = 'data-advanced-key-capture-bypass';

/** Milliseconds for which Escape is held to get out of a view that captures every key. */
const HOLD = 1000;

const controlKeys = /^(Tab|Shift|Enter| |Arrow\w+|Home|End|Page\w+)$/;

let capturingViews = 0;
let holding: ReturnType<typeof setTimeout> | undefined;
let hasLeft = false;

/** True from a held Escape until a press of the pointer, or of a key that works no control. */
export const hasLeftKeyCapture = () => hasLeft;

/** The key is the page's, although a view captures the keys. */
export const isKeyCaptureBypassed = (event: KeyboardEvent): boolean =>
  (hasLeft && controlKeys.test(event.key)) ||
  event
    .composedPath()
    .some((node) => node instanceof Element && node.hasAttribute(keyCaptureBypassAttribute));

function captureAgain(): void {
  clearTimeout(holding);
  hasLeft = false;
}

function press({ key, repeat }: KeyboardEvent): void {
  if (repeat || (hasLeft && controlKeys.test(key))) return;
  captureAgain();
  if (key === 'Escape') holding = setTimeout(() => (hasLeft = true), HOLD);
}

function release({ key }: KeyboardEvent): void {
  if (key === 'Escape') clearTimeout(holding);
}

let listeners: AbortController | undefined;

function watchEscape(): void {
  listeners = new AbortController();
  const first = { capture: true, signal: listeners.signal };
  window.addEventListener('keydown', press, first);
  window.addEventListener('keyup', release, first);
  window.addEventListener('pointerdown', captureAgain, first);
  // Only somebody who came here by the keys needs to know.
  if (document.activeElement?.matches(':focus-visible')) notify('info', '按住Esc一秒后可用Tab键选择控件');
}

/**
 * For a view that captures every key, Tab and Enter too, and would so trap whoever has no pointer. Escape held for a
 * second hands the keys that work controls back to the page: see `isKeyCaptureBypassed`.
 */
export function useKeyCaptureExit(isCapturing = true): void {
  useEffect(() => {
    if (!isCapturing) return;
    captureAgain();
    if (capturingViews++ === 0) watchEscape();
    return () => {
      if (--capturingViews > 0) return;
      listeners?.abort();
      captureAgain();
    };
  }, [isCapturing]);
}
