export const MAX_TITLE_LENGTH = 20;

/** As much of the title as fits. Half an emoji at its end would be stored, shared and shown as a broken letter. */
export const shortTitle = (title: string): string =>
  title.length <= MAX_TITLE_LENGTH ? title : title.slice(0, MAX_TITLE_LENGTH).replace(/[\uD800-\uDBFF]$/, '');

/** "Game" becomes "Game(2)" beside "Game", and "Game(6)" beside "Game(5)". */
export function uniqueTitle(title: string, taken: readonly string[]): string {
  const highest = taken.reduce((most, other) => {
    if (!other.startsWith(title)) return most;
    // The title is the user's text, so only what follows it may meet a pattern.
    const rest = other.slice(title.length);
    return Math.max(most, rest === '' ? 1 : Number(/^\((\d+)\)$/.exec(rest)?.[1] ?? 0));
  }, 0);
  return highest === 0 ? title : `${title}(${highest + 1})`;
}

/** The lowest number from 1 that no name has right after the base name. */
export function freeNumber(baseName: string, names: readonly string[]): number {
  const numberIn = (name: string) =>
    Number(/^\d*/.exec(name.slice(name.indexOf(baseName) + baseName.length))?.[0]);
  const taken = new Set(names.filter((name) => name.includes(baseName)).map(numberIn));
  let number = 1;
  while (taken.has(number)) number++;
  return number;
}
