export type Words = Readonly<Record<string, string>>;

/** "wireless layers=3" by name. A word without a value has the empty one. */
export const readWords = (text: string): Words =>
  Object.fromEntries(
    text
      .split(/\s+/)
      .filter(Boolean)
      .map((word) => {
        const [name = '', value = ''] = word.split('=');
        return [name, value];
      }),
  );
