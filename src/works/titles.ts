export const MAX_TITLE_LENGTH = 20;

/** Cuts the title to the maximum length, without leaving half an emoji at the end. */
export const shortTitle = (title: string): string =>
  title.length <= MAX_TITLE_LENGTH ? title : title.slice(0, MAX_TITLE_LENGTH).replace(/[\uD800-\uDBFF]$/, '');

/** For "Game", returns "Game(2)" if "Game" is taken, or "Game(6)" if "Game(5)" is taken. */
export function uniqueTitle(title: string, taken: readonly string[]): string {
  const highest = taken.reduce((most, other) => {
    if (!other.startsWith(title)) return most;
    // Match only the rest: the title is the user's text, and may contain characters that are special in patterns.
    const rest = other.slice(title.length);
    return Math.max(most, rest === '' ? 1 : Number(/^\((\d+)\)$/.exec(rest)?.[1] ?? 0));
  }, 0);
  return highest === 0 ? title : `${title}(${highest + 1})`;
}

/** Returns the lowest number from 1 that doesn't follow the base name in any of the names. */
export function freeNumber(baseName: string, names: readonly string[]): number {
  const numberIn = (name: string) =>
    Number(/^\d*/.exec(name.slice(name.indexOf(baseName) + baseName.length))?.[0]);
  const taken = new Set(names.filter((name) => name.includes(baseName)).map(numberIn));
  let number = 1;
  while (taken.has(number)) number++;
  return number;
}
