const keyEvents = ['keydown', 'keyup'] as const;

/**
 * Keys that move the focus, reload, change tabs and so on. Not Enter and Space: they always press the focused control.
 */
function isForBrowser({ key, ctrlKey, metaKey, altKey }: KeyboardEvent): boolean {
  if (/^(Tab|F\d+|Browser\w+)$/.test(key)) return true;
  return (ctrlKey || metaKey || altKey) && key !== 'Enter' && key !== ' ';
}

const isForLock = ({ target }: KeyboardEvent) =>
  target instanceof Element && target.closest('.screen-lock') !== null;

/**
 * Typing into inputs isn't blocked: quick users enter the next value while the last one is being written to the device.
 * Only Enter in a form is blocked, because it would send the form twice.
 */
const isForBox = ({ key, target }: KeyboardEvent) =>
  (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) &&
  !(key === 'Enter' && target.form);

function holdKey(event: KeyboardEvent): void {
  if (isForBox(event)) return;
  if (!isForBrowser(event) && !isForLock(event)) event.preventDefault();
  event.stopImmediatePropagation();
}

/** Blocks keys until the returned function is called, but not typing, browser shortcuts and the lock's own buttons. */
export function holdKeys(): () => void {
  const held = new AbortController();
  const options = { capture: true, signal: held.signal };
  for (const name of keyEvents) window.addEventListener(name, holdKey, options);
  return () => held.abort();
}
