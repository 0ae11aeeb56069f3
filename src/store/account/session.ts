import { cloudErrors } from '#services/cloud/apiResult';
import { forgetSession } from '#services/cloud/session';
import type { HttpStatusEvent } from '#services/streams';
import type { AppStore } from '../index';

/** Signs the user out on this computer, which brings the way to the sign-in back. */
export async function endSession(store: AppStore): Promise<void> {
  store.currentUser = undefined;
  await forgetSession();
}

/** Any cloud call may be the one that finds the session gone. The community has no code for it, only words. */
export function endExpiredSession(store: AppStore, event: HttpStatusEvent): void {
  if (event.status !== 'error') return;
  const { errorMessage } = event;
  if (errorMessage === cloudErrors.sessionExpired || errorMessage.includes('session')) void endSession(store);
}
