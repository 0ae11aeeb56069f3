import { parseJson } from '#base/unknownData';
import { deflate, inflateAny } from './compression';

/** Maximum size of a configuration. With fifty macros of full length, the most that a device stores, it has 1.2 MB. */
const MAX_CONFIG_BYTES = 4 * 2 ** 20;

/** Returns the payload of a configuration or macro. Empty if the value can't be converted to JSON. */
export function encodeBuffer(value: unknown): Uint8Array<ArrayBuffer> {
  try {
    const text: string | undefined = JSON.stringify(value);
    return text === undefined ? new Uint8Array() : deflate(text);
  } catch {
    return new Uint8Array();
  }
}

/**
 * Returns the value in a payload of up to `most` bytes. It isn't validated: use one of the readers for that.
 * Uncompressed JSON is accepted, too. It is tried after any failure, because "{" is also a valid start of a deflate
 * stream.
 */
export function decodeBuffer(bytes: Uint8Array, most = MAX_CONFIG_BYTES): unknown {
  const content = inflateAny(bytes, most);
  return (content && parseJson(content)) ?? (bytes.length <= most ? parseJson(bytes) : undefined);
}
