import { flushSync } from 'react-dom';

const FRAME = 1000 / 60;
/** Pause after a slow redraw, in milliseconds. With the wait for the next frame, redraws are a full second apart. */
const SLOW_REDRAW_DELAY = 1000 - FRAME;
/** Tolerance in milliseconds: without it, frames that arrive slightly early on a 60 Hz display would be skipped. */
const FRAME_TOLERANCE = 2;

/** Called in each frame that is drawn. `isFull`: also redraw views that only need one redraw per second. */
type Tick = (isFull: boolean) => void;

/** The callbacks, each with its `isHurried`: whether the callback needs the very next frame. */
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

/** Requests the next frame. Waits on a timer if nothing is urgent: each animation frame makes the browser render. */
function askForNext(): void {
  if ([...ticks.values()].some((isHurried) => isHurried())) askForFrame();
  else if (ticks.size > 0 && frame === undefined) pause ??= setTimeout(askForFrame, SLOW_REDRAW_DELAY);
}

function onFrame(now: number): void {
  frame = undefined;
  // Skip the surplus frames of displays that are faster than 60 Hz.
  if (now - last < FRAME - FRAME_TOLERANCE) {
    askForFrame();
    return;
  }
  last = now;
  const isFull = now - lastFull >= SLOW_REDRAW_DELAY - FRAME_TOLERANCE;
  if (isFull) lastFull = now;
  try {
    // Render the views before this frame is painted. By default, React renders them afterwards, so a frame later.
    flushSync(() => {
      for (const tick of [...ticks.keys()]) tick(isFull);
    });
  } finally {
    askForNext();
  }
}

/**
 * Calls `tick` on up to 60 animation frames per second, or once a second while no callback is hurried. All callbacks
 * share one frame request. Returns a function that ends the calls.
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

/** Redraws all views in the next frame, including those that would otherwise wait for up to a second. */
export function requestRerender(): void {
  lastFull = Number.NEGATIVE_INFINITY;
  if (ticks.size > 0) askForFrame();
}
