import { setUnthrottledTimeout } from './unthrottledTimer';

export function sleep(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setUnthrottledTimeout(resolve, milliseconds));
}

/** Milliseconds of work after which the page gets its turn. */
const TURN = 8;

/** To be awaited between the steps of long work, so that the page can answer meanwhile. */
export function pauses(): () => Promise<void> | undefined {
  let start = performance.now();
  const pause = async () => {
    await sleep(0);
    start = performance.now();
  };
  return () => (performance.now() - start < TURN ? undefined : pause());
}

/** [result, nothing] or [nothing, failure], so that callers branch instead of catching. */
export async function tryAwait<T>(
  operation: PromiseLike<T>,
): Promise<[result: T, failure: undefined] | [result: undefined, failure: NonNullable<unknown>]> {
  try {
    return [await operation, undefined];
  } catch (failure) {
    return [undefined, failure as NonNullable<unknown>];
  }
}

/** Works on one item after the other, also past one that fails. Rejects at the end, with the first failure. */
export async function tryEach<T>(items: Iterable<T>, work: (item: T) => Promise<unknown>): Promise<void> {
  let firstFailure: unknown;
  for (const item of items) {
    const [, failure] = await tryAwait(work(item));
    firstFailure ??= failure;
  }
  if (firstFailure) throw firstFailure;
}

const LOOK_INTERVAL = 50;

/** Looks again and again until something is found; undefined when the time is up. */
export async function pollUntil<T>(find: () => T | false | undefined, limit: number): Promise<T | undefined> {
  for (let waited = 0; ; waited += LOOK_INTERVAL) {
    const found = find();
    if (found) return found;
    if (waited >= limit) return undefined;
    await sleep(LOOK_INTERVAL);
  }
}
