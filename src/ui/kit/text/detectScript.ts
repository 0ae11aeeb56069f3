const scripts = [
  ['Japanese', /^[\p{Script=Hiragana}\p{Script=Katakana}]/u],
  ['Korean', /^\p{Script=Hangul}/u],
  ['Chinese', /^\p{Script=Han}/u],
] as const;

export type Script = (typeof scripts)[number][0] | 'Other';

/** Returns the script of the first character, which decides how many characters fit in a line. */
export const detectScript = (text: string): Script =>
  scripts.find(([, characters]) => characters.test(text.charAt(0)))?.[0] ?? 'Other';
