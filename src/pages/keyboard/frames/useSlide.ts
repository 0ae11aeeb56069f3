import { useRef } from 'react';

export type Slide = 'forward' | 'back' | undefined;

/**
 * Which way the panel at `position` comes in: "forward" after a lower position, "back" after a higher one, nothing
 * on the first display. `isStill` keeps it in place, then and afterwards.
 */
export function useSlide(position: number, isStill = false): Slide {
  const shown = useRef<{ position: number; slide: Slide }>({ position, slide: undefined });
  const last = shown.current;
  if (last.position !== position) {
    shown.current = { position, slide: position > last.position ? 'forward' : 'back' };
  }
  if (isStill) shown.current.slide = undefined;
  return shown.current.slide;
}
