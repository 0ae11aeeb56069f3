/*
 * Drives the key settings page in a browser and compares what it shows with the page's store.
 * Apart from the check of the travel tab, which opens a simulated keyboard model through
 * openWithDevices, the tests load a gallery page by openKeyPage, name their devices in the query,
 * and use withStore to read state or to set up what would be slow to reach by clicks. The layout
 * tests pass cutControls to evaluateAll, so that the browser itself reports which controls are cut
 * off.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { modelKeyboard } from '#simulator/devices/models';
import { openMagneticTab, openWithDevices, switchTo } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { withStore } from '#tests/support/page';

const browser = testBrowser();

/** The page with a keyboard that is only a record. */
async function openKeyPage(device = 'keyboard', language = 'en'): Promise<Page> {
  // `devices` is a comma-separated list: 'wireless,wireless' gives two separate keyboards of the
  // same kind.
  const query = new URLSearchParams({ devices: device, language });
  const page = await browser.open(new URL(`gallery/root.html?${query}`, inject('baseUrl')).href);
  // Callers click keys at once, so the page is handed over only when the first key is drawn.
  await page.locator('[data-key]').first().waitFor();
  return page;
}

const select = (page: Page, key: string) => page.locator(`[data-key="${key}"]`).click();

test('a wireless keyboard is read only after a confirmation', async () => {
  const page = await openKeyPage('wireless');
  // Waits for the dialog to go before it reads the store, so that the state returned is the one
  // after the answer. `visible=true` passes over hidden elements with the same text.
  const answer = async (name: string) => {
    await page.getByRole('button', { name: 'Read Device Configuration' }).click();
    await page.getByRole('dialog').getByText(name, { exact: true }).locator('visible=true').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    return withStore(page, (store) => store.getCurrentDevice().读取设备状态事件);
  };
  // Cancel has to come first: once OK has started a reading, the state could no longer show that
  // Cancel starts none.
  expect(await answer('Cancel')).toBe('none_调用结束');
  expect(await answer('OK')).toBe('start_开始调用');
});

