import { parseJson } from '#base/unknownData';
import { deflate, inflateAny } from './compression';

/** Parsed JSON takes many times the memory of its text. The longest light work has about 1.3 million characters. */
const MAX_JSON_LENGTH = 8 * 2 ** 20;

/** Undefined for what isn't JSON or is far too long. */
export const parseLimitedJson = (json: string | Uint8Array | undefined): unknown =>
  json && json.length <= MAX_JSON_LENGTH ? parseJson(json) : undefined;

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
 * The value in a payload, not yet checked: that is what the readers are for. "{" is also a valid start of a deflate
 * stream, so plain JSON is tried after any failure, not only after invalid data.
 */
export const decodeBuffer = (bytes: Uint8Array): unknown =>
  parseLimitedJson(inflateAny(bytes)) ?? parseLimitedJson(bytes);
