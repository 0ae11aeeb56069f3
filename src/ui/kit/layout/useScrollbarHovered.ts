import { type RefObject, useEffect, useState } from 'react';

/** A thin scrollbar is easier to catch when it answers a little before the pointer reaches it. */
const margin = 2;

function isOnScrollbar(element: HTMLElement, { clientX, clientY }: PointerEvent): boolean {
  const scrollbar = element.offsetWidth - element.clientWidth;
  if (scrollbar <= 0) return false;
  const { top, right, bottom } = element.getBoundingClientRect();
  return clientX >= right - scrollbar - margin && clientX <= right && clientY >= top && clientY <= bottom;
}

/** True while the pointer is over the element's vertical scrollbar. */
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
