import { sleep } from '#base/waiting';

/** Takes one frame as the viewer sees it: a PNG data URL, its time on the screen in ms, and how many there are. */
export type FrameCallback = (index: number, picture: string, delay: number, count: number) => void;

/** Reports the frames of a GIF file one after the other; fails where the file can't be read on. */
export async function splitGifFrames(file: Uint8Array<ArrayBuffer>, report: FrameCallback): Promise<void> {
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d');
  if (!context) throw new Error('Failed to create canvas context');

  const decoder = new ImageDecoder({ data: file, type: 'image/gif' });
  try {
    await decoder.tracks.ready;
    // Until the file is read to its end, the decoder counts only the frames so far.
    await decoder.completed;
    const count = decoder.tracks.selectedTrack?.frameCount ?? 0;
    if (count === 0) throw new Error('The GIF has no frames');

    for (let index = 0; index < count; index++) {
      // Leaves the page time to answer between two frames.
      if (index > 0) await sleep(0);
      const { image } = await decoder.decode({ frameIndex: index });
      canvas.width = image.displayWidth;
      canvas.height = image.displayHeight;
      context.drawImage(image, 0, 0);
      const delay = (image.duration ?? 0) / 1000;
      image.close();
      report(index, canvas.toDataURL('image/png'), delay, count);
    }
  } finally {
    decoder.close();
  }
}
