import { useSyncExternalStore } from 'react';
import { narrowWindow } from '../text/textSize';

function subscribe(changed: () => void) {
  window.addEventListener('resize', changed);
  return () => window.removeEventListener('resize', changed);
}

/** The window's inner width; a change redraws the caller. */
export const useWindowWidth = () => useSyncExternalStore(subscribe, () => window.innerWidth);

export const useIsNarrowWindow = () => useWindowWidth() <= narrowWindow;
