/**
 * Marks the root element while a press lasts that began before the window was locked: locks let that through, and no
 * other. `:active` comes too late for a finger, and may outlast it.
 */
const mark = 'data-early-press';

/** Milliseconds; a finger's click comes a moment after its release, or not at all. */
const clickDelay = 300;

let ending: ReturnType<typeof setTimeout> | undefined;

const end = () => document.documentElement.removeAttribute(mark);

function begin(press: PointerEvent): void {
  clearTimeout(ending);
  const page = document.documentElement;
  const isLocked = document.querySelector('.screen-lock') !== null;
  // A second finger would get through beside the first.
  if (isLocked && page.hasAttribute(mark)) {
    press.preventDefault();
    press.stopImmediatePropagation();
  }
  // The release of another button may go to the browser's menu.
  page.toggleAttribute(mark, !isLocked && press.button === 0);
}

function release(): void {
  clearTimeout(ending);
  ending = setTimeout(end, clickDelay);
}

// Before any lock shows, and ahead of all other listeners.
globalThis.addEventListener?.('pointerdown', begin, true);
globalThis.addEventListener?.('pointerup', release, true);
globalThis.addEventListener?.('pointercancel', end, true);
globalThis.addEventListener?.('click', end, true);
