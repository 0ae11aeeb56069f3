import { sleep } from '#base/waiting';
import type { LightFrame } from '#devices/types';
import { numToUiColor } from '#keys/colour';
import { encodeGif, type GifFrame } from '#works/gif/encodeGif';
import type { KeyFace } from './pictures';

const WIDTH = 100;
const HEIGHT = 33;
/** Dark, so that the colours stand out. Opaque, because a GIF can't store the half-transparent edges of keys. */
const GROUND = '#3e3e3e';
/** Frames to draw between two pauses, which keep the page responsive. Drawing ten takes a few milliseconds. */
const FRAMES_AT_ONCE = 10;

type Context = OffscreenCanvasRenderingContext2D;

/** Draws plain rectangles: details wouldn't be visible at this size, and rendering the whole picture takes seconds. */
function draw(context: Context, faces: readonly KeyFace[], { allKey }: LightFrame): void {
  const colours = new Map(allKey.map(({ key, rgb }) => [key, rgb]));
  const scaleX = WIDTH / Math.max(...faces.map(({ x, width }) => x + width));
  const scaleY = HEIGHT / Math.max(...faces.map(({ y, height }) => y + height));
  context.fillStyle = GROUND;
  context.fillRect(0, 0, WIDTH, HEIGHT);
  for (const { key, rgb, x, y, width, height } of faces) {
    context.fillStyle = numToUiColor(colours.get(key) ?? rgb);
    context.fillRect(x * scaleX, y * scaleY, width * scaleX, height * scaleY);
  }
}

async function* gifFrames(
  context: Context,
  faces: readonly KeyFace[],
  frames: readonly LightFrame[],
): AsyncIterable<GifFrame> {
  for (const [index, frame] of frames.entries()) {
    if (index % FRAMES_AT_ONCE === 0) await sleep(0);
    draw(context, faces, frame);
    yield { image: context.getImageData(0, 0, WIDTH, HEIGHT), delay: frame.delay };
  }
}

/** The first frame as a PNG, or all frames as a GIF. */
export async function drawThumbnail(
  faces: readonly KeyFace[],
  frames: readonly LightFrame[],
  type: 'png' | 'gif',
): Promise<Uint8Array> {
  const context = new OffscreenCanvas(WIDTH, HEIGHT).getContext('2d', { willReadFrequently: true });
  const [first] = frames;
  if (!context || !first || faces.length === 0) throw new Error('There is nothing to draw');
  if (type === 'gif') return encodeGif(gifFrames(context, faces, frames));
  draw(context, faces, first);
  return new Uint8Array(await (await context.canvas.convertToBlob()).arrayBuffer());
}
