import { numToRgb, numToRgb565Num } from './colour';

export interface ScreenPixel {
  x: number;
  y: number;
  /** 0xRRGGBB */
  rgb: number;
}

/** Part of a screen; right and bottom are one past the last column and row. */
export interface ScreenBox {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Where a picture is drawn. */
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
export const svgMark = 'data:image/svg+xml;base64,';

/** Stands between the header and the picture in the text of a stored light work. */
export const jsonImageSourceSeparator = '|||IMG_DATA_START|||';

/** A copy of a loaded file's bytes. */
export const arrayBufferToBuffer = (bytes: ArrayBuffer): Uint8Array<ArrayBuffer> =>
  new Uint8Array(bytes.slice(0));

/** Fits a picture whole and centred into a box. */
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

const createSurface = (width: number, height: number) => {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('No 2D drawing surface');
  return { canvas, context };
};

/** A black picture as a PNG data URL. */
export const getBlackPic = (width: number, height: number): string => {
  const { canvas, context } = createSurface(width, height);
  context.fillRect(0, 0, width, height);
  return canvas.toDataURL('image/png');
};

/** Something to draw from the pixels of a decoded picture. */
export const bitmapToImage = async ({ width, height, data }: Bitmap): Promise<HTMLCanvasElement> => {
  const { canvas, context } = createSurface(width, height);
  context.putImageData(new ImageData(Uint8ClampedArray.from(data), width, height), 0, 0);
  return canvas;
};

const loadImage = (source: string) =>
  new Promise<HTMLImageElement | undefined>((done) => {
    const image = new Image();
    image.onload = () => done(image);
    image.onerror = () => done(undefined);
    image.src = source;
  });

/**
 * The pixels of a picture at a screen's size, row by row, black where it doesn't reach. None when it can't be
 * decoded.
 */
export const base64ToCImageData = async (
  source: string,
  width: number,
  height: number,
): Promise<ScreenPixel[]> => {
  const image = await loadImage(source);
  if (!image) return [];
  const { context } = createSurface(width, height);
  const { x, y, w, h } = calculateAutoSize(image, width, height);
  context.drawImage(image, x, y, w, h);
  const { data } = context.getImageData(0, 0, width, height);
  return Array.from({ length: width * height }, (_, n) => ({
    x: n % width,
    y: Math.floor(n / width),
    rgb: ((data[n * 4] ?? 0) << 16) | ((data[n * 4 + 1] ?? 0) << 8) | (data[n * 4 + 2] ?? 0),
  }));
};

/** The part of a picture that isn't black. */
export const calculateDataPos = (pixels: readonly ScreenPixel[]): ScreenBox => {
  const box = { left: Number.POSITIVE_INFINITY, top: Number.POSITIVE_INFINITY, right: 0, bottom: 0 };
  for (const { x, y, rgb } of pixels) {
    if (rgb === 0) continue;
    box.left = Math.min(box.left, x);
    box.top = Math.min(box.top, y);
    box.right = Math.max(box.right, x + 1);
    box.bottom = Math.max(box.bottom, y + 1);
  }
  return box.right > 0 ? box : { left: 0, top: 0, right: 0, bottom: 0 };
};

const pixelBytes: Readonly<Record<ScreenColourMode, (rgb: number) => number[]>> = {
  '16': (rgb) => {
    const word = numToRgb565Num(rgb);
    return [word >> 8, word & 255];
  },
  '24': (rgb) => {
    const { r, g, b } = numToRgb(rgb);
    return [r, g, b];
  },
};

/** The bytes that a device screen takes for the pixels inside a box. */
export const cImageDataToScreenData = (
  pixels: readonly ScreenPixel[],
  { left, top, right, bottom }: ScreenBox,
  mode: ScreenColourMode,
  order: ScreenPixelOrder = 'col',
): number[] =>
  pixels
    .filter(({ x, y }) => x >= left && x < right && y >= top && y < bottom)
    .sort((a, b) => (order === 'row' ? a.y - b.y || a.x - b.x : a.x - b.x || a.y - b.y))
    .flatMap(({ rgb }) => pixelBytes[mode]?.(rgb) ?? []);
