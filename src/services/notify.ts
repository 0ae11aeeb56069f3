import { errorText } from '#base/errors';
import { finishBeforeQuitting } from '#base/unfinishedWork';
import type { TextKey } from '#i18n/text';
import { messageBus, type ToastType } from './streams';

/** Shows a translated message as a toast, followed by a colon and the detail, if any. */
export const notify = (type: ToastType, text: TextKey, detail?: string): void =>
  messageBus.next({ type, message: detail === undefined ? text : [text, ': ', detail] });

/** Limits the length of a server's error text: a broken server may reply with a whole page. */
const shortened = (reason: string) => (reason.length > 200 ? `${reason.slice(0, 200)}…` : reason);

/** Shows a server's error text, translated if the language pack has it. */
export const notifyServerReason = (reason: string, prefix?: string): void =>
  messageBus.next({ type: 'error', message: prefix ? [prefix, shortened(reason)] : shortened(reason) });

export const notifyFailure = (
  failure: TextKey,
  reason: string | undefined,
  colon: ': ' | '：' = ': ',
): void =>
  messageBus.next({ type: 'error', message: reason ? [failure, colon, shortened(reason)] : failure });

/**
 * Runs work that shows its own result. If it throws, for example because code that is loaded on demand can't be
 * fetched, shows `failure` and returns undefined.
 */
export async function notifyOnFailure<T>(failure: TextKey, work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await finishBeforeQuitting(work());
  } catch (reason) {
    console.warn(`${failure}: ${errorText(reason)}`);
    notify('error', failure);
    return undefined;
  }
}
