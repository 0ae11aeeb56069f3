import type { TextKey } from '#i18n/text';
import { messageBus, type ToastType } from '#services/streams';

/** A message in the user's language. A detail, such as the server's reason, follows it after a colon. */
export const tell = (type: ToastType, text: TextKey, detail?: string): void =>
  messageBus.next({ type, message: detail === undefined ? text : [text, ': ', detail] });
