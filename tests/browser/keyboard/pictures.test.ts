/*
 * Checks that keyboard pictures draw the expected keys with legends that fit, show the state of
 * each key and fill up during calibration, and that a skeleton stands in when there is nothing to
 * draw. The tests change the gallery's store inside the page and poll the document, since the
 * drawing follows later. Errors that a test provokes have to be collected with `takeErrors`, or
 * the browser helper fails the test when it ends.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { KeyboardGallery } from '../../../gallery/keyboards';
import { openKeyboard } from './keyboardPage';

declare const gallery: KeyboardGallery;

const browser = testBrowser();

/** The keys that a picture shows, and those whose legend is wider than the cap or missing. */
const drawnKeys = (page: Page) =>
  page.evaluate(() => {
    // Elements that aren't rendered have an empty box, so hidden variants of a key or legend don't
    // count.
    const isShown = (element: Element) => element.getBoundingClientRect().width > 0;
    const keys = [...document.querySelectorAll('[data-key], .lightSettingsKeyboardSvg g[id^="#"]')].filter(
      isShown,
    );
    const isKnob = (key: Element) =>
      gallery.appStore.knobKeyCodes.includes(key.getAttribute('data-key') ?? '');
    // Knobs count as keys but are let off the check of legends. For the others the first visible
    // legend decides: it must exist, have a width and be no wider than its key.
    const faults = keys.filter((key) => {
      const legend = [...key.querySelectorAll('text, span')].find(isShown);
      const [cap, text] = [key, legend].map((element) => element?.getBoundingClientRect());
      return !isKnob(key) && !(cap && text && text.width > 0 && text.width <= cap.width);
    });
    return {
      count: keys.length,
      state: Object.keys(gallery.appStore.keyboardState.keys).length,
      faults: faults.map((key) => key.getAttribute('data-key') ?? key.id),
    };
  });

// Only the pages about keys show knobs.
test.each<[model: string, kind: string, keys: number, knobZones: number]>([
  ['S60_K', 'KeyboardSettings', 62, 0],
  ['S65X_K', 'LightEffects', 68, 3],
  ['S104_H', 'Calibration', 108, 0],
  ['SPad_A', 'FirmwareUpgrade', 24, 0],
  ['Common87', 'KeyboardSettings', 90, 0],
  ['Common87', 'LightEffects', 87, 3],
  ['Common83_tovenQX518', 'Calibration', 83, 3],
])('%s is drawn for %s', async (model, kind, count, knobZones) => {
  const page = await openKeyboard(browser, model, `kind=${kind}`);
  // The store holds the knob's zones even where the picture leaves them out. Common87 draws 90
  // keys for its settings and 87 for light effects, but has 90 in the store both times.
  expect(await drawnKeys(page)).toEqual({ count, state: count + knobZones, faults: [] });
});

test('a picture that fails leaves a skeleton in its place', async () => {
  const page = await openKeyboard(browser, 'S60_A');
  await page.evaluate(() => {
    // The getter throws as soon as a drawing reads the property, which breaks the picture from
    // within; the rest of the page has to stay visible.
    Object.defineProperty(gallery.appStore, 'travelPrecision', {
      get() {
        throw new Error('broken');
      },
    });
  });
  await page.locator('.skeleton').waitFor();
  expect(await page.locator('main').isVisible()).toBe(true);
  // The error was provoked on purpose; left on the list, it would be thrown again after the test.
  browser.takeErrors();
});

