import { type GifFrame, GifWriter } from './gifWriter';

/** One worker makes one file, which is its only answer. */
export type GifWorkerMessage = GifFrame | 'finish';

const writer = new GifWriter();

addEventListener('message', ({ data }: MessageEvent<GifWorkerMessage>) => {
  if (data === 'finish') postMessage(writer.finish());
  else writer.add(data);
});
