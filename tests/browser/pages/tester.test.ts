/*
 * Checks the page that shows which keys work, with no device attached. The first test feeds it
 * real and synthetic key events and compares the counters, the key states and the log, whose
 * oldest row comes first. The second sends single system key events, to check that a key which
 * reports just one half of a stroke, or reports differently by platform, is still logged as whole
 * strokes.
 */
import { expect, inject, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { holdEscape } from '#tests/support/page';

const browser = testBrowser();

test('the tester follows the keys without a device, in a narrow window and with a long log', async () => {
  const viewport = { width: 1280, height: 720 };
  const page = await browser.open(`${inject('baseUrl')}#/keyboard-testing`, { locale: 'en-US', viewport });
  const stateOf = (code: string) => page.locator(`[data-key="${code}"]`).getAttribute('data-state');
  const counts = () =>
    Promise.all(
      ['Keys Tested', 'Total Actions'].map((name) => page.getByRole('status', { name }).textContent()),
    );
  const rows = page.getByRole('log').getByRole('listitem');

  // The click leaves the focus on this button, where Space or Enter would normally press it again
  // and clear the counters.
  await page.getByRole('button', { name: 'Reset' }).click();
  for (const repeated of ['w', 'w']) await page.keyboard.down(repeated);
  // None of them may press the button again, or move the focus to it.
  for (const key of ['Space', 'Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
  // Four keys: W, Space, Tab and Enter. Nine actions: one for W going down, as its repeat doesn't
  // count, and two for each of the four presses.
  await expect.poll(counts).toEqual(['4', '9']);
  expect([await stateOf('KeyW'), await stateOf('Space'), await stateOf('KeyA')]).toEqual([
    'held',
    'tested',
    null,
  ]);
  expect(await rows.first().innerText()).toMatch(/^\d\d:\d\d:\d\d\.\d{3}\s+W\s+KeyDown\s+\d+ ms$/);

  const browserKeys = await page.evaluate(() => {
    // W was never released, and a window that loses the focus won't hear of it. The key must then
    // change from held to tested.
    dispatchEvent(new Event('blur'));
    for (let count = 0; count < 10_000; count++)
      dispatchEvent(new KeyboardEvent('keyup', { code: 'F13', key: 'F13' }));
    // dispatchEvent returns false if a listener cancelled the event, so the filter keeps the keys
    // whose browser action would still happen. The events are marked as repeats, so they don't add
    // to the counters.
    return ['F5', 'Alt', "'", '/', 's'].filter((key) => {
      const init = { code: key, key, ctrlKey: key === 's', repeat: true, cancelable: true };
      return dispatchEvent(new KeyboardEvent('keydown', init));
    });
  });
  await page.keyboard.press('z');
  // F13 and Z make six keys. The actions are 9, then 10,000 releases and 2 for Z; the one left
  // over fits the release of W on blur.
  await expect.poll(counts).toEqual(['6', '10012']);
  expect([browserKeys, await stateOf('KeyW')]).toEqual([[], 'tested']);
  // Only a small part of the 10,012 rows may be in the document, yet the newest must be there and
  // within the window.
  expect(await rows.count()).toBeLessThan(40);
  expect(await rows.last().innerText()).toMatch(/Z\s+KeyUp$/);
  const { x = 0, y = 0, width = 0, height = 0 } = (await rows.last().boundingBox()) ?? {};
  expect([x + width <= viewport.width, y + height <= viewport.height, y > 0]).toEqual([true, true, true]);

  // Escape, held, lets Tab reach the buttons; a key that is tested after that takes the focus from them.
  await holdEscape(page);
  await page.keyboard.press('Tab');
  const focused = page.locator('button:focus');
  await focused.waitFor();
  await page.keyboard.press('a');
  expect(await focused.count()).toBe(0);
});

const [windows, mac] = ['Windows NT 10.0; Win64', 'Macintosh'];

test.each([
  ['keyUp', 'PrintScreen', windows, 1],
  ['rawKeyDown keyUp', 'PrintScreen', windows, 1],
  ['rawKeyDown keyUp', 'CapsLock', windows, 1],
  ['rawKeyDown keyUp', 'CapsLock', mac, 2],
])('"%s" of %s, told by %s, is heard as %i whole strokes', async (told, code, userAgent, strokes) => {
  const page = await browser.open(`${inject('baseUrl')}#/keyboard-testing`, { locale: 'en-US', userAgent });
  const rows = page.getByRole('log').getByRole('listitem');
  await page.getByRole('button', { name: 'Reset' }).click();
  // A normal key press would send both halves. The protocol session can send a release on its own.
  const system = await page.context().newCDPSession(page);
  for (const type of told.split(' ')) {
    await system.send('Input.dispatchKeyEvent', { type: type as 'keyUp' | 'rawKeyDown', code, key: code });
  }
  // A stroke with a known result closes the log, which is why one more pair than the given number
  // is expected.
  await page.keyboard.press('z');
  const heard = async () => (await rows.allInnerTexts()).map((text) => /KeyDown|KeyUp/.exec(text)?.[0]);
  await expect.poll(heard).toEqual(
    Array(strokes + 1)
      .fill(['KeyDown', 'KeyUp'])
      .flat(),
  );
});
