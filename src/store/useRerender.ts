import { useReducer } from 'react';

/** Returns a function that draws the calling component again, for a change that can't wait for the next frame. */
export const useRerender = (): (() => void) => useReducer((count: number) => count + 1, 0)[1];
