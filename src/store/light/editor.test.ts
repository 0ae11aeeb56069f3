/*
 * Drives the light editor through a store with a test keyboard and checks strokes, the frame list,
 * undo, writes to a custom layer, the check for unsaved frames, and the preview. `drag` colours
 * the keyboard picture and feeds a `Stroke`, and `lit` then reads the frames back from the record
 * as letters. `record` and `lit` stay with the first keyboard, so tests that change the device
 * read `state_lightCustomizationPage` from the store again. Drawings pass between records of one
 * model, and many tests fix when they may do so.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { keyboardLight } from '#devices/catalogue/lightCapabilities';
import type { DeviceRecord } from '#devices/types';
import { addDevice, keyboardFixture, removeDevice } from '#tests/support/testStore';
import { listenToMessages } from '#tests/support/works';
import { endPictureRequest } from './requests';
import { type AutoFrames, Stroke } from './stroke';

/**
 * The editor's initial pen colour: the tests expect it without setting one.
 */
const PEN = 0x7184f1;

/**
 * The keyboard starts without frames, and the first stroke creates one. `fields` come last and can
 * override the light layout.
 */
function setUp(fields: Partial<DeviceRecord> = {}) {
  const { store, record } = keyboardFixture([], {}, { lightLayout: keyboardLight, ...fields });
  const editor = store.state_lightCustomizationPage;
  const colourOf = (key: string) => store.keyboardState.keys[key]?.keyColor;
  /** Does what the keyboard picture does with a key under the pressed mouse button: colours and selects it. */
  const brush = (key: string) => {
    // For a key that the picture lacks, the colour goes to a throwaway object.
    Object.assign(store.keyboardState.keys[key] ?? {}, { keyColor: editor.penColor });
    // The stroke is never given a key as an argument, so the state set here is all that it can go
    // by.
    store.当前选中按键_单键 = key;
  };
  /** Drags over these letter keys. The caller ends the stroke with `release` or `discard`. */
  const drag = ([first, ...others]: string, autoFrames?: AutoFrames) => {
    // The first key is coloured before the stroke exists, yet undoing the stroke has to take this
    // colour back, too.
    brush(`Key${first}`);
    const stroke = new Stroke(store, autoFrames, true);
    for (const letter of others) {
      brush(`Key${letter}`);
      // Moves twice over the same key, as a real mouse does. The second move must not add another
      // frame.
      stroke.move();
      stroke.move();
    }
    return stroke;
  };
  /** The letters of the lit keys, one text for each frame. */
  const lit = () =>
    record.灯效编辑.灯效rgb_frames.map(({ allKey }) =>
      allKey.flatMap(({ key, rgb }) => (rgb ? key.slice(3) : [])).join(''),
    );
  return { store, record, editor, colourOf, drag, lit };
}

