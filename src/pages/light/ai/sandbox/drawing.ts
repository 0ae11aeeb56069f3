// What a program draws with. It may pass any value, and calls these tens of millions of times.

import { hold, round } from './arithmetic';
import type { CanvasFrame } from './types';

const { isFinite: isFiniteNumber } = Number;

export function rgb(value: unknown): number {
  const colour = Number(value);
  if (!isFiniteNumber(colour)) throw new Error('颜色值无效');
  return (hold(colour, 0, 0xffffff) + 0.5) | 0;
}

const pixelAt = (value: unknown, size: number) => hold(round(Number(value)), 0, size - 1);

const blend = (from: number, to: number, share: number) => (from + (to - from) * share + 0.5) | 0;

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

export type CanvasDrawTarget = ReturnType<typeof drawTarget>;

/** The operations don't need their object, since programs take them out of it. */
export function drawTarget({ width, height, pixels }: CanvasFrame, defaultColor: number) {
  const view = new DataView(pixels.buffer);
  const offsetOf = (x: unknown, y: unknown) => (pixelAt(y, height) * width + pixelAt(x, width)) * 4;
  const read = (offset: number) => view.getInt32(offset) >>> 8;
  const write = (offset: number, colour: number) => view.setInt32(offset, (colour << 8) | 255);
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
      const offset = offsetOf(x, y);
      write(offset, alpha === 1 ? rgb(colour) : mixColor(read(offset), colour, alpha));
    },
    getPixel: (x: unknown, y: unknown): number => read(offsetOf(x, y)),
  };
}
