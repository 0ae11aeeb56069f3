import { useEffect } from 'react';
import { useLatest } from '#ui/kit/runtime/useLatest';
import type { ElementRef } from '#ui/kit/runtime/widgetHooks';

/** Takes the wheel over an element. React's own wheel listeners are passive, and can't keep the page from scrolling. */
export function useWheel(ref: ElementRef, onWheel: (event: WheelEvent) => void): void {
  const latest = useLatest(onWheel);
  useEffect(() => {
    const element = ref.current;
    const turn = (event: WheelEvent) => {
      event.preventDefault();
      latest.current(event);
    };
    element?.addEventListener('wheel', turn, { passive: false });
    return () => element?.removeEventListener('wheel', turn);
  }, [ref]);
}
