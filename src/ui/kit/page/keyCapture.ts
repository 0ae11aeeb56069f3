import { useEffect } from 'react';
import { notify } from '#services/notify';

/** Marks an element in which keys are for typing, even while an editor captures all keys. */
export const keyCaptureBypassAttribute = 'data-advanced-key-capture-bypass';

/** How long Escape has to be held to leave the key capture, in milliseconds. */
const HOLD = 1000;

const controlKeys = /^(Tab|Shift|Enter| |Arrow\w+|Home|End|Page\w+)$/;

let capturingViews = 0;
let holding: ReturnType<typeof setTimeout> | undefined;
let hasLeft = false;

/** True after Escape was held, until the user clicks or presses a key that operates no controls, such as a letter. */
export const hasLeftKeyCapture = () => hasLeft;

/** Whether a key press is meant for the page, although an editor captures all keys. */
export const isKeyCaptureBypassed = (event: KeyboardEvent): boolean =>
  (hasLeft && controlKeys.test(event.key)) ||
  // An alert covers the editor, wherever the focus is. Releases stay captured: a macro recording would miss them.
  (event.type === 'keydown' && document.querySelector('[role="alertdialog"]') !== null) ||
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
  // Show the hint only to users who came here with the keyboard.
  if (document.activeElement?.matches(':focus-visible')) notify('info', '按住Esc一秒后可用Tab键选择控件');
}

/**
 * For editors that capture all keys, even Tab and Enter, and would trap users without a pointer. Holding Escape for a
 * second gives the keys that operate controls back to the page: see `isKeyCaptureBypassed`.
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
