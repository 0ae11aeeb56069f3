import type { GifWorkerMessage } from './gifWorker';
import GifWorker from './gifWorker?worker&inline';
import type { GifFrame } from './gifWriter';

export type { GifFrame };

/**
 * Creates an endlessly looping GIF file. A worker encodes each frame while the next one is drawn. Frames of up to 256
 * colours keep them exactly. The pixels are moved to the worker, so they can't be used afterwards. Rejects if there are
 * no frames, or if `frames` or the worker fails.
 */
export async function encodeGif(
  frames: Iterable<GifFrame> | AsyncIterable<GifFrame>,
): Promise<Uint8Array<ArrayBuffer>> {
  // The worker is inlined: a separate file would be missing after the site was updated.
  const worker = new GifWorker();
  const send = (message: GifWorkerMessage, transfer: Transferable[] = []) =>
    worker.postMessage(message, transfer);
  // Resolve with the error instead of rejecting: the worker may fail long before `outcome` is awaited.
  const outcome = new Promise<Uint8Array<ArrayBuffer> | Error>((resolve) => {
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = ({ message }) => resolve(new Error(message || 'The GIF worker could not be started'));
  });
  try {
    let count = 0;
    for await (const { image, delay } of frames) {
      const { width, height, data } = image;
      // Move the pixels to the worker: copies would leave hundreds of pictures to the garbage collector.
      send({ image: { width, height, data }, delay }, [data.buffer]);
      count++;
    }
    if (count === 0) throw new Error('A GIF needs a frame');
    send('finish');
    const file = await outcome;
    if (file instanceof Error) throw file;
    return file;
  } finally {
    worker.terminate();
  }
}