test('the question before reading a wireless keyboard goes with that keyboard', async () => {
  const page = await openKeyPage('wireless,wireless');
  await page.getByRole('button', { name: 'Read Device Configuration' }).click();
  await page.getByRole('dialog').waitFor();
  await withStore(page, (store) => {
    const current = store.getCurrentDevice();
    // Both keyboards are of the same kind, so the other one is found by the identity of its
    // record. The `!` relies on a second device being online.
    const [other] = [...store.deviceDic].find(([, record]) => record.isOnline && record !== current)!;
    return store.handleSwitchDevice(other);
  });
  // Nobody answers the dialog here, so it can go only because of the switch.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('each keyboard brings its own legends, or the English ones', async () => {
  const page = await openKeyPage('keyboard,japanese');
  // The pattern accepts either legend and nothing else, so the same locator finds the key before
  // and after a switch.
  const bracket = page.locator('#wrapper_bottom').getByRole('button', { name: /^(@|\[\{)$/ });
  // The Japanese keyboard goes first, so that the second step also shows that its legend does not
  // stay behind.
  for (const [name, legend] of [
    ['Magnetic 91 Kana', '@'],
    ['Magnetic 68 Pro', '[{'],
  ] as const) {
    await switchTo({ page }, name);
    await expect.poll(() => bracket.getAttribute('aria-label')).toBe(legend);
  }
});

test('the page darkens around the selected key, layer by layer', async () => {
  const page = await openKeyPage();
  const highlights = () => withStore(page, (store) => [store.isHighlightKeyCells, store.改键_显示高亮]);
  const dim = page.locator('[data-veil]');
  await select(page, 'KeyA');
  // Lights a second layer by hand. The first click on the veil then clears this flag alone, giving
  // [false, true], and the second click clears the other one, after which the veil goes.
  await withStore(page, (store) => {
    store.isHighlightKeyCells = true;
  });
  await dim.click({ position: { x: 300, y: 20 } });
  expect(await highlights()).toEqual([false, true]);
  await dim.click({ position: { x: 300, y: 20 } });
  expect(await highlights()).toEqual([false, false]);
  await dim.waitFor({ state: 'detached' });
  // Clearing the layers must leave the selection itself untouched.
  expect(await withStore(page, (store) => store.当前选中按键_单键)).toBe('KeyA');

  await openMagneticTab({ page });
  await select(page, 'KeyB');
  // Waits until the selection has arrived, as the count of zero veils below would also hold before
  // the click took effect.
  await expect.poll(() => withStore(page, (store) => store.当前选中按键_单键)).toBe('KeyB');
  expect(await dim.count()).toBe(0);
});

test('a macro loops as often as the keyboard can count', async () => {
  const page = await openKeyPage();
  await withStore(page, (store) => {
    store.宏列表 = [{ id: '1', name: 'Reload', delay: 1, loopTime: 5, type: '循环次数', event: [] }];
  });
  await page.getByRole('tab', { name: 'Macro Settings' }).click();
  await select(page, 'KeyA');
  await page.getByRole('button', { name: 'Reload' }).click();
  const loops = page.getByRole('tabpanel').locator('input');
  // A number counts for the macro that the box showed when the typing began.
  await expect.poll(() => loops.inputValue()).toBe('5');
  // 70000 is over the limit, so a message appears, and both the box and the store end at 65535.
  await loops.fill('70000');
  await loops.press('Enter');
  await page.getByText('A macro can loop at most 65535 times').waitFor();
  await expect.poll(() => loops.inputValue()).toBe('65535');
  expect(await withStore(page, (store) => store.宏列表[0]?.loopTime)).toBe(65535);
  // The step starts from the limited value, not from the typed one: 65535 - 1 = 65534.
  await loops.press('ArrowDown');
  await expect.poll(() => loops.inputValue()).toBe('65534');
});

test('the travel test ends on a keyboard that is left, also for another of the same model', async () => {
  const page = await openKeyPage('keyboard,wireless');
  // Counts over the whole device list, so that a test left running on the old keyboard and one
  // wrongly begun on the new keyboard would both show.
  const tested = () =>
    withStore(
      page,
      (store) => store.getCurrentDeviceList().filter(({ 磁轴 }) => 磁轴.模拟测试_是否开始).length,
    );
  await openMagneticTab({ page });
  await page.getByRole('tab', { name: 'Simulation Test' }).click();
  await page.getByRole('switch', { name: 'Travel Test' }).click();
  await expect.poll(tested).toBe(1);
  await withStore(page, async (store) => {
    const current = store.getCurrentDevice();
    const [key, other] = [...store.deviceDic].find(([, record]) => record.isOnline && record !== current)!;
    // Gives the other keyboard the type of the current one but leaves it its own devAddr. The two
    // then differ as devices and not as models, so a page that watched only for a change of model
    // would miss the switch.
    other.deviceType = { ...current.deviceType, devAddr: other.deviceType.devAddr };
    await store.handleSwitchDevice(key);
  });
  await expect.poll(tested).toBe(0);
});

/** Names of the controls that something cuts off. The pickers' cells are meant to scroll. Runs in the page. */
function cutControls(controls: Element[]): Promise<(string | null)[]> {
  return new Promise((resolve) => {
    // The observer's first call brings an entry for each control observed below, so one call is
    // enough and the observer is dropped. With no controls the call does not come and the promise
    // stays open, so callers first wait until a control is there.
    const observer = new IntersectionObserver((entries) => {
      observer.disconnect();
      // The ratio also falls when a scrolling ancestor clips the control. The bound is 0.99 rather
      // than 1 to allow for fractions of a pixel: a control 100 pixels high with 2 hidden has 0.98
      // and is reported. One without a label is reported as null, which still makes the list
      // non-empty.
      resolve(
        entries.filter((entry) => entry.intersectionRatio < 0.99).map(({ target }) => target.ariaLabel),
      );
    });
    for (const control of controls) observer.observe(control);
  });
}

test.each([
  [1280, 720],
  [1366, 768],
])('in a window of %i × %i the editors show all their controls whole', async (width, height) => {
  const page = await openKeyPage();
  await page.setViewportSize({ width, height });
  const controls = page
    .getByRole('tabpanel')
    .locator('[role="tab"], [role="switch"], [role="slider"], input, section button');
  for (const [tab, ownControl] of [
    ['Magnetic Switch Settings', 'RT Stab'],
    ['Advanced Key Settings', 'Dynamic Key Stroke'],
    ['Press and Click', 'Adjust Hold Time'],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    // This control belongs to the tab just opened. Without the wait, the panel of the former tab
    // could be measured instead.
    await page.getByRole('tabpanel').getByLabel(ownControl).first().waitFor();
    await expect.poll(() => controls.evaluateAll(cutControls), { message: tab }).toEqual([]);
  }
});

test.each([
  [1280, 720, 'S75X_A'],
  [1699, 884, 'S75X_A'],
  // Its old firmware adds a row of modes.
  [1280, 720, 'Larch80'],
])(
  'in a window of %i × %i no switch of the travel tab of %s is cut or covered',
  async (width, height, id) => {
    const live = await openWithDevices(browser, [await modelKeyboard(id)], {
      viewport: { width, height },
    });
    await openMagneticTab(live);
    // Its two travels differ, which fills the first card.
    await live.key('KeyQ').click();
    // The checked switch and the assistant's button must be there before measuring, since what
    // appears later can move the switches.
    await live.page.getByRole('switch', { checked: true }).waitFor();
    await live.control('button', 'AI Assistant').waitFor();
    const switches = live.page.getByRole('switch');
    await expect.poll(() => switches.evaluateAll(cutControls)).toEqual([]);
    // A trial click makes Playwright's checks, among them that nothing else would receive the
    // click, but does not press. Disabled switches are left out because the click would wait for
    // them to become enabled.
    for (const one of await live.page.getByRole('switch', { disabled: false }).all())
      await one.click({ trial: true });
  },
);

test('the heads of the tabs fit a small window in a long language', async () => {
  const page = await openKeyPage('keyboard', 'ru');
  await page.setViewportSize({ width: 1280, height: 720 });
  await withStore(page, (store) => {
    // With it the keyboard has all four tabs.
    store.getCurrentDevice().deviceType.other = { deBounce: 10 };
  });
  // Until this Russian title shows, the heads may be incomplete or in another language, and their
  // widths would prove nothing.
  await page.getByRole('tab', { name: 'Другие настройки' }).waitFor();
  await expect.poll(() => page.getByRole('tab').evaluateAll(cutControls)).toEqual([]);
});
