import { mean } from '#base/numbers';
import { tryAwait } from '#base/waiting';
import { base64ToCImageData, createSurface, drawOnBlack, loadImage, type PlacedSize } from '#keys/image';
import { notify } from '#services/notify';
import { decodeGif, findGif } from '#works/gif/decodeGif';
import { encodeGif } from '#works/gif/encodeGif';
import { type DrawBoardSize, sizeName } from './boardSize';
import type { DrawingBoard } from './drawingBoard';
import { notifyIfTooLong } from './requests';

/** Maximum time per frame, in milliseconds: what a screen can show, and what a GIF file can store. */
const LONGEST_IMPORTED_DELAY = 255;
const LONGEST_GIF_DELAY = 655_350;

/** Maximum frames to import from a GIF. No screen or saved work takes more, but even small files can contain more. */
const MOST_IMPORTED = 2000;

/** Maximum pixels in all frames of a GIF. They take half a minute; a tiny file could lock the page for hours. */
const MAX_GIF_PIXELS = 2_000_000_000;

/**
 * Maximum pixels of one GIF frame, as many as in the largest photos. The browser blocks the page while it draws a
 * frame, and a tiny file can claim a far larger size.
 */
const MOST_GIF_FRAME_PIXELS = 200_000_000;

/** Milliseconds per frame, if a GIF doesn't state them. */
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
    // Use thousandths: with fractions, grey 128 would end up just below the threshold.
    const luma = 299 * (rgba[at] ?? 0) + 587 * (rgba[at + 1] ?? 0) + 114 * (rgba[at + 2] ?? 0);
    rgba.fill(luma >= 128_000 ? 255 : 0, at, at + 3);
  }
}

export const importedDelay = (delays: readonly number[]): number =>
  Math.round(mean(delays.map((delay) => Math.min(delay, LONGEST_IMPORTED_DELAY)))) || USUAL_DELAY;

/** Returns a function that draws a picture onto a black frame. Without `place`, the whole picture is fitted in. */
function frameMaker({ kbW, kbH, rgb }: DrawBoardSize, place?: PlacedSize) {
  const { canvas, context } = createSurface(kbW, kbH);
  return (picture: CanvasImageSource, width: number, height: number): string => {
    drawOnBlack(context, picture, { width, height }, place);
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

/** Reads at most the first `limit` frames of a GIF. Rejects if these are too large or damaged. */
export async function composeGifFrames(
  file: Uint8Array,
  size: DrawBoardSize,
  { place, limit }: { place?: PlacedSize; limit?: number },
): Promise<GifComposition> {
  const makeFrame = frameMaker(size, place);
  const composition: GifComposition = { composedUrls: [], delays: [] };
  for await (const { image, delay, index, count } of decodeGif(file)) {
    const frames = Math.min(count, limit ?? count);
    if (frames * image.displayWidth * image.displayHeight > MAX_GIF_PIXELS)
      throw new Error('The GIF is too large');
    composition.composedUrls.push(makeFrame(image, image.displayWidth, image.displayHeight));
    composition.delays.push(delay);
    if (index + 1 === limit) break;
  }
  return composition;
}

/** A file that the user has chosen. Its `picture` can be shown until `close` is called. */
export interface OpenedPicture {
  readonly picture: HTMLImageElement;
  /** The file's bytes if it's a GIF. */
  readonly gif?: Uint8Array;
  close(): void;
}

export const notifyUnreadable = (isGif: boolean): void =>
  notify('error', isGif ? '无法识别该GIF图请重新上传' : '无法识别该图片请重新上传');

/** Returns true, and shows a message, if the browser can't decode GIFs. */
export function refuseGif(): boolean {
  if ('ImageDecoder' in globalThis) return false;
  notify('error', '浏览器无法读取GIF动画');
  return true;
}

async function show(file: Blob, gif?: Uint8Array): Promise<OpenedPicture | undefined> {
  const url = URL.createObjectURL(file);
  const close = () => URL.revokeObjectURL(url);
  const [picture] = await tryAwait(loadImage(url));
  // Reject huge GIFs now: the browser decodes them only when they are displayed, which would block the page.
  const isHuge = gif && picture && picture.naturalWidth * picture.naturalHeight > MOST_GIF_FRAME_PIXELS;
  if (picture && !isHuge) return { picture, gif, close };
  close();
  return undefined;
}

/** Detects GIFs by their content: file names are often wrong. Returns undefined, and shows a message, on failure. */
export async function openPicture(file: Blob): Promise<OpenedPicture | undefined> {
  // Reading fails if the file was moved meanwhile.
  const [content = new ArrayBuffer()] = await tryAwait(file.arrayBuffer());
  const gif = findGif(new Uint8Array(content));
  // If the GIF signature isn't at the start of the file, try to open it as a still picture first: the signature may
  // just be part of its metadata.
  const still = gif?.length === content.byteLength ? undefined : await show(file);
  if (still || (gif && refuseGif())) return still;
  const opened = gif && (await show(new Blob([gif], { type: 'image/gif' }), gif));
  if (!opened) notifyUnreadable(gif !== undefined);
  return opened;
}

/** Replaces the current frame by a still picture, or all frames by an animation. */
export async function importPicture(
  board: DrawingBoard,
  { picture, gif }: OpenedPicture,
  options: { place?: PlacedSize; limit?: number },
): Promise<void> {
  const size = board.drawBoardSize;
  if (!gif) return board.replaceCurrentFrame(stillFrame(picture, size, options.place));
  const { composedUrls, delays } = await composeGifFrames(gif, size, { limit: MOST_IMPORTED, ...options });
  // Meanwhile a device with another screen size may have become current.
  if (sizeName(board.drawBoardSize) !== sizeName(size)) return notify('error', '加载失败');
  await board.replaceFrames(composedUrls, importedDelay(delays));
  notifyIfTooLong(composedUrls.length, board.maxFrameCount);
}

/** Fits the whole picture into the screen. Returns false, and shows a message, if the file is no picture. */
export async function importFitted(board: DrawingBoard, file: Blob): Promise<boolean> {
  const opened = await openPicture(file);
  if (!opened) return false;
  await importPicture(board, opened, { limit: board.maxFrameCount }).finally(opened.close);
  return true;
}

export function framesToGif(frames: readonly string[], { kbW, kbH }: DrawBoardSize, frameDelay: number) {
  const delay = Math.min(frameDelay, LONGEST_GIF_DELAY);
  async function* pictures() {
    for (const frame of frames) yield { image: await base64ToCImageData(frame, kbW, kbH), delay };
  }
  return encodeGif(pictures());
}
