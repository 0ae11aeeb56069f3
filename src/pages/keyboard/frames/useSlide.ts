import { useRef } from 'react';

export type Slide = 'forward' | 'back' | undefined;

/**
 * Returns the direction in which the panel at `position` slides in, or undefined on the first display. `isStill`
 * cancels the slide for good: it doesn't start once `isStill` is false again.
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
