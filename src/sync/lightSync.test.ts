/*
 * Checks that overlapping pauses of one device end with the last piece of work, and that work
 * waits for pending frames once a frame source is connected.
 */
import { expect, it, onTestFinished } from 'vitest';
import { DJ } from '#devices/dj';
import { connectLightSync, isLightPaused, LightSyncBridge, withLightPaused } from './lightSync';

function step() {
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  return { ended, end };
}

it('holds a pause from before the page opened until the last work ends, which waits for the frames', async () => {
  const record = new DJ({ isOnline: true, name: 'Board' });
  record.deviceType.devAddr = 'one';
  const [first, frames] = [step(), step()];
  const order: string[] = [];
  // `stopLight` runs up to its first `await` at once: the device is paused immediately, and
  // without a frame source there is nothing to wait for.
  const long = withLightPaused(LightSyncBridge, record, () => first.ended);
  connectLightSync(() => frames.ended.then(() => void order.push('frames')));
  // The frame source is module state and would outlive this test.
  onTestFinished(() => connectLightSync());
  expect([isLightPaused('one'), isLightPaused('other')]).toEqual([true, false]);

  const short = withLightPaused(LightSyncBridge, record, async () => order.push('work'));
  setTimeout(frames.end);
  await short;
  expect([order, isLightPaused('one')]).toEqual([['frames', 'work'], true]);
  first.end();
  await long;
  expect(isLightPaused('one')).toBe(false);
});
