/*
 * Checks what happens to unfinished work when its tab is left or closed. The tests start some
 * work, close the tab with its beforeunload handlers running, and read the question through
 * closingQuestion, which stays on the page so that the test can go on. Where the work can be
 * finished, closeUnasked then proves that the question is gone; it really closes the page, so it
 * has to come last. The firmware test also puts the tab in the background while it writes.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { firmwareFile } from '#simulator/devices/boot/builds';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';

const browser = testBrowser();

/**
 * What a browser does to a tab behind another: it draws nothing, and lets timers ring once a minute. An automated
 * browser has both turned off. Runs in the page.
 */
function goBehindAnotherTab() {
  // Keeps the browser's own function under a local name. The replacement below calls it; through
  // window it would call itself without end.
  const { setTimeout } = window;
  // A delay of 100 ms becomes 60,000, while one of 90,000 stays as it is. Callbacks for animation
  // frames are dropped. Timers that were set earlier keep their time.
  Object.assign(window, {
    requestAnimationFrame: () => 0,
    setTimeout: (work: TimerHandler, delay = 0, ...rest: unknown[]) =>
      setTimeout(work, Math.max(delay, 60_000), ...rest),
  });
  Object.defineProperties(document, { hidden: { value: true }, visibilityState: { value: 'hidden' } });
  // Sent after the properties are replaced, so that listeners already read the hidden state.
  document.dispatchEvent(new Event('visibilitychange'));
}

/** What the browser asks when the user closes the tab; the user stays. */
async function closingQuestion(page: Page): Promise<string> {
  // The wait begins before the closing, so the dialog can't be missed. If the page asks nothing,
  // no dialog comes and the wait fails by its time limit.
  const [dialog] = await Promise.all([page.waitForEvent('dialog'), page.close({ runBeforeUnload: true })]);
  await dialog.dismiss();
  return dialog.type();
}

test('firmware goes on at full speed when its tab is left at once, and the tab is not closed unasked', async () => {
  const { page, simulator, control, navItem } = await openWithDevices(browser, ['keyboard']);
  // Long enough that it is still being written when the tab is closed.
  const { file, image } = firmwareFile(simulator.bootLoaders('keyboard').build, 'usb', 0x401, 5000);
  // The release is in the cloud before the page looks for one. The image is kept, to be compared
  // with what the device holds at the end.
  simulator.cloud.releases.addFirmware(3330, { version: 'v401', images: { fw: file } });
  await navItem('More').click();
  await control('button', 'Firmware Upgrade').click();
  const start = control('button', 'OK', 'dialog');
  // A trial click makes sure that the button can be clicked, but doesn't press it. This is done
  // while the page still draws.
  await start.click({ trial: true });
  // As if it were left right after the click: nothing is drawn any more.
  await page.evaluate(goBehindAnotherTab);
  // Goes straight to the element, without the checks that an ordinary click waits for.
  await start.dispatchEvent('click');
  await expect.poll(() => simulator.bootLoaders('keyboard').received).toBeGreaterThan(1);
  expect(await closingQuestion(page)).toBe('beforeunload');
  // The limit of 30 s is half of what any timer set since the click takes at least. Writing that
  // waited for a single one would come too late.
  await expect.poll(() => simulator.controls.flashed('keyboard'), { timeout: 30_000 }).toEqual([...image]);
});

/** Fails if the browser asks. */
const closeUnasked = (page: Page) =>
  Promise.all([page.waitForEvent('close'), page.close({ runBeforeUnload: true })]);

/**
 * Colours a key and leaves that unwritten, which is the state that the three tests below start
 * from.
 */
async function openWithDrawing() {
  const live = await openWithDevices(browser, ['keyboard']);
  await live.navItem('Light Settings').click();
  await live.control('tab', 'Light Editing').click();
  await live.page.locator('rect.KeyQ').click();
  return live;
}

test('a tab asks before a drawing is lost, until that was written', async () => {
  const { page, control, waitUntilIdle } = await openWithDrawing();
  expect(await closingQuestion(page)).toBe('beforeunload');
  await control('button', 'Write to Custom Layer').click();
  await waitUntilIdle();
  await closeUnasked(page);
});

test('nobody is asked about a drawing when the page starts the local services again', async () => {
  const { page, simulator } = await openWithDrawing();
  const questions: string[] = [];
  // With a listener attached, Playwright no longer dismisses dialogs itself, so each one has to be
  // answered here or the page would hang.
  page.on('dialog', (dialog) => {
    questions.push(dialog.type());
    void dialog.dismiss();
  });
  for (const service of ['hid', 'iot'] as const) await simulator.controls.stopService(service);
  // The error on the lock screen shows that the page has noticed the loss. Only then does an empty
  // list of questions mean anything.
  await page.locator('.screen-lock').getByText('IOT service error').waitFor();
  expect(questions).toEqual([]);
});

test('whoever stays for a drawing when the local services are switched off keeps them', async () => {
  const { page, navItem, control } = await openWithDrawing();
  await navItem('More').click();
  // Not awaited yet: the dialog appears only through the click that follows.
  const question = page.waitForEvent('dialog');
  await control('button', 'Disable IOT Service').click();
  await (await question).dismiss();
  // The drawing is still unwritten, so the reload may ask again. This time the answer lets the
  // page go.
  page.on('dialog', (dialog) => void dialog.accept());
  await page.reload();
  expect(await page.evaluate(() => localStorage.getItem('IOTSwitch'))).toBe('true');
});

test('a tab asks before it closes while a macro is recorded, and only then', async () => {
  const { page, control, navItem } = await openWithDevices(browser, ['keyboard']);
  await navItem('Macro Editing').click();
  await control('button', 'Start Recording').click();
  // The changed button tells that recording has really begun; closing sooner could find nothing to
  // ask about.
  await control('button', 'Stop Recording').waitFor();
  expect(await closingQuestion(page)).toBe('beforeunload');
  await control('button', 'Stop Recording').click();
  await control('button', 'Start Recording').waitFor();
  await closeUnasked(page);
});

test('a tab asks before it closes in the middle of a calibration, and only then', async () => {
  const { page, control } = await openWithDevices(browser, ['magneticKeyboard']);
  await control('button', 'Travel Calibration').click();
  await control('button', 'Start Calibration').click();
  await control('button', 'Calibration Complete').waitFor();
  expect(await closingQuestion(page)).toBe('beforeunload');
  await control('button', 'Calibration Complete').click();
  // Closing is tried only after the dialog has gone, when the calibration is over for the page
  // too.
  await control('dialog', 'Travel Calibration').waitFor({ state: 'detached' });
  await closeUnasked(page);
});
