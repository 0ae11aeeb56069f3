/*
 * Plays finger gestures on a keyboard picture and checks which keys end up selected, on the
 * settings page and on the lighting page. Strokes are sent as DevTools touch events, because
 * Playwright's touchscreen offers only taps.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { KeyboardGallery } from '../../../gallery/keyboards';
import { centreOf, openKeyboard } from './keyboardPage';

declare const gallery: KeyboardGallery;

const browser = testBrowser();

async function fingerOn(page: Page) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  return async ([x, y]: [number, number], [endX, endY]: [number, number]) => {
    await touch('touchStart', { x, y });
    // Ten moves in even steps: from x = 100 to 900 the finger goes to 180, 260 and so on up to
    // 900.
    for (let part = 0.1; part <= 1; part += 0.1)
      await touch('touchMove', { x: x + part * (endX - x), y: y + part * (endY - y) });
    await touch('touchEnd');
  };
}

test.each([
  ['selects keys', 'KeyboardSettings', 'KeyA,KeyS,KeyF'],
  ['paints them', 'LightCustomization', 'KeyA,KeyS,KeyD,KeyF'],
])('a finger %s by strokes and taps, and beside them it swipes no page away', async (_, kind, selected) => {
  const page = await openKeyboard(browser, 'S60_K', `kind=${kind}`, { hasTouch: true });
  await page.evaluate(() => {
    gallery.appStore.按键选择方式 = '拖选';
  });
  const draw = await fingerOn(page);
  // This stroke runs beside the keys. The centres are measured after it, on a page that must still
  // be there.
  await draw([100, 700], [900, 700]);
  const [a, d, f] = await Promise.all(['KeyA', 'KeyD', 'KeyF'].map((key) => centreOf(page, key)));
  // The stroke from A to F also crosses S and D. The tap on D then takes it out of the selection
  // on the settings page, but leaves it in on the lighting page.
  await draw(a!, f!);
  // In one go: a finger that rests for half a second doesn't tap.
  await page.touchscreen.tap(...d!);
  await expect.poll(() => page.evaluate(() => gallery.appStore.当前选中按键_多键.join())).toBe(selected);
});
