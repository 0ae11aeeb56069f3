const LOCK_NAME = 'devices';

/** A lock is held for as long as its callback's promise is open: here until the page goes. */
const forever = new Promise<never>(() => {});

function hold(options: LockOptions): Promise<boolean> {
  return new Promise((resolve, reject) => {
    navigator.locks
      .request(LOCK_NAME, options, (lock) => {
        resolve(lock !== null);
        return lock && forever;
      })
      .catch(reject);
  });
}

let freeClaim: Promise<boolean> | undefined;

/**
 * A device has one buffer for its replies, so two pages that talk to it take each other's. True when this page owns
 * the devices, which it then does until it closes; false when another one does.
 */
export function claimDevices(): Promise<boolean> {
  // Browsers offer no locks to insecure pages and where storage is blocked. That is no reason not to start.
  freeClaim ??= hold({ ifAvailable: true }).catch(() => true);
  return freeClaim;
}

/** Waits until the other pages have gone. False when the signal ended the wait first. */
export async function takeOverDevices(signal: AbortSignal): Promise<boolean> {
  const isOwner = await hold({ signal }).catch(() => !signal.aborted);
  freeClaim = isOwner ? Promise.resolve(true) : undefined;
  return isOwner;
}
