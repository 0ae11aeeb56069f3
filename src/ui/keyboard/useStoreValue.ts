import { useSyncExternalStore } from 'react';
import { onEveryFrame } from '#store/frameTicker';

/** Follows one value of the store or of what is read with it: the caller renders again only when it changes. */
export const useStoreValue = <T extends string | number | boolean | undefined>(read: () => T): T =>
  useSyncExternalStore(onEveryFrame, read);
