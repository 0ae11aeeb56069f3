import { useLayoutEffect } from 'react';
import type { Subject } from '#base/subject';
import { useRerender } from '#store/useRerender';

/** Draws the calling component again whenever `changes` tells of one. */
export function useSubscription(changes: Subject<void>): void {
  const rerender = useRerender();
  useLayoutEffect(() => {
    changes.subscribe(rerender);
    return () => changes.unsubscribe(rerender);
  }, [changes]);
}