describe('strokes', () => {
  // The drag begins on the frame 'Q'. Without a mode, its keys join that frame. In the first mode
  // each key gets a new frame, and only 'QA' still shows the old Q. In the second mode each new
  // frame also keeps everything lit before it.
  it.each([
    [undefined, ['QASD']],
    ['自动生成帧动画', ['Q', 'QA', 'S', 'D']],
    ['自动补帧', ['Q', 'QA', 'QAS', 'QASD']],
  ] as const)('with %s, a drag from A to D gives %j, and one undo takes it back', (autoFrames, frames) => {
    const { editor, drag, lit } = setUp();
    drag('Q').release();
    drag('ASD', autoFrames).release();
    expect(lit()).toEqual(frames);
    // The whole stroke is one step of the history, including the frames that it added and the move
    // of the current index.
    editor.undo();
    expect([lit(), editor.currentIndex]).toEqual([['Q'], 0]);
    editor.redo();
    expect(lit()).toEqual(frames);
  });

  it('warns once when it runs into the frame limit', () => {
    const { editor, drag } = setUp();
    const messages = listenToMessages();
    // 253 frames and one for each of the six keys would make 259. Two fit below the limit of 255,
    // and the rest must cause one message, not one each.
    for (let count = 0; count < 253; count++) editor.addFrame();
    drag('ASDFGH', '自动补帧').release();
    expect([editor.totalFrames.length, messages().length]).toEqual([255, 1]);
  });

  it('that are discarded leave neither the frame nor the picture painted', () => {
    const { drag, lit, colourOf } = setUp();
    drag('A').release();
    // `drag` has already coloured KeyS in the picture, so discarding has to repaint the picture as
    // well as spare the frame.
    drag('S').discard();
    expect([lit(), colourOf('KeyA'), colourOf('KeyS')]).toEqual([['A'], PEN, 0]);
  });

  it('gives each key a colour of its own when they are random', () => {
    const { editor, drag, colourOf } = setUp();
    // One value for each key: 0.25 × 0xffffff rounded down is 0x3fffff, and 0.5 gives 0x7fffff. A
    // further call would return a real random number and spoil the colours.
    vi.spyOn(Math, 'random').mockReturnValueOnce(0.25).mockReturnValueOnce(0.5);
    editor.isRandomColor = true;
    // The stroke is left open, because the colours have to be in the picture before it ends.
    drag('AS');
    expect([colourOf('KeyA'), colourOf('KeyS')]).toEqual([0x3fffff, 0x7fffff]);
  });
});

