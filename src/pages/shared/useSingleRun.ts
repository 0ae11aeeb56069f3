import { useRef } from 'react';
import { useRedraw } from '#store/useRedraw';

/** The action as one that does nothing while it still runs, and whether it does. A failure ends it like a success. */
export function useSingleRun<Values extends unknown[]>(action: (...values: Values) => unknown) {
  const isRunning = useRef(false);
  const redraw = useRedraw();
  const run = async (...values: Values): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    redraw();
    try {
      await action(...values);
    } finally {
      isRunning.current = false;
      redraw();
    }
  };
  return [run, isRunning.current] as const;
}
