import { useEffect } from 'react';
import { requestRerender } from './frameTicker';

/**
 * Runs the action with the first redraw and with each one that finds the value changed: the store tells nobody
 * when it changes. A function that the action answers ends it.
 */
export function useEffectOn<T>(value: T, action: (value: T) => unknown): void {
  useEffect(() => {
    const end = action(value);
    // Often it changes the store, and each step of what follows from one event would else wait for a second at rest.
    requestRerender();
    return typeof end === 'function' ? () => end() : undefined;
  }, [value]);
}
