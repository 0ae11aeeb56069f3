import { type MouseEvent, type PointerEvent, useEffect, useRef, useState } from 'react';
import { clamp } from '#base/numbers';

interface Point {
  readonly x: number;
  readonly y: number;
}

/** Size of the ball together with its speech bubble, in pixels. */
export const floatSize = { width: 116, height: 160 };
/** During a drag, the pointer is at this point of the box around ball and bubble. */
const grip: Point = { x: 58, y: 100 };
/** Initial distance from the bubble's top to the window's bottom. Leaves the factory reset button uncovered. */
const START_DISTANCE = 200;
/** Maximum pointer movement of a click, in pixels. Anything more is a drag. */
const CLICK_TOLERANCE = 15;

const inWindow = (x: number, y: number): Point => ({
  x: clamp(x, 0, innerWidth - floatSize.width),
  y: clamp(y, 0, innerHeight - floatSize.height),
});

/** Returns the ball's position, which follows drags and the window's size, and the handlers of its button. */
export function useBallPlace(onClick: () => void) {
  const [place, setPlace] = useState(() => inWindow(innerWidth - 150, innerHeight - START_DISTANCE));
  /** Minimum distance from the window's bottom. Only dragging the ball further down reduces it. */
  const distance = useRef(START_DISTANCE);
  const press = useRef({ x: 0, y: 0, hasMoved: false });

  useEffect(() => {
    let [width, height] = [innerWidth, innerHeight];
    const follow = () => {
      // A minimised window may have no size at all.
      if (!innerWidth || !innerHeight) return;
      const [scaleX, scaleY] = [innerWidth / (width || innerWidth), innerHeight / (height || innerHeight)];
      [width, height] = [innerWidth, innerHeight];
      setPlace(({ x, y }) => inWindow(x * scaleX, y * scaleY));
    };
    addEventListener('resize', follow);
    return () => removeEventListener('resize', follow);
  }, []);

  const handlers = {
    onPointerDown({ button, currentTarget, pointerId, clientX, clientY }: PointerEvent) {
      if (button !== 0) return;
      currentTarget.setPointerCapture(pointerId);
      press.current = { x: clientX, y: clientY, hasMoved: false };
    },
    onPointerMove({ currentTarget, pointerId, clientX, clientY }: PointerEvent) {
      if (!currentTarget.hasPointerCapture(pointerId)) return;
      const start = press.current;
      start.hasMoved ||= Math.max(Math.abs(clientX - start.x), Math.abs(clientY - start.y)) > CLICK_TOLERANCE;
      if (!start.hasMoved) return;
      const dragged = inWindow(clientX - grip.x, clientY - grip.y);
      distance.current = Math.min(START_DISTANCE, innerHeight - dragged.y);
      setPlace(dragged);
    },
    // `detail` is 0 for clicks made with the keyboard.
    onClick: ({ detail }: MouseEvent) => (detail === 0 || !press.current.hasMoved) && onClick(),
  };
  // Limit only the returned position: `place` stays proportional, for when the window grows again.
  const lowest = Math.max(0, innerHeight - distance.current);
  return { place: { x: place.x, y: Math.min(place.y, lowest) }, handlers };
}
