import { flushSync } from 'react-dom';

const FRAME = 1000 / 60;
/** A second with the wait for the display. */
const REST = 1000 - FRAME;
/** Milliseconds by which a frame may come early and still count, else a 60 Hz display would skip some. */
const EARLY = 2;

/** Called in every frame that is drawn; `isFull` when the views that follow slowly are drawn too. */
type Tick = (isFull: boolean) => void;

/** With each, whether it needs the next frame as soon as the display has one. */
const ticks = new Map<Tick, () => boolean>();
let frame: number | undefined;
let pause: ReturnType<typeof setTimeout> | undefined;
let last = Number.NEGATIVE_INFINITY;
let lastFull = Number.NEGATIVE_INFINITY;

function askForFrame(): void {
  clearTimeout(pause);
  pause = undefined;
  frame ??= requestAnimationFrame(onFrame);
}

/** A page at rest waits on a timer: each frame that it asks for wakes the browser's whole drawing. */
function askForNext(): void {
  if ([...ticks.values()].some((isHurried) => isHurried())) askForFrame();
  else if (ticks.size > 0 && frame === undefined) pause ??= setTimeout(askForFrame, REST);
}

function onFrame(now: number): void {
  frame = undefined;
  // Displays may be faster than any view needs.
  if (now - last < FRAME - EARLY) {
    askForFrame();
    return;
  }
  last = now;
  const isFull = now - lastFull >= REST - EARLY;
  if (isFull) lastFull = now;
  try {
    // All views render together and before this frame is painted, not one by one in the frames after it.
    flushSync(() => {
      for (const tick of [...ticks.keys()]) tick(isFull);
    });
  } finally {
    askForNext();
  }
}

/**
 * One frame request serves every view of the page. While none is hurried, there is a frame each second. Answers the
 * function that ends the calls.
 */
export function onEveryFrame(tick: Tick, isHurried: () => boolean = () => false): () => void {
  ticks.set(tick, isHurried);
  askForNext();
  return () => {
    ticks.delete(tick);
    if (ticks.size > 0) return;
    clearTimeout(pause);
    if (frame !== undefined) cancelAnimationFrame(frame);
    pause = frame = undefined;
  };
}

/** Draws all views in the next frame, however long they would have rested. */
export function requestRerender(): void {
  lastFull = Number.NEGATIVE_INFINITY;
  if (ticks.size > 0) askForFrame();
}
