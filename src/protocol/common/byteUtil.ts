const n2s = (value: number, width = 2): string => value.toString(16).toUpperCase().padStart(width, '0');

function split(value: number, length: number, littleEndian: boolean): number[] {
  const bytes = Array.from({ length }, (_, at) => (value >>> (8 * at)) & 255);
  return littleEndian ? bytes : bytes.reverse();
}

/** Converts numbers to bytes. Values that are too large wrap around, unlike in `toByte` and `toWord`. */
export const ByteUtil = {
  n2s,
  /** Public API, unused here. */
  b2s: (bytes: ArrayLike<number>, separator = ' '): string =>
    Array.from(bytes, (byte) => n2s(byte)).join(separator),
  u16ToBytes: (value: number, littleEndian = true): number[] => split(value, 2, littleEndian),
  u32ToBytes: (value: number, littleEndian = true): number[] => split(value, 4, littleEndian),
  /** Public API, unused here. */
  strToBytes: (text: string): Uint8Array => new TextEncoder().encode(text),
};
