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

/** How a device takes its pictures. */
export interface UploadFormat {
  readonly mode: ScreenColourMode;
  readonly order: ScreenPixelOrder;
  /** A still picture that was refused is announced once more, to no effect on the outcome. */
  readonly repeatsRefusedStill?: boolean;
}

const commonBox = (boxes: readonly ScreenBox[]): ScreenBox => ({
  left: Math.min(...boxes.map(({ left }) => left)),
  top: Math.min(...boxes.map(({ top }) => top)),
  right: Math.max(...boxes.map(({ right }) => right)),
  bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
});

/**
 * Sends `needUploadPic`: one picture to the chosen layer, several as an animation. Only the box around what isn't
 * black in any of them travels. Rejects when a picture can't be decoded, before anything is sent.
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

  // Each picture is decoded twice, so that a long animation is never in memory as a whole.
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
      // All black has no box, and without any data the screen would keep its old picture.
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
