// For data from outside: replies of servers, stored files, other programs.

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const textOr = <T>(value: unknown, otherwise: T): string | T =>
  typeof value === 'string' ? value : otherwise;

export const numberOr = <T>(value: unknown, otherwise: T): number | T =>
  typeof value === 'number' && Number.isFinite(value) ? value : otherwise;

/** Accepts numeric texts, too: some servers send numbers as text. */
export const readNumber = (value: unknown): number | undefined =>
  numberOr(typeof value === 'string' && value.trim() ? Number(value) : value, undefined);

/** Returns undefined if the text isn't JSON. */
export function parseJson(json: string | Uint8Array): unknown {
  try {
    return JSON.parse(typeof json === 'string' ? json : new TextDecoder().decode(json));
  } catch {
    return undefined;
  }
}
