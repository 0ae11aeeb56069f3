import { useReducer } from 'react';

/** Returns a function that renders the calling component again at once, without waiting for `useFrameRateRerender`. */
export const useRerender = (): (() => void) => useReducer((count: number) => count + 1, 0)[1];
