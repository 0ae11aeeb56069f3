/**
 * Reads options written as words into a record of strings; words without a value get an empty one.
 */
export type Words = Readonly<Record<string, string>>;

/** Parses `wireless layers=3` into `{ wireless: '', layers: '3' }`. */
export function readWords(text: string): Words {
  const words = new Map<string, string>();
  for (const word of text.split(/\s+/).filter(Boolean)) {
    const [name = '', value = ''] = word.split('=');
    // Without this check, the last of two equal names would silently win.
    if (words.has(name)) throw new Error(`Told twice: ${name}`);
    words.set(name, value);
  }
  return Object.fromEntries(words);
}
