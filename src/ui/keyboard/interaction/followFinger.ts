/**
 * Keys take strokes from mouse events, and browsers send none while a finger drags: those come from here. A tap needs
 * no help. Answers the function that ends it.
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
      // Else the page scrolls. With `touch-action` the browser would swallow a tap right after the stroke.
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
  // Else the keys after the first would hear nothing of the pointer, by which the light editor finds skipped ones.
  picture.addEventListener(
    'pointerdown',
    ({ target, pointerId }) => (target as Element).releasePointerCapture(pointerId),
    options,
  );
  return () => listening.abort();
}
