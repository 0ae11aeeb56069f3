import { type RefObject, useRef } from 'react';

/** The value of the last redraw, for listeners and timers that are set up only once. */
export function useLatest<T>(value: T): RefObject<T> {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
