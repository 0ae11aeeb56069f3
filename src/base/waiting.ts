import { setUnthrottledTimeout } from './unthrottledTimer';

export function sleep(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setUnthrottledTimeout(resolve, milliseconds));
}

/** How long work may block the page before it pauses, in milliseconds. */
const MAX_BLOCKING_TIME = 8;

/** Returns a function to call and await between the steps of long work, so that the page stays responsive. */
export function pauses(): () => Promise<void> | undefined {
  let start = performance.now();
  const pause = async () => {
    await sleep(0);
    start = performance.now();
  };
  return () => (performance.now() - start < MAX_BLOCKING_TIME ? undefined : pause());
}

export async function tryAwait<T>(
  operation: PromiseLike<T>,
): Promise<[result: T, failure: undefined] | [result: undefined, failure: NonNullable<unknown>]> {
  try {
    return [await operation, undefined];
  } catch (failure) {
    return [undefined, failure as NonNullable<unknown>];
  }
}

/** Handles the items one after the other, and goes on after a failure. At the end it rejects with the first failure. */
export async function tryEach<T>(items: Iterable<T>, work: (item: T) => Promise<unknown>): Promise<void> {
  let firstFailure: unknown;
  for (const item of items) {
    const [, failure] = await tryAwait(work(item));
    firstFailure ??= failure;
  }
  if (firstFailure) throw firstFailure;
}

const LOOK_INTERVAL = 50;

/** Calls `find` until it returns a result. Returns undefined after `limit` milliseconds. */
export async function pollUntil<T>(find: () => T | false | undefined, limit: number): Promise<T | undefined> {
  for (let waited = 0; ; waited += LOOK_INTERVAL) {
    const found = find();
    if (found) return found;
    if (waited >= limit) return undefined;
    await sleep(LOOK_INTERVAL);
  }
}
