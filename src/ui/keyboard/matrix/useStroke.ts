import { useEffect, useRef } from 'react';
import { useLatest } from '#ui/kit/runtime/useLatest';

/** Whether the pointer draws a stroke over the keys. It ends with the button, wherever that is let go. */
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
