import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { toasts } from '#tests/support/page';
import { chooseFile, gifOf, patch, pixelsOf } from '#tests/support/screens';

const browser = testBrowser();
const [KEYBOARD, MOUSE] = ['S75X_A', 'MC01'];

async function openWithBoth() {
  const devices = [(await modelKeyboard(KEYBOARD))!, deviceKinds.modelMouse({ model: MOUSE })];
  const live = await openWithDevices(browser, devices);
  return {
    ...live,
    async switchTo(name: string) {
      await live.control('button', name).click();
      await live.page.locator('.device-name', { hasText: name }).waitFor();
    },
  };
}

/** Runs in the page. Returns the timers that are set from now on, for as long as they are pending. */
function trackTimers(): Set<number | undefined> {
  const pending = new Set<number | undefined>();
  const { setTimeout, setInterval, clearTimeout } = window;
  const clear = (id?: number) => {
    pending.delete(id);
    clearTimeout(id);
  };
  Object.assign(window, {
    setTimeout(work: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) {
      const id = setTimeout(() => {
        pending.delete(id);
        work(...args);
      }, delay);
      pending.add(id);
      return id;
    },
    setInterval(work: TimerHandler, delay?: number, ...args: unknown[]) {
      const id = setInterval(work, delay, ...args);
      pending.add(id);
      return id;
    },
    clearTimeout: clear,
    clearInterval: clear,
  });
  return pending;
}

/** Counts what a page keeps alive, nodes that have left the document included. */
async function counterOf(page: Page) {
  const timers = await page.evaluateHandle(trackTimers);
  const session = await page.context().newCDPSession(page);
  return async () => {
    await session.send('HeapProfiler.collectGarbage');
    const { nodes, jsEventListeners: listeners } = await session.send('Memory.getDOMCounters');
    return { nodes, listeners, timers: await timers.evaluate(({ size }) => size) };
  };
}

test('replugs and page changes leave no listeners, timers or nodes behind', async () => {
  const { page, simulator, control, entry, settled, switchTo } = await openWithBoth();
  const count = await counterOf(page);

  /** Waits for a text of the page: one that is left before its code has come sets up nothing. */
  async function visit(name: string, text: string) {
    await entry(name).click();
    await page.getByText(text).first().waitFor();
  }
  async function round() {
    simulator.controls.unplug(KEYBOARD);
    await control('button', KEYBOARD).waitFor({ state: 'detached' });
    await visit('Pointer Settings', 'Polling Rate');
    await visit('Performance Settings', 'Lift-Off Distance');
    simulator.controls.plug(KEYBOARD);
    await switchTo(KEYBOARD);
    await settled();
    await visit('Macro Editing', 'Start Recording');
    await visit('Display Settings', 'Frame Interval');
    await visit('Light Settings', 'Effect Speed');
    await visit('Community Share', 'Most Popular');
    await visit('Keyboard Settings', 'Basic Characters');
  }

  // The first round loads the pages, and with them what is meant to stay.
  await round();
  const before = await count();
  for (let done = 0; done < 3; done++) await round();
  // Timers of the last round may still have to run out.
  await expect
    .poll(
      async () => Object.entries(await count()).filter(([name, now]) => now > Reflect.get(before, name)),
      {
        message: `More than ${JSON.stringify(before)}`,
      },
    )
    .toEqual([]);
});

test('the mouse is set while the keyboard takes an animation for its screen', async () => {
  const { page, simulator, control, entry, settled, switchTo } = await openWithBoth();
  const screen = simulator.screen(KEYBOARD);
  const frames = Array.from({ length: 8 }, (_, frame) => patch(frame, 0, 150, 80));
  await entry('Display Settings').click();
  await chooseFile(page, 'gif', gifOf(160, 80, frames, [50]));
  await control('button', 'OK').click();
  await control('button', 'Write Animation').click();
  await page.getByRole('progressbar').waitFor();

  await switchTo(MOUSE);
  await entry('Pointer Settings').click();
  await control('radio', '250Hz').click();
  await expect.poll(() => simulator.mouse(MOUSE).rateCode).toBe(4);
  console.log('SIZE', screen.frames.size);
  expect(screen.frames.size).toBeLessThan(frames.length);

  await settled();
  await toasts(page).getByText('Written to the device').waitFor();
  expect(frames.map((_, frame) => screen.pixels(160, 80, frame))).toEqual(
    frames.map((paint) => pixelsOf(160, 80, paint)),
  );
});
