/*
 * Drives the gallery page of the larger widgets (paged table, row menu, tooltip, dialog, number
 * box and fitted texts) with pointer and key input. Each test opens the page on one tab, acts, and
 * then compares what is drawn with what the widgets reported. Reading the reports also empties
 * them, so a check covers just what happened since the one before, and an extra read in between
 * would change the next result.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { Reports } from '../../../gallery/pageWidgets';

declare const reports: Reports;

/** Positions of the gallery's tabs. */
const view = { works: 0, broken: 5, widgets: 6 };

// With scrollbars, which browsers without a window leave out.
const browser = testBrowser({ ignoreDefaultArgs: ['--hide-scrollbars'] });

async function open(tab: number, query = '', viewport = { width: 1699, height: 884 }): Promise<Page> {
  const url = new URL(`gallery/pageWidgets.html?language=en&tab=${tab}${query}`, inject('baseUrl')).href;
  const page = await browser.open(url, { viewport });
  await page.waitForSelector('#page-layout');
  return page;
}

/** What the widgets reported since the last look. */
const reported = (page: Page) => page.evaluate(() => reports.splice(0));

/**
 * boundingBox gives null for an element that is not drawn; throwing here names the cause instead
 * of letting a later calculation fail.
 */
async function boxOf(locator: Locator) {
  const box = await locator.boundingBox();
  if (!box) throw new Error('The element is not drawn');
  return box;
}

/** Clicks where a text stands. A widget swaps the text's element as soon as the pointer is over it. */
async function clickText(page: Page, text: string) {
  const { x, y, width, height } = await boxOf(
    page.getByText(text, { exact: true }).filter({ visible: true }),
  );
  await page.mouse.click(x + width / 2, y + height / 2);
}

const currentPage = (page: Page) => page.locator('[aria-current=page]').textContent();
const rows = (page: Page) =>
  page.getByRole('row').filter({ has: page.getByRole('cell'), hasNot: page.locator('.skeleton') });

test('a table pages through its rows by pointer and by number', async () => {
  const page = await open(view.works);
  const jump = page.getByRole('textbox');
  const next = page.getByRole('button', { name: 'Next' });
  expect(await rows(page).count()).toBe(6);

  await next.hover();
  await page.mouse.down();
  expect(await reported(page), 'acts before the button is released').toEqual([2]);
  await page.mouse.up();

  // The letter is dropped and 99 is cut to the last page, 5. Enter takes the number and empties
  // the box, so the blur that follows has nothing left to report.
  await jump.pressSequentially('a99');
  expect(await jump.inputValue()).toBe('5');
  await jump.press('Enter');
  await jump.blur();
  expect(await reported(page), 'Enter and leaving change the page once').toEqual([5]);
  expect([await jump.inputValue(), await rows(page).count(), await next.isDisabled()]).toEqual(['', 1, true]);

  await jump.fill('2');
  await jump.press('Escape');
  await jump.blur();
  expect(await reported(page)).toEqual([]);

  // Pressing the button also takes the focus from the box, and that must not send the 2 as well.
  await jump.fill('2');
  await page.getByRole('button', { name: '3', exact: true }).click();
  expect(await reported(page), 'a press on the pager outdoes the number left in the box').toEqual([3]);

  // From page 3, two presses reach page 5, where the arrow is disabled; the third finds nothing to
  // do.
  await next.focus();
  for (const key of ['Enter', 'Enter', 'Enter']) await page.keyboard.press(key);
  expect(await reported(page)).toEqual([4, 5]);
  expect(await next.and(page.locator(':focus')).count(), 'a disabled arrow keeps the focus').toBe(1);

  // The one row on page 5 is removed through the button in its sixth cell. The table falls back to
  // page 4, which is full, without reporting a page change.
  await rows(page).getByRole('cell').nth(5).getByRole('button').click();
  await expect.poll(() => currentPage(page)).toBe('4');
  expect([await rows(page).count(), await reported(page)], 'the last page went with its last row').toEqual([
    6,
    [],
  ]);
});

test('the header stays above its columns beside a scrollbar', async () => {
  const page = await open(view.works, '', { width: 1280, height: 560 });
  // The parent of the rows is what scrolls. Its outer width less its inner width is the room the
  // scrollbar takes, which would push the columns out from under their titles if the header did
  // not allow for it.
  const scrollBox = rows(page).first().locator('..');
  const scrolls = await scrollBox.evaluate(
    ({ offsetWidth, clientWidth }: HTMLElement) => offsetWidth - clientWidth,
  );
  expect(scrolls).toBe(8);
  const body = await boxOf(scrollBox);
  const thumb = () =>
    scrollBox.evaluate((box) => getComputedStyle(box, '::-webkit-scrollbar-thumb').backgroundColor);
  const atRest = await thumb();
  await page.mouse.move(body.x + body.width - 9, body.y + 50);
  await expect.poll(thumb, { message: 'the scrollbar answers the pointer' }).not.toBe(atRest);
  for (const column of [0, 1, 6]) {
    const [title, cell] = await Promise.all([
      boxOf(page.getByRole('columnheader').nth(column)),
      boxOf(rows(page).first().getByRole('cell').nth(column)),
    ]);
    expect(Math.abs(title.x + title.width / 2 - cell.x - cell.width / 2)).toBeLessThan(1);
  }
});

