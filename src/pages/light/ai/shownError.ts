import type { TextKey } from '#i18n/text';

/** An error whose message has a text in every language. */
export const shownError = (text: TextKey) => new Error(text);
