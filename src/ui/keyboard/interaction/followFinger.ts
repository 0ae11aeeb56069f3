/**
 * Sends mouse events to the elements under a dragging finger, because browsers send them only for taps. Returns a
 * cleanup function.
 */
export function followFinger(picture: GlobalEventHandlers | null) {
  if (!picture) return undefined;
  let start: Touch | undefined;
  let under: Element | undefined;
  let buttons = 0;

  const send = (type: string, at: Element | undefined, finger: Touch, relatedTarget?: Element) => {
    const { clientX, clientY } = finger;
    const bubbles = !/enter|leave/.test(type);
    at?.dispatchEvent(new MouseEvent(type, { bubbles, buttons, clientX, clientY, relatedTarget }));
  };
  const goOnto = (next: Element | undefined, finger: Touch) => {
    if (next === under) return;
    for (const type of ['mouseout', 'mouseleave']) send(type, under, finger, next);
    for (const type of ['mouseover', 'mouseenter']) send(type, next, finger, under);
    under = next;
  };
  const elementAt = ({ clientX, clientY }: Touch) =>
    document.elementFromPoint(clientX, clientY) ?? document.body;
  const end = ({ changedTouches: [finger] }: TouchEvent) => {
    if (buttons === 0 || !finger) return;
    buttons = 0;
    send('mouseup', under, finger);
    goOnto(undefined, finger);
  };

  const listening = new AbortController();
  const options = { passive: false, signal: listening.signal };
  picture.addEventListener(
    'touchstart',
    ({ touches }) => (start = touches.length === 1 ? touches[0] : undefined),
    options,
  );
  picture.addEventListener(
    'touchmove',
    (event) => {
      const [finger] = event.touches;
      if (!start || !finger) return;
      // Keep the page from scrolling. With `touch-action` instead, the browser would ignore a tap right after the drag.
      event.preventDefault();
      if (buttons === 0) {
        goOnto(elementAt(start), start);
        buttons = 1;
        send('mousedown', under, start);
      }
      goOnto(elementAt(finger), finger);
      send('mousemove', under, finger);
    },
    options,
  );
  picture.addEventListener('touchend', end, options);
  picture.addEventListener('touchcancel', end, options);
  // Browsers send all pointer events of a finger to the element that it touched first. Release this capture: the light
  // editor needs the events of the other keys, too, to find keys that a fast drag skipped.
  picture.addEventListener(
    'pointerdown',
    ({ target, pointerId }) => (target as Element).releasePointerCapture(pointerId),
    options,
  );
  return () => listening.abort();
}