describe('frames', () => {
  it('adds after the current one with the chosen delay, up to 255', () => {
    const { editor } = setUp();
    const messages = listenToMessages();
    editor.addFrame();
    editor.addFrame();
    // From the first of two frames, the new one goes to index 1, which gives the delays 50, 7, 50.
    editor.selectFrame(0);
    editor.frameDelay = 7;
    editor.addFrame();
    expect(editor.totalFrames.map(({ delay }) => delay)).toEqual([50, 7, 50]);
    // Makes 253 calls on three frames: 252 reach the limit of 255, and the last one causes the
    // single warning.
    for (let count = 3; count < 256; count++) editor.addFrame();
    expect(editor.totalFrames).toHaveLength(255);
    expect(messages()).toEqual(['warning: 帧数超过最大帧数,最多只能添加255帧']);
  });

  it('copies the previous frame without tying the two together, and removes towards the front', () => {
    const { editor, drag, lit } = setUp();
    drag('A').release();
    // The first frame has none before it, so this call must change nothing.
    editor.copyPreviousFrame();
    editor.addFrame();
    editor.copyPreviousFrame();
    // If the copy shared its keys with the first frame, S would light up in both.
    drag('S').release();
    expect(lit()).toEqual(['A', 'AS']);
    editor.selectFrame(0);
    // Removing index 0 can't move the index further forward, so it stays 0 and points to the next
    // frame.
    editor.removeCurrentFrame();
    expect([lit(), editor.currentIndex]).toEqual([['AS'], 0]);
  });

  it('gives a removed frame back', () => {
    const { editor, drag, lit } = setUp();
    drag('ASD', '自动补帧').release();
    editor.selectFrame(1);
    // `removeCurrentFrame` doesn't record a step itself, so its caller has to do this first.
    editor.addUndoList();
    editor.removeCurrentFrame();
    editor.undo();
    // The automatic mode started without frames, which is why a dark one comes first.
    expect([lit(), editor.currentIndex]).toEqual([['', 'A', 'AS', 'ASD'], 1]);
  });

  it('stay when the keyboard comes back, but are no other model’s', async () => {
    const { store, record, drag, lit } = setUp();
    drag('AS', '自动补帧').release();
    const frames = lit();
    record.isOnline = false;
    // The same model at another address takes over the frames, while the model with id 7 must show
    // none.
    const back = addDevice(store, { devAddr: 'cable' });
    addDevice(store, { id: 7 });
    const shown = async (key: string) => {
      await store.handleSwitchDevice(key);
      return store.state_lightCustomizationPage.totalFrames.length;
    };
    expect([await shown('7_path'), await shown('2348_cable')]).toEqual([0, frames.length]);
    // Clearing is final for the returned keyboard. The offline record still holds the frames, as
    // the last check shows, but they must not be taken over a second time.
    store.state_lightCustomizationPage.clearAllFrames();
    expect([await shown('7_path'), await shown('2348_cable')]).toEqual([0, 0]);
    expect([back.灯效编辑.灯效rgb_frames, lit()]).toEqual([[], frames]);
  });

  it('follow a keyboard to its cable and back, and undo brings what the other connection had', () => {
    const { store, record, drag, lit } = setUp({ connect: '24g' });
    drag('A').release();
    // The sleep is what lets the cable count as the same keyboard. Two connections that are awake
    // together keep their frames apart, as a later test checks.
    record.isSleep = true;
    const cable = addDevice(store, { devAddr: 'cable' });
    store.setCurrentDeviceIdAddr(2348, 'cable');
    drag('S').release();
    removeDevice(store, cable);
    record.isSleep = false;
    store.updateCurrentDevice(record);
    // S was drawn on the cable's record and has to reach the radio's record, where one undo takes
    // back just that addition.
    expect([store.state_lightCustomizationPage.totalFrames.length, lit()]).toEqual([1, ['AS']]);
    store.state_lightCustomizationPage.undo();
    expect(lit()).toEqual(['A']);
  });

  it('come back from the cable also when the sleeping connection was the current one meanwhile', async () => {
    const { store, record, drag, lit } = setUp({ connect: '24g' });
    record.isSleep = true;
    const cable = addDevice(store, { devAddr: 'cable' });
    store.setCurrentDeviceIdAddr(2348, 'cable');
    drag('A').release();
    // A short visit to the sleeping record must not cut the drawing on the cable off from it.
    store.setCurrentDeviceIdAddr(2348, 'path');
    await store.handleSwitchDevice('2348_cable');
    drag('S').release();
    removeDevice(store, cable);
    record.isSleep = false;
    store.updateCurrentDevice(record);
    expect(lit()).toEqual(['AS']);
  });

  it.each([
    ['falls asleep', false],
    ['was used while it slept, and stays awake', true],
  ])('stay on a keyboard when another one of its model %s', async (_, hasSlept) => {
    const { store, record, drag, lit } = setUp();
    drag('A').release();
    record.isSleep = hasSlept;
    const other = addDevice(store, { devAddr: 'radio', connect: '24g', lightLayout: keyboardLight });
    await store.handleSwitchDevice('2348_radio');
    drag('S').release();
    record.isSleep = false;
    // In the first row both are awake during the drag and the other one sleeps now. In the second
    // row both are awake now. Either way they are two keyboards, so S must not reach the first
    // one.
    other.isSleep = !hasSlept;
    await store.handleSwitchDevice('2348_path');
    expect([store.state_lightCustomizationPage.totalFrames.length, lit()]).toEqual([1, ['A']]);
  });

  it('take a stroke also on a keyboard with fewer of them that takes the place of a sleeping one', () => {
    const { store, record, drag } = setUp();
    drag('ASD', '自动补帧').release();
    record.isSleep = true;
    const { 灯效编辑 } = addDevice(store, { id: 7, lightLayout: keyboardLight });
    // The sleeping keyboard had four frames with the last one current. That index would point past
    // the only frame here, and the stroke would be lost.
    灯效编辑.灯效rgb_frames = [{ delay: 50, allKey: [{ key: 'KeyF', rgb: 0 }] }];
    store.setCurrentDeviceIdAddr(7, 'path');
    drag('F').release();
    expect(灯效编辑.灯效rgb_frames).toEqual([{ delay: 50, allKey: [{ key: 'KeyF', rgb: PEN }] }]);
  });

  it('takes back the last ten of twelve changes', () => {
    const { editor, drag, lit } = setUp();
    for (const letter of 'QWERTYUIOPAS') drag(letter).release();
    // The history holds ten steps, so the last two calls find it empty, and the first two letters
    // stay.
    for (let step = 0; step < 12; step++) editor.undo();
    expect(lit()).toEqual(['QW']);
  });

  it('can be undone after a look at another keyboard of the same model', async () => {
    const { store, drag } = setUp();
    drag('A').release();
    // A replug gives the keyboard a new record.
    const { 灯效编辑 } = addDevice(store, { lightLayout: keyboardLight });
    addDevice(store, { devAddr: 'other', lightLayout: keyboardLight });
    await store.handleSwitchDevice('2348_other');
    drag('S').release();
    await store.handleSwitchDevice('2348_path');
    // The step was recorded before the replug, so the history has to outlive both the new record
    // and the stroke on the other keyboard.
    store.state_lightCustomizationPage.undo();
    expect(灯效编辑.灯效rgb_frames).toEqual([]);
  });

  it('asks for a write of the shown colours as the first frame, which returns afterwards', () => {
    const { store, editor, record, drag, lit } = setUp();
    drag('A').release();
    editor.addFrame();
    editor.selectFrame(1);
    // Not released, so S is in the picture but not yet in the second frame. The write has to take
    // the picture.
    drag('S');
    // The editor counts layers from 1 and the record from 0, so 3 is expected as 2 below.
    editor.selectedCustomizationLayerToWrite = 3;
    editor.writeSelectedCustomizationLayer();
    // The second click of a double click.
    editor.writeSelectedCustomizationLayer();
    // If the second call had replaced the first frame again, 'S' would have been kept as the frame
    // to give back, and 'A' would be lost.
    expect(lit()).toEqual(['S', '']);
    expect(record).toMatchObject({
      light: { lightType: 'LightUserPicture', data: { LightUserPicture: { option_value: 2 } } },
      灯效编辑: {
        写入自定义层_index: 2,
        写入自定义层: 'start_开始调用',
        灯效rgb_frames: [{ delay: 50 }, {}],
      },
    });
    // The keyboard falls asleep, and its cable is plugged in.
    record.isSleep = true;
    const cable = addDevice(store, { devAddr: 'cable', lightLayout: keyboardLight });
    // The write fails, and the request ends on the sleeping record. The original first frame has
    // to return there and on the cable's record.
    endPictureRequest(store, record, '写入自定义层', false);
    expect([lit(), cable.灯效编辑.灯效rgb_frames]).toEqual([['A', ''], record.灯效编辑.灯效rgb_frames]);
  });

  it('keep the first one when undo and redo follow a write of a later one at once', () => {
    const { store, editor, record, drag, lit } = setUp();
    drag('A').release();
    drag('S', '自动补帧').release();
    editor.writeSelectedCustomizationLayer();
    // Undo and redo must not touch the frames now: the open request still needs the picture in the
    // first one.
    editor.undo();
    editor.redo();
    // The first frame is the picture to write.
    expect(lit()).toEqual(['AS', 'AS']);
    // Success gives the first frame back just as a failure does.
    endPictureRequest(store, record, '写入自定义层', true);
    expect(lit()).toEqual(['A', 'AS']);
  });
});

