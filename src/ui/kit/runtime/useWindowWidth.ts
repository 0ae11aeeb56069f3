import { useSyncExternalStore } from 'react';
import { narrowWindow } from '../text/textSize';

let width = globalThis.innerWidth;

// Added before all subscribers, so that they read the new width.
globalThis.addEventListener?.('resize', () => {
  width = globalThis.innerWidth;
});

/** The window's inner width, cached: reading `innerWidth` for every widget at every redraw is too slow. */
export const windowWidth = () => width;

export const isNarrowWindow = () => width <= narrowWindow;

function subscribe(changed: () => void) {
  window.addEventListener('resize', changed);
  return () => window.removeEventListener('resize', changed);
}

/** Like `windowWidth`, but also renders the caller again when the width changes. */
export const useWindowWidth = () => useSyncExternalStore(subscribe, windowWidth);

export const useIsNarrowWindow = () => useWindowWidth() <= narrowWindow;
