/*
 * Builds an animated GIF of 255 computed frames and takes it through the application: importing
 * it, saving it and listing it among the saved works. Each stage depends on the one before, and
 * each runs inside timed, which reports how long it took and how long the page was blocked at a
 * stretch. The application is opened with the S75X_B model.
 */
import type { Page } from 'playwright-core';
import { modelKeyboard } from '#simulator/devices/models';
import { toasts } from '#tests/support/page';
import { chooseFile, gifOf, type Painter } from '#tests/support/screens';
import { withApplication } from './liveApplication';

const FRAMES = 255;

/** Moving waves with some noise, which compress about as badly as video. */
const waves =
  (frame: number): Painter =>
  (x, y) => {
    // The shift by zero makes the product unsigned, so the remainder is 0, 1 or 2 and never
    // negative.
    const grain = (Math.imul(x * 73 + y * 9277 + frame * 26_699, 0x9e3779b1) >>> 0) % 3;
    // The waves stay within 125 ± 120, so with the grain the level lies between 5 and 247 and fits
    // into a byte. Three times the level doesn't, which is why blue is masked: 200 gives 600, and
    // 600 & 255 is 88.
    const level = Math.round(125 + 60 * Math.sin((x + frame) / 23) + 60 * Math.cos((y - frame) / 17)) + grain;
    return (level << 16) | ((255 - level) << 8) | ((level * 3) & 255);
  };

/** Returns the work's duration and the page's longest task meanwhile. The browser reports only tasks above 50 ms. */
async function timed(page: Page, work: () => Promise<unknown>) {
  // The block's last expression is its value, so the handle refers to the very array that the
  // observer keeps filling in the page. It is copied out only after the work.
  const stalls = await page.evaluateHandle<number[]>(`{
    const stalls = [];
    new PerformanceObserver((tasks) => stalls.push(...tasks.getEntries().map((task) => task.duration)))
      .observe({ type: 'longtask' });
    stalls;
  }`);
  const start = performance.now();
  await work();
  const duration = Math.round(performance.now() - start);
  // Entries for long tasks arrive after the tasks themselves, so the last ones get time to come
  // in. This wait isn't part of the duration.
  await page.waitForTimeout(500);
  // Without any long task the maximum of nothing is -Infinity, which the comparison below turns
  // into 'below 50'.
  const longest = Math.max(...(await stalls.jsonValue()));
  return { duration, stall: `${longest > 0 ? Math.round(longest) : 'below 50'} ms` };
}

/** Measures importing the longest animation for the largest screen, saving it, and listing it in the library. */
export async function measure(): Promise<Record<string, string>> {
  const frames = Array.from({ length: FRAMES }, (_, frame) => waves(frame));
  const gif = gifOf(320, 240, frames, [50]);
  return withApplication([await modelKeyboard('S75X_B')], async ({ page }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    await button('Display Settings').click();
    await chooseFile(page, 'gif', gif);
    // Focusing the button beforehand leaves a single key press to start the timed work.
    await button('OK').focus();

    const importing = await timed(page, async () => {
      await page.keyboard.press('Enter');
      // The import counts as finished once an output shows the total number of frames, /255.
      await page.locator('output', { hasText: `/${FRAMES}` }).waitFor();
    });
    await button('Save Animation').click();
    const saving = await timed(page, async () => {
      await page.keyboard.press('Enter');
      await toasts(page).filter({ hasText: 'Animation saved' }).waitFor();
    });
    const listing = await timed(page, async () => {
      await page.getByText('My Works').first().click();
      await page.locator('[role="cell"] img').waitFor();
    });
    return {
      [`importing ${FRAMES} frames of 320 × 240, ${(gif.length / 2 ** 20).toFixed(1)} MB`]: `${importing.duration} ms (at most 3000)`,
      'the longest stall of the import': `${importing.stall} (at most 100)`,
      'saving them': `${saving.duration} ms`,
      'the longest stall of the saving': `${saving.stall} (at most 100)`,
      'the longest stall of listing the work': listing.stall,
    };
  });
}
