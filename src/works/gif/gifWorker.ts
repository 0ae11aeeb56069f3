import { type GifFrame, GifWriter } from './gifWriter';

/** Each worker creates a single file, and sends it in reply to 'finish'. */
export type GifWorkerMessage = GifFrame | 'finish';

const writer = new GifWriter();

addEventListener('message', ({ data }: MessageEvent<GifWorkerMessage>) => {
  if (data !== 'finish') return writer.add(data);
  const file = writer.finish();
  // Transfer the file: copying megabytes would make the page stutter.
  postMessage(file, { transfer: [file.buffer] });
});
