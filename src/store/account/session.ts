import { cloudErrors } from '#services/cloud/apiResult';
import { forgetSession } from '#services/cloud/session';
import type { HttpStatusEvent } from '#services/streams';
import type { AppStore } from '../index';

/** Signs the user out on this computer, so that the sign-in button appears again. */
export async function endSession(store: AppStore): Promise<void> {
  store.currentUser = undefined;
  await forgetSession();
}

/** Signs the user out when the session has expired. The community service reports this in words, without a code. */
export function endExpiredSession(store: AppStore, event: HttpStatusEvent): void {
  if (event.status !== 'error') return;
  const { errorMessage } = event;
  if (errorMessage === cloudErrors.sessionExpired || errorMessage.includes('session')) void endSession(store);
}
