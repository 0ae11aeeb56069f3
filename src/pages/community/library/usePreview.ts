import { useEffect, useState } from 'react';
import { readPicture } from '#works/readers/picture';

/** The address of a work's thumbnail; undefined for data that can't be read. */
export type PreviewReader = (data: Uint8Array) => string | undefined | Promise<string | undefined>;

/** Not a data URL, which takes a second to make of a long animation. */
export const readScreenPreview: PreviewReader = async (payload) => {
  const picture = await readPicture(payload);
  if (!picture) return undefined;
  const type = picture.kind === 'PNG' ? 'image/png' : 'image/gif';
  return URL.createObjectURL(new Blob([picture.bytes.slice()], { type }));
};

/** Reads a work's thumbnail once. Undefined until that is done. */
export function usePreview(
  data: Uint8Array | undefined,
  read: PreviewReader,
): { source?: string } | undefined {
  const [preview, setPreview] = useState<{ data: Uint8Array; source?: string }>();
  useEffect(() => {
    if (!data) return;
    let isShown = true;
    const reading = Promise.resolve(read(data));
    void reading.then((source) => isShown && setPreview({ data, source }));
    return () => {
      isShown = false;
      // Does nothing to a data URL.
      void reading.then((source) => URL.revokeObjectURL(source ?? ''));
    };
  }, [data]);
  return preview?.data === data ? preview : undefined;
}
