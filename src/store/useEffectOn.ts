import { useEffect } from 'react';
import { requestRerender } from './frameTicker';

/**
 * Runs the action after the first render, and after each render in which `value` has changed. If the action returns a
 * function, that function is called before the next run and on unmount.
 */
export function useEffectOn<T>(value: T, action: (value: T) => unknown): void {
  useEffect(() => {
    const end = action(value);
    // Redraw now: actions often change the store, and follow-up actions could otherwise start up to a second late.
    requestRerender();
    return typeof end === 'function' ? () => end() : undefined;
  }, [value]);
}