test('keys that are fixed, disabled or bound look it', async () => {
  const page = await openKeyboard(browser, 'S75X_A');
  const states = () =>
    page.evaluate(() =>
      ['KeyA', 'KeyB', 'KeyC', 'Fn', 'F1', 'AudioVolumeUp'].map((key) => {
        // The looks of a key lie on top of each other as nested drawings, and the visible one
        // names the state by its id.
        const variants = [...document.querySelectorAll<SVGElement>(`[data-key="${key}"] svg > svg`)];
        return variants.filter((state) => state.style.display !== 'none').map(({ id }) => id);
      }),
    );
  await page.evaluate(() => {
    const record = gallery.appStore.getCurrentDevice();
    // Judging by the expected looks, `original` 4 is KeyA and 5 is KeyB. KeyC is marked in the
    // store instead.
    record.KB改键设置.所有改键信息[0]!.configs = [
      { type: 'combo', original: 4, index: 0, skey: 4, key: 0, key2: 0 },
      { type: 'forbidden', original: 5, index: 0 },
    ];
    gallery.appStore.keyboardState.keys['KeyC']!.isSelected = true;
  });
  await expect
    .poll(states)
    .toEqual([['changed'], ['disabled'], ['selected'], ['default'], ['default'], ['default']]);
  await page.evaluate(() => {
    gallery.appStore.isFnLayer = true;
  });
  // Index 3 is the Fn key, which looks ordinary until the Fn layer is on.
  await expect.poll(async () => (await states())[3]).toEqual(['systemKey']);
});

test('while switches are calibrated keys fill up and do nothing else', async () => {
  const page = await openKeyboard(browser, 'S60_A', 'kind=Calibration');
  // Writing the store and reading the page happen in one evaluation, so the first result may still
  // show the old drawing. Polling repeats both until they agree.
  const fills = (event: 'ing_调用中' | 'none_调用结束', readings: [string, number][]) =>
    page.evaluate(
      ([state, values]) => {
        const calibration = gallery.appStore.state_行程校准;
        calibration.显示行程校准弹窗 = true;
        calibration.磁轴按键校准事件 = state;
        calibration.磁轴按键校准数组 = values.map(([code, 行程值]) => ({ code, 行程值, 磁通量: 0 }));
        return ['KeyA', 'KeyS'].map((key) => {
          const fill = document.querySelector<HTMLElement>(`[data-key="${key}"] [data-fill]`)!;
          return [fill.offsetHeight, getComputedStyle(fill).opacity];
        });
      },
      [event, readings] as const,
    );

  // A reading of 300 fills the key's 34 pixels, so 150 gives 34 × 150 / 300 = 17. Only a full key
  // gets the higher opacity.
  const half = [17, '0.3'];
  const full = [34, '0.8'];
  const readings: [string, number][] = [
    ['KeyA', 150],
    ['KeyS', 300],
  ];
  await expect.poll(() => fills('ing_调用中', readings)).toEqual([half, full]);
  // Without readings KeyA, which was half full, empties, while KeyS stays full because it had got
  // there.
  await expect.poll(() => fills('ing_调用中', [])).toEqual([[0, '0'], full]);

  const address = page.url();
  // A reload would wipe this mark from `window`, so finding it after F5 shows that the key's usual
  // effect was held back.
  await page.evaluate(() => Object.assign(window, { isStillHere: true }));
  await page.keyboard.press('F5');
  await page.keyboard.press('KeyS');
  expect(
    await page.evaluate(() => ['isStillHere' in window, gallery.appStore.state_行程校准.当前按下按键_开校准]),
  ).toEqual([true, 'KeyS']);
  expect(page.url()).toBe(address);
  const empty = [0, '0'];
  // Ending the calibration empties both keys, even though a reading for KeyA is still passed in.
  await expect.poll(() => fills('none_调用结束', [['KeyA', 150]])).toEqual([empty, empty]);
});

test('without a device a page keeps its skeleton', async () => {
  // `openKeyboard` would wait for keys that never appear, so the page is opened directly.
  const page = await browser.open(`${inject('baseUrl')}gallery/keyboards.html?model=none`);
  await page.locator('.skeleton').waitFor();
  await expect
    .poll(() => browser.takeErrors().map(({ message }) => message))
    .toEqual(['Device ID is undefined!']);
});
