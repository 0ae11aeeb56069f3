import { deflate as deflateInWorker, deflateSync, Gunzip, Gzip, Inflate, Unzlib, Zlib } from 'fflate';
import { arrayEquals } from '#base/equality';
import { pauses } from '#base/waiting';

/**
 * Input bytes per step. Deflate compresses by about 1000:1 at most, so a step exceeds the size limit by 4 MiB at most.
 * Smaller steps would create gigabytes of garbage: fflate copies the last 32 KiB of output in each step.
 */
const SLICE = 4096;

/**
 * Maximum input without any output, in bytes. fflate collects stored blocks, but these have 64 KiB at most. Anything
 * longer is junk after the end of the stream.
 */
const MAX_IDLE_INPUT = 32 * SLICE;

interface Format {
  Stream: typeof Inflate | typeof Unzlib | typeof Gunzip;
  /** fflate doesn't verify the checksum at the end of a stream, so pack the output again and compare the checksums. */
  checksum?: { Packer: typeof Zlib | typeof Gzip; length: number };
}

function formatOf([first, second]: Uint8Array): Format {
  if (first === 0x78 && second === 0x9c) return { Stream: Unzlib, checksum: { Packer: Zlib, length: 4 } };
  if (first === 0x1f && second === 0x8b) return { Stream: Gunzip, checksum: { Packer: Gzip, length: 8 } };
  return { Stream: Inflate };
}

/**
 * Whether the stream starts with a stored block whose length and inverted length don't match. fflate doesn't check
 * this, so it sometimes accepts data that isn't a deflate stream.
 */
function hasFalseLength([head = 0, low = 0, high = 0, lowCheck = 0, highCheck = 0]: Uint8Array): boolean {
  const isStored = (head & 0b110) === 0;
  return isStored && ((low ^ lowCheck) !== 0xff || (high ^ highCheck) !== 0xff);
}

/** Yields after every slice, so that the caller can pause. */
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
 * Unpacks raw deflate, zlib or gzip. Returns undefined if the stream is damaged, truncated or empty, or if its content
 * exceeds `most` bytes: a few kilobytes can inflate to gigabytes.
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

/** Like `inflateAny`, but with pauses that keep the page responsive. Use this for files of megabytes. */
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

/** Packs a payload as raw deflate, the format of all payloads written here. Text is encoded as UTF-8. */
export const deflate = (content: Uint8Array | string): Uint8Array<ArrayBuffer> =>
  deflateSync(typeof content === 'string' ? new TextEncoder().encode(content) : content, { level: 6 });

/** Like `deflate`, but in a worker: large files would freeze the page. `content` can't be used afterwards. */
export const deflateAsync = (content: Uint8Array): Promise<Uint8Array<ArrayBuffer>> =>
  new Promise((resolve, reject) => {
    deflateInWorker(content, { level: 6, consume: true }, (failure, packed) =>
      failure ? reject(failure) : resolve(packed),
    );
  });
