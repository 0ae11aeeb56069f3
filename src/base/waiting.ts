export function sleep(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, milliseconds));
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
