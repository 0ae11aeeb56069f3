import { createSurface } from '#keys/image';

/** A frame as it is displayed: drawn at its offset over what the earlier frames left. */
export interface ComposedFrame {
  /** Closed when the next frame is requested, so use it before. */
  readonly image: VideoFrame;
  /** Milliseconds. */
  readonly delay: number;
  readonly index: number;
  readonly count: number;
}

const signatures = ['GIF87a', 'GIF89a'].map((text) => new TextEncoder().encode(text));

/** Returns the GIF from its signature on: some tools write extra bytes before it. Undefined if there is none. */
export function findGif<Bytes extends ArrayBufferLike>(
  file: Uint8Array<Bytes>,
): Uint8Array<Bytes> | undefined {
  const startsAt = (at: number) =>
    signatures.some((signature) => signature.every((byte, offset) => file[at + offset] === byte));
  const initial = 'G'.charCodeAt(0);
  for (let at = file.indexOf(initial); at >= 0; at = file.indexOf(initial, at + 1)) {
    if (startsAt(at)) return file.subarray(at);
  }
  return undefined;
}

/** Decodes a GIF frame by frame without blocking the page. Throws if there are no frames or one can't be decoded. */
export async function* decodeGif(file: Uint8Array): AsyncGenerator<ComposedFrame> {
  const decoder = new ImageDecoder({ data: file, type: 'image/gif' });
  try {
    await decoder.tracks.ready;
    // Wait until the whole file has been read: before that, `frameCount` only includes the frames read so far.
    await decoder.completed;
    const count = decoder.tracks.selectedTrack?.frameCount ?? 0;
    if (count === 0) throw new Error('The GIF has no frames');
    for (let index = 0; index < count; index++) {
      const { image } = await decoder.decode({ frameIndex: index });
      try {
        yield { image, delay: (image.duration ?? 0) / 1000, index, count };
      } finally {
        image.close();
      }
    }
  } finally {
    decoder.close();
  }
}

/** `picture` is a PNG data URL, `delay` is in milliseconds, and `count` is the total number of frames. */
export type FrameCallback = (index: number, picture: string, delay: number, count: number) => void;

/** Reports the frames of a GIF file one by one, in the file's own size. Public API, unused here. */
export async function splitGifFrames(file: Uint8Array, report: FrameCallback): Promise<void> {
  for await (const { image, delay, index, count } of decodeGif(file)) {
    const { canvas, context } = createSurface(image.displayWidth, image.displayHeight);
    context.drawImage(image, 0, 0);
    report(index, canvas.toDataURL('image/png'), delay, count);
  }
}
