/**
 * Joins class names with spaces, leaving out false, undefined and empty ones.
 */
export const classNames = (...names: readonly (string | false | undefined)[]) =>
  names.filter(Boolean).join(' ');
