import { useEffect, useState } from 'react';
import { type AppStore, appStore } from '#store';

/** Returns the signed-in user. After a sign-in or sign-out, the next render still gets the old value. */
export function useCurrentUser(): AppStore['currentUser'] {
  const [user, setUser] = useState<AppStore['currentUser']>();
  useEffect(() => setUser(appStore.currentUser), [appStore.currentUser]);
  return user;
}
