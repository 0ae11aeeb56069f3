import { errorText } from '#base/errors';
import type { TextKey } from '#i18n/text';
import { messageBus, type ToastType } from './streams';

/** A message in the user's language. A detail, such as the server's reason, follows it after a colon. */
export const notify = (type: ToastType, text: TextKey, detail?: string): void =>
  messageBus.next({ type, message: detail === undefined ? text : [text, ': ', detail] });

/** A broken server may answer with a whole error page. */
const shortened = (reason: string) => (reason.length > 200 ? `${reason.slice(0, 200)}…` : reason);

/** A server's reason as the message; in the user's language where that has it. */
export const notifyServerReason = (reason: string, prefix?: string): void =>
  messageBus.next({ type: 'error', message: prefix ? [prefix, shortened(reason)] : shortened(reason) });

/** What failed, and the server's reason if it gave one. */
export const notifyFailure = (
  failure: TextKey,
  reason: string | undefined,
  colon: ': ' | '：' = ': ',
): void =>
  messageBus.next({ type: 'error', message: reason ? [failure, colon, shortened(reason)] : failure });

/**
 * For work that tells its own outcome, but may not get that far: code that loads on demand doesn't arrive when the
 * connection is down. Returns undefined then.
 */
export async function notifyOnFailure<T>(failure: TextKey, work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (reason) {
    console.warn(`${failure}: ${errorText(reason)}`);
    notify('error', failure);
    return undefined;
  }
}