describe('a drawing', () => {
  // Writes the current frame and ends the request at once. `isDone` stands for the keyboard's
  // answer.
  const write = ({ store, record, editor }: ReturnType<typeof setUp>, isDone = true) => {
    editor.writeSelectedCustomizationLayer();
    endPictureRequest(store, record, '写入自定义层', isDone);
  };

  // Each row starts from a drawing with the single frame 'A'. The flag tells whether leaving the
  // page would lose frames that no custom layer holds.
  it.each<[string, boolean, (drawn: ReturnType<typeof setUp>) => void]>([
    ['was only made', true, () => {}],
    ['was undone', false, ({ editor }) => editor.undo()],
    ['was written', false, write],
    [
      'was written from a later frame, with a delay and an order of keys of its own',
      false,
      (drawn) => {
        write(drawn);
        // The second frame differs from the first in delay, and its keys are listed in reverse.
        // Custom layers store no delays, so comparing it with what was written must ignore both.
        drawn.editor.frameDelay = 7;
        drawn.editor.addFrame();
        drawn.editor.totalFrames[1]?.allKey.reverse();
        drawn.drag('S').release();
        write(drawn);
      },
    ],
    [
      'was written but for its last frame',
      true,
      (drawn) => {
        drawn.drag('S', '自动补帧').release();
        // Only 'A' is written, and 'AS' exists nowhere but in the editor.
        drawn.editor.selectFrame(0);
        write(drawn);
      },
    ],
    ['was refused', true, (drawn) => write(drawn, false)],
    [
      'has another frame than the one that was written',
      true,
      (drawn) => {
        write(drawn);
        drawn.drag('S', '自动补帧').release();
      },
    ],
    [
      'was finished and written over another connection',
      false,
      (drawn) => {
        const { store, record, drag } = drawn;
        record.isSleep = true;
        const cable = addDevice(store, { devAddr: 'cable', lightLayout: keyboardLight });
        store.setCurrentDeviceIdAddr(2348, 'cable');
        drag('S').release();
        // The cable is the connection in use, so its record and its editor replace those of the
        // sleeping one.
        write({ ...drawn, record: cable, editor: store.state_lightCustomizationPage });
      },
    ],
    ['has lost its keyboard', true, ({ store, record }) => removeDevice(store, record)],
  ])('that %s would be lost with the page: %s', (_, isLost, happen) => {
    const drawn = setUp();
    drawn.drag('A').release();
    happen(drawn);
    expect(drawn.store.hasUnsavedFrames).toBe(isLost);
  });
});

