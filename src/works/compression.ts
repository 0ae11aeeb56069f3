import { deflate as deflateInWorker, deflateSync, Gunzip, gzipSync, Inflate, Unzlib, zlibSync } from 'fflate';
import { arrayEquals } from '#base/equality';
import { sleep } from '#base/waiting';

/** A few kilobytes can inflate to gigabytes; no real work comes near this. */
export const MAX_INFLATED = 64 * 2 ** 20;

/** Deflate packs at most about 1000 to 1, so one slice overshoots the limit by 16 MiB at most. */
const SLICE = 16_384;

/** More input than the longest stored block without any output means junk behind the end of the stream. */
const MAX_IDLE_INPUT = 8 * SLICE;

/** About 15 ms of work on a picture file. */
const SLICES_AT_ONCE = 32;

interface Format {
  Stream: typeof Inflate | typeof Unzlib | typeof Gunzip;
  /** The checksum that ends a stream of this content. fflate writes checksums but doesn't verify them. */
  trailer?: (content: Uint8Array) => Uint8Array;
}

function formatOf([first, second]: Uint8Array): Format {
  if (first === 0x78 && second === 0x9c) {
    return { Stream: Unzlib, trailer: (content) => zlibSync(content, { level: 0 }).subarray(-4) };
  }
  if (first === 0x1f && second === 0x8b) {
    return { Stream: Gunzip, trailer: (content) => gzipSync(content, { level: 0 }).subarray(-8) };
  }
  return { Stream: Inflate };
}

/** Pauses between two slices of the input. */
type Inflation = Generator<void, Uint8Array | undefined>;

function* inflateWithinLimit({ Stream }: Format, bytes: Uint8Array): Inflation {
  const parts: Uint8Array[] = [];
  let size = 0;
  let idleInput = 0;
  const stream = new Stream((part) => {
    parts.push(part);
    size += part.length;
    if (part.length > 0) idleInput = 0;
  });
  for (let at = 0; at < bytes.length; at += SLICE) {
    idleInput += SLICE;
    stream.push(bytes.subarray(at, at + SLICE), at + SLICE >= bytes.length);
    if (size > MAX_INFLATED || idleInput > MAX_IDLE_INPUT) return undefined;
    yield;
  }
  const content = new Uint8Array(size);
  let filled = 0;
  for (const part of parts) {
    content.set(part, filled);
    filled += part.length;
  }
  return content;
}

function* inflateChecked(bytes: Uint8Array): Inflation {
  const format = formatOf(bytes);
  try {
    const content = yield* inflateWithinLimit(format, bytes);
    if (!content?.length) return undefined;
    const trailer = format.trailer?.(content);
    return !trailer || arrayEquals(trailer, bytes.subarray(-trailer.length)) ? content : undefined;
  } catch {
    return undefined;
  }
}

/** Unpacks raw deflate, zlib or gzip. Undefined for a stream that is damaged, cut short, empty or too large. */
export function inflateAny(bytes: Uint8Array): Uint8Array | undefined {
  const inflation = inflateChecked(bytes);
  for (;;) {
    const { done, value } = inflation.next();
    if (done) return value;
  }
}

/** The same with pauses in which the page can answer, for files of megabytes. */
export async function inflateGently(bytes: Uint8Array): Promise<Uint8Array | undefined> {
  const inflation = inflateChecked(bytes);
  for (let slices = 1; ; slices++) {
    const { done, value } = inflation.next();
    if (done) return value;
    if (slices % SLICES_AT_ONCE === 0) await sleep(0);
  }
}

/** Every payload is written as raw deflate. A text goes in as UTF-8. */
export const deflate = (content: Uint8Array | string): Uint8Array<ArrayBuffer> =>
  deflateSync(typeof content === 'string' ? new TextEncoder().encode(content) : content, { level: 6 });

/** The same in a worker, for files of megabytes that would stall the page. */
export const deflateAside = (content: Uint8Array): Promise<Uint8Array<ArrayBuffer>> =>
  new Promise((resolve, reject) => {
    deflateInWorker(content, { level: 6 }, (failure, packed) =>
      failure ? reject(failure) : resolve(packed),
    );
  });
