/*
 * Drives an `EffectSession` through closing, reopening and the loss of its device, with only the
 * generation module mocked. `generating` adds two devices and leaves a generation pending, so that
 * a test can change the store before the result arrives. The checks compare the session's state,
 * the store's flags and the frames in the device records.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { appStore } from '#store';
import { addDevice, removeDevice } from '#tests/support/testStore';
import { generateAiLightEffect, resampleCanvasFrames } from '../generation/generate';
import { EffectSession } from './effectSession';

vi.mock('../generation/generate', () => ({ generateAiLightEffect: vi.fn(), resampleCanvasFrames: vi.fn() }));

/**
 * The number tells whose frames these are: 1 and 2 belong to the two devices, 7 is the generated
 * effect, 8 its mapping to another keyboard, and 9 the frames that replace the user's while the
 * modal is open.
 */
const framesOf = (rgb: number) => [{ allKey: [{ key: 'KeyA', rgb }], delay: 5 }];

beforeEach(() => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  vi.resetAllMocks();
  appStore.deviceDic.clear();
  appStore.currentDeviceIdAddr = undefined;
});

afterEach(() => void vi.useRealTimers());

/** An open modal whose generation ends when `finish` is called. */
function generating() {
  const [first, second] = [addDevice(appStore, { devAddr: '1' }), addDevice(appStore, { devAddr: '2' })];
  first.灯效编辑.灯效rgb_frames = framesOf(1);
  second.灯效编辑.灯效rgb_frames = framesOf(2);
  let answer = () => {};
  vi.mocked(generateAiLightEffect).mockReturnValue(
    new Promise((resolve) => {
      // A promise runs its executor at once, so `answer` already resolves the generation before
      // `generate` is called.
      answer = () => resolve({ frames: framesOf(7), canvasFrames: [], mode: 'static', logs: [] });
    }),
  );
  const session = new EffectSession();
  session.open();
  session.update({ description: 'tide' });
  const generation = session.generate();
  const finish = async () => {
    answer();
    await generation;
    session.followStore();
  };
  return { session, first, second, finish };
}

it('an effect outlasts its device, which alone holds the user, and each device keeps its own frames', async () => {
  const { session, first, second, finish } = generating();
  const flags = () => [appStore.isAILightEffectsGeneratingOrSaving, appStore.hasUnsavedAiEffect];
  expect(flags()).toEqual([true, true]);
  first.灯效编辑.灯效rgb_frames = framesOf(9);
  removeDevice(appStore, first);
  vi.advanceTimersByTime(5000);
  session.followStore();
  expect(flags()).toEqual([false, true]);
  await finish();
  session.close();
  expect(session.state).toMatchObject({ status: 'success', frames: framesOf(7), isKept: false });
  expect(flags()).toEqual([false, true]);
  session.discard();
  expect(flags()).toEqual([false, false]);
  expect([first, second].map(({ 灯效编辑 }) => 灯效编辑.灯效rgb_frames)).toEqual([framesOf(1), framesOf(2)]);
});

it('a result behind the closed modal is mapped again only for another keyboard', async () => {
  const { session, first, finish } = generating();
  // No result counts as kept, so `close` calls `discard`, which spares the session because it is
  // still loading.
  session.close();
  await finish();
  expect(session.state.isKept).toBe(false);
  expect(resampleCanvasFrames).not.toHaveBeenCalled();

  vi.mocked(resampleCanvasFrames).mockResolvedValue(framesOf(8));
  removeDevice(appStore, first);
  vi.advanceTimersByTime(5000);
  session.followStore();
  await expect.poll(() => session.state.frames).toEqual(framesOf(8));
  // The first mapping has recorded the new device's key, so another redraw must not map again.
  session.followStore();
  expect(resampleCanvasFrames).toHaveBeenCalledOnce();
});

it("the editor's frames return only once the engine has taken the effect's, also after reopening", async () => {
  const { session, first } = generating();
  const { 灯效编辑 } = first;
  Object.assign(灯效编辑, { 灯效rgb_frames: framesOf(9), 写入动态灯效: 'start_开始调用' });
  // Both calls of `close` wait for the write to begin. Reopening in between must keep the first
  // snapshot: a new one would save 9 as the user's frames.
  session.close();
  session.open();
  session.close();
  expect(灯效编辑.灯效rgb_frames).toEqual(framesOf(9));
  灯效编辑.写入动态灯效 = 'ing_调用中';
  await expect.poll(() => 灯效编辑.灯效rgb_frames).toEqual(framesOf(1));
});

it('a keyboard that goes on by its cable has the frames of the user, not the effect', () => {
  const { session, first, second } = generating();
  const frames = () => appStore.state_lightCustomizationPage.totalFrames;
  appStore.state_lightCustomizationPage.totalFrames = framesOf(9);
  Object.assign(second.灯效编辑, { 灯效rgb_frames: [] });
  removeDevice(appStore, first);
  vi.advanceTimersByTime(5000);
  // The light editor behind the modal is drawn first, which copies the frames to the new record.
  expect(frames()).toEqual(framesOf(9));
  // `follow` restores the first record before it takes the second one's snapshot. Both hold 9, so
  // the second gets a copy of 1 as well, and `close` then restores 1 rather than the effect.
  session.followStore();
  session.close();
  expect(frames()).toEqual(framesOf(1));
});
