import { parseJson } from '#base/unknownData';
import { deflate, inflateAny } from './compression';

/** A configuration with all fifty macros that a device keeps, each of full length, has 1.2 million bytes. */
const MAX_CONFIG_BYTES = 4 * 2 ** 20;

/** The payload of a configuration or macro; empty for a value that has no JSON text. */
export function encodeBuffer(value: unknown): Uint8Array<ArrayBuffer> {
  try {
    const text: string | undefined = JSON.stringify(value);
    return text === undefined ? new Uint8Array() : deflate(text);
  } catch {
    return new Uint8Array();
  }
}

/**
 * The value in a payload that holds at most so many bytes, not yet checked: that is what the readers are for. "{" is
 * also a valid start of a deflate stream, so plain JSON is tried after any failure, not only after invalid data.
 */
export function decodeBuffer(bytes: Uint8Array, most = MAX_CONFIG_BYTES): unknown {
  const content = inflateAny(bytes, most);
  return (content && parseJson(content)) ?? (bytes.length <= most ? parseJson(bytes) : undefined);
}
