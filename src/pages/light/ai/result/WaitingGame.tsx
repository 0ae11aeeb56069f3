/*
 * Draws the waiting game and feeds it input and time, while `runner` holds the rules. Key presses
 * and pointer presses go through `press`, and animation frames through `advance`; both turn the
 * last run into the next one, which is the only state. The frame loop exists only while the phase
 * is `running`.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import styles from './result.module.css';
import { advance, type Hurdle, KEYCAP, newRun, press, type Run, runnerBox, TRACK_WIDTH } from './runner';

const HEIGHT = 160;
/**
 * SVG coordinates grow downward but the run's heights grow upward, so heights are subtracted from
 * this.
 */
const GROUND = 144;
const PIXELS_PER_POINT = 20;
const STRIDE = 36;

/** Whether the element needs Space or the arrow keys itself. */
const takesKeys = (target: EventTarget | null) =>
  target instanceof Element && target.matches('input, textarea, select, button:not([aria-disabled])');

function Runner({ height, distance, phase }: Run) {
  // The legs swap every 36 pixels: at distance 10 the step is -3, at 40 it is 3. It is 0 in the
  // air and outside a run.
  const step = phase === 'running' && height === 0 ? (Math.floor(distance / STRIDE) % 2) * 6 - 3 : 0;
  return (
    <g transform={`translate(${runnerBox.left} ${GROUND - height})`}>
      <path className={styles.spikes} d="M-6-19l1-9l6 4l3-9l5 5l2-10l5 6z" />
      <path className={styles.legs} d={`M7-10l${step} 8M18-10l${-step} 8`} />
      <path
        className={styles.runner}
        d="M-16-22q12 4 20-3q8-3 9-10q1-10 12-10q12 0 12 9q0 7-10 7q2 21-14 21q-21 0-29-14z"
      />
      <path className={styles.eye} d={phase === 'over' ? 'M24-40l4 4m0-4l-4 4' : 'M26-39v2'} />
    </g>
  );
}

/**
 * Gives the top edge of each keycap, from the ground up: a stack of two has them at 126 and 108.
 */
const Keycaps = ({ at, count }: Hurdle) =>
  Array.from({ length: count }, (_, index) => GROUND - (index + 1) * KEYCAP.height).map((y) => (
    <g key={y} transform={`translate(${at} ${y})`} className={styles.keycap}>
      <rect {...KEYCAP} rx={4} />
      <rect x={4} y={2} width={KEYCAP.width - 8} height={KEYCAP.height - 8} rx={2} />
    </g>
  ));

/** A dinosaur jumps over keycaps. The game uses no processor time until the user starts a run. */
export const WaitingGame = memo(() => {
  const field = useRef<HTMLDivElement>(null);
  const [run, setRun] = useState(newRun);

  useEffect(() => {
    const jump = (event: KeyboardEvent) => {
      if ((event.key !== ' ' && event.key !== 'ArrowUp') || takesKeys(event.target)) return;
      // Otherwise these keys would also scroll the page.
      event.preventDefault();
      // Ignore keyboard auto-repeat after a crash: a key that is still held must not start the next run.
      setRun((last) => (event.repeat && last.phase !== 'running' ? last : press(last)));
    };
    // Takes the focus from a text field, for example, where `takesKeys` would leave Space to the
    // typing.
    field.current?.focus({ preventScroll: true });
    addEventListener('keydown', jump);
    return () => removeEventListener('keydown', jump);
  }, []);

  useEffect(() => {
    if (run.phase !== 'running') return;
    // The first frame has no predecessor and counts as zero seconds, so the run moves from the
    // second frame on.
    let before: number | undefined;
    let request = requestAnimationFrame(function step(now) {
      const seconds = (now - (before ?? now)) / 1000;
      before = now;
      if (seconds > 0) setRun((last) => advance(last, seconds));
      request = requestAnimationFrame(step);
    });
    // `request` is replaced in each frame, so this cancels the pending one. Depending on the phase
    // alone keeps the loop from restarting with each step.
    return () => cancelAnimationFrame(request);
  }, [run.phase]);

  // Hurdles keep their position in the run, and the whole group moves left instead: at distance
  // 300, a hurdle at 520 is drawn at 220.
  return (
    <div
      ref={field}
      role="application"
      aria-label={getString('离线小恐龙游戏')}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: it is played with the keyboard
      tabIndex={0}
      className={styles.field}
      onPointerDown={() => setRun(press)}
    >
      <svg viewBox={`0 0 ${TRACK_WIDTH} ${HEIGHT}`} aria-hidden="true">
        <path
          className={styles.ground}
          d={`M0 ${GROUND + 1}H${TRACK_WIDTH}`}
          strokeDashoffset={run.distance}
        />
        <g transform={`translate(${-run.distance})`}>
          {run.hurdles.map((hurdle) => (
            <Keycaps key={hurdle.at} {...hurdle} />
          ))}
        </g>
        <Runner {...run} />
      </svg>
      <span className={styles.score}>{Math.floor(run.distance / PIXELS_PER_POINT)}</span>
      {run.phase !== 'running' && (
        <span className={styles.start}>
          <Pictogram name={run.phase === 'over' ? 'rotate' : 'play'} size={28} />
        </span>
      )}
    </div>
  );
});