test('a page under a mask shows whole percents and takes no clicks', async () => {
  // 45.6 percent shows as 45, so the share is cut and not rounded.
  const page = await open(view.works, '&progress=0.456');
  await page.getByText('45%', { exact: true }).waitFor();
  // The click goes by coordinates, so whatever lies on top receives it; a click through a locator
  // would wait for the mask to go.
  await clickText(page, 'Empty');
  expect(await rows(page).count()).toBe(6);
});

test('a table shows its state', async () => {
  const page = await open(view.works);
  const count = (selector: string) => page.locator(selector).count();
  // Each row names a tab and the counts of records, placeholder rows, overlays and empty notes it
  // must show. The header is there except in the empty view, hence 1 - emptyView.
  for (const [tab, records, placeholders, overlay, emptyView] of [
    ['First load', 0, 6, 0, 0],
    ['Reload', 6, 0, 1, 0],
    ['Search', 0, 0, 1, 0],
    ['Empty', 0, 0, 0, 1],
    ['My works', 6, 0, 0, 0],
  ] as const) {
    await clickText(page, tab);
    expect(await count('[role=table] [role=status]'), tab).toBe(overlay);
    const drawn = [
      await rows(page).count(),
      await count('[role=row]:has(.skeleton)'),
      await page.getByText('No Data').count(),
    ];
    expect([...drawn, await count('[role=row]:has([role=columnheader])')], tab).toEqual([
      records,
      placeholders,
      emptyView,
      1 - emptyView,
    ]);
    // Reload alone keeps its records under the overlay. The event is sent straight to the pager
    // button, past whatever covers it, so the pager itself has to ignore it.
    if (tab !== 'Reload') continue;
    await page.getByRole('button', { name: '2', exact: true }).dispatchEvent('mousedown');
    expect(await reported(page), 'the pager waits').toEqual([]);
  }
});

test('a table that cannot be drawn says so and tries again', async () => {
  const page = await open(view.broken);
  await page.getByText('Failed to Load the Table').waitFor();
  await page.getByRole('button', { name: 'Reload' }).click();
  await expect.poll(() => rows(page).count()).toBe(6);
});

test('a row menu works by pointer and keyboard', async () => {
  const page = await open(view.works);
  const menu = page.getByTestId('dropdown-menu');
  const openMenu = () => rows(page).first().getByRole('button').last().click();
  await openMenu();
  await menu.getByText('Edit').click();
  await openMenu();
  for (const key of ['ArrowDown', 'ArrowDown', 'ArrowUp', 'Enter']) await page.keyboard.press(key);
  expect([await reported(page), await menu.count()]).toEqual([['edit', 'rename'], 0]);
  await openMenu();
  await page.keyboard.press('Escape');
  expect([await reported(page), await menu.count()]).toEqual([[], 0]);
});

test('a tooltip follows its trigger and reports presses elsewhere', async () => {
  const page = await open(view.widgets);
  const tooltip = page.getByRole('tooltip');
  const trigger = page.locator('[data-trigger]');
  await clickText(page, 'top');

  // Gives the distance between the two centres, then the gap from the bubble's lower edge to the
  // trigger's upper edge. Resting above the trigger gives 0 and 12.
  const offset = async () => {
    const [bubble, mark] = await Promise.all([boxOf(tooltip), boxOf(trigger)]);
    return [bubble.x + bubble.width / 2 - mark.x - mark.width / 2, mark.y - bubble.y - bubble.height].map(
      Math.round,
    );
  };
  expect(await offset()).toEqual([0, 12]);
  await trigger.evaluate((element: HTMLElement) => {
    element.style.translate = '40px 90px';
  });
  await expect.poll(offset).toEqual([0, 12]);
  // At the window's top edge there is no room above the trigger. The tooltip then stops 8 pixels
  // from the top and left edges rather than changing to another side.
  await trigger.evaluate((element: HTMLElement) => {
    Object.assign(element.style, { position: 'fixed', top: 0, left: '60px', translate: 'none' });
  });
  const corner = async () => Object.values(await boxOf(tooltip)).slice(0, 2);
  await expect.poll(corner, { message: 'held in the window, on its side' }).toEqual([8, 8]);

  await trigger.click();
  expect(await reported(page)).toEqual([]);
  await page.mouse.click(5, 5);
  expect([await reported(page), await tooltip.count()]).toEqual([['outside'], 0]);
});

