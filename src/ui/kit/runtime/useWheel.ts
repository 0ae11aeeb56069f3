import { useEffect } from 'react';
import { useLatest } from './useLatest';
import type { ElementRef } from './widgetHooks';

/**
 * Handles the mouse wheel over an element; the handler returns false to let the page scroll. React's own wheel
 * listeners are passive, so they can't prevent scrolling.
 */
export function useWheel(ref: ElementRef, onWheel: (event: WheelEvent) => unknown): void {
  const latest = useLatest(onWheel);
  useEffect(() => {
    const element = ref.current;
    const turn = (event: WheelEvent) => latest.current(event) !== false && event.preventDefault();
    element?.addEventListener('wheel', turn, { passive: false });
    return () => element?.removeEventListener('wheel', turn);
  }, [ref]);
}
