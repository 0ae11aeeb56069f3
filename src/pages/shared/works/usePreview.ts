import { useEffect, useState } from 'react';
import { blobOf } from '#base/blobs';
import type { Picture } from '#works/readers/picture';

/** A work's thumbnail; undefined for data that can't be read. */
export type PreviewReader = (data: Uint8Array) => Promise<Picture | undefined>;

const mediaTypes = { PNG: 'image/png', GIF: 'image/gif' } as const;

/** Not a data URL, which takes a second to make of a long animation. */
async function urlOf(reading: ReturnType<PreviewReader>): Promise<string | undefined> {
  const picture = await reading;
  return picture && URL.createObjectURL(await blobOf(picture.bytes, mediaTypes[picture.kind]));
}

/** Reads a work's thumbnail once. Undefined until that is done. */
export function usePreview(
  data: Uint8Array | undefined,
  read: PreviewReader,
): { source?: string } | undefined {
  const [preview, setPreview] = useState<{ data: Uint8Array; source?: string }>();
  useEffect(() => {
    if (!data) return;
    let isShown = true;
    const reading = urlOf(read(data));
    void reading.then((source) => isShown && setPreview({ data, source }));
    return () => {
      isShown = false;
      void reading.then((source) => URL.revokeObjectURL(source ?? ''));
    };
  }, [data]);
  return preview?.data === data ? preview : undefined;
}
