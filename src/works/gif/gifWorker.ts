import { type GifFrame, GifWriter } from './gifWriter';

/** One worker makes one file, which is its only answer. */
export type GifWorkerMessage = GifFrame | 'finish';

const writer = new GifWriter();

addEventListener('message', ({ data }: MessageEvent<GifWorkerMessage>) => {
  if (data !== 'finish') return writer.add(data);
  const file = writer.finish();
  // Handed over, since a copy of megabytes stalls the page.
  postMessage(file, { transfer: [file.buffer] });
});
