/**
 * Checks the form of account fields, without asking the server.
 */
export const MAX_PASSWORD_LENGTH = 25;

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/**
 * Counts code points, so an emoji like 😀 is one character.
 */
export const isUserName = (text: string): boolean => /^\S{4,20}$/u.test(text);

export const isPassword = (text: string): boolean =>
  text.length >= 6 && text.length <= MAX_PASSWORD_LENGTH && !text.includes(' ');
