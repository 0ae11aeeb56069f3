import { sleep, tryAwait } from './waiting';

/** How long to retry, in milliseconds: a computer that wakes up has its network back within seconds. */
const RETRY_TIME = 10_000;
const PAUSE = 500;

export async function importWithRetry<Code>(load: () => Promise<Code>): Promise<Code> {
  for (let waited = 0; ; waited += PAUSE) {
    const [code, failure] = await tryAwait(load());
    if (!failure) return code as Code;
    if (waited >= RETRY_TIME) throw failure;
    await sleep(PAUSE);
  }
}
