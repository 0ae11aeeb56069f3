import { sleep } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { FrameKeyColor, LightFrame } from '#devices/types';
import { htmlCodeOfKey } from '#keys/keyTable';
import type { KeyboardProtocol, KeyColor } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';
import { keyIdentity } from '#store/keyData/identity';
import { reportRefusal, runRequest } from '../requests';

/** Time that a keyboard needs before it takes the first frame of an animation. */
const ANIMATION_PAUSE = 500;

const toFrameColours = (colours: readonly KeyColor[]): FrameKeyColor[] =>
  colours.flatMap(({ hid, index, rgb }) => {
    const key = htmlCodeOfKey(hid, index);
    return key ? [{ key, rgb }] : [];
  });

const toKeyColours = ({ allKey }: LightFrame): KeyColor[] =>
  allKey.flatMap(({ key, rgb }) => {
    const identity = keyIdentity(key);
    return identity ? [{ hid: identity.original, index: identity.index, rgb }] : [];
  });

/** The page that started the write takes its end for success unless there is nothing left to announce. */
function endRefused(record: DJ, store: AppStore): void {
  if (store.getCurrentDevice() === record) {
    store.eventStarted = false;
    store.currentLightWriteOp = null;
  }
  reportRefusal(store);
}

/** A frame that gets lost doesn't end the animation. */
async function writeAnimation(dev: KeyboardProtocol, frames: readonly LightFrame[]): Promise<boolean> {
  if (!(await dev.setUserGifStart())) return false;
  await sleep(ANIMATION_PAUSE);
  let isWhole = true;
  for (const [currentFrame, frame] of frames.entries()) {
    const picArr = toKeyColours(frame);
    const frameNum = frames.length;
    if (!(await dev.setUserGif({ picArr, currentFrame, frameNum, frameDelay: frame.delay }))) isWhole = false;
  }
  return isWhole;
}

/** Reads and writes pictures and animations of key colours when the light editor asks for it. */
export async function carryPictures(dev: KeyboardProtocol, record: DJ, store: AppStore): Promise<void> {
  const editor = record.灯效编辑;
  await runRequest(editor, '读取自定义层', async () => {
    const colours = await dev.getLightPic(editor.读取自定义层_index);
    if (!colours.incomplete) editor.灯效rgb_frames[0] = { allKey: toFrameColours(colours), delay: 0 };
  });
  await runRequest(editor, '写入自定义层', async () => {
    const [frame] = editor.灯效rgb_frames;
    if (!frame || (await dev.setLightPic(toKeyColours(frame), editor.写入自定义层_index))) return;
    endRefused(record, store);
  });
  await runRequest(editor, '写入动态灯效', async () => {
    const frames = [...editor.灯效rgb_frames];
    if (frames.length > 0 && !(await writeAnimation(dev, frames))) endRefused(record, store);
  });
}
