/*
 * Drags, presses and steers the gallery's sliders and checks the values they report. pointOn turns
 * shares of a slider's box into window coordinates, so one list of drags works at more than one
 * window size. The page collects a list of reports per slider, each a value and a flag that tells
 * whether it was committed. A drag reports uncommitted values on the way and, for sliders that
 * commit, a committed one at the end. Reading does not empty the list, so tests look at its last
 * entry or compare it whole.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { Gallery } from '../../../gallery/widgets';
import { openWidgets } from './gallery';

declare const gallery: Gallery;

const browser = testBrowser();

type Share = readonly [x: number, y: number];

/** The point at a share of a slider's box; beyond 0 to 1 it lies outside. */
async function pointOn(page: Page, slider: string, [x, y]: Share) {
  const box = await page.locator(`[data-widget="${slider}"] > div`).boundingBox();
  if (!box) throw new Error(`${slider} is not drawn`);
  return [box.x + box.width * x, box.y + box.height * y] as const;
}

const reported = (page: Page, slider: string) => page.evaluate((name) => gallery.reports[name] ?? [], slider);

/** How far the middle of the drawn thumb is from the pointer, along the track. */
const thumbError = (page: Page, slider: string, x: number, y: number) =>
  page.evaluate(
    ([name, px, py]) => {
      // Thumbs of hidden variants have no width and are passed over. NaN while none is drawn fails
      // the comparison, so a poll keeps trying. The smaller of the two distances is taken because
      // a track may run across or down.
      const thumbs = document.querySelectorAll(`[data-widget="${name}"] [id="#thumb"]`);
      const box = [...thumbs].map((thumb) => thumb.getBoundingClientRect()).find(({ width }) => width > 0);
      if (!box) return Number.NaN;
      return Math.min(Math.abs(box.x + box.width / 2 - px), Math.abs(box.y + box.height / 2 - py));
    },
    [slider, x, y] as const,
  );

/**
 * first and last are the values reported at the two ends of the drag, commits the number of
 * committed reports.
 */
type Drag = [slider: string, from: Share, to: Share, first: number, last: number, commits: number];
/**
 * Targets beyond the box end at the limit: 1.5 on RT_Press gives 2. QuantizedSlider runs from 1 to
 * 10, so 0.68 lands on 1 + 9 * 0.68 = 7.12, hence 7. Press covers 3.3 over its height, so 0.25
 * gives 0.83; Release is let go past the end but settles at 2.9.
 */
const drags: Drag[] = [
  ['Slider', [0.2, 0.5], [0.75, 3], 20, 75, 1],
  ['RT_Press', [0.1, 0.5], [1.5, 0.5], 0.2, 2, 1],
  ['RT_Release', [0.5, 0.5], [-0.3, 0.5], 1, 0, 1],
  ['QuantizedSlider', [0, 0.5], [0.68, 0.5], 1, 7, 1],
  ['RT_Stab', [0.3, 0.5], [0.7, 0.5], 50, 75, 0],
  ['Press', [0.9, 0.25], [0.9, 0.5], 0.83, 1.65, 1],
  ['Release', [0.1, 0.1], [0.1, 1.5], 0.33, 2.9, 1],
  ['DeadZone', [0.2, 0.9], [0.2, 0.25], 0.1, 0.75, 0],
  ['TopDeadZone', [0.8, 0.1], [0.8, 0.5], 0.1, 0.5, 0],
  ['VerticalDeadZoneSlider', [0.8, 0.5], [0.8, -1], 1.7, 0, 0],
];

test.each([1699, 1280])('sliders follow the pointer in a window of %i pixels', async (width) => {
  const page = await openWidgets(browser, { width });
  for (const [slider, from, to, first, last, commits] of drags) {
    const [x, y] = await pointOn(page, slider, from);
    await page.mouse.move(x, y);
    await page.mouse.down();
    // Pressing the track must bring the thumb to the pointer, within 2 pixels, before any
    // movement.
    await expect.poll(() => thumbError(page, slider, x, y), { message: slider }).toBeLessThan(2);
    await page.mouse.move(...(await pointOn(page, slider, to)), { steps: 3 });
    await page.mouse.up();

    const reports = await reported(page, slider);
    expect(reports[0]?.[0], slider).toBeCloseTo(first, 1);
    expect(reports.at(-1)?.[0], slider).toBeCloseTo(last, 1);
    expect(
      reports.filter(([, committed]) => committed),
      slider,
    ).toHaveLength(commits);
    expect(Boolean(reports.at(-1)?.[1]), slider).toBe(commits > 0);
  }
});

