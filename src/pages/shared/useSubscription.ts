/*
 * Rerenders the calling component whenever `changes` tells of a change, until it unmounts or
 * passes another subject.
 */
import { useLayoutEffect } from 'react';
import type { Subject } from '#base/subject';
import { useRerender } from '#store/useRerender';

export function useSubscription(changes: Subject<void>): void {
  const rerender = useRerender();
  useLayoutEffect(() => {
    changes.subscribe(rerender);
    return () => changes.unsubscribe(rerender);
  }, [changes]);
}
