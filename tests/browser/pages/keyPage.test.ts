import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import type { AppStore } from '#store';
import { testBrowser } from '#tests/support/browser';

const browser = testBrowser();

/** The page with a keyboard that is only a record. */
async function openKeyPage(device = 'keyboard'): Promise<Page> {
  const query = new URLSearchParams({ devices: device, language: 'en' });
  const page = await browser.open(new URL(`gallery/root.html?${query}`, inject('baseUrl')).href);
  await page.locator('[data-key]').first().waitFor();
  return page;
}

const withStore = async <Result>(page: Page, action: (store: AppStore) => Result) =>
  (await page.evaluateHandle(() => Reflect.get(window, 'appStore') as AppStore)).evaluate(action);

const select = (page: Page, key: string) => page.locator(`[data-key="${key}"]`).click();

test('a wireless keyboard is read only after a confirmation', async () => {
  const page = await openKeyPage('wireless');
  const answer = async (name: string) => {
    await page.getByRole('button', { name: 'Read Device Configuration' }).click();
    await page.getByRole('dialog').getByText(name, { exact: true }).locator('visible=true').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    return withStore(page, (store) => store.getCurrentDevice().读取设备状态事件);
  };
  expect(await answer('Cancel')).toBe('none_调用结束');
  expect(await answer('OK')).toBe('start_开始调用');
});

test('the page darkens around the selected key, layer by layer', async () => {
  const page = await openKeyPage();
  const highlights = () => withStore(page, (store) => [store.isHighlightKeyCells, store.改键_显示高亮]);
  const dim = page.locator('.dim-layer');
  await select(page, 'KeyA');
  await withStore(page, (store) => {
    store.isHighlightKeyCells = true;
  });
  await dim.click({ position: { x: 300, y: 20 } });
  expect(await highlights()).toEqual([false, true]);
  await dim.click({ position: { x: 300, y: 20 } });
  expect(await highlights()).toEqual([false, false]);
  await dim.waitFor({ state: 'detached' });
  expect(await withStore(page, (store) => store.当前选中按键_单键)).toBe('KeyA');

  await page.locator('.tabbed-panel-heads > div').nth(1).click();
  await select(page, 'KeyB');
  await expect.poll(() => withStore(page, (store) => store.当前选中按键_单键)).toBe('KeyB');
  expect(await dim.count()).toBe(0);
});

test('a macro loops as often as the keyboard can count', async () => {
  const page = await openKeyPage();
  await withStore(page, (store) => {
    store.宏列表 = [{ id: '1', name: 'Reload', delay: 1, loopTime: 5, type: '循环次数', event: [] }];
  });
  await page.locator('.vertical-tab-column > div').nth(1).click();
  await select(page, 'KeyA');
  await page.locator('.macro-list > div').click();
  const loops = page.locator('.play-modes input');
  await loops.fill('70000');
  await loops.press('Enter');
  await page.getByText('A macro can loop at most 65535 times').waitFor();
  expect(await loops.inputValue()).toBe('65535');
  expect(await withStore(page, (store) => store.宏列表[0]?.loopTime)).toBe(65535);
});
