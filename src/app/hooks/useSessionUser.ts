import { sleep } from '#base/waiting';
import { BuildCompany, isDesktopBuild } from '#services/build/buildCompany';
import { iotManager } from '#services/iot/iotManager';
import { SessionStore } from '#services/kv/sessionStore';
import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';

const mostRetries = 10;

async function findSessionUser(isOver: () => boolean): Promise<void> {
  for (let retry = 0; retry <= mostRetries && !isOver(); retry++) {
    const { isUseIotSDK } = appStore;
    const [user] = isUseIotSDK ? await SessionStore.getSessionUser() : [];
    if (isOver()) return;
    if (user) {
      // One computer may hold the applications of several companies, each with its own accounts.
      const isForeign = isDesktopBuild && user.company !== BuildCompany.currentCompany;
      appStore.currentUser = isForeign ? undefined : user;
      return;
    }
    await sleep(isUseIotSDK ? 1000 : 200);
  }
}

/** Restores the user who signed in earlier, once the local services reply. */
export function useSessionUser(): void {
  // Search again whenever the local services connect: the retries may have run out before that.
  useEffectOn(iotManager.sessionId, () => {
    let isOver = false;
    void findSessionUser(() => isOver);
    return () => {
      isOver = true;
    };
  });
}