describe('the preview', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it('shows each frame for its delay, and a single run ends a loop', async () => {
    const { editor, drag, colourOf } = setUp();
    drag('A', '自动补帧').release();
    // The promise lasts as long as the preview, and a loop doesn't end by itself, so awaiting it
    // here would hang the test.
    void editor.previewLightEffectAnimation(true);
    const shownAfter = async (time: number) => {
      await vi.advanceTimersByTimeAsync(time);
      return [editor.currentIndex, colourOf('KeyA'), editor.isPlayingPreview];
    };
    expect(await shownAfter(49)).toEqual([0, 0, true]);
    expect(await shownAfter(1)).toEqual([1, PEN, true]);
    // 110 ms after the start: both frames of 50 ms have passed, and the loop is back on the first.
    expect(await shownAfter(60)).toEqual([0, 0, true]);
    // Starts over at the first frame while the loop is still running, and stops on the last frame
    // after 100 ms.
    void editor.previewLightEffectAnimation();
    expect(await shownAfter(99)).toEqual([1, PEN, true]);
    expect(await shownAfter(1)).toEqual([1, PEN, false]);
    // A timer left from the loop would go on changing frames after the single run.
    expect(vi.getTimerCount()).toBe(0);
  });

  it.each(['the frames are deleted', 'another device is chosen'])('stops when %s', async (reason) => {
    const { store, editor, drag } = setUp();
    drag('AS', '自动补帧').release();
    void editor.previewLightEffectAnimation(true);
    if (reason === 'the frames are deleted') editor.clearAllFrames();
    else {
      // Give the other device as many frames, so that the preview can't stop merely because there
      // are none left.
      addDevice(store, { id: 7 }).灯效编辑.灯效rgb_frames = [...editor.totalFrames];
      await store.handleSwitchDevice('7_path');
    }
    await vi.advanceTimersByTimeAsync(200);
    expect([editor.isPlayingPreview, vi.getTimerCount()]).toEqual([false, 0]);
  });
});
