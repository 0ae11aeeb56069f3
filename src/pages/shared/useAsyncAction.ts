import { useRef } from 'react';
import { useRerender } from '#store/useRerender';

/** The action as one that does nothing while it still runs, and whether it does. A failure ends it like a success. */
export function useAsyncAction<Values extends unknown[]>(action: (...values: Values) => unknown) {
  const isRunning = useRef(false);
  const rerender = useRerender();
  const run = async (...values: Values): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    rerender();
    try {
      await action(...values);
    } finally {
      isRunning.current = false;
      rerender();
    }
  };
  return [run, isRunning.current] as const;
}
