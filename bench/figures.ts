import type { Page } from 'playwright-core';

/** The figure that the given share of all figures lies below. */
export const percentile = (figures: readonly number[], share: number): number =>
  figures.toSorted((a, b) => a - b)[Math.floor(figures.length * share)] ?? Number.NaN;

export const median = (figures: readonly number[]) => percentile(figures, 0.5);

/** Reads what a page has used so far. */
export async function meterOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  // Time that the thread really runs, whatever else the machine does.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const metric = async (wanted: string) => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === wanted)?.value ?? Number.NaN;
  };
  return {
    /** Milliseconds that the main thread has worked. */
    work: async () => 1000 * (await metric('TaskDuration')),
    /** The same with what it does between its tasks, such as filling a canvas's pixels. */
    threadTime: async () => 1000 * (await metric('ThreadTime')),
    /** Bytes, without the garbage. */
    async heap() {
      await session.send('HeapProfiler.collectGarbage');
      return metric('JSHeapUsedSize');
    },
  };
}
