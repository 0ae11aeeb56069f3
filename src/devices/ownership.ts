const LOCK_NAME = 'devices';

/** A web lock is held until its callback's promise settles. This promise never does, so the page keeps the lock. */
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
 * Returns whether this page may use the devices. If so, no other page may until this one closes: devices have a single
 * reply buffer, so two pages would take each other's replies.
 */
export function claimDevices(): Promise<boolean> {
  // Insecure pages and pages with blocked storage can't use locks. Start the application all the same.
  freeClaim ??= hold({ ifAvailable: true }).catch(() => true);
  return freeClaim;
}

/** Waits until no other page uses the devices. Returns false if `signal` aborts the wait. */
export async function takeOverDevices(signal: AbortSignal): Promise<boolean> {
  const isOwner = await hold({ signal }).catch(() => !signal.aborted);
  freeClaim = isOwner ? Promise.resolve(true) : undefined;
  return isOwner;
}
