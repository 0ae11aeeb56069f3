import { sleep } from '#base/waiting';
import { BuildCompany, isDesktopBuild } from '#services/build/buildCompany';
import { iotManager } from '#services/iot/iotManager';
import { appStore } from '#store';
import type { UserRecord } from '#store/workRecords';
import { useWatch } from './useWatch';

/** The local services keep who is signed in, so that all editions on a computer share it. */
async function readSessionUser(): Promise<UserRecord | undefined> {
  const key = new TextEncoder().encode('"session_user"');
  try {
    const value = await iotManager.getItemFromDb('web_driver/iot_db/user', key);
    const users: unknown = value && JSON.parse(new TextDecoder().decode(value));
    return Array.isArray(users) ? users[0] : undefined;
  } catch {
    return undefined;
  }
}

const mostRetries = 10;

async function findSessionUser(isOver: () => boolean): Promise<void> {
  for (let retry = 0; retry <= mostRetries && !isOver(); retry++) {
    const { isUseIotSDK } = appStore;
    const user = isUseIotSDK ? await readSessionUser() : undefined;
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

/** Restores the user who signed in earlier, once the local services answer. */
export function useSessionUser(): void {
  useWatch(undefined, () => {
    let isOver = false;
    void findSessionUser(() => isOver);
    return () => {
      isOver = true;
    };
  });
}
