import { useLayoutEffect } from 'react';
import type { Subject } from '#base/subject';
import { useRedraw } from '#store/useRedraw';

/** Draws the calling component again whenever `changes` tells of one. */
export function useChanges(changes: Subject<void>): void {
  const redraw = useRedraw();
  useLayoutEffect(() => {
    changes.subscribe(redraw);
    return () => changes.unsubscribe(redraw);
  }, [changes]);
}
