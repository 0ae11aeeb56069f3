import { useEffect, useReducer } from 'react';
import { appStore } from '../../store';

/** Counts the seconds for which the pointer rests; the page redraws less often then. */
export function useMouseIdleCounter(): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    let timer: ReturnType<typeof setInterval>;
    const restart = () => {
      const wasResting = appStore.mouseIdleDuration > 0;
      appStore.mouseIdleDuration = 0;
      clearInterval(timer);
      timer = setInterval(() => {
        appStore.mouseIdleDuration += 1;
      }, 1000);
      // The next redraw of a resting page may be a second away, too late for whoever moves to a button.
      if (wasResting) redraw();
    };
    restart();
    document.addEventListener('pointermove', restart);
    return () => {
      clearInterval(timer);
      document.removeEventListener('pointermove', restart);
    };
  }, []);
}
