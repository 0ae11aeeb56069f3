import type { 屏幕设置 } from '#devices/dj';
import {
  base64ToCImageData,
  bytesPerPixel,
  calculateDataPos,
  cImageDataToScreenData,
  type ScreenBox,
  type ScreenColourMode,
  type ScreenPixelOrder,
} from '#keys/image';
import type { Progress, ScreenOperations } from '#protocol/deviceProtocol';

export interface UploadFormat {
  readonly mode: ScreenColourMode;
  readonly order: ScreenPixelOrder;
  /** Whether a rejected still picture is announced once more. The upload counts as failed anyway. */
  readonly repeatsRefusedStill?: boolean;
}

const commonBox = (boxes: readonly ScreenBox[]): ScreenBox => ({
  left: Math.min(...boxes.map(({ left }) => left)),
  top: Math.min(...boxes.map(({ top }) => top)),
  right: Math.max(...boxes.map(({ right }) => right)),
  bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
});

/**
 * Sends `needUploadPic`: one picture to the selected layer, several as an animation. Black borders that all pictures
 * share are left out. Throws before sending anything if a picture can't be decoded.
 */
export async function uploadPictures(
  dev: ScreenOperations,
  { needUploadPic, 屏幕尺寸: { w, h }, layer, frameDelay }: 屏幕设置,
  { mode, order, repeatsRefusedStill }: UploadFormat,
  progress: Progress,
): Promise<boolean> {
  const pictures = [...needUploadPic];
  const frameNum = pictures.length;
  const isStill = frameNum === 1;

  // Decode each picture twice, here and before sending it, to avoid keeping a long animation in memory.
  const boxes: ScreenBox[] = [];
  for (const picture of pictures) boxes.push(calculateDataPos(await base64ToCImageData(picture, w, h)));
  const box = commonBox(boxes);

  for (const [index, picture] of pictures.entries()) {
    const pixels = cImageDataToScreenData(await base64ToCImageData(picture, w, h), box, mode, order);
    const frame = {
      ...box,
      frameNum,
      currentFrame: isStill ? layer : index,
      frameDelay: isStill ? 0 : frameDelay,
      // Cropping leaves nothing of a black picture. Send it in full: otherwise the screen would keep its old picture.
      data: pixels.length > 0 ? pixels : new Uint8Array(w * h * bytesPerPixel[mode]),
    };
    if (index === 0 && !(await dev.getTFTLCDDataRGBImg(mode, frame))) {
      if (isStill && repeatsRefusedStill) await dev.getTFTLCDDataRGBImg(mode, frame);
      return false;
    }
    if (!(await dev.setTFTLCDDataRGBImg(mode, frame, (part) => progress((index + part) / frameNum))))
      return false;
  }
  return true;
}
