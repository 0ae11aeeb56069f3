import { expect, it } from 'vitest';
import { advance, newRun, press, type Run, runnerBox } from './runner';

/** Two minutes at 60 frames a second, with the highest hurdles as close together as they come. */
function play(jumps: (run: Run) => boolean): Run {
  let [run, draws] = [press(newRun), 0];
  for (let frame = 0; frame < 7200 && run.phase === 'running'; frame++) {
    run = advance(jumps(run) ? press(run) : run, 1 / 60, () => (draws++ % 2) * 0.9);
  }
  return run;
}

it('ends at the first hurdle without a jump, and can be played on at full speed', () => {
  expect(play(() => false)).toMatchObject({ phase: 'over', hurdles: { 0: newRun.hurdles[0] } });
  const isNear = ({ hurdles, distance }: Run) =>
    hurdles.some(({ at }) => Math.abs(at - distance - runnerBox.left - 80) < 10);
  expect(play(isNear).phase).toBe('running');
});
