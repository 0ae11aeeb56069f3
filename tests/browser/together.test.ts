import { expect, test } from 'vitest';
import type { SimulatorOptions } from '#simulator';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { drive, type LivePage, openWithDevices, testSimulator } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { sharingCompany, startDesktop } from '#tests/support/desktop/desktop';
import { leftoversOf, survivors } from '#tests/support/leftovers';
import { chooseFile, gifOf, patch, pixelsOf } from '#tests/support/screens';

const browser = testBrowser();
const [KEYBOARD, MOUSE] = ['S75X_A', 'MC01'];

const both = async () => [(await modelKeyboard(KEYBOARD))!, deviceKinds.modelMouse({ model: MOUSE })];

async function openDesktop(devices: NonNullable<SimulatorOptions['devices']>): Promise<LivePage> {
  const simulator = await testSimulator({ devices });
  const context = { ports: simulator.ports };
  const { page } = await startDesktop(browser, { companyConfig: sharingCompany, hasStandIns: true, context });
  const live = drive(page, simulator);
  await live.settled();
  return live;
}

async function switchTo({ page, control }: LivePage, name: string) {
  await control('button', name).click();
  await page.locator('.device-name', { hasText: name }).waitFor();
}

/** A text of each page. One that is left before its code has come sets up nothing, so a visit waits for it. */
const landmarks = {
  'Key Settings': 'Selected Button',
  'Pointer Settings': 'Polling Rate',
  'Performance Settings': 'Lift-Off Distance',
  'Keyboard Settings': 'Basic Characters',
  'Fn Layer Settings': 'Read Device Configuration',
  'Macro Editing': 'Start Recording',
  'Display Settings': 'Frame Interval',
  'Light Settings': 'Effect Speed',
  'Light Sync': 'Music Effect',
  'Local Configurations': 'No Data',
  'Community Share': 'Most Popular',
  'User Center': 'Not Signed In',
  More: 'Firmware Version',
};

async function visit({ page, entry }: LivePage, ...names: (keyof typeof landmarks)[]) {
  for (const name of names) {
    await entry(name).click();
    await entry(name).and(page.locator('[aria-current="true"]')).waitFor();
    await page.getByText(landmarks[name]).first().waitFor();
  }
}

test.for(['web', 'desktop'])(
  '%s: replugs and page changes leave nothing behind',
  { timeout: 300_000 },
  async (edition) => {
    const live = await (edition === 'web'
      ? openWithDevices(browser, await both())
      : openDesktop(await both()));
    const { page, simulator, control, settled } = live;
    const { count, objects } = await leftoversOf(page);

    async function rounds(times: number) {
      for (let done = 0; done < times; done++) {
        simulator.controls.unplug(KEYBOARD);
        await control('button', KEYBOARD).waitFor({ state: 'detached' });
        await visit(live, 'Pointer Settings', 'Performance Settings', 'Light Settings', 'Key Settings');
        simulator.controls.plug(KEYBOARD);
        await switchTo(live, KEYBOARD);
        await settled();
        await visit(live, 'Macro Editing', 'Fn Layer Settings', 'Display Settings', 'Light Settings');
        if (edition === 'desktop') await visit(live, 'Light Sync');
        await visit(
          live,
          'Local Configurations',
          'User Center',
          'Community Share',
          'More',
          'Keyboard Settings',
        );
      }
    }

    // The first rounds load the pages, and with them what is meant to stay.
    await rounds(2);
    // A request that is under way has listeners and timers of its own, which would hide as many left behind.
    const counts = [await count(), await count(), await count()];
    const fewest = (kind: keyof (typeof counts)[number]) => Math.min(...counts.map((one) => one[kind]));
    const first = await objects();
    await rounds(3);
    const second = await objects();
    // It replaces all that belongs to the keyboard and the open page.
    await rounds(1);

    // Timers and requests of the last round may still have to run out.
    await expect.poll(async () => (await count()).timers).toBeLessThanOrEqual(fewest('timers'));
    await expect.poll(async () => (await count()).listeners).toBeLessThanOrEqual(fewest('listeners'));
    // A few nodes differ from one drawing to the next. A page that stayed would leave hundreds.
    await expect.poll(async () => (await count()).nodes).toBeLessThan(fewest('nodes') + 30);
    const { bytes, byClass } = survivors(first, second, await objects());
    // Code that loads late can bring 16 KB once. The keyboard's record alone would leave 22 KB in each round.
    expect(bytes, JSON.stringify(byClass)).toBeLessThan(35_000);
  },
);

test('a mouse chosen during an upload takes its setting, and the keyboard its whole animation', async () => {
  const live = await openWithDevices(browser, await both());
  const { page, simulator, control, entry, settled } = live;
  const screen = simulator.screen(KEYBOARD);
  const frames = Array.from({ length: 5 }, (_, frame) => patch(frame, 0, 150, 80));
  await entry('Display Settings').click();
  await chooseFile(page, 'gif', gifOf(160, 80, frames, [50]));
  await control('button', 'OK').click();
  await control('button', 'Write Animation').click();
  await page.getByRole('progressbar').waitFor();

  await switchTo(live, MOUSE);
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
