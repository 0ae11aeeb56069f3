/*
 * Records a macro in the gallery's editor and measures hovering, scrolling and deleting in its
 * grid, then opens the keyboard tester and compares a key press before and after its log has
 * grown. Single actions go through workOf, which reads the processor time around each of them, and
 * pointer moves through workPerRedraw. The steps build on each other: the grid needs the
 * recording, and the second tester figure needs the flood of events.
 */
import type { Page } from 'playwright-core';
import { desktopView } from '#tests/support/browser';
import { withStore } from '#tests/support/page';
import { median, meterOf } from './figures';
import { workPerRedraw } from './keyboardPicture.bench';
import { withSite } from './liveApplication';

const ROUNDS = 20;
const CELL = '#grid-view-for-macro [aria-haspopup]';

/** Returns the main thread's work for an action and the two frames after it; the median of all rounds. */
async function workOf(page: Page, act: () => Promise<unknown>, prepare?: () => Promise<unknown>) {
  const meter = await meterOf(page);
  // The first callback runs before its frame is painted and the second in the frame after it, so
  // the rendering that an action causes is included in the reading.
  const workSoFar = async () => {
    await page.evaluate('new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))');
    return meter.work();
  };
  const works: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // The preparation comes before the first reading, and the frames awaited there let its own
    // redraw finish, so only the action is counted.
    await prepare?.();
    const before = await workSoFar();
    await act();
    works.push((await workSoFar()) - before);
  }
  return `${median(works).toFixed(1)} ms`;
}

/** Measures the macro editor with a full macro, and the keyboard tester with a long log. */
export async function measure(): Promise<Record<string, string>> {
  return withSite(async ({ browser, baseUrl }) => {
    const page = await browser.newPage({ viewport: desktopView });
    await page.goto(`${baseUrl}gallery/root.html?language=en`);
    const click = (name: string) => page.getByRole('button', { name, exact: true }).click();
    await click('Macro Editing');
    await withStore(page, (store) => Object.assign(store.宏编辑, { isFixed: true }));
    await click('Start Recording');
    // The 62 presses run through seven letters, so neighbours differ: press 6 is u and press 7 is
    // q again.
    for (let count = 0; count < 62; count++) await page.keyboard.press('qwertyu'.charAt(count % 7));
    await click('Stop Recording');
    const cells = `${await page.locator(CELL).count()} cells`;
    await page.locator(CELL).first().hover();

    // The properties are measured in the order written. Deleting comes last because each of its 20
    // rounds shortens the macro, while the labels keep the count of cells from before.
    const results = {
      [`${cells}: a redraw under the pointer`]: await workPerRedraw(page, CELL),
      [`${cells}: a step of the wheel`]: await workOf(page, () => page.mouse.wheel(0, 100)),
      [`${cells}: deleting the first pair`]: await workOf(
        page,
        () => page.keyboard.press('Enter'),
        async () => {
          // The menu is opened and Delete focused in advance, which leaves only the Enter key to
          // be measured.
          await page.locator(CELL).first().click();
          await page.getByRole('menuitem', { name: 'Delete' }).focus();
        },
      ),
    };

    await page.goto(`${baseUrl}#/keyboard-testing`);
    await page.getByRole('log').waitFor();
    const tap = () => page.keyboard.press('a');
    results['tester: a key down and up'] = await workOf(page, tap);
    await page.evaluate(
      `for (let i = 0; i < 10000; i++) dispatchEvent(new KeyboardEvent('keyup', { key: 'b' }))`,
    );
    results['tester: the same after 10,000 events'] = await workOf(page, tap);
    return results;
  });
}
