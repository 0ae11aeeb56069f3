const scripts = [
  ['Japanese', /^[\p{Script=Hiragana}\p{Script=Katakana}]/u],
  ['Korean', /^\p{Script=Hangul}/u],
  ['Chinese', /^\p{Script=Han}/u],
] as const;

export type Script = (typeof scripts)[number][0] | 'Other';

/** The script of a text's first character: it decides how many characters make a line. */
export const detectScript = (text: string): Script =>
  scripts.find(([, characters]) => characters.test(text.charAt(0)))?.[0] ?? 'Other';
