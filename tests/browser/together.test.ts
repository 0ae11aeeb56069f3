import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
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

/** Runs in the page. Passes and requests have timers of their own for a moment, so the fewest in a second count. */
async function fewestOf(timers: Set<unknown>): Promise<number> {
  let fewest = timers.size;
  for (const end = performance.now() + 1200; performance.now() < end; ) {
    await new Promise(requestAnimationFrame);
    fewest = Math.min(fewest, timers.size);
  }
  return fewest;
}

/** Counts what a page keeps alive, nodes that have left the document included. */
async function counterOf(page: Page) {
  const pending = await page.evaluateHandle(trackTimers);
  const session = await page.context().newCDPSession(page);
  return async () => {
    const timers = await pending.evaluate(fewestOf);
    await session.send('HeapProfiler.collectGarbage');
    const { nodes, jsEventListeners: listeners } = await session.send('Memory.getDOMCounters');
    return { nodes, listeners, timers };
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
  // A request that is under way has listeners of its own, which would hide as many left behind.
  const counts = [await count(), await count(), await count()];
  const before = counts.reduce((fewest, next) => (next.listeners < fewest.listeners ? next : fewest));
  for (let done = 0; done < 4; done++) await round();
  // Timers and requests of the last round may still have to run out.
  await expect.poll(count).toSatisfy(
    ({ timers, listeners, nodes }) =>
      // A few nodes differ from one drawing to the next. A page that stayed would leave hundreds.
      timers <= before.timers && listeners <= before.listeners && nodes < before.nodes + 30,
    `no more than ${JSON.stringify(before)}`,
  );
});

test('a mouse chosen during an upload takes its setting, and the keyboard its whole animation', async () => {
  const { page, simulator, control, entry, settled, switchTo } = await openWithBoth();
  const screen = simulator.screen(KEYBOARD);
  const frames = Array.from({ length: 5 }, (_, frame) => patch(frame, 0, 150, 80));
  await entry('Display Settings').click();
  await chooseFile(page, 'gif', gifOf(160, 80, frames, [50]));
  await control('button', 'OK').click();
  await control('button', 'Write Animation').click();
  await page.getByRole('progressbar').waitFor();

  await switchTo(MOUSE);
  expect(screen.frames.size).toBeLessThan(frames.length);
  // Devices are served one after the other, so the mouse has its turn after the upload.
  await settled();
  await entry('Pointer Settings').click();
  await control('radio', '250Hz').click();
  await expect.poll(() => simulator.mouse(MOUSE).rateCode).toBe(4);

  expect(frames.map((_, frame) => screen.pixels(160, 80, frame))).toEqual(
    frames.map((paint) => pixelsOf(160, 80, paint)),
  );
});
