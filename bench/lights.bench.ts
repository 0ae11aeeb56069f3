import type { Page } from 'playwright-core';
import { toasts, withStore } from '#tests/support/page';
import { againstPlainKeys, workPerRedraw } from './keyboardPicture.bench';
import { withApplication } from './liveApplication';

/** Returns how many times per second the picture's colours change, measured over three seconds. */
const picturesPerSecond = (page: Page) =>
  page.evaluate(`new Promise((done) => {
    let count = 0;
    new MutationObserver(() => count++).observe(document.querySelector('.lightSettingsKeyboardSvg'), {
      attributeFilter: ['fill'],
      subtree: true,
    });
    setTimeout(() => done(Math.round(count / 3)), 3000);
  })`);

/** Fills the editor with 255 frames in which every key changes its colour. */
const fillFrames = (page: Page) =>
  withStore(page, ({ state_lightCustomizationPage: editor, keyboardState }) => {
    editor.totalFrames = Array.from({ length: editor.MAX_FRAMES }, (_, frame) => ({
      allKey: Object.keys(keyboardState.keys).map((key, at) => ({
        key,
        rgb: ((frame + at) * 0x0b1d2f) & 0xffffff,
      })),
      delay: 10,
    }));
    editor.selectFrame(0);
  });

/** Measures the light editor on a full-size keyboard. At 60 frames a second, a redraw may take 16 ms. */
export const measure = () =>
  withApplication(['magneticKeyboard'], async ({ page, control, navItem }) => {
    await navItem('Light Settings').click();
    await control('tab', 'Light Editing').click();
    const results: Record<string, string> = {};

    await control('radio', 'Random Color').click();
    for (const mode of ['', 'Auto-Fill Frames']) {
      if (mode) await control('radio', mode).click();
      await page.locator('rect.KeyQ').hover();
      await page.mouse.down();
      results[`a redraw while painting ${mode}`.trim()] = await againstPlainKeys(page);
      await page.mouse.up();
    }

    await fillFrames(page);
    await withStore(
      page,
      (store) => void store.state_lightCustomizationPage.previewLightEffectAnimation(true),
    );
    results['255 frames: a redraw of the preview'] = await workPerRedraw(page);
    // Let the pointer rest: after four seconds, views redraw only once a second, but the preview has to play on.
    await page.waitForTimeout(4500);
    results['255 frames: pictures a second, the pointer at rest'] = `${await picturesPerSecond(page)}`;
    await control('button', 'Preview').click();

    await control('button', 'Save Dynamic Light Effect').click();
    const start = performance.now();
    await page.keyboard.press('Enter');
    await toasts(page).getByText('Dynamic light effect saved').waitFor({ timeout: 120_000 });
    results['255 frames: saving'] = `${Math.round(performance.now() - start)} ms`;
    return results;
  });
