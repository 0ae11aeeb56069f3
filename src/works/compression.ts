import { deflate as deflateInWorker, deflateSync, Gunzip, Gzip, Inflate, Unzlib, Zlib } from 'fflate';
import { arrayEquals } from '#base/equality';
import { pauses } from '#base/waiting';

/**
 * Deflate packs at most about 1000 to 1, so one slice overshoots a limit by 4 MiB at most. Each slice costs fflate a copy
 * of the last 32 KiB, so smaller ones would leave gigabytes to clear away.
 */
const SLICE = 4096;

/** More input than the longest stored block without any output means junk behind the end of the stream. */
const MAX_IDLE_INPUT = 32 * SLICE;

interface Format {
  Stream: typeof Inflate | typeof Unzlib | typeof Gunzip;
  /** fflate writes the checksum that ends a stream but doesn't verify it, so what came out is packed once more. */
  checksum?: { Packer: typeof Zlib | typeof Gzip; length: number };
}

function formatOf([first, second]: Uint8Array): Format {
  if (first === 0x78 && second === 0x9c) return { Stream: Unzlib, checksum: { Packer: Zlib, length: 4 } };
  if (first === 0x1f && second === 0x8b) return { Stream: Gunzip, checksum: { Packer: Gzip, length: 8 } };
  return { Stream: Inflate };
}

/** A stored block tells its length twice. fflate doesn't compare, and now and then takes a foreign stream for content. */
function hasFalseLength([head = 0, low = 0, high = 0, lowCheck = 0, highCheck = 0]: Uint8Array): boolean {
  const isStored = (head & 0b110) === 0;
  return isStored && ((low ^ lowCheck) !== 0xff || (high ^ highCheck) !== 0xff);
}

/** Pauses after every slice. */
type Inflation = Generator<void, Uint8Array<ArrayBuffer> | undefined>;

function* inflateWithinLimit(bytes: Uint8Array, most: number): Inflation {
  const { Stream, checksum } = formatOf(bytes);
  if (Stream === Inflate && hasFalseLength(bytes)) return undefined;
  const parts: Uint8Array[] = [];
  let size = 0;
  let idleInput = 0;
  const stream = new Stream((part) => {
    if (part.length === 0) return;
    parts.push(part);
    size += part.length;
    idleInput = 0;
  });
  for (let at = 0; at < bytes.length; at += SLICE) {
    idleInput += SLICE;
    stream.push(bytes.subarray(at, at + SLICE), at + SLICE >= bytes.length);
    if (size > most || idleInput > MAX_IDLE_INPUT) return undefined;
    yield;
  }
  if (size === 0) return undefined;

  const content = new Uint8Array(size);
  let filled = 0;
  let packed = new Uint8Array();
  const packer = checksum && new checksum.Packer({ level: 0 }, (part) => (packed = part));
  for (const part of parts) {
    content.set(part, filled);
    filled += part.length;
    packer?.push(part, filled === size);
    yield;
  }
  const end = (stream: Uint8Array) => stream.subarray(-(checksum?.length ?? 0));
  return !checksum || arrayEquals(end(packed), end(bytes)) ? content : undefined;
}

/**
 * Unpacks raw deflate, zlib or gzip. Undefined for a stream that is damaged, cut short or empty, or has more than `most`
 * bytes: a few kilobytes can inflate to gigabytes.
 */
export function inflateAny(bytes: Uint8Array, most: number): Uint8Array<ArrayBuffer> | undefined {
  const inflation = inflateWithinLimit(bytes, most);
  try {
    for (;;) {
      const { done, value } = inflation.next();
      if (done) return value;
    }
  } catch {
    return undefined;
  }
}

/** The same with pauses in which the page can answer, for files of megabytes. */
export async function inflateAsync(
  bytes: Uint8Array,
  most: number,
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const inflation = inflateWithinLimit(bytes, most);
  const pause = pauses();
  try {
    for (;;) {
      const { done, value } = inflation.next();
      if (done) return value;
      await pause();
    }
  } catch {
    return undefined;
  }
}

/** Every payload is written as raw deflate. A text goes in as UTF-8. */
export const deflate = (content: Uint8Array | string): Uint8Array<ArrayBuffer> =>
  deflateSync(typeof content === 'string' ? new TextEncoder().encode(content) : content, { level: 6 });

/** The same in a worker, for files of megabytes that would stall the page. The content is gone afterwards. */
export const deflateAsync = (content: Uint8Array): Promise<Uint8Array<ArrayBuffer>> =>
  new Promise((resolve, reject) => {
    deflateInWorker(content, { level: 6, consume: true }, (failure, packed) =>
      failure ? reject(failure) : resolve(packed),
    );
  });
