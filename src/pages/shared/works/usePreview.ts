import { useEffect, useState } from 'react';
import { blobOf } from '#base/blobs';
import { SerialQueue } from '#base/serialQueue';
import type { Picture } from '#works/readers/picture';

/** Reads a work's thumbnail. Returns undefined if the data is invalid. */
export type PreviewReader = (data: Uint8Array) => Promise<Picture | undefined>;

const mediaTypes = { PNG: 'image/png', GIF: 'image/gif' } as const;

/** Uses an object URL: converting a long animation to a data URL would take a second. */
async function urlOf(reading: ReturnType<PreviewReader>): Promise<string | undefined> {
  const picture = await reading;
  return picture && URL.createObjectURL(await blobOf(picture.bytes, mediaTypes[picture.kind]));
}

/** Reads one work at a time: many long animations at once would use up the connections that the devices need. */
const queue = new SerialQueue();

/** Reads the thumbnail of a work, given its data or its ID. Returns undefined until the reading has ended. */
export function usePreview<Work extends string | Uint8Array>(
  work: Work | undefined,
  read: (work: Work) => ReturnType<PreviewReader>,
): { source?: string } | undefined {
  const [preview, setPreview] = useState<{ work: Work; source?: string }>();
  useEffect(() => {
    if (!work) return;
    let isShown = true;
    // Skip works of pages that the user has already left.
    const reading = queue.run(async () => (isShown ? urlOf(read(work)) : undefined));
    void reading.then((source) => isShown && setPreview({ work, source }));
    return () => {
      isShown = false;
      void reading.then((source) => URL.revokeObjectURL(source ?? ''));
    };
  }, [work]);
  return preview?.work === work ? preview : undefined;
}
