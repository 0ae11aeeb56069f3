import { useState } from 'react';

/** Tracks the rows with a running action, so that only their buttons are disabled. */
export function useBusyRows() {
  const [busy, setBusy] = useState<readonly string[]>([]);
  return {
    isBusy: (id: string) => busy.includes(id),
    run(id: string, action: (id: string) => Promise<void>): void {
      setBusy((ids) => [...ids, id]);
      void action(id).finally(() => setBusy((ids) => ids.filter((other) => other !== id)));
    },
  };
}
