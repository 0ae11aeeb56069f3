import type { DeviceList } from '../deviceProtocol';

/** Maximum data bytes in one page of a write, after its header of 8 bytes. */
export const PAGE = 56;

/** Data bytes in one page of a read. */
const REPLY = 64;

export interface PageInfo {
  page: number;
  /** Number of data bytes in the page. */
  length: number;
  last: boolean;
}

/** Builds a frame from the header, padded to 8 bytes, and the data. Byte 7 is left for the check byte. */
export const withData = (header: readonly number[], data: readonly number[]): number[] => [
  ...header,
  ...new Array<number>(8 - header.length).fill(0),
  ...data,
];

/** Splits `data` into the frames of a paged write. `header` returns the bytes before the check byte. */
export function toPages(data: ArrayLike<number>, header: (info: PageInfo) => readonly number[]): number[][] {
  const bytes = Array.from(data);
  const count = Math.ceil(bytes.length / PAGE);
  return Array.from({ length: count }, (_, page) => {
    const part = bytes.slice(page * PAGE, (page + 1) * PAGE);
    return withData(header({ page, length: part.length, last: page === count - 1 }), part);
  });
}

export async function sendAll<T>(
  frames: Iterable<T>,
  send: (frame: T) => Promise<boolean>,
): Promise<boolean> {
  for (const frame of frames) if (!(await send(frame))) return false;
  return true;
}

type Ask = (page: number) => Promise<Uint8Array | undefined>;

const MAX_PAGE_RETRIES = 2;

/**
 * Reads a page, with retries. Replies are padded or cut to 64 bytes, because their length depends on the connection.
 */
export async function askPage(
  ask: Ask,
  page: number,
  repeats = MAX_PAGE_RETRIES,
): Promise<Uint8Array | undefined> {
  const reply = await ask(page);
  if (!reply) return repeats > 0 ? askPage(ask, page, repeats - 1) : undefined;
  const bytes = new Uint8Array(REPLY);
  bytes.set(reply.subarray(0, REPLY));
  return bytes;
}

export interface PagedReply {
  bytes: Uint8Array;
  /** False if a page was lost despite retries: `bytes` then contains zeros in its place. */
  complete: boolean;
}

export async function readPages(count: number, ask: Ask): Promise<PagedReply> {
  const bytes = new Uint8Array(count * REPLY);
  let complete = true;
  for (let page = 0; page < count; page++) {
    // After a lost page, don't retry the others: the device has probably stopped replying.
    const reply = await askPage(ask, page, complete ? MAX_PAGE_RETRIES : 0);
    if (reply) bytes.set(reply, page * REPLY);
    else complete = false;
  }
  return { bytes, complete };
}

export const deviceList = <T>(items: T[], complete: boolean): DeviceList<T> =>
  complete ? items : Object.assign(items, { incomplete: true as const });
