import type { Page } from 'playwright-core';

/** Returns the figure below which the given share (0 to 1) of all figures lies. */
export const percentile = (figures: readonly number[], share: number): number =>
  figures.toSorted((a, b) => a - b)[Math.floor(figures.length * share)] ?? Number.NaN;

export const median = (figures: readonly number[]) => percentile(figures, 0.5);

/** Meters a page's processor time and memory. */
export async function meterOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  // Count only the time that the thread really runs, not the waits on a busy machine.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const metric = async (wanted: string) => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === wanted)?.value ?? Number.NaN;
  };
  return {
    /** Milliseconds that the main thread has spent on tasks so far. */
    work: async () => 1000 * (await metric('TaskDuration')),
    /** Milliseconds that the main thread has run so far, including work between tasks such as painting a canvas. */
    threadTime: async () => 1000 * (await metric('ThreadTime')),
    /** JavaScript heap in bytes, after garbage collection. */
    async heap() {
      await session.send('HeapProfiler.collectGarbage');
      return metric('JSHeapUsedSize');
    },
  };
}
