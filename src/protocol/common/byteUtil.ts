const n2s = (value: number, width = 2): string => value.toString(16).toUpperCase().padStart(width, '0');

function split(value: number, length: number, littleEndian: boolean): number[] {
  const bytes = Array.from({ length }, (_, at) => (value >>> (8 * at)) & 255);
  return littleEndian ? bytes : bytes.reverse();
}

/** Unlike `toByte` and `toWord`, the conversions to bytes let a value that is too large wrap around. */
export const ByteUtil = {
  n2s,
  /** Nothing in the application calls it. */
  b2s: (bytes: ArrayLike<number>, separator = ' '): string =>
    Array.from(bytes, (byte) => n2s(byte)).join(separator),
  u16ToBytes: (value: number, littleEndian = true): number[] => split(value, 2, littleEndian),
  u32ToBytes: (value: number, littleEndian = true): number[] => split(value, 4, littleEndian),
  /** Nothing in the application calls it. */
  strToBytes: (text: string): Uint8Array => new TextEncoder().encode(text),
};
