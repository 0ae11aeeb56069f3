// The rules of the waiting game, in pixels and seconds. Heights count upward from the ground.

export const TRACK_WIDTH = 642;
export const runnerBox = { left: 56, width: 26 };
export const KEYCAP = { width: 24, height: 18 };

const GRAVITY = 2200;
const JUMP_SPEED = 620;
const speeds = { first: 280, last: 560, gainPerPixel: 0.02 };
/** Maximum time of one step, in seconds: after the page was in the background, the runner mustn't jump ahead. */
const LONGEST_STEP = 0.05;

/** A stack of keycaps. */
export interface Hurdle {
  /** Distance from the start of the run. */
  readonly at: number;
  readonly count: number;
}

export interface Run {
  readonly phase: 'waiting' | 'running' | 'over';
  readonly distance: number;
  readonly height: number;
  readonly rise: number;
  readonly hurdles: readonly Hurdle[];
}

export const newRun: Run = {
  phase: 'waiting',
  distance: 0,
  height: 0,
  rise: 0,
  hurdles: [{ at: 520, count: 1 }],
};

/** Starts a run. During a run, jumps if the runner is on the ground. */
export function press(run: Run): Run {
  if (run.phase !== 'running') return { ...newRun, phase: 'running', rise: JUMP_SPEED };
  return run.height === 0 ? { ...run, rise: JUMP_SPEED } : run;
}

export function advance(run: Run, elapsed: number, random = Math.random): Run {
  if (run.phase !== 'running') return run;
  const seconds = Math.min(elapsed, LONGEST_STEP);
  const speed = Math.min(speeds.last, speeds.first + run.distance * speeds.gainPerPixel);
  const distance = run.distance + speed * seconds;
  const height = Math.max(0, run.height + (run.rise - (GRAVITY * seconds) / 2) * seconds);
  const rise = height > 0 ? run.rise - GRAVITY * seconds : 0;

  const hurdles = run.hurdles.filter(({ at }) => at + KEYCAP.width > distance);
  const last = hurdles.at(-1)?.at ?? distance;
  if (last < distance + TRACK_WIDTH) {
    // At least a second after the last hurdle, which leaves time to land, and outside the visible track.
    const at = Math.max(last + speed * (1 + random()), distance + TRACK_WIDTH);
    hurdles.push({ at, count: random() < 0.6 ? 1 : 2 });
  }

  const left = distance + runnerBox.left;
  const isHit = hurdles.some(
    ({ at, count }) =>
      at < left + runnerBox.width && at + KEYCAP.width > left && height < count * KEYCAP.height,
  );
  return { phase: isHit ? 'over' : 'running', distance, height, rise, hurdles };
}
