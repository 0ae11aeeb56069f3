const keyEvents = ['keydown', 'keyup'] as const;

/** Reloading, changing tabs and the like. Enter and space press the focused control whatever is held with them. */
function isForBrowser({ key, ctrlKey, metaKey, altKey }: KeyboardEvent): boolean {
  if (/^(F\d+|Browser\w+)$/.test(key)) return true;
  return (ctrlKey || metaKey || altKey) && key !== 'Enter' && key !== ' ';
}

/** The lock's own controls are worked by keys too. */
const isForLock = ({ target }: KeyboardEvent) =>
  target instanceof Element && target.closest('.screen-lock') !== null;

function holdKey(event: KeyboardEvent): void {
  if (!isForBrowser(event) && !isForLock(event)) event.preventDefault();
  event.stopImmediatePropagation();
}

/** Some shortcuts, such as pasting, would change the focused field. */
const holdEdit = (event: InputEvent) => event.preventDefault();

/** Keeps the keys from the page, but not from the browser, until the returned function is called. */
export function holdKeys(): () => void {
  const held = new AbortController();
  const options = { capture: true, signal: held.signal };
  for (const name of keyEvents) window.addEventListener(name, holdKey, options);
  window.addEventListener('beforeinput', holdEdit, options);
  return () => held.abort();
}
