import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react';
import { LightSyncSession } from './engine/lightSyncSession';

const LightSyncContext = createContext<LightSyncSession | undefined>(undefined);

export function LightSyncProvider({ children }: { children: ReactNode }) {
  const [session] = useState(() => new LightSyncSession());
  useLayoutEffect(() => {
    session.open();
    return () => session.close();
  }, []);
  return <LightSyncContext value={session}>{children}</LightSyncContext>;
}

export function useLightSync(): LightSyncSession {
  const session = use(LightSyncContext);
  if (!session) throw new Error('useLightSync 必须在 LightSyncProvider 内部使用');
  return session;
}
