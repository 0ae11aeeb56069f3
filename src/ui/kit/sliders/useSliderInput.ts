import { useEffect, useState } from 'react';
import { clamp } from '#base/numbers';
import { releaseClickedFocus } from '../focus/releaseFocus';
import { useLatest } from '../runtime/useLatest';
import type { WidgetRef } from '../runtime/widgetHooks';
import { type SliderKeys, useSliderKeys } from './useSliderKeys';

/** A point in the slider's box, 0 to 1 from its top left corner. */
interface BoxPoint {
  readonly x: number;
  readonly y: number;
}

interface SliderInput {
  /** Answers whether the press starts a drag. */
  onPress(point: BoxPoint, event: PointerEvent): boolean;
  onMove(point: BoxPoint): void;
  /** Also when the system breaks the drag off: else the slider would show a value that was never committed. */
  onRelease(point: BoxPoint): void;
  /** The slider goes away in the middle of a drag: nothing may be committed any more. */
  onAbort?(): void;
  readonly keys: SliderKeys;
  /** Enclosing elements see nothing of the press and the release. */
  readonly contained?: boolean;
}

function trackPointer(
  element: HTMLElement,
  input: () => SliderInput,
  setDragging: (dragging: boolean) => void,
) {
  let drag: { readonly pointer: number; readonly box: DOMRect; point: BoxPoint } | undefined;

  const pointIn = ({ x, y, width, height }: DOMRect, { clientX, clientY }: PointerEvent): BoxPoint => ({
    x: clamp((clientX - x) / width, 0, 1),
    y: clamp((clientY - y) / height, 0, 1),
  });
  const contain = (event: Event) => {
    if (input().contained) event.stopPropagation();
  };
  const release = (point: BoxPoint) => {
    drag = undefined;
    setDragging(false);
    input().onRelease(point);
  };

  const listeners: { [Name in keyof HTMLElementEventMap]?: (event: HTMLElementEventMap[Name]) => void } = {
    pointerdown(event) {
      contain(event);
      if (event.button !== 0 || drag) return;
      const box = element.getBoundingClientRect();
      const point = pointIn(box, event);
      if (!input().onPress(point, event)) return;
      // Captured, the pointer drags on outside the box and hovers and selects nothing on its way.
      element.setPointerCapture(event.pointerId);
      drag = { pointer: event.pointerId, box, point };
      setDragging(true);
    },
    pointermove(event) {
      if (drag?.pointer !== event.pointerId) return;
      drag.point = pointIn(drag.box, event);
      input().onMove(drag.point);
    },
    pointerup(event) {
      contain(event);
      if (drag?.pointer === event.pointerId) release(pointIn(drag.box, event));
    },
    lostpointercapture({ pointerId }) {
      if (drag?.pointer === pointerId) release(drag.point);
    },
    mousedown: contain,
    mouseup: contain,
    // Only the Tab key brings the keyboard here: after a drag the user tries the very keys that were set, and the
    // arrows among them must not move the slider.
    focus: () => releaseClickedFocus(element),
  };

  for (const [name, listener] of Object.entries(listeners)) {
    element.addEventListener(name, listener as EventListener);
  }
  return () => {
    for (const [name, listener] of Object.entries(listeners)) {
      element.removeEventListener(name, listener as EventListener);
    }
    if (drag) input().onAbort?.();
    drag = undefined;
  };
}

/** Follows presses, drags and arrow keys on a slider; answers whether it is being dragged. */
export function useSliderInput(ref: WidgetRef, input: SliderInput): boolean {
  const [dragging, setDragging] = useState(false);
  const latest = useLatest(input);
  useSliderKeys(ref, { ...input.keys, disabled: input.keys.disabled || dragging });
  useEffect(() => {
    if (ref.current) return trackPointer(ref.current, () => latest.current, setDragging);
  }, []);
  return dragging;
}
