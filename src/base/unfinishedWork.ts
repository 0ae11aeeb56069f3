let running = 0;

/** Whether any work of `finishBeforeQuitting` is still running. */
export const isWorkRunning = (): boolean => running > 0;

/** Lets the desktop edition wait for `work` before it quits, for up to five minutes. */
export async function finishBeforeQuitting<T>(work: T | PromiseLike<T>): Promise<T> {
  running++;
  try {
    return await work;
  } finally {
    running--;
  }
}
