import { createContext, type ReactNode, use, useLayoutEffect, useMemo, useState } from 'react';
import { getCurrentStrings } from '#i18n/text';
import { LightSyncSession } from './engine/lightSyncSession';
import { useChanges } from './useChanges';

const LightSyncContext = createContext<{ session: LightSyncSession } | undefined>(undefined);

/** Runs light sync for as long as it is drawn. */
export function LightSyncProvider({ children }: { children: ReactNode }) {
  const [session] = useState(() => new LightSyncSession());
  const changeCount = useChanges(session.changes);
  useLayoutEffect(() => {
    session.open();
    return () => session.close();
  }, []);
  // The views are drawn again for a change or another language only: the page's time belongs to the colours.
  const value = useMemo(() => ({ session }), [changeCount, getCurrentStrings()]);
  return <LightSyncContext value={value}>{children}</LightSyncContext>;
}

export function useLightSync(): LightSyncSession {
  const context = use(LightSyncContext);
  if (!context) throw new Error('useLightSync 必须在 LightSyncProvider 内部使用');
  return context.session;
}
