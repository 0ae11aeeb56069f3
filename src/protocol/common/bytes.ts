import { clamp } from '#base/numbers';

/** Takes off what floating-point arithmetic adds: 1.15 × 100 gives 114.99999999999999. */
const settled = (value: number) => Math.round(value * 1e6) / 1e6;

/** The whole part, kept within one byte: a value that wrapped around would be far off. */
export const toByte = (value: number) => Math.trunc(clamp(settled(value), 0, 255));

/** The nearest whole number as two bytes, low byte first, kept within them. */
export const toWord = (value: number): [number, number] => {
  const whole = Math.round(clamp(settled(value), 0, 65535));
  return [whole & 255, whole >> 8];
};

export const wordAt = (bytes: ArrayLike<number>, at: number) => (bytes[at] ?? 0) + 256 * (bytes[at + 1] ?? 0);

export const wordsOf = (bytes: ArrayLike<number>): number[] =>
  Array.from({ length: bytes.length / 2 }, (_, i) => wordAt(bytes, 2 * i));

export const flag = (on: boolean) => (on ? 1 : 0);

/** A frame with the given bytes from their offsets on, and zeros elsewhere. */
export function layOut(parts: Readonly<Record<number, readonly number[]>>, length = 64): number[] {
  const frame = new Array<number>(length).fill(0);
  for (const [at, bytes] of Object.entries(parts)) frame.splice(Number(at), bytes.length, ...bytes);
  return frame;
}
