import { useReducer } from 'react';

/** Returns a function that makes the calling component render again, for changes that React doesn't notice. */
export const useRerender = (): (() => void) => useReducer((count: number) => count + 1, 0)[1];
