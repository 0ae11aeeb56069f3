import { flushSync } from 'react-dom';

type Tick = (now: number) => void;

const ticks = new Set<Tick>();
let frame: number | undefined;

function onFrame(now: number) {
  frame = requestAnimationFrame(onFrame);
  // All views render together and before this frame is painted, not one by one in the frames after it.
  flushSync(() => {
    for (const tick of [...ticks]) tick(now);
  });
}

/** One frame request serves every view of the page. Answers the function that ends the calls. */
export function onEveryFrame(tick: Tick): () => void {
  ticks.add(tick);
  frame ??= requestAnimationFrame(onFrame);
  return () => {
    ticks.delete(tick);
    if (ticks.size > 0 || frame === undefined) return;
    cancelAnimationFrame(frame);
    frame = undefined;
  };
}
