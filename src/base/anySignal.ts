/**
 * Runs `work` with a signal that aborts, with the same reason, as soon as one of `signals` does. Replaces
 * `AbortSignal.any`, which Firefox 115 (the last version for Windows 7) lacks.
 */
export async function anySignal<Result>(
  signals: readonly (AbortSignal | undefined)[],
  work: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const either = new AbortController();
  const ended = new AbortController();
  for (const signal of signals) {
    if (signal?.aborted) either.abort(signal.reason);
    signal?.addEventListener('abort', () => either.abort(signal.reason), { signal: ended.signal });
  }
  try {
    return await work(either.signal);
  } finally {
    ended.abort();
  }
}
