import { mean } from '#base/numbers';
import { base64ToCImageData, createSurface, fitInto, loadImage, type PlacedSize } from '#keys/image';
import { decodeGif, fromGifSignature } from '#works/gif/decodeGif';
import { encodeGif } from '#works/gif/encodeGif';
import type { DrawBoardSize } from './boardSize';
import type { DrawingBoard } from './drawingBoard';

/** Milliseconds: the longest that a screen shows a frame, and the longest that a GIF file can say. */
const LONGEST_IMPORTED_DELAY = 255;
const LONGEST_GIF_DELAY = 655_350;

/** For a GIF that says nothing about its speed. */
const USUAL_DELAY = 60;

export interface GifComposition {
  /** PNG data URLs of the screen's size. */
  composedUrls: string[];
  /** Milliseconds. */
  delays: number[];
}

/** Turns RGBA pixels black or white by their luma. */
export function toBlackAndWhite(rgba: Uint8ClampedArray): void {
  for (let at = 0; at < rgba.length; at += 4) {
    // In thousandths: with fractions, grey 128 comes out just below the threshold.
    const luma = 299 * (rgba[at] ?? 0) + 587 * (rgba[at + 1] ?? 0) + 114 * (rgba[at + 2] ?? 0);
    rgba.fill(luma >= 128_000 ? 255 : 0, at, at + 3);
  }
}

export const importedDelay = (delays: readonly number[]): number =>
  Math.round(mean(delays.map((delay) => Math.min(delay, LONGEST_IMPORTED_DELAY)))) || USUAL_DELAY;

/** Returns a function that makes a frame of a picture, over black. Without a place the picture is fitted whole. */
function frameMaker({ kbW, kbH, rgb }: DrawBoardSize, place?: PlacedSize) {
  const { canvas, context } = createSurface(kbW, kbH);
  return (picture: CanvasImageSource, width: number, height: number): string => {
    const { x, y, w, h } = place ?? fitInto({ width, height }, kbW, kbH);
    context.fillRect(0, 0, kbW, kbH);
    context.drawImage(picture, x, y, w, h);
    if (rgb === 'single') {
      const pixels = context.getImageData(0, 0, kbW, kbH);
      toBlackAndWhite(pixels.data);
      context.putImageData(pixels, 0, 0);
    }
    return canvas.toDataURL('image/png');
  };
}

export const stillFrame = (picture: HTMLImageElement, size: DrawBoardSize, place?: PlacedSize): string =>
  frameMaker(size, place)(picture, picture.naturalWidth, picture.naturalHeight);

/** The first `limit` frames of a GIF file. Rejects when it can't be read that far. */
export async function composeGifFrames(
  file: Uint8Array,
  size: DrawBoardSize,
  { place, limit }: { place?: PlacedSize; limit?: number },
): Promise<GifComposition> {
  const makeFrame = frameMaker(size, place);
  const composition: GifComposition = { composedUrls: [], delays: [] };
  for await (const { image, delay, index } of decodeGif(file)) {
    composition.composedUrls.push(makeFrame(image, image.displayWidth, image.displayHeight));
    composition.delays.push(delay);
    if (index + 1 === limit) break;
  }
  return composition;
}

/** A file that the user has chosen. Its `picture` can be shown until `close` is called. */
export interface OpenedPicture {
  readonly picture: HTMLImageElement;
  /** The bytes of an animation. */
  readonly gif?: Uint8Array;
  close(): void;
}

/** Rejects when the file is no picture. */
export async function openPicture(file: Blob): Promise<OpenedPicture> {
  const gif = file.type.includes('gif')
    ? fromGifSignature(new Uint8Array(await file.arrayBuffer()))
    : undefined;
  const url = URL.createObjectURL(gif ? new Blob([gif], { type: file.type }) : file);
  const close = () => URL.revokeObjectURL(url);
  try {
    return { picture: await loadImage(url), gif, close };
  } catch (failure) {
    close();
    throw failure;
  }
}

/** A still picture replaces the current frame, an animation all of them. */
export async function importPicture(
  board: DrawingBoard,
  { picture, gif }: OpenedPicture,
  options: { place?: PlacedSize; limit?: number },
): Promise<void> {
  const size = board.drawBoardSize;
  if (!gif) return board.replaceCurrentFrame(stillFrame(picture, size, options.place));
  const { composedUrls, delays } = await composeGifFrames(gif, size, options);
  // A device with another screen may have taken over meanwhile.
  if (board.drawBoardSize === size) await board.replaceFrames(composedUrls, importedDelay(delays));
}

export async function importFitted(board: DrawingBoard, file: Blob): Promise<void> {
  const opened = await openPicture(file);
  await importPicture(board, opened, { limit: board.maxFrameCount }).finally(opened.close);
}

export function framesToGif(frames: readonly string[], { kbW, kbH }: DrawBoardSize, frameDelay: number) {
  const delay = Math.min(frameDelay, LONGEST_GIF_DELAY);
  async function* pictures() {
    for (const frame of frames) yield { image: await base64ToCImageData(frame, kbW, kbH), delay };
  }
  return encodeGif(pictures());
}
