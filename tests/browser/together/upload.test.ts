/*
 * Starts writing a five-frame animation to the keyboard, selects the mouse meanwhile and changes
 * its polling rate. The mouse must get its setting, and the frames on the keyboard's screen must
 * still match the chosen file.
 */
import { expect, test } from 'vitest';
import { openWithDevices, switchTo } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { chooseFile, gifOf, patch, pixelsOf } from '#tests/support/screens';
import { both, KEYBOARD, MOUSE } from './twoDevices';

const browser = testBrowser();

test('a mouse chosen during an upload takes its setting, and the keyboard its whole animation', {
  timeout: 300_000,
}, async () => {
  const live = await openWithDevices(browser, await both());
  const { page, simulator, control, navItem, waitUntilIdle } = live;
  const screen = simulator.screen(KEYBOARD);
  await switchTo(live, KEYBOARD);
  await waitUntilIdle();
  const frames = Array.from({ length: 5 }, (_, frame) => patch(frame, 0, 150, 80));
  await navItem('Display Settings').click();
  await chooseFile(page, 'gif', gifOf(160, 80, frames, [50]));
  await control('button', 'OK').click();
  await control('button', 'Write Animation').click();
  await page.getByRole('progressbar').waitFor();

  await switchTo(live, MOUSE);
  // Proves that the switch fell within the upload: with all 5 frames there already, the rest would
  // test nothing.
  expect(screen.frames.size).toBeLessThan(frames.length);
  await page
    .locator('.screen-lock')
    .getByText(/^Please wait\.\.\. \d+%$/)
    .waitFor();
  // Devices are served one after the other, so the mouse has its turn after the upload. That is thousands of reports.
  await expect.poll(() => screen.frames.size, { timeout: 200_000 }).toBe(frames.length);
  await waitUntilIdle();
  await navItem('Pointer Settings').click();
  await control('radio', '250Hz').click();
  // The simulated mouse holds 250Hz as code 4.
  await expect.poll(() => simulator.mouse(MOUSE).rateCode).toBe(4);

  // A full count of frames doesn't show that they are intact, so each is compared pixel by pixel.
  expect(frames.map((_, frame) => screen.pixels(160, 80, frame))).toEqual(
    frames.map((paint) => pixelsOf(160, 80, paint)),
  );
});
