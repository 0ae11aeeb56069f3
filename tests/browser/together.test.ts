import { expect, test } from 'vitest';
import type { SimulatorOptions } from '#simulator';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { drive, type LivePage, openWithDevices, testSimulator } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { sharingCompany, startDesktop } from '#tests/support/desktop/desktop';
import { leftoversOf, survivors } from '#tests/support/leftovers';
import { toasts, withStore } from '#tests/support/page';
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
  await control('button', name, 'nav').click();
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
    const { count, countAtRest, objects } = await leftoversOf(page);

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
    const start = await objects();
    const before = await countAtRest();
    await rounds(2);
    const middle = await objects();
    await rounds(2);
    const end = await objects();
    // One more replaces all that belongs to the keyboard and the open page.
    await rounds(1);

    // Timers and requests of the last round may still have to run out.
    await expect.poll(async () => (await count()).timers).toBeLessThanOrEqual(before.timers);
    await expect.poll(async () => (await count()).listeners).toBeLessThanOrEqual(before.listeners);
    // A few nodes differ from one drawing to the next. A page that stayed would leave hundreds.
    await expect.poll(async () => (await count()).nodes).toBeLessThan(before.nodes + 30);

    // A leak shows in both halves. Code that is loaded late, such as the picture for no keyboard, shows in one.
    // The keyboard's record alone would leave over 40 KB in each.
    const now = await objects();
    const halves = [survivors(start, middle, now), survivors(middle, end, now)];
    expect(Math.min(...halves.map(({ bytes }) => bytes)), JSON.stringify(halves)).toBeLessThan(15_000);
  },
);

test('light sync goes on while another device sleeps, and after the services were lost', async () => {
  const live = await openDesktop(['keyboard']);
  const { page, simulator, control, settled } = live;
  const { controls } = simulator;
  const isAnyAsleep = () =>
    withStore(page, (store) => store.getCurrentDeviceList().some(({ isSleep }) => isSleep));
  async function expectColours(level: 0 | 1) {
    controls.holdSound(level);
    await expect.poll(() => simulator.keyboard('keyboard').syncColours.some(Boolean)).toBe(level > 0);
  }
  // Only wired keyboards have this page, and those don't fall asleep.
  controls.plug(MOUSE, 'modelMouse', { connect: '24g' });
  await control('button', MOUSE).waitFor();
  await settled();
  await visit(live, 'Light Sync');
  await control('button', 'Music').click();
  await expectColours(1);

  controls.sleep(`${MOUSE}Mouse`);
  await expect.poll(isAnyAsleep).toBe(true);
  await expectColours(0);
  await control('button', MOUSE).click();
  await toasts(page).getByText('The device is asleep').waitFor();
  controls.sleep(`${MOUSE}Mouse`, false);
  await expect.poll(isAnyAsleep).toBe(false);
  await expectColours(1);

  await switchTo(live, MOUSE);
  await expect.poll(controls.openStreams).toEqual({ rhythm: 0, capture: 0 });
  await switchTo(live, 'Hazel80');
  await visit(live, 'Light Sync');
  // A switch of device resets every page, and with this one the keyboard's mode.
  await control('button', 'Music').and(page.locator('[aria-pressed="false"]')).click();
  await expectColours(0);

  // Of two devices, either may be the current one when the services are back.
  controls.unplug(MOUSE);
  await Promise.all([controls.stopService('hid'), controls.stopService('iot')]);
  await control('button', 'Hazel80', 'nav').waitFor({ state: 'detached' });
  await Promise.all([controls.startService('hid'), controls.startService('iot')]);
  await settled();
  await visit(live, 'Light Sync');
  await expectColours(1);
});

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
