import { useState } from 'react';
import { finishBeforeQuitting } from '#base/unfinishedWork';

/** Tracks the rows with a running action, so that only their buttons are disabled. */
export function useBusyRows() {
  const [busy, setBusy] = useState<readonly string[]>([]);
  return {
    isBusy: (id: string) => busy.includes(id),
    run(id: string, action: (id: string) => Promise<void>): void {
      setBusy((ids) => [...ids, id]);
      void finishBeforeQuitting(action(id)).finally(() =>
        setBusy((ids) => ids.filter((other) => other !== id)),
      );
    },
  };
}
