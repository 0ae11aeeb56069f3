import { createHash, createPublicKey, verify } from 'node:crypto';
import { type Progress, readBody } from '#base/download';
import type { FetchOutside } from '../runtime';

async function download(
  fetchOutside: FetchOutside,
  address: string,
  onProgress?: Progress,
): Promise<Uint8Array> {
  const reply = await fetchOutside(address);
  if (!reply.ok) throw new Error(`A download was answered with status ${reply.status}`);
  return readBody(reply, onProgress);
}

export interface SignedFile {
  bytes: Uint8Array;
  signature: Uint8Array;
}

export async function downloadSigned(
  fetchOutside: FetchOutside,
  address: string,
  onProgress: Progress,
): Promise<SignedFile> {
  const bytes = await download(fetchOutside, address, onProgress);
  return { bytes, signature: await download(fetchOutside, `${address}.sig`) };
}

/**
 * Throws unless the maker signed this file as this version. The signature is Ed25519 over the version, a line feed
 * and the file's SHA-256 in lower-case hex digits. The key is the base64 of its DER form (SPKI).
 */
export function requireSignature({ bytes, signature }: SignedFile, version: string, publicKey: string): void {
  const key = createPublicKey({ key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' });
  const signed = `${version}\n${createHash('sha256').update(bytes).digest('hex')}`;
  if (!verify(null, Buffer.from(signed), key, signature)) throw new Error('The signature does not match');
}
