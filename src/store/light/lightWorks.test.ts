/*
 * Checks how the editor's frames are saved as works in the library, and how saved works are opened
 * for editing or written to the keyboard, along with the message for each refusal. `setUp`
 * provides an editor with two frames and replaces the drawing of thumbnails, while `workOf` builds
 * a work directly from frames, so that works with invalid data can be made as well. Tests that use
 * the library call `testIotDb` first.
 */
import { expect, it, vi } from 'vitest';
import { keyboardLight, keyboardSideLight } from '#devices/catalogue/lightCapabilities';
import type { LightFrame } from '#devices/types';
import { testIotDb } from '#tests/support/cloud';
import { addDevice, keyboardFixture } from '#tests/support/testStore';
import { listenToMessages, png } from '#tests/support/works';
import { Library } from '#works/library';
import { readLightWork } from '#works/readers/light';
import { HomePageIndex, LightPageSubpage } from '../navigation';
import { buildLightWork } from './lightWorks';

const frame = (rgb: number, delay = 50, key = 'KeyA'): LightFrame => ({ allKey: [{ key, rgb }], delay });

const workOf = (frames: LightFrame[]) =>
  buildLightWork({ title: 'Work', kind: 'dynamic', deviceId: 2348, frames, thumbnail: png });

/** An editor with two frames, of which the second is current. */
function setUp(lightLayout = keyboardLight) {
  const { store, record } = keyboardFixture([], {}, { lightLayout });
  const editor = store.state_lightCustomizationPage;
  store.currentHomePageIndex = HomePageIndex.灯光设置页;
  // The colours 1 and 2 tell the frames apart in the saved works.
  editor.totalFrames = [frame(1, 50, 'KeyS'), frame(2, 50, 'KeyS')];
  editor.selectFrame(1);
  const drawThumbnail = vi.spyOn(editor, 'framesToImageBuffer').mockResolvedValue(png);
  return { store, record, editor, drawThumbnail, messages: listenToMessages() };
}

// A static work holds only the current frame, which is the second one, and a dynamic work holds
// both.
it.each([
  ['static', 'keyboard_light_png', [2], '保存静态灯效成功'],
  ['dynamic', 'keyboard_light_gif', [1, 2], '保存动态灯效成功'],
] as const)('saves a %s work under the id of the keyboard', async (kind, screen_type, colours, told) => {
  await testIotDb();
  const { store, editor, messages } = setUp();
  await editor.handleSaveLightEffect('Dawn', kind);
  const works = await Library.list('light');
  // The library stores the keyboard's id as the width. The store's own list has to contain the new
  // work, too.
  expect(works).toMatchObject([{ title: 'Dawn', screen_type, width: 2348, id: store.allPicsInDb[0]?.id }]);
  expect(works.map(({ data }) => readLightWork(data)?.frames)).toEqual([
    colours.map((rgb) => frame(rgb, 50, 'KeyS')),
  ]);
  expect(messages()).toEqual([`success: ${told}`]);
});

it('tells why a work was not saved', async () => {
  const db = await testIotDb();
  const { store, editor, drawThumbnail, messages } = setUp();
  // Without an argument, `frames` is undefined, and the editor's own two frames are saved.
  const save = (frames?: LightFrame[]) => editor.handleSaveLightEffect('Dawn', 'dynamic', { frames });
  await save([]);
  // One frame above the limit of 255.
  await save(Array(256).fill(frame(1)));
  drawThumbnail.mockResolvedValueOnce(undefined);
  await save();
  db.refuseWrite();
  await save();
  // Not awaited, so the device changes while the save is still running.
  const saving = save();
  addDevice(store, { id: 7 });
  await store.handleSwitchDevice('7_path');
  await saving;
  expect(messages()).toEqual(
    ['没有帧数据可以保存', '保存动态灯效失败', '生成动态灯效失败', '保存动态灯效失败', '保存失败'].map(
      (text) => `error: ${text}`,
    ),
  );
  expect([await Library.list('light'), store.allPicsInDb]).toEqual([[], []]);
});

it("writes a still work with nothing of the editor's old colours, and without keys that the board lacks", async () => {
  const { store, record } = setUp();
  // `setUp` left KeyS coloured in the picture. It must be dark in the written frame, and the
  // unknown key must be dropped.
  const allKey = [...frame(0xff).allKey, { key: 'NoSuchKey', rgb: 5 }];
  await store.handleWriteLightEffect('static', workOf([{ allKey, delay: 2550 }]).data);
  const { 灯效rgb_frames, 写入自定义层 } = record.灯效编辑;
  expect(灯效rgb_frames.map(({ allKey }) => allKey.filter(({ rgb }) => rgb))).toEqual([frame(0xff).allKey]);
  expect([写入自定义层, store.shouldUpdateKeyboardColors]).toEqual(['start_开始调用', true]);
});

// 0x1000000 is one above 0xffffff, the largest colour of 24 bits.
it.each([
  ['no frames', []],
  ['256 frames', Array(256).fill(frame(1))],
  ['a colour of 25 bits', [frame(0x1000000)]],
  ['half a delay', [frame(1, 0.5)]],
])('neither writes nor opens a work with %s', async (_, frames) => {
  await testIotDb();
  const { store, record, messages } = setUp();
  const work = workOf(frames);
  // The library accepts the invalid work, so the check has to happen when the work is read.
  await Library.save('light', work);
  store.allPicsInDb = await Library.entries('light');
  await store.handleWriteLightEffect('dynamic', work.data);
  await store.handleEditLightWork(work.id);
  expect(messages()).toEqual(['error: 写入失败', 'error: 加载失败']);
  // Two frames are still those from `setUp`: a rejected work replaces nothing.
  expect(record.灯效编辑).toMatchObject({ 写入动态灯效: 'none_调用结束', 灯效rgb_frames: { length: 2 } });
  expect(store.isLoading).toBe(false);
});

it('saves the picture that was written when there were no frames', async () => {
  await testIotDb();
  const { record, editor, messages } = setUp();
  record.灯效编辑.灯效rgb_frames = [];
  // Puts the picture in as the first frame, and the save runs while this request is still open.
  editor.writeSelectedCustomizationLayer();
  await editor.handleSaveLightEffect('Dawn', 'static');
  expect(messages()).toEqual(['success: 保存静态灯效成功']);
});

it('says so when the keyboard plays no animations', async () => {
  const { store, messages } = setUp(keyboardSideLight);
  await store.handleWriteLightEffect('dynamic', workOf([frame(1)]).data);
  expect(messages()).toEqual(['error: 写入失败']);
});

it('opens a work on its first frame, which no pending read of a layer replaces', async () => {
  await testIotDb();
  const { store, editor, messages } = setUp();
  const work = workOf([frame(7), frame(8), frame(9)]);
  await Library.save('light', work);
  // The flag stands for a layer read that is still due. Opening the work has to clear it, or the
  // colours read would replace those of the work.
  Object.assign(store, { allPicsInDb: await Library.entries('light'), shouldUpdateKeyboardColors: true });
  await store.handleEditLightWork(work.id);
  // `setUp` left the index at 1, so 0 shows that opening a work resets it.
  expect(editor).toMatchObject({ totalFrames: { length: 3 }, currentIndex: 0, isEditing: true });
  expect(store).toMatchObject({
    keyboardState: { keys: { KeyA: { keyColor: 7 } } },
    current灯光设置页SubpageIndex: LightPageSubpage.灯光编辑,
    shouldUpdateKeyboardColors: false,
  });
  expect(messages()).toEqual(['success: 请在灯光编辑页编辑后保存']);
});
