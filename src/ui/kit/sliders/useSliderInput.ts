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
  /** Returns whether the press starts a drag. */
  onPress(point: BoxPoint, event: PointerEvent): boolean;
  onMove(point: BoxPoint): void;
  /** Also called if the system interrupts the drag: otherwise the slider would show an uncommitted value. */
  onRelease(point: BoxPoint): void;
  /** Called if the slider is unmounted during a drag: nothing may be committed any more. */
  onAbort?(): void;
  readonly keys: SliderKeys;
  /** Hides presses and releases from parent elements. */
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
      // Capture the pointer: the drag continues outside the box, and other elements aren't hovered or selected.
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
    // Give up the focus after a click: users then try the keys they have set, and arrow keys would move the slider.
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

/** Handles pointer and keys on a slider. Returns whether it is being dragged. */
export function useSliderInput(ref: WidgetRef, input: SliderInput): boolean {
  const [dragging, setDragging] = useState(false);
  const latest = useLatest(input);
  useSliderKeys(ref, { ...input.keys, disabled: input.keys.disabled || dragging });
  useEffect(() => {
    if (ref.current) return trackPointer(ref.current, () => latest.current, setDragging);
  }, []);
  return dragging;
}
