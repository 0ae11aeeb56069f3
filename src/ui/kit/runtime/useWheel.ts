import { useEffect } from 'react';
import { useLatest } from './useLatest';
import type { ElementRef } from './widgetHooks';

/**
 * Takes the wheel over an element; the action answers false for a turn that it leaves to the page. React's own wheel
 * listeners are passive, and can't keep the page from scrolling.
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
