import type { GifWorkerMessage } from './gifWorker';
import GifWorker from './gifWorker?worker&inline';
import type { GifFrame } from './gifWriter';

export type { GifFrame };

/**
 * An endlessly looping GIF file. A worker encodes each frame while the next one is drawn, so the page stays free.
 * Frames of up to 256 colours keep them exactly; their pixels are gone afterwards. Rejects without frames, and when the
 * frames or the worker fail.
 */
export async function encodeGif(
  frames: Iterable<GifFrame> | AsyncIterable<GifFrame>,
): Promise<Uint8Array<ArrayBuffer>> {
  // Within the page's code: its own file would be gone with another version of the site.
  const worker = new GifWorker();
  const send = (message: GifWorkerMessage, transfer: Transferable[] = []) =>
    worker.postMessage(message, transfer);
  // It may fail long before anybody waits for it, so a failure is a result, too.
  const outcome = new Promise<Uint8Array<ArrayBuffer> | Error>((resolve) => {
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = ({ message }) => resolve(new Error(message || 'The GIF worker could not be started'));
  });
  try {
    let count = 0;
    for await (const { image, delay } of frames) {
      const { width, height, data } = image;
      // Copies would leave the page with hundreds of pictures to clear away.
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
