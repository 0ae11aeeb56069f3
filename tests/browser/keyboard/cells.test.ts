/*
 * Checks key cells, a grid of keys and a grid of colours on a gallery page with real mouse input.
 * The widgets log what they report in `gallery.reports`, and the `reports` helper empties that log
 * as it reads, so each expectation covers only what happened since the last reading. `drag` makes
 * both clicks and strokes.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { CellGallery } from '../../../gallery/keyCells';
import { redrawn } from './keyboardPage';

declare const gallery: CellGallery;

const browser = testBrowser();

async function open(query = ''): Promise<Page> {
  const page = await browser.open(`${inject('baseUrl')}gallery/keyCells.html?${query}`, {
    viewport: { width: 1699, height: 2000 },
  });
  await page.locator('.layout.paint').waitFor();
  return page;
}

/** What the widgets reported, without the ends of strokes, which every release of the button is. */
const reports = (page: Page) =>
  page.evaluate(() => gallery.reports.splice(0).filter((report) => report !== 'finish'));

test('picker cells answer unless they are disabled, and end the call for a key', async () => {
  const page = await open();
  const cells = page.locator('.cells > section').first().getByRole('button');
  const isHighlighted = () => page.evaluate(() => gallery.appStore.isHighlightKeyCells);

  await page.locator('.cells > section').nth(1).locator('> *').nth(4).click();
  expect([await reports(page), await isHighlighted()]).toEqual([['combo'], true]);
  // `force` skips Playwright's wait for the cell to be enabled, which would time out on a disabled
  // one.
  await cells.nth(4).click({ force: true });
  expect([await reports(page), await isHighlighted()]).toEqual([[], true]);
  await cells.nth(0).click();
  expect([await reports(page), await isHighlighted()]).toEqual([['A'], false]);

  // The legend follows the keyboard's language without any redraw of the cell's owner.
  await page.evaluate(() => {
    gallery.appStore.keyboardLanguage = 'french';
  });
  await cells.nth(0).getByText('Q').waitFor();
  // A legend that sticks out raises `scrollWidth` above `clientWidth`. Both are rounded to whole
  // pixels, hence the tolerance of one.
  const widths = await cells.evaluateAll((all) =>
    all.map((cell) => cell.scrollWidth <= cell.clientWidth + 1),
  );
  expect(widths).not.toContain(false);
});

const drag = async (page: Page, view: string, ...keys: string[]) => {
  // The button goes down after the first hover and stays down over the other keys. With a single
  // key this is a plain click.
  for (const [index, key] of keys.entries()) {
    await page.locator(`${view} [data-key="${key}"]`).hover();
    if (index === 0) await page.mouse.down();
  }
  await page.mouse.up();
};

test('a grid of keys is picked from by click or by drag', async () => {
  const page = await open();
  for (const key of ['KeyA', 'KeyS', 'KeyS', 'KeyE']) await drag(page, '.matrix', key);
  expect(await reports(page)).toEqual(['KeyA', 'KeyS', undefined]);

  const multiple = await open('select=拖选');
  await drag(multiple, '.matrix', 'KeyE', 'KeyA');
  await drag(multiple, '.matrix', 'KeyA', 'KeyE', 'KeyA');
  // A stroke turns over the keys it enters, not the one it is pressed on. KeyE to KeyA gives A;
  // then from A, entering E gives A and E, and entering A again leaves E.
  expect(await reports(multiple)).toEqual([['KeyA'], ['KeyA', 'KeyE'], ['KeyE']]);
});

test('on the grid of colours a press erases and a stroke paints', async () => {
  const page = await open();
  async function colours() {
    await redrawn(page);
    return page.evaluate(() =>
      ['KeyQ', 'KeyW', 'KeyE'].map(
        (key) => document.querySelector<HTMLElement>(`.paint [data-key="${key}"]`)?.style.backgroundColor,
      ),
    );
  }
  const [black, pen, orange] = ['rgb(0, 0, 0)', 'rgb(113, 132, 241)', 'rgb(255, 136, 0)'];
  expect(await colours()).toEqual([orange, black, black]);
  await drag(page, '.paint', 'KeyQ', 'KeyW', 'KeyE');
  expect(await colours()).toEqual([black, pen, pen]);
  // The press on KeyW erases it, but the stroke comes back and paints it again, so the colours end
  // as they were.
  await drag(page, '.paint', 'KeyW', 'KeyE', 'KeyW');
  expect(await colours()).toEqual([black, pen, pen]);
  await drag(page, '.paint', 'KeyE');
  expect(await colours()).toEqual([black, pen, black]);
  // The log is read directly here, since `reports` would drop these entries: one for each of the
  // three strokes, the single click included.
  expect(await page.evaluate(() => gallery.reports)).toEqual(['finish', 'finish', 'finish']);
});
