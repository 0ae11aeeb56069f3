import { createSurface } from '#keys/image';

/** A frame as the viewer sees it: drawn at its offset over what the earlier frames left. */
export interface ComposedFrame {
  /** Closed as soon as the next frame is asked for. */
  readonly image: VideoFrame;
  /** Milliseconds. */
  readonly delay: number;
  readonly index: number;
  readonly count: number;
}

const signatures = ['GIF87a', 'GIF89a'].map((text) => new TextEncoder().encode(text));

/** From its signature on: some tools write bytes of their own ahead of a GIF. Undefined for a file without any. */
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

/** Throws where the file can't be read on. The decoder works beside the page, which gets its turn before every frame. */
export async function* decodeGif(file: Uint8Array): AsyncGenerator<ComposedFrame> {
  const decoder = new ImageDecoder({ data: file, type: 'image/gif' });
  try {
    await decoder.tracks.ready;
    // Until the file is read to its end, the decoder counts only the frames so far.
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

/** Takes one frame: a PNG data URL, its time on the screen in ms, and how many frames there are. */
export type FrameCallback = (index: number, picture: string, delay: number, count: number) => void;

/**
 * Reports the frames of a GIF file one after the other, at the file's own size.
 * Nothing in the application calls it.
 */
export async function splitGifFrames(file: Uint8Array, report: FrameCallback): Promise<void> {
  for await (const { image, delay, index, count } of decodeGif(file)) {
    const { canvas, context } = createSurface(image.displayWidth, image.displayHeight);
    context.drawImage(image, 0, 0);
    report(index, canvas.toDataURL('image/png'), delay, count);
  }
}
