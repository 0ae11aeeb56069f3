import { sleep } from './waiting';

const PIECE = 2 ** 20;

/** The page stands still while the browser copies the bytes of a blob, so megabytes go in piece by piece. */
export async function blobOf(bytes: Uint8Array<ArrayBuffer>, type?: string): Promise<Blob> {
  const pieces: Blob[] = [];
  for (let at = 0; at < bytes.length; at += PIECE) {
    if (at > 0) await sleep(0);
    pieces.push(new Blob([bytes.subarray(at, at + PIECE)]));
  }
  return new Blob(pieces, { type });
}
