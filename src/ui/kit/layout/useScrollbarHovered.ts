/*
 * Tells whether the pointer is over an element's vertical scrollbar, by comparing each pointer
 * position with the strip at the element's right edge.
 */
import { type RefObject, useEffect, useState } from 'react';

/** In pixels. Reacting slightly before the pointer reaches the thin scrollbar makes it easier to hit. */
const margin = 2;

function isOnScrollbar(element: HTMLElement, { clientX, clientY }: PointerEvent): boolean {
  // Zero if nothing scrolls or if scrollbars float above the content. Borders at the sides count
  // as well.
  const scrollbar = element.offsetWidth - element.clientWidth;
  if (scrollbar <= 0) return false;
  const { top, right, bottom } = element.getBoundingClientRect();
  // With a right edge at 500 and a scrollbar of 8, x from 490 to 500 counts.
  return clientX >= right - scrollbar - margin && clientX <= right && clientY >= top && clientY <= bottom;
}

/**
 * The ref is read once, after mounting: the element must exist by then and stay the same.
 */
export function useScrollbarHovered(ref: RefObject<HTMLElement | null>): boolean {
  const [hovered, setHovered] = useState(false);
  useEffect(() => {
    const element = ref.current;
    if (!element) return;
    const move = (event: PointerEvent) => setHovered(isOnScrollbar(element, event));
    const leave = () => setHovered(false);
    element.addEventListener('pointermove', move);
    element.addEventListener('pointerleave', leave);
    return () => {
      element.removeEventListener('pointermove', move);
      element.removeEventListener('pointerleave', leave);
    };
  }, []);
  return hovered;
}
