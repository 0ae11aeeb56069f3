// Drawing functions for the AI's programs. These may pass any value, and call the functions tens of millions of times,
// so integers within range skip the conversions. Functions on this fast path are declared with `function`: the build
// turns a `const` into a `var`, which the engine checks at every call.

import { hold, round } from './arithmetic';
import type { CanvasFrame } from './types';

const { isFinite: isFiniteNumber } = Number;

function isColour(value: unknown): value is number {
  return typeof value === 'number' && (value & 0xffffff) === value;
}

function isIndex(value: unknown, size: number): value is number {
  return typeof value === 'number' && (value | 0) === value && value >= 0 && value < size;
}

function toColour(value: unknown): number {
  const colour = Number(value);
  if (!isFiniteNumber(colour)) throw new Error('颜色值无效');
  return (hold(colour, 0, 0xffffff) + 0.5) | 0;
}

export function rgb(value: unknown): number {
  // The mask turns -0 into 0.
  return isColour(value) ? value & 0xffffff : toColour(value);
}

const pixelAt = (value: unknown, size: number) =>
  isIndex(value, size) ? value : hold(round(Number(value)), 0, size - 1);

function blend(from: number, to: number, share: number): number {
  return (from + (to - from) * share + 0.5) | 0;
}

export function mixColor(first: unknown, second: unknown, factor: unknown): number {
  const a = rgb(first);
  const b = rgb(second);
  const share = hold(Number(factor), 0, 1);
  return (
    (blend(a >> 16, b >> 16, share) << 16) |
    (blend((a >> 8) & 255, (b >> 8) & 255, share) << 8) |
    blend(a & 255, b & 255, share)
  );
}

export interface Sheet {
  readonly frame: CanvasFrame;
  onChange: (() => void) | undefined;
}

export type CanvasDrawTarget = ReturnType<typeof drawTarget>;

/** The methods don't use `this`, because programs destructure the target. */
export function drawTarget(sheet: Sheet, defaultColor: number) {
  const { width, height, pixels } = sheet.frame;
  const view = new DataView(pixels.buffer);
  const offsetOf = (x: unknown, y: unknown) => (pixelAt(y, height) * width + pixelAt(x, width)) * 4;
  const read = (offset: number) => view.getInt32(offset) >>> 8;
  function write(offset: number, colour: number): void {
    view.setInt32(offset, (colour << 8) | 255);
    sheet.onChange?.();
  }
  function blendPixel(x: unknown, y: unknown, colour: unknown, alpha: unknown): void {
    const offset = offsetOf(x, y);
    write(offset, mixColor(read(offset), colour, alpha));
  }
  return {
    width,
    height,
    mixColor,
    clear(colour: unknown = defaultColor): void {
      write(0, Number(colour));
      const words = new Uint32Array(pixels.buffer);
      words.fill(words[0]!);
    },
    setPixel(x: unknown, y: unknown, colour: unknown, alpha: unknown = 1): void {
      // Keep this function short, so that the engine can inline it into the program's loop.
      if (alpha === 1 && isIndex(x, width) && isIndex(y, height) && isColour(colour))
        write((y * width + x) * 4, colour);
      else blendPixel(x, y, colour, alpha);
    },
    getPixel: (x: unknown, y: unknown): number => read(offsetOf(x, y)),
  };
}
