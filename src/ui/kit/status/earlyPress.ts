/**
 * Set on the root element during a press that began before the window was locked: the lock lets only this press
 * through. `:active` wouldn't do: on touch screens it starts too late, and may last too long.
 */
const mark = 'data-early-press';

/** Milliseconds to wait for the click, which touch screens send shortly after the release, or not at all. */
const clickDelay = 300;

let ending: ReturnType<typeof setTimeout> | undefined;

const end = () => document.documentElement.removeAttribute(mark);

function begin(press: PointerEvent): void {
  clearTimeout(ending);
  const page = document.documentElement;
  const isLocked = document.querySelector('.screen-lock') !== null;
  // Block a second finger: otherwise it would get through the lock together with the first one.
  if (isLocked && page.hasAttribute(mark)) {
    press.preventDefault();
    press.stopImmediatePropagation();
  }
  // Set the mark only for the primary button: the browser's menu may swallow the release of other buttons.
  page.toggleAttribute(mark, !isLocked && press.button === 0);
}

function release(): void {
  clearTimeout(ending);
  ending = setTimeout(end, clickDelay);
}

// Registered at start-up and in the capture phase, so that these listeners run before all others.
globalThis.addEventListener?.('pointerdown', begin, true);
globalThis.addEventListener?.('pointerup', release, true);
globalThis.addEventListener?.('pointercancel', end, true);
globalThis.addEventListener?.('click', end, true);