test('a dialog takes the keys and closes beside the card, but not by a selection that ends there', async () => {
  const page = await open(view.widgets);
  const dialog = page.getByRole('dialog');
  const openDialog = () => clickText(page, 'Light dialog');
  await openDialog();
  expect(await dialog.evaluate((card) => card.contains(document.activeElement))).toBe(true);

  const { x, y } = await boxOf(dialog);
  // The press starts inside the card and ends beside it, as when text is selected past the edge.
  // The browser sends the resulting click to a common ancestor, so a check of the click's target
  // alone would close the dialog.
  await page.mouse.move(x + 40, y + 100);
  await page.mouse.down();
  await page.mouse.move(x - 40, y + 100);
  await page.mouse.up();
  expect(await dialog.count()).toBe(1);
  await page.mouse.click(x - 40, y + 100);
  expect(await dialog.count()).toBe(0);

  await openDialog();
  await page.keyboard.press('Escape');
  expect(await dialog.count()).toBe(0);
});

test('a number box settles what is typed and steps by its arrows', async () => {
  const page = await open(view.widgets);
  const [number, disabled] = [
    page.getByRole('spinbutton').first().locator('..'),
    page.getByRole('spinbutton').last().locator('..'),
  ];
  await number.locator('input').fill('249');
  expect(await reported(page)).toEqual([]);
  await number.locator('input').press('Enter');
  const up = number.getByText('▲');
  await up.click({ position: { x: 5, y: (await boxOf(up)).height - 1 } });
  await number.locator('input').press('ArrowDown');
  // 249 settles at 200, the arrow adds 100, and the key takes it off again.
  expect(await reported(page)).toEqual([200, 300, 200]);
  // Below the range, -5 ends at the lower limit of 50, and stepping down stays there.
  await number.locator('input').fill('-5');
  await number.getByText('▼').click();
  expect([await number.locator('input').inputValue(), await disabled.locator('input').isDisabled()]).toEqual([
    '50',
    true,
  ]);
});

test('a typed value counts once, for what it was typed for, and Escape or an empty box brings the old one back', async () => {
  const page = await open(view.widgets);
  const box = page.getByRole('spinbutton').first();
  // The rows build on each other: 400 is the last value taken, and the three that follow all
  // return to it. The blur after each key would report a second time if the key had left the
  // typing open.
  for (const [typed, key, shown, values] of [
    ['300', 'Enter', '300', [300]],
    ['400', 'Tab', '400', [400]],
    ['500', 'Escape', '400', []],
    ['', 'Enter', '400', []],
    ['x', 'Tab', '400', []],
  ] as const) {
    await box.fill(typed);
    await box.press(key);
    expect(await box.inputValue(), `${typed} ${key}`).toBe(shown);
    await box.blur();
    expect(await reported(page), `${typed} ${key}`).toEqual(values);
  }

  await box.fill('700');
  // A dispatched click moves no focus by itself, so the dialog opens while 700 is still being
  // typed. Once Escape has closed it, the Enter below reports 700, which shows that the box has
  // the focus and the number was kept.
  await page.getByText('Light dialog').dispatchEvent('click');
  await page.getByRole('dialog').press('Escape');
  expect(await reported(page), 'a dialog that opens by itself ends no typing').toEqual([]);
  await page.keyboard.press('Enter');
  expect(await reported(page)).toEqual([700]);

  // By a program, which leaves the focus in the box.
  const choose = (tab: string) => page.getByRole('tab', { name: tab }).dispatchEvent('click');
  // 600 belongs to General. Switching to Advanced must not carry it over: the box shows 100 there,
  // and 600 again on return.
  await box.fill('600');
  await choose('Advanced');
  await box.press('Enter');
  await expect.poll(() => box.inputValue()).toBe('100');
  await choose('General');
  await expect.poll(() => box.inputValue()).toBe('600');
});

test('texts fit their places, again after a change of size', async () => {
  const page = await open(view.widgets);
  const [short, long] = [
    page.getByText('MK 87', { exact: true }),
    page.getByText('Wireless Mechanical Keyboard 87'),
  ];
  // A text fits when its content is no wider than its box; excess is the overhang in pixels, of
  // which 1 is allowed for rounding.
  const look = (text: Locator) =>
    text.evaluate((element) => ({
      size: Number.parseFloat(getComputedStyle(element).fontSize),
      excess: element.scrollWidth - element.clientWidth,
    }));
  expect((await look(short)).size).toBe(24);
  const before = await look(long);
  expect(before.excess).toBeLessThanOrEqual(1);
  expect(before.size).toBeLessThan(24);
  await long.evaluate((element: HTMLElement) => {
    element.style.width = '260px';
  });
  await expect.poll(async () => (await look(long)).size).toBeGreaterThan(before.size + 2);
  expect((await look(long)).excess).toBeLessThanOrEqual(1);
});
