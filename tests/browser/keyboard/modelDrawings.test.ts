/*
 * Checks two things about whole drawings of a keyboard: the hit areas laid over one, and the way a
 * model's own drawing fills during calibration. Both tests work from inside the page, changing the
 * store or calling the gallery's functions and then reading the attributes of the SVG.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { KeyboardGallery } from '../../../gallery/keyboards';
import { openKeyboard, redrawn } from './keyboardPage';

declare const gallery: KeyboardGallery;

const browser = testBrowser();

test('the hit areas of a whole drawing lie over its keys and the zones of its knob', async () => {
  const page = await openKeyboard(browser, 'S75X_A');
  const areas = await page.evaluate(() => {
    const host = document.body.appendChild(document.createElement('div'));
    const board = gallery.smallBoard(host);
    const { knobKeyCodes } = gallery.appStore;
    // The returned function takes the areas away again. KeyS, passed in the set, gets no area,
    // while the knob gets one for each of its three zones.
    const end = gallery.interaction.addKeySelectionAndMappingEffects(
      board,
      new Set(['KeyS']),
      undefined,
      undefined,
      knobKeyCodes,
    );
    const drawn = [...host.querySelectorAll('rect[fill="transparent"]')];
    const places = drawn.map((area) => [area.getAttribute('class'), area.getAttribute('x')]);
    // This has to happen before `end` removes the areas. The first one belongs to KeyA, which the
    // store must then hold as the selected key.
    drawn[0]?.dispatchEvent(new MouseEvent('mousedown', { buttons: 1 }));
    end();
    return { places, left: host.querySelectorAll('rect[fill="transparent"]').length };
  });
  expect(areas).toEqual({
    places: [
      ['KeyA', '0'],
      ['AudioVolumeDown', '0'],
      ['AudioVolumeMute', '17'],
      ['AudioVolumeUp', '35'],
    ],
    left: 0,
  });
  expect(await page.evaluate(() => gallery.appStore.当前选中按键_单键)).toBe('KeyA');
});

test('a model’s own drawing fills up while its switches are calibrated', async () => {
  const page = await openKeyboard(browser, 'S60_A', 'extra=calibration');
  const fills = async (event: 'ing_调用中' | 'none_调用结束', value: number) => {
    await page.evaluate(
      ([state, 行程值]) => {
        gallery.appStore.state_行程校准.磁轴按键校准事件 = state;
        gallery.appStore.state_行程校准.磁轴按键校准数组 = [{ code: 'KeyA', 行程值, 磁通量: 0 }];
      },
      [event, value] as const,
    );
    await redrawn(page);
    return page.evaluate(() => {
      const faces = document.querySelectorAll<SVGElement>('[data-name="calibration"] #calibration g g');
      // One entry per face, `null` for a hidden one, so the list also tells how many keys are
      // being shown.
      return [...faces].map((face) => {
        const fill = face.querySelector('rect');
        return face.style.display === 'none' ? null : [fill?.getAttribute('height'), fill?.style.opacity];
      });
    });
  };
  const empty = ['0', '0.3'];
  // A reading of 150 fills 20 of 40. In proportion 450 would give 60, but the fill stops at 40 and
  // turns more opaque. It stays full once calibration ends, even with a reading of 0.
  expect(await fills('ing_调用中', 150)).toEqual([['20', '0.3'], empty, null, null, null]);
  expect((await fills('ing_调用中', 450))[0]).toEqual(['40', '0.8']);
  expect((await fills('none_调用结束', 0))[0]).toEqual(['40', '0.8']);
});
