import { fromBase64 } from '#base/base64';
import { numToRgb565Num, rgbToNum } from './colour';

/** Part of a screen; right and bottom are one past the last column and row. */
export interface ScreenBox {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export interface PlacedSize {
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface Bitmap {
  width: number;
  height: number;
  /** RGBA, row by row. */
  data: ArrayLike<number>;
}

export type ScreenColourMode = '16' | '24';
export type ScreenPixelOrder = 'col' | 'row';

export const gifMark = 'data:image/gif;base64,';
export const pngMark = 'data:image/png;base64,';
/** @public */
export const svgMark = 'data:image/svg+xml;base64,';

/** Separates the parts of a stored light work: frames, picture, and a mark if AI made it. */
export const jsonImageSourceSeparator = '|||IMG_DATA_START|||';

/** @public */
export const arrayBufferToBuffer = (bytes: ArrayBuffer): Uint8Array<ArrayBuffer> =>
  new Uint8Array(bytes.slice(0));

/** Scales a picture so that all of it fits into a box, and centres it there. */
export const calculateAutoSize = (
  image: { width: number; height: number },
  width: number,
  height: number,
): PlacedSize => {
  const isWider = width / height < image.width / image.height;
  const w = isWider ? width : Math.ceil(height * (image.width / image.height));
  const h = isWider ? Math.ceil(width * (image.height / image.width)) : height;
  return { x: Math.round((width - w) / 2), y: Math.round((height - h) / 2), w, h };
};

export const createSurface = (width: number, height: number) => {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('No 2D drawing surface');
  context.imageSmoothingQuality = 'high';
  return { canvas, context };
};

export const getBlackPic = (width: number, height: number): string => {
  const { canvas, context } = createSurface(width, height);
  context.fillRect(0, 0, width, height);
  return canvas.toDataURL('image/png');
};

/** @public */
export const bitmapToImage = async ({ width, height, data }: Bitmap): Promise<HTMLCanvasElement> => {
  const { canvas, context } = createSurface(width, height);
  context.putImageData(new ImageData(Uint8ClampedArray.from(data), width, height), 0, 0);
  return canvas;
};

export const loadImage = (source: string): Promise<HTMLImageElement> =>
  new Promise((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The picture could not be read'));
    image.src = source;
  });

/** Doesn't scale a picture that already has the right size: `calculateAutoSize` rounds up, which would blur some. */
export const fitInto = (image: { width: number; height: number }, w: number, h: number): PlacedSize =>
  image.width === w && image.height === h ? { x: 0, y: 0, w, h } : calculateAutoSize(image, w, h);

/** Draws a picture on black: at `place`, or scaled and centred so that all of it fits in. */
export function drawOnBlack(
  context: CanvasRenderingContext2D,
  picture: CanvasImageSource,
  pictureSize: { width: number; height: number },
  place?: PlacedSize,
): void {
  const { width, height } = context.canvas;
  const { x, y, w, h } = place ?? fitInto(pictureSize, width, height);
  context.fillRect(0, 0, width, height);
  context.drawImage(picture, x, y, w, h);
}

/** `base64ToCImageData` reuses one canvas: the garbage collection of hundreds of canvases would block the page. */
let scratch: ReturnType<typeof createSurface> | undefined;

/** Scales a picture, a data URL, to a screen's size and fills the rest with black. Rejects if it can't be decoded. */
export const base64ToCImageData = async (
  source: string,
  width: number,
  height: number,
): Promise<ImageData> => {
  // Don't use an `Image`: the browser would cache its long data URL, and clearing that cache blocks the page.
  const file = fromBase64(source.slice(source.indexOf(',') + 1));
  const image = await createImageBitmap(new Blob(file && [file]));
  if (scratch?.canvas.width !== width || scratch.canvas.height !== height)
    scratch = createSurface(width, height);
  const { context } = scratch;
  drawOnBlack(context, image, image);
  image.close();
  return context.getImageData(0, 0, width, height);
};

const colourAt = ({ width, data }: Bitmap, x: number, y: number): number => {
  const at = 4 * (y * width + x);
  return rgbToNum(data[at] ?? 0, data[at + 1] ?? 0, data[at + 2] ?? 0);
};

/** Returns the smallest box around all pixels that aren't black; for a black picture, all its sides are 0. */
export const calculateDataPos = (picture: Bitmap): ScreenBox => {
  const box = { left: picture.width, top: picture.height, right: 0, bottom: 0 };
  for (let y = 0; y < picture.height; y++) {
    for (let x = 0; x < picture.width; x++) {
      if (colourAt(picture, x, y) === 0) continue;
      box.left = Math.min(box.left, x);
      box.top = Math.min(box.top, y);
      box.right = Math.max(box.right, x + 1);
      box.bottom = y + 1;
    }
  }
  return box.right > 0 ? box : { left: 0, top: 0, right: 0, bottom: 0 };
};

export const bytesPerPixel: Readonly<Record<ScreenColourMode, number>> = { '16': 2, '24': 3 };

/** Encodes the pixels inside a box for a device screen, high byte first. */
export const cImageDataToScreenData = (
  picture: Bitmap,
  { left, top, right, bottom }: ScreenBox,
  mode: ScreenColourMode,
  order: ScreenPixelOrder = 'col',
): Uint8Array => {
  const [width, height, size] = [right - left, bottom - top, bytesPerPixel[mode]];
  const bytes = new Uint8Array(width * height * size);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const colour = colourAt(picture, left + x, top + y);
      const value = mode === '16' ? numToRgb565Num(colour) : colour;
      const start = size * (order === 'row' ? y * width + x : x * height + y);
      for (let byte = 0; byte < size; byte++) bytes[start + byte] = value >> (8 * (size - 1 - byte));
    }
  }
  return bytes;
};
