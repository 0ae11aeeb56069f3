/** Length of a report in bytes, without its report ID. Over Bluetooth, reports start with one more byte. */
export const REPORT_LENGTH = 64;

/** Data bytes of a paged write, behind its 8-byte header. */
export const PAGE_LENGTH = 56;

export const word = (bytes: Uint8Array, at: number) => (bytes[at] ?? 0) + 256 * (bytes[at + 1] ?? 0);

export const long = (bytes: Uint8Array, at: number) => word(bytes, at) + 65536 * word(bytes, at + 2);

export const wordBytes = (value: number) => [value & 255, (value >> 8) & 255];

export const longBytes = (value: number) => [...wordBytes(value), ...wordBytes(value >>> 16)];

export type ReportPart = readonly [at: number, bytes: ArrayLike<number>];

/** A whole report: the given bytes at their places, zeros elsewhere. */
export function layOut(...parts: readonly ReportPart[]): Uint8Array {
  const report = new Uint8Array(REPORT_LENGTH);
  for (const [at, bytes] of parts) report.set(bytes, at);
  return report;
}

/** Returns one page of a table, with zeros after the table's end. */
export function pageOf(table: Uint8Array, page: number, length = REPORT_LENGTH): Uint8Array {
  const part = new Uint8Array(length);
  part.set(table.subarray(page * length, (page + 1) * length));
  return part;
}

/** Puts the data of a paged write into its table; what runs past the end is dropped. */
export function storePage(table: Uint8Array, page: number, frame: Uint8Array): void {
  const start = page * PAGE_LENGTH;
  if (start < table.length)
    table.set(frame.subarray(8, 8 + Math.min(PAGE_LENGTH, table.length - start)), start);
}

/** Stores a page of a macro or recoil table. The frame's header is [command, slot, page, length, isLast]. */
export function storeSlot(slot: Uint8Array, frame: Uint8Array): void {
  const page = frame[2]!;
  storePage(slot, page, frame);
  // Clear the rest: data that fills its last page has no end mark, so older bytes would be read as part of it.
  if (frame[4] === 1) slot.fill(0, (page + 1) * PAGE_LENGTH);
}

export function getOrCreate<Key, Value>(values: Map<Key, Value>, key: Key, make: () => Value): Value {
  const value = values.get(key) ?? make();
  values.set(key, value);
  return value;
}
