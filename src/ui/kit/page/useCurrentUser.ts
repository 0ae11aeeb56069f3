import { useEffect, useState } from 'react';
import { type AppStore, appStore } from '#store';

/** The signed-in user; a view sees a sign-in or sign-out one drawing late, since it draws again for it. */
export function useCurrentUser(): AppStore['currentUser'] {
  const [user, setUser] = useState<AppStore['currentUser']>();
  useEffect(() => setUser(appStore.currentUser), [appStore.currentUser]);
  return user;
}
