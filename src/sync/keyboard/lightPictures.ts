import { sleep } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { FrameKeyColor, LightFrame } from '#devices/types';
import { htmlCodeOfKey } from '#keys/keyTable';
import type { KeyboardProtocol, KeyColor } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';
import { keyIdentity } from '#store/keyData/identity';
import { endPictureRequest, type PictureRequest } from '#store/light/requests';
import { runRequest } from '../requests';

/** Milliseconds that a keyboard needs before it accepts the first frame of an animation. */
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

/** Returns whether all frames were written. Lost frames are skipped, but a disconnect or sleep stops the upload. */
async function writeAnimation(dev: KeyboardProtocol, record: DJ): Promise<boolean> {
  const frames = [...record.灯效编辑.灯效rgb_frames];
  if (frames.length === 0 || !(await dev.setUserGifStart())) return false;
  await sleep(ANIMATION_PAUSE);
  let isWhole = true;
  for (const [currentFrame, frame] of frames.entries()) {
    if (record.isAway) return false;
    const picArr = toKeyColours(frame);
    const frameNum = frames.length;
    if (!(await dev.setUserGif({ picArr, currentFrame, frameNum, frameDelay: frame.delay }))) isWhole = false;
  }
  return (await dev.vendorSleep()) && isWhole;
}

/** Carries out the light editor's requests: reads or writes a picture of key colours, or writes an animation. */
export async function carryPictures(dev: KeyboardProtocol, record: DJ, store: AppStore): Promise<void> {
  const editor = record.灯效编辑;
  const carry = (request: PictureRequest, work: () => Promise<boolean>) =>
    runRequest(editor, request, async () => {
      let isDone = false;
      try {
        // Stop if the keyboard's own keys reset it: the part already sent is deleted, but the rest would be accepted.
        isDone = await dev.untilSwitched(work);
      } finally {
        // End the request, unless it was cancelled or repeated meanwhile.
        if (editor[request] === 'ing_调用中') endPictureRequest(store, record, request, isDone);
      }
    });

  await carry('读取自定义层', async () => {
    const colours = await dev.getLightPic(editor.读取自定义层_index);
    if (!colours.incomplete) editor.灯效rgb_frames[0] = { allKey: toFrameColours(colours), delay: 0 };
    return !colours.incomplete;
  });
  await carry('写入自定义层', async () => {
    const [frame] = editor.灯效rgb_frames;
    return frame !== undefined && dev.setLightPic(toKeyColours(frame), editor.写入自定义层_index);
  });
  await carry('写入动态灯效', () => writeAnimation(dev, record));
}
