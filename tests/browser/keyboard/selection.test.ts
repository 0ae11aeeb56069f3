/*
 * Checks what clicks and drags select, and what the tip of a changed key says and where it stands.
 * The store holds the selection in three forms, as a single key, as a list and as a mark on each
 * key; `selection` reads them together so that a test notices when they disagree. Setup is written
 * straight into the store or the device's record, while the mouse goes to where the keys are
 * drawn.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { KeyboardGallery } from '../../../gallery/keyboards';
import { clickKey, dragOver, moveTo, openKeyboard, redrawn } from './keyboardPage';

declare const gallery: KeyboardGallery;

const browser = testBrowser();

const selection = (page: Page) =>
  page.evaluate(() => {
    const { appStore } = gallery;
    // The marked keys come in the order of the store, not in the order they were selected.
    const marked = Object.entries(appStore.keyboardState.keys).filter(([, cell]) => cell.isSelected);
    return [appStore.当前选中按键_单键, appStore.当前选中按键_多键.join(), marked.map(([key]) => key).join()];
  });

const tip = (page: Page) =>
  page.evaluate(() => {
    const element = document.getElementById('key-binding-tip');
    // `null` means that the tip is missing or hidden. Otherwise there is one text per child, empty
    // for children without any, such as the arrow at the end.
    return element?.checkVisibility() ? [...element.children].map(({ textContent }) => textContent) : null;
  });

test('a click selects one key, and a second click on it none', async () => {
  const page = await openKeyboard(browser, 'S60_K');
  await clickKey(page, 'Enter');
  // The right button must leave the selection of Enter as it is.
  await clickKey(page, 'IntlBackslash', 'right');
  expect(await selection(page)).toEqual(['Enter', '', 'Enter']);
  await clickKey(page, 'IntlBackslash');
  expect(await selection(page)).toEqual(['IntlBackslash', '', 'IntlBackslash']);
  expect(await page.evaluate(() => gallery.appStore.改键_显示高亮)).toBe(true);
  await clickKey(page, 'IntlBackslash');
  expect(await selection(page)).toEqual([null, '', '']);
  // Outside the drag mode a stroke doesn't collect keys; only the last one stays selected.
  await dragOver(page, 'KeyA', 'KeyS');
  expect(await selection(page)).toEqual(['KeyS', '', 'KeyS']);
});

test('a drag over several keys turns each of them over', async () => {
  const page = await openKeyboard(browser, 'S60_K');
  await page.evaluate(() => {
    gallery.appStore.按键选择方式 = '拖选';
  });
  await clickKey(page, 'KeyD');
  // KeyD is already selected by the click, so the stroke turns it off while A, S and F go on. The
  // single key is the last one entered, KeyF.
  await dragOver(page, 'KeyA', 'KeyS', 'KeyD', 'KeyF');
  expect(await selection(page)).toEqual(['KeyF', 'KeyA,KeyS,KeyF', 'KeyA,KeyS,KeyF']);
});

test('a key that was changed says what it does while the pointer rests on it', async () => {
  const page = await openKeyboard(browser, 'S60_K', 'language=en');
  await page.evaluate(() => {
    const record = gallery.appStore.getCurrentDevice();
    const own = (original: number) => ({ original, index: 0 });
    // These two entries belong to KeyA and KeyS. KeyS is also in the snap pair below, so its tip
    // has to name both its being disabled and its partner.
    record.KB改键设置.所有改键信息[0]!.configs = [
      { type: 'combo', ...own(4), skey: 224, key: 6, key2: 0 },
      { type: 'forbidden', ...own(22) },
    ];
    // The Fn layer has its own list. KeyA therefore reads as a key combination at first and as a
    // macro once the layer is switched on.
    record.KB改键设置.所有Fn改键信息[0]!.configs = [
      { type: 'ConfigMacro', ...own(4), macro: [], macroType: 'on_off', repeatCount: 1 },
    ];
    record.磁轴.snapKeys = [{ key1: 'KeyS', key2: 'KeyD' }];
    record.磁轴.WASDSwap = true;
  });
  const tips: (string | null)[][] = [];
  for (const key of ['KeyA', 'KeyS', 'KeyD', 'KeyW', 'KeyQ']) {
    await moveTo(page, key);
    // KeyQ is unchanged and comes last, so its empty entry also shows that the tip of KeyW has
    // gone.
    tips.push((await tip(page)) ?? []);
  }
  expect(tips).toEqual([
    ['A', '', 'L-Ctrl + C', ''],
    ['S', '', 'Disabled (SnapKey: D)', ''],
    ['D', '', 'SnapKey: S', ''],
    ['W', '', 'Quick Remap(↑)', ''],
    [],
  ]);

  await page.evaluate(() => {
    gallery.appStore.isFnLayer = true;
  });
  await moveTo(page, 'KeyA');
  expect(await tip(page)).toEqual(['Fn + A', '', 'Macro', '']);
  await moveTo(page, 'Fn');
  expect(await tip(page)).toEqual(['Fn', '', 'System Key', '']);
  // This point lies off the keys. Both the element and the store's flag must say that the tip is
  // hidden.
  await page.mouse.move(5, 5);
  expect([await tip(page), await page.evaluate(() => gallery.appStore.isKeyTipVisible)]).toEqual([
    null,
    false,
  ]);
});

test('the tip of a key at the edge stays in the window and points at its key', async () => {
  const page = await openKeyboard(browser, 'S60_K', 'language=en');
  await page.evaluate(() => {
    gallery.appStore.getCurrentDevice().磁轴.WASDSwap = true;
    const key = document.querySelector('[data-key="KeyW"]')!;
    // Moves the key by the gap to its right until it touches the window's edge: in a window 1699
    // wide, a key that ended at 300 would be moved by 1399 pixels.
    key.parentElement!.style.left = `${innerWidth - key.getBoundingClientRect().right}px`;
  });
  // The tip finds its place by the look of a changed key, which isn't drawn before.
  await redrawn(page);
  await moveTo(page, 'KeyW');
  const [key, box, arrow] = await Promise.all(
    ['[data-key="KeyW"]', '#key-binding-tip', '#key-binding-tip > :last-child'].map(
      async (selector) => (await page.locator(selector).boundingBox())!,
    ),
  );
  // The tip ends flush with the key at the window's edge and lies wholly above it, while its arrow
  // still points at the key's centre. A precision of 0 digits allows less than half a pixel of
  // difference.
  expect(box!.x + box!.width).toBeCloseTo(key!.x + key!.width, 0);
  expect(box!.y + box!.height).toBeLessThan(key!.y);
  expect(arrow!.x + arrow!.width / 2).toBeCloseTo(key!.x + key!.width / 2, 0);
});

// Each `prepare` runs inside the page, so it can use `gallery` but nothing of the test. Where a
// click on a knob must do nothing, KeyA is clicked first, so that the case also shows its
// selection surviving.
test.each<[string, string, () => void, string[], string[]]>([
  ['a knob on the tab of custom keys', 'S75X_A', () => {}, ['AudioVolumeMute'], ['AudioVolumeMute']],
  [
    'a knob on the Fn layer',
    'S75X_A',
    () => {
      gallery.appStore.isFnLayer = true;
    },
    ['KeyA', 'AudioVolumeMute'],
    ['KeyA'],
  ],
  [
    'a knob on the tab of magnetic switches',
    'S75X_A',
    () => {
      gallery.appStore.current键盘设置页SubpageIndex = 1;
    },
    ['KeyA', 'AudioVolumeUp'],
    ['KeyA'],
  ],
  [
    'keys in a fixed mode of old firmware',
    'S75X_A',
    () => {
      gallery.appStore.current键盘设置页SubpageIndex = 1;
      const record = gallery.appStore.getCurrentDevice();
      record.deviceType.version.usb = 0x2ff;
      record.磁轴.磁轴键盘模式 = 'gaming';
    },
    ['KeyA'],
    [],
  ],
  [
    'anything while a travel wheel is dragged',
    'S75X_A',
    () => {
      gallery.appStore.state_行程设置.is滚动行程滚轮 = true;
    },
    ['KeyA'],
    [],
  ],
])('what a click selects: %s', async (_, model, prepare, clicks, selected) => {
  const page = await openKeyboard(browser, model);
  await page.evaluate(prepare);
  // The clicks must meet a picture that already reflects what `prepare` changed.
  await redrawn(page);
  for (const key of clicks) await clickKey(page, key);
  // Only the marks on the keys are compared; with none expected, the joined text is empty.
  expect((await selection(page))[2]).toBe(selected.join());
});