test('a travel may be dragged through the dead zone but not left there', async () => {
  const page = await openWidgets(browser);
  await page.mouse.move(...(await pointOn(page, 'Press', [0.9, 0.5])));
  await page.mouse.down();
  await page.mouse.move(...(await pointOn(page, 'Press', [0.9, 1.2])), { steps: 3 });
  // While dragged, the value may reach 3.3, the end of the track; letting go moves it back to 2.9.
  // The store's flag holds during the drag and drops on release.
  expect((await reported(page, 'Press')).at(-1)).toEqual([3.3, false]);
  expect(await page.evaluate(() => gallery.appStore.state_行程设置.is滚动行程滚轮)).toBe(true);
  await page.mouse.up();
  expect((await reported(page, 'Press')).at(-1)).toEqual([2.9, true]);
  expect(await page.evaluate(() => gallery.appStore.state_行程设置.is滚动行程滚轮)).toBe(false);
});

test('a drag that the system breaks off commits what the slider shows', async () => {
  const page = await openWidgets(browser);
  const [x, y] = await pointOn(page, 'Slider', [0.5, 0.5]);
  // Playwright's mouse cannot break off a touch, so the events go through the DevTools protocol.
  // No touchEnd comes; the cancel alone must commit.
  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  await finger.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
  await expect
    .poll(() => reported(page, 'Slider'))
    .toEqual([
      [50, false],
      [50, true],
    ]);
});

test('a slider that goes away in the middle of a drag commits nothing', async () => {
  const page = await openWidgets(browser);
  await page.mouse.move(...(await pointOn(page, 'Press', [0.9, 0.5])));
  await page.mouse.down();
  await page.mouse.move(...(await pointOn(page, 'Press', [0.9, 0.6])));
  // With the widget gone, later pointer events must add no report, and the store's flag must not
  // stay true.
  await page.evaluate(() => gallery.root.unmount());
  const before = await reported(page, 'Press');
  await page.mouse.move(100, 100);
  await page.mouse.up();
  expect(await reported(page, 'Press')).toEqual(before);
  expect(await page.evaluate(() => gallery.appStore.state_行程设置.is滚动行程滚轮)).toBe(false);
});

test('the buttons of a travel slider act on the press and start no drag', async () => {
  const page = await openWidgets(browser);
  const buttons = page.locator('[data-widget="Press"] [id^="#button"]:visible');
  await buttons.first().hover();
  await page.mouse.down();
  // A button reports its value without a flag, unlike the false and true of a drag. Moving on with
  // the mouse button held must add nothing.
  expect(await reported(page, 'Press')).toEqual([[1.3, undefined]]);
  await page.mouse.move(...(await pointOn(page, 'Press', [0.9, 0.9])));
  await page.mouse.up();
  expect(await reported(page, 'Press')).toHaveLength(1);

  await page.mouse.click(...(await pointOn(page, 'disabled Press', [0.9, 0.9])));
  expect(await page.evaluate(() => gallery.appStore.isHighlightKeyboard)).toBe(true);
});

test('arrow keys move a slider reached by Tab, never one that was dragged', async () => {
  const page = await openWidgets(browser);
  // The click sets 50. ArrowRight must not move the slider after it, yet Tab still goes on from
  // there to QuantizedSlider.
  await page.mouse.click(...(await pointOn(page, 'Slider', [0.5, 0.5])));
  await page.keyboard.press('ArrowRight');
  expect((await reported(page, 'Slider')).at(-1)).toEqual([50, true]);
  await page.keyboard.press('Tab');

  // With the clock stopped, the steps come without a pause however busy the machine is.
  await page.clock.install({ time: 0 });
  await page.clock.pauseAt(60_000);
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  expect(await reported(page, 'QuantizedSlider')).toEqual([
    [4, false],
    [3, false],
  ]);
  // A second without a key commits 3, while leaving with Tab commits 10 with no wait.
  await page.clock.runFor(1000);
  await page.keyboard.press('End');
  await page.keyboard.press('Tab');
  expect((await reported(page, 'QuantizedSlider')).slice(2), 'a pause or leaving commits').toEqual([
    [3, true],
    [10, false],
    [10, true],
  ]);
});

test('a slider fills its container, and its labels follow the range', async () => {
  const page = await openWidgets(browser);
  const slot = page.locator('[data-widget="RT_Press"]');
  for (const width of [200, 440]) {
    await slot.evaluate((element: HTMLElement, width) => {
      element.style.width = `${width}px`;
    }, width);
    await expect
      .poll(async () => (await slot.locator('[id="#track"]:visible').boundingBox())?.width)
      .toBe(width);
  }
  // The labels are made from the range: from 0% in steps of 25 there are five.
  await page.getByRole('switch', { name: 'From 0%' }).click();
  const labels = page.locator('[data-widget="RT_Stab"] g > text:visible');
  await expect.poll(() => labels.allTextContents()).toEqual(['0%', '25%', '50%', '75%', '100%']);
});
