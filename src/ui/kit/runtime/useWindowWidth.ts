import { useSyncExternalStore } from 'react';
import { narrowWindow } from '../text/textSize';

let width = globalThis.innerWidth;

// Added before any subscriber, so that each of them finds the new width.
globalThis.addEventListener?.('resize', () => {
  width = globalThis.innerWidth;
});

/** The window's inner width without asking the window, which is too slow for every widget at every redraw. */
export const windowWidth = () => width;

export const isNarrowWindow = () => width <= narrowWindow;

function subscribe(changed: () => void) {
  window.addEventListener('resize', changed);
  return () => window.removeEventListener('resize', changed);
}

/** The window's inner width; a change redraws the caller. */
export const useWindowWidth = () => useSyncExternalStore(subscribe, windowWidth);

export const useIsNarrowWindow = () => useWindowWidth() <= narrowWindow;
