import type { DeviceList } from '../deviceProtocol';

/** Data bytes of one page of a paged write, behind its header of 8 bytes. */
export const PAGE = 56;

/** Bytes of one reply. */
const REPLY = 64;

export interface PageInfo {
  page: number;
  /** Data bytes of the page. */
  length: number;
  last: boolean;
}

/** A frame with its data behind the 8 bytes of header and check byte. */
export const withData = (header: readonly number[], data: readonly number[]): number[] => [
  ...header,
  ...new Array<number>(8 - header.length).fill(0),
  ...data,
];

/** The frames of a paged write; `header` gives the bytes before the check byte. */
export function toPages(data: ArrayLike<number>, header: (info: PageInfo) => readonly number[]): number[][] {
  const bytes = Array.from(data);
  const count = Math.ceil(bytes.length / PAGE);
  return Array.from({ length: count }, (_, page) => {
    const part = bytes.slice(page * PAGE, (page + 1) * PAGE);
    return withData(header({ page, length: part.length, last: page === count - 1 }), part);
  });
}

/** Sends frame by frame and stops at the first that doesn't go out. */
export async function sendAll<T>(
  frames: Iterable<T>,
  send: (frame: T) => Promise<boolean>,
): Promise<boolean> {
  for (const frame of frames) if (!(await send(frame))) return false;
  return true;
}

type Ask = (page: number) => Promise<Uint8Array | undefined>;

/** How often a lost page is asked for again. */
const REPEATS = 2;

/** One page of 64 bytes, whatever length the connection delivers, so that a table keeps its size. */
export async function askPage(ask: Ask, page: number, repeats = REPEATS): Promise<Uint8Array | undefined> {
  const reply = await ask(page);
  if (!reply) return repeats > 0 ? askPage(ask, page, repeats - 1) : undefined;
  const bytes = new Uint8Array(REPLY);
  bytes.set(reply.subarray(0, REPLY));
  return bytes;
}

export interface PagedReply {
  bytes: Uint8Array;
  /** False when a page stayed lost and reads as zeros. */
  complete: boolean;
}

/** Joins the replies to `count` requests; pages that stay lost read as zeros. */
export async function readPages(count: number, ask: Ask): Promise<PagedReply> {
  const bytes = new Uint8Array(count * REPLY);
  let complete = true;
  for (let page = 0; page < count; page++) {
    // A device that was silent three times is hardly worth waiting for at every further page.
    const reply = await askPage(ask, page, complete ? REPEATS : 0);
    if (reply) bytes.set(reply, page * REPLY);
    else complete = false;
  }
  return { bytes, complete };
}

/** Marks a list made from pages that didn't all arrive. */
export const deviceList = <T>(items: T[], complete: boolean): DeviceList<T> =>
  complete ? items : Object.assign(items, { incomplete: true as const });
