import { type RefObject, useRef } from 'react';

/** Returns a ref to the latest value, for listeners and timers that are set up only once. */
export function useLatest<T>(value: T): RefObject<T> {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
