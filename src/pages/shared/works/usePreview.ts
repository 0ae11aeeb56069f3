import { useEffect, useState } from 'react';
import { blobOf } from '#base/blobs';
import { SerialQueue } from '#base/serialQueue';
import type { Picture } from '#works/readers/picture';

/** A work's thumbnail; undefined for data that can't be read. */
export type PreviewReader = (data: Uint8Array) => Promise<Picture | undefined>;

const mediaTypes = { PNG: 'image/png', GIF: 'image/gif' } as const;

/** Not a data URL, which takes a second to make of a long animation. */
async function urlOf(reading: ReturnType<PreviewReader>): Promise<string | undefined> {
  const picture = await reading;
  return picture && URL.createObjectURL(await blobOf(picture.bytes, mediaTypes[picture.kind]));
}

/** A page of long animations would else take the browser's few connections from the devices. */
const queue = new SerialQueue();

/** Reads the thumbnail of a work once, from its data or by its id. Undefined until that is done. */
export function usePreview<Work extends string | Uint8Array>(
  work: Work | undefined,
  read: (work: Work) => ReturnType<PreviewReader>,
): { source?: string } | undefined {
  const [preview, setPreview] = useState<{ work: Work; source?: string }>();
  useEffect(() => {
    if (!work) return;
    let isShown = true;
    // Whoever turns pages quickly doesn't wait for those in between.
    const reading = queue.run(async () => (isShown ? urlOf(read(work)) : undefined));
    void reading.then((source) => isShown && setPreview({ work, source }));
    return () => {
      isShown = false;
      void reading.then((source) => URL.revokeObjectURL(source ?? ''));
    };
  }, [work]);
  return preview?.work === work ? preview : undefined;
}
