import { useSyncExternalStore } from 'react';
import { onEveryFrame } from '#store/frameTicker';

/** Reads a value from the store at every redraw. The component renders again only when the value has changed. */
export const useStoreValue = <T extends string | number | boolean | undefined>(read: () => T): T =>
  useSyncExternalStore(onEveryFrame, read);
