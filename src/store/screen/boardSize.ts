import type { 屏幕设置 } from '#devices/dj';
import { memoryBoundScreenIds } from '#devices/modelLists';
import type { ScreenOptions } from '#devices/modelOptions';

export interface DrawBoardSize {
  /** Screen size in pixels. The board draws each pixel as a cell. */
  readonly kbW: number;
  readonly kbH: number;
  /** Edge of a cell and the gap between cells, in canvas pixels. */
  readonly pxSize: number;
  readonly space: number;
  /** CSS pixels per canvas pixel. */
  readonly displayScale: number;
  readonly rgb: 屏幕设置['屏幕尺寸']['rgb'];
  readonly memorySize: number;
  readonly isCircle: boolean;
}

/** Screens store the number of frames in one byte. */
const MAX_FRAMES = 255;

const MAX_SINGLE_COLOUR_FRAMES = 50;

/** Maximum display time of a frame, in milliseconds: screens store it in one byte. */
export const LONGEST_FRAME = 255;

/** Used for devices without a screen: with `store.debug` on, keyboards have a screen page anyway. */
const assumedScreen: ScreenOptions = { size: { w: 128, h: 128 }, mode: '16' };

function cellGeometry({ w, h, size }: ScreenOptions['size']) {
  if (Math.min(w, h) <= 10) return { pxSize: 14, space: 1, displayScale: 1 };
  if (size !== undefined && size < 1) return { pxSize: 1, space: 0, displayScale: size };
  return { pxSize: size ?? (w > 200 ? 1 : 2), space: 0, displayScale: 1 };
}

export const boardSizeFor = ({ size, mode }: ScreenOptions = assumedScreen): DrawBoardSize => ({
  kbW: size.w,
  kbH: size.h,
  ...cellGeometry(size),
  rgb: mode,
  memorySize: size.memorySize ?? 7,
  isCircle: false,
});

/** Screens with the same size name can share frames. */
export const sizeName = ({ kbW, kbH }: DrawBoardSize): string => `${kbW}*${kbH}`;

/** Distance from one cell to the next, in canvas pixels. */
export const pitchOf = ({ pxSize, space }: DrawBoardSize): number => pxSize + space;

export function frameLimit({ kbW, kbH, rgb, memorySize }: DrawBoardSize, deviceId = 0): number {
  if (rgb === '24' && memoryBoundScreenIds.has(deviceId)) {
    return Math.min(MAX_FRAMES, Math.floor(memorySize / (kbW * kbH * 3)));
  }
  return rgb === 'single' ? MAX_SINGLE_COLOUR_FRAMES : MAX_FRAMES;
}

/** Maximum bytes of an animation with repeated frames. Uploading them takes five minutes, and locks the page. */
const MAX_REPEATED_BYTES = 2_000_000;

/**
 * Returns the longest time, in milliseconds, that a screen can show each picture of an animation. To exceed
 * `LONGEST_FRAME`, pictures are sent several times, as far as the memory suffices. `memorySize` is in bytes above 1000,
 * otherwise in megabytes.
 */
export function longestInterval(pictures: number, size: DrawBoardSize, deviceId?: number): number {
  const { kbW, kbH, rgb, memorySize } = size;
  const frameBytes = kbW * kbH * (rgb === '16' ? 2 : 3);
  const memory = memorySize > 1000 ? memorySize : memorySize * 1_000_000;
  const room = Math.min(frameLimit(size, deviceId), Math.min(memory, MAX_REPEATED_BYTES) / frameBytes);
  return LONGEST_FRAME * Math.max(1, Math.floor(room / pictures));
}
