import { useEffect, useRef } from 'react';
import { useLatest } from '#ui/kit/runtime/useLatest';

/**
 * Returns a ref for whether the user drags over the keys. Set it to true when the drag starts; releasing the mouse
 * button anywhere sets it to false and calls `onEnd`.
 */
export function useStroke(onEnd?: () => void) {
  const isDrawing = useRef(false);
  const latest = useLatest(onEnd);
  useEffect(() => {
    const end = () => {
      isDrawing.current = false;
      latest.current?.();
    };
    document.addEventListener('mouseup', end);
    return () => document.removeEventListener('mouseup', end);
  }, []);
  return isDrawing;
}
