import { useEffect, useRef } from 'react';

/** Whether the pointer draws a stroke over the keys. It ends with the button, wherever that is let go. */
export function useStroke(onEnd?: () => void) {
  const isDrawing = useRef(false);
  const latest = useRef(onEnd);
  latest.current = onEnd;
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
