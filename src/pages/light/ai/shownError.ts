import type { TextKey } from '#i18n/text';

/** Creates an error to show to the user: its message is a key of the language tables. */
export const shownError = (text: TextKey) => new Error(text);
