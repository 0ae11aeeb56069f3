import { useState } from 'react';

/** Keeps a row's actions off while one of them runs. The other rows stay usable. */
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
