import { sleep } from './waiting';

const PIECE = 2 ** 20;

/** Builds a blob from pieces of 1 MB, with pauses: copying many megabytes at once would block the page. */
export async function blobOf(bytes: Uint8Array<ArrayBuffer>, type?: string): Promise<Blob> {
  const pieces: Blob[] = [];
  for (let at = 0; at < bytes.length; at += PIECE) {
    if (at > 0) await sleep(0);
    pieces.push(new Blob([bytes.subarray(at, at + PIECE)]));
  }
  return new Blob(pieces, { type });
}
