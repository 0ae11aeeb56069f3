import { clamp } from '#base/numbers';

/** Removes floating-point errors: 1.15 × 100 gives 114.99999999999999. */
const withoutFloatError = (value: number) => Math.round(value * 1e6) / 1e6;

/** Drops decimals, and clamps the value to a byte: a larger value would otherwise wrap around. */
export const toByte = (value: number) => Math.trunc(clamp(withoutFloatError(value), 0, 255));

/** Rounds the value, clamps it to two bytes, and returns them, low byte first. */
export const toWord = (value: number): [number, number] => {
  const whole = Math.round(clamp(withoutFloatError(value), 0, 65535));
  return [whole & 255, whole >> 8];
};

export const wordAt = (bytes: ArrayLike<number>, at: number) => (bytes[at] ?? 0) + 256 * (bytes[at + 1] ?? 0);

export const wordsOf = (bytes: ArrayLike<number>): number[] =>
  Array.from({ length: bytes.length / 2 }, (_, i) => wordAt(bytes, 2 * i));

export const flag = (on: boolean) => (on ? 1 : 0);

/** Builds a frame. `parts` maps offsets to the bytes that start there; all other bytes are 0. */
export function layOut(parts: Readonly<Record<number, readonly number[]>>, length = 64): number[] {
  const frame = new Array<number>(length).fill(0);
  for (const [at, bytes] of Object.entries(parts)) frame.splice(Number(at), bytes.length, ...bytes);
  return frame;
}
