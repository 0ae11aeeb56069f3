/**
 * Turns any failure into text, decoding percent escapes where they are valid.
 */
export function errorText(failure: unknown): string {
  const text = failure instanceof Error ? failure.message : String(failure);
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
