const keyEvents = ['keydown', 'keyup'] as const;

/**
 * Moving the focus, reloading, changing tabs and the like. Enter and space press the focused control whatever is held
 * with them.
 */
function isForBrowser({ key, ctrlKey, metaKey, altKey }: KeyboardEvent): boolean {
  if (/^(Tab|F\d+|Browser\w+)$/.test(key)) return true;
  return (ctrlKey || metaKey || altKey) && key !== 'Enter' && key !== ' ';
}

/** The lock's own controls are worked by keys too. */
const isForLock = ({ target }: KeyboardEvent) =>
  target instanceof Element && target.closest('.screen-lock') !== null;

/**
 * What is typed into a box has yet to be taken over, and a quick user types the next value while the last one is being
 * written: its first digits must not get lost. Only a form could be sent twice.
 */
const isForBox = ({ key, target }: KeyboardEvent) =>
  (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) &&
  !(key === 'Enter' && target.form);

function holdKey(event: KeyboardEvent): void {
  if (isForBox(event)) return;
  if (!isForBrowser(event) && !isForLock(event)) event.preventDefault();
  event.stopImmediatePropagation();
}

/** Keeps the keys from the page, but not from the browser, until the returned function is called. */
export function holdKeys(): () => void {
  const held = new AbortController();
  const options = { capture: true, signal: held.signal };
  for (const name of keyEvents) window.addEventListener(name, holdKey, options);
  return () => held.abort();
}
