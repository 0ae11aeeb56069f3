/*
 * Checks how the pictures of the lighting pages answer the mouse: painting, taking up a colour,
 * only looking on, and passing the editor between pictures. `colours` reads the keys' colours from
 * the store, while `shown` reads what is drawn in the picture that the store's `keyboardSvg`
 * points to. The two are compared because the drawing follows the store only with a redraw.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { KeyboardGallery } from '../../../gallery/keyboards';
import { clickKey, dragOver, moveTo, openKeyboard, redrawn } from './keyboardPage';

declare const gallery: KeyboardGallery;

const browser = testBrowser();

/** Fill and layer of a key as the readers of the picture find them. */
async function shown(page: Page, key: string) {
  await redrawn(page);
  return page.evaluate((code) => {
    const picture = gallery.appStore.state_lightCustomizationPage.keyboardSvg!;
    // A key has a group with the same id in several layers, and those not in use are hidden. The
    // `#` belongs to the id itself, so an attribute selector is needed. Returning a list lets two
    // layers that show at once be noticed.
    const groups = [...picture.querySelectorAll<SVGElement>(`g g g[id="#${code}"]`)];
    const visible = groups.filter(({ style }) => style.display !== 'none');
    return visible.map((group) => [
      group.parentElement?.parentElement?.id,
      group.querySelector('rect')?.getAttribute('fill'),
    ]);
  }, key);
}

const colours = (page: Page, ...keys: string[]) =>
  page.evaluate((all) => all.map((key) => gallery.appStore.keyboardState.keys[key]?.keyColor), keys);

test('keys are painted with the pen, and the pipette takes a colour up', async () => {
  const page = await openKeyboard(browser, 'S75X_A', 'kind=LightCustomization');
  await page.evaluate(() => {
    gallery.appStore.state_lightCustomizationPage.penColor = 0x00ff00;
  });
  // The right button must not paint, so KeyA keeps the colour 0.
  await clickKey(page, 'KeyA', 'right');
  // The stroke ends on KeyS, where the pointer stays. That is why KeyS is found in the hover layer
  // and KeyD in the plain one, both in the pen's colour.
  await dragOver(page, 'KeyS', 'KeyD', 'KeyS');
  expect(await colours(page, 'KeyA', 'KeyS', 'KeyD')).toEqual([0, 0x00ff00, 0x00ff00]);
  expect([await shown(page, 'KeyS'), await shown(page, 'KeyD')]).toEqual([
    [['current_hover', '#00ff00']],
    [['current', '#00ff00']],
  ]);

  // The pen is set to red so that the outcomes differ. KeyD stays green because the click only
  // takes its colour up; KeyF then turns green, which shows both the new pen colour and that the
  // pipette is off after one pick.
  await page.evaluate(() => {
    const editor = gallery.appStore.state_lightCustomizationPage;
    Object.assign(editor, { penColor: 0xff0000, penColorPickerOn: true });
  });
  await clickKey(page, 'KeyD');
  await clickKey(page, 'KeyF');
  expect(await colours(page, 'KeyD', 'KeyF')).toEqual([0x00ff00, 0x00ff00]);
});

test('on the tab of effects the picture only looks on', async () => {
  const page = await openKeyboard(browser, 'S75X_A', 'kind=LightEffects');
  await clickKey(page, 'KeyA');
  expect(await shown(page, 'KeyA')).toEqual([['default', '#3E3E3E']]);
  expect(await colours(page, 'KeyA')).toEqual([0]);
});

test('a second picture takes the editor over and hands it back; a preview leaves it alone', async () => {
  const page = await openKeyboard(browser, 'S75X_A', 'kind=LightCustomization');
  const holder = () =>
    page.evaluate(() => {
      const { keyboardSvg } = gallery.appStore.state_lightCustomizationPage;
      return keyboardSvg?.closest('section')?.dataset['name'];
    });
  const show = (name: string, isShown: boolean) =>
    page.evaluate(([which, on]) => gallery.show(which as string, on as boolean), [name, isShown]);

  await expect.poll(holder).toBe('page');
  await show('preview', true);
  await moveTo(page, 'KeyA');
  const preview = page.locator('[data-name="preview"] rect.KeyB');
  // `force` sends the click without Playwright's checks on whether the preview can receive it.
  await preview.click({ force: true });
  expect(await colours(page, 'KeyB')).toEqual([0]);
  expect(await holder()).toBe('page');

  await show('model', true);
  // The hand-over needn't be finished when `show` returns, so the holder is polled.
  await expect.poll(holder).toBe('model');
  await page.locator('[data-name="model"] rect.KeyN').click();
  // The test sets no pen colour, so this is the one the page starts with.
  expect(await colours(page, 'KeyN')).toEqual([0x7184f1]);
  await show('model', false);
  await expect.poll(holder).toBe('page');
});
