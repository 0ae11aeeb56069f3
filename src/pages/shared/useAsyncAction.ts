import { useRef } from 'react';
import { finishBeforeQuitting } from '#base/unfinishedWork';
import { useRerender } from '#store/useRerender';

/** Returns `[run, isRunning]`. `run` starts the action, but does nothing while an earlier call is still running. */
export function useAsyncAction<Values extends unknown[]>(action: (...values: Values) => unknown) {
  const isRunning = useRef(false);
  const rerender = useRerender();
  const run = async (...values: Values): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    rerender();
    try {
      await finishBeforeQuitting(action(...values));
    } finally {
      isRunning.current = false;
      rerender();
    }
  };
  return [run, isRunning.current] as const;
}
