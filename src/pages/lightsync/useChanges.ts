import { useLayoutEffect, useReducer } from 'react';
import type { Subject } from '#base/subject';

/** Draws the calling component again whenever `changes` tells of one. Returns how many there have been. */
export function useChanges(changes: Subject<void>): number {
  const [count, redraw] = useReducer((before: number) => before + 1, 0);
  useLayoutEffect(() => {
    changes.subscribe(redraw);
    return () => changes.unsubscribe(redraw);
  }, [changes]);
  return count;
}
