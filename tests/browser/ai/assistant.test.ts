/*
 * Drives the assistant in a real browser against simulated keyboards and a simulated chat, first
 * in the web edition and then in the desktop one. A sentence typed into the chat has to end up in
 * the settings of the simulated keyboard. The first test is one long session, so its steps depend
 * on their order. Answers that a test needs to control are queued in `nextChats` before the
 * message is sent.
 */
import { expect, test } from 'vitest';
import type { ChatEvent } from '#simulator/ai/chat';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';

const browser = testBrowser();
const MODEL = 'Fir104';

test('"make it red" reaches the keyboard; the ball moves, and the other tab stops an answer', async () => {
  const { page, simulator, control } = await openWithDevices(browser, [await modelKeyboard(MODEL)]);
  const ball = control('button', 'AI Assistant');
  // A click beside the ball would reset the keyboard.
  await page.setViewportSize({ width: 1280, height: 720 });
  const reset = await control('button', 'Restore Factory Settings').boundingBox();
  // Polled, because the ball moves to its new place some time after the window changes size.
  await expect.poll(async () => (await ball.boundingBox())!.y + 80).toBeLessThanOrEqual(reset!.y);
  await ball.hover();
  await page.mouse.down();
  await page.mouse.move(600, 300);
  await page.mouse.up();
  // `hover` takes the ball by its centre, 40 pixels from its left edge, so dropping it at 600 puts
  // that edge at 560.
  await expect.poll(async () => (await ball.boundingBox())?.x).toBe(560);
  await ball.click();

  const log = page.getByRole('log');
  const say = async (text: string) => {
    await page.getByRole('textbox', { name: /^Send a message/ }).fill(text);
    await page.keyboard.press('Enter');
  };
  await say('Bitte mach die Beleuchtung steady und dann make it red');
  await log.getByText('Set light color: done').waitFor();
  // Entries 4 to 6 are red, green and blue.
  await expect
    .poll(() => simulator.keyboard(MODEL).settings.light)
    .toMatchObject({ 0: 1, 4: 255, 5: 0, 6: 0 });

  // What arrives is followed, until the user goes up to read.
  const lines = (word: string) => ({ eventType: 'text', message: `${word}\n`.repeat(60) });
  let goOn = () => {};
  // The promise's function runs at once, so `goOn` is already the real one when it is called
  // below.
  const rest = new Promise<ChatEvent>((resolve) => {
    goOn = () => resolve(lines('end'));
  });
  // The first part comes immediately and the second when `goOn` is called. The third never comes,
  // so the answer is still running when "Stop" is clicked.
  simulator.ai.nextChats.push([lines('start'), rest, new Promise(() => {})]);
  /** Once the page has drawn what came last. */
  const below = () =>
    log.evaluate(async (list) => {
      // A frame callback runs before its frame is drawn, so only the second one can be sure that
      // the first frame is done.
      for (const _ of [1, 2]) await new Promise(requestAnimationFrame);
      return list.scrollHeight - list.clientHeight - list.scrollTop;
    });
  await say('Tell me more');
  await log.getByText('start').waitFor();
  await expect.poll(below).toBeLessThan(2);
  // The wheel acts on what is under the pointer.
  await log.hover();
  await page.mouse.wheel(0, -300);
  await expect.poll(below).toBeGreaterThan(200);
  goOn();
  await log.getByText('end').waitFor();
  // The 60 new lines have to pile up below the reader's place. If the list still followed the
  // answer, this would be near 0.
  expect(await below()).toBeGreaterThan(1000);
  await control('button', 'Stop').click();

  const markup = '<b>Plain</b>';
  // This answer stays open as well, so changing to the other tab interrupts it.
  simulator.ai.nextChats.push([{ eventType: 'text', message: markup }, new Promise(() => {})]);
  await say('and now?');
  await log.getByText(markup).waitFor();
  await control('tab', 'AI Tools').click();
  // Set on the context, because the link opens a new page, which a route of this page wouldn't
  // cover.
  await page.context().route('https://*.example/', (route) => route.fulfill({ body: '' }));
  // Waiting starts before the click, or the new page could open unnoticed.
  const opening = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Draftwell' }).click();
  // The opened site must not get a handle on the application's window.
  expect(await (await opening).evaluate(() => window.opener)).toBeNull();

  await control('button', 'Back').click();
  await ball.press('Enter');
  // The interrupted answer is still there, with its tags as plain text.
  await log.getByText(markup, { exact: true }).waitFor();
  await control('button', 'New Conversation').click();
  await expect.poll(() => log.textContent()).toBe('');
});

test("the desktop edition's assistant answers, and leaves a tool's address to the system's browser", async () => {
  const { page, simulator, control, desktop } = await openDesktop(browser, [await modelKeyboard(MODEL)]);
  await control('button', 'AI Assistant').click();
  await page.getByRole('textbox', { name: /^Send a message/ }).fill('make it blue');
  await page.keyboard.press('Enter');
  await expect.poll(() => simulator.keyboard(MODEL).settings.light).toMatchObject({ 4: 0, 5: 0, 6: 255 });
  await control('tab', 'AI Tools').click();
  await page.getByRole('link', { name: 'Draftwell' }).click();
  // The address is handed over exactly once.
  await expect.poll(() => desktop.addresses).toEqual(['https://draftwell.example/']);
});
