/*
 * Upgrades and rescues simulated devices through the page and compares the bytes they end up with
 * to the image that was released. `release` puts a firmware on the simulated server, `confirm`
 * starts an upgrade from its dialog, and `rescue` does so from the recovery page for a device in
 * its boot loader. Both return while the upgrade is still running. A test can therefore wait with
 * `reached` for a stage seen in the simulator and pull the cable, stop a service or close the
 * window at that point.
 */
import { deflateSync, zipSync, zlibSync } from 'fflate';
import { expect, test } from 'vitest';
import type { Simulator } from '#simulator';
import { firmwareFile } from '#simulator/devices/boot/builds';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { type LivePage, openWithDevices, testSimulator } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import { toasts, withStore } from '#tests/support/page';

const browser = testBrowser();

/** Puts version 401 for a device on the server, and returns the image. */
function release(simulator: Simulator, name: string, length?: number): number[] {
  // `file` is what the server hands out and `image` what the device must hold afterwards. It is
  // returned as a plain array, because the flashed bytes are compared in that form.
  const { file, image } = firmwareFile(simulator.bootLoaders(name).build, 'usb', 0x401, length);
  simulator.cloud.releases.addFirmware(simulator.device(name).id, { version: 'v401', images: { fw: file } });
  return [...image];
}

/**
 * The progress bar shows that the upgrade has begun. Whoever calls this still has to wait for its
 * end.
 */
async function confirm({ page, control }: LivePage) {
  await control('button', 'OK', 'dialog').click();
  await page.getByRole('progressbar').waitFor();
}

/**
 * The recovery page has to be open already. Enter submits the ID, and the offer that follows is
 * accepted.
 */
async function rescue(live: LivePage, name = 'keyboard') {
  const field = live.control('textbox', 'Please enter your device ID');
  await field.fill(`${live.simulator.device(name).id}`);
  await field.press('Enter');
  await confirm(live);
}

/**
 * Some stages last only a moment, so the simulator is asked every 5 ms. A count of 0 is not truthy
 * and means that the stage is still to come.
 */
const reached = (stage: () => unknown) => expect.poll(stage, { interval: 5, timeout: 30_000 }).toBeTruthy();

test('a keyboard is upgraded from the settings page, beside another that waits in its boot loader', async () => {
  const keyboard = deviceKinds.magneticKeyboard({ name: 'keyboard', id: 4001 });
  const live = await openWithDevices(browser, [keyboard]);
  const { page, simulator, control, navItem, waitUntilIdle } = live;
  const { controls, cloud } = simulator;
  simulator.add(deviceKinds.keyboard({ name: 'stranded' }));
  // Stranded before it is plugged in, this keyboard shows up in its boot loader from the start.
  controls.strand('stranded');
  controls.plug('stranded');
  await navItem('More').click();
  await page.getByText('ID4001_V400').waitFor();

  // None of them may reach a device.
  const { file } = firmwareFile(simulator.bootLoaders('keyboard').build, 'usb', 0x401, 100_000);
  // Level 0 stores the files without compression. The flipped bit therefore changes stored data
  // and leaves the archive itself readable, and the length of 100,000 makes the archive reach past
  // byte 150,000.
  const damaged = zipSync({ 'firmwareFile.bin': file, 'firmwareRFFile.bin': file }, { level: 0 });
  damaged[150_000]! ^= 1;
  // The version names the kind of package. For v401 the body is tried bare, in a zlib wrapping,
  // and as a deflate stream with one byte too many after its end. The version with a second part
  // gets the damaged archive.
  const packages = {
    v401: [file, zlibSync(file), Uint8Array.of(...deflateSync(file), 0)],
    v401_rfv9: [damaged],
  };
  for (const [version, bodies] of Object.entries(packages)) {
    for (const images of bodies) {
      cloud.releases.addFirmware(4001, { version, images });
      await control('button', 'Firmware Upgrade').click();
      await toasts(page).getByText('Unable to get version').waitFor();
      // The next round expects the same words, so the old toast must be gone or it would be taken
      // for the new one.
      await toasts(page).getByText('Unable to get version').waitFor({ state: 'detached' });
      // With neither a dialog nor a lock on the screen, the package was refused before any offer
      // was made.
      expect(await page.locator('dialog, .screen-lock').count()).toBe(0);
    }
  }

  const image = release(simulator, 'keyboard');
  await control('button', 'Firmware Upgrade').click();
  // The button counts down its seconds and can't be pressed meanwhile. The click in `confirm`
  // waits until it is enabled.
  await page.getByRole('button', { name: /^OK \(\ds\)$/, disabled: true }).waitFor();
  await confirm(live);
  // Escape must not break off a running upgrade. The toast of success below shows that it went on.
  await page.keyboard.press('Escape');
  await toasts(page).getByText('Firmware upgrade completed').waitFor();
  // The device has to come back with its new firmware before the store can show the new version,
  // hence the long limit.
  await expect
    .poll(() => withStore(page, (store) => store.getCurrentDevice().deviceType.version.usb), {
      timeout: 30_000,
    })
    .toBe(0x401);
  await waitUntilIdle();
  await control('button', 'Confirm', 'dialog').click();
  // The empty list matters as much as the image: no packet for this keyboard may end up in the
  // other one.
  expect([controls.flashed('keyboard'), controls.flashed('stranded')]).toEqual([image, []]);

  await navItem('More').click();
  await page.getByText('ID4001_V401').waitFor();
  // The server still offers version 401, which the keyboard now has, so no second upgrade may be
  // offered.
  await control('button', 'Firmware Upgrade').click();
  await toasts(page).getByText('is up to date').waitFor();
}, 120_000);

test('the owner of a receiver sees the whole progress, and only advice that fits', async () => {
  const receiver = deviceKinds.receiver({ version: 5, keyboard: undefined, mouse: undefined });
  const live = await openWithDevices(browser, [receiver]);
  const { page, simulator, control, navItem } = live;
  const image = release(simulator, 'receiver', 20_000);
  await navItem('More').click();
  await control('button', 'Firmware Upgrade').click();
  await page.getByText('Keep the receiver plugged in').waitFor();
  // An upgrade does without the site, which no longer answers, and without this service.
  const missed: string[] = [];
  // The handler notes the address and neither continues nor fulfils the route, so every script
  // asked for from here on stays pending.
  await page.route(/\.js$/, (route) => void missed.push(route.request().url()));
  await confirm(live);
  // The service is stopped only after the boot loader has received something, so the failure falls
  // into the middle of the writing.
  await reached(() => simulator.bootLoaders('receiver').received);
  // What tells its boot loader from those of others. The page may be loading what nobody has opened yet.
  expect(missed.filter((address) => address.includes('helpClasses'))).toEqual([]);
  await simulator.controls.stopService('iot');
  // The lock for the stopped service may cover the page only when the upgrade is over, which is
  // why the progress bar must be gone by then.
  await page.locator('.screen-lock').waitFor({ timeout: 60_000 });
  expect(await page.getByRole('progressbar').count()).toBe(0);
  await toasts(page).getByText('Firmware upgrade completed').waitFor();
  await simulator.controls.startService('iot');
  // The lock has to give way by itself once the service runs again.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await live.waitUntilIdle();
  expect(simulator.controls.flashed('receiver')).toEqual(image);
}, 120_000);

test('an upgrade that breaks off leads to the recovery page, which rescues the keyboard', async () => {
  const live = await openWithDevices(browser, ['keyboard', 'magneticKeyboard']);
  const { page, simulator, control, navItem, waitUntilIdle } = live;
  const { controls } = simulator;
  // Either keyboard may have become the current one, and the upgrade concerns that one. ID 3330
  // belongs to `keyboard`.
  const name =
    (await withStore(page, (store) => store.getCurrentDeviceId())) === 3330 ? 'keyboard' : 'magneticKeyboard';
  const image = release(simulator, name);
  controls.hinderUpgrade(name, { failingPacket: 5 });
  await navItem('More').click();
  await control('button', 'Firmware Upgrade').click();
  await confirm(live);
  await toasts(page).getByText('Firmware upgrade failed!').waitFor();
  // One failure must give one message, without a second toast from the lost device.
  expect(await toasts(page).count()).toBe(1);

  // Called without faults, this lets the next attempt go through.
  controls.hinderUpgrade(name);
  const field = control('textbox', 'Please enter your device ID');
  // The field has to drop the letter and the digit too many: for ID 3330, typing x33307 must still
  // lead to an offer.
  await field.pressSequentially(`x${simulator.device(name).id}7`);
  // Pulled out with the offer on the screen: it must not stand for whatever is plugged in next.
  await field.press('Enter');
  await page.getByRole('dialog').waitFor();
  controls.unplug(name);
  await toasts(page).getByText('The device has changed').waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // With the other keyboard gone, the interrupted one is the only device left when it is plugged
  // in again.
  controls.unplug(name === 'keyboard' ? 'magneticKeyboard' : 'keyboard');
  controls.plug(name);

  await rescue(live, name);
  await toasts(page).getByText('Firmware upgrade completed').waitFor();
  await waitUntilIdle();
  expect(controls.flashed(name)).toEqual(image);
}, 120_000);

test('a keyboard that is stranded beside a mouse is pointed out, and gets only its own firmware', async () => {
  const live = await openWithDevices(browser, ['pan1080Mouse']);
  const { page, simulator, control } = live;
  const { controls, cloud } = simulator;
  controls.plug('keyboard');
  const image = release(simulator, 'keyboard');
  controls.strand('keyboard');
  await toasts(page).getByText('A device is in recovery mode').waitFor();
  await control('button', 'Recovery Mode').click();

  const field = control('textbox', 'Please enter your device ID');
  // There is a firmware for 6105, but not one for the stranded keyboard. An ID that was typed by
  // mistake must lead neither to an offer nor to a write.
  cloud.releases.addFirmware(6105, { version: 'v401', images: { fw: new Uint8Array(100_000) } });
  await field.fill('6105');
  await field.press('Enter');
  await toasts(page).getByText('No upgradeable firmware found for the current device').waitFor();
  expect([await page.getByRole('dialog').count(), controls.flashed('keyboard')]).toEqual([0, []]);

  await field.fill('3330');
  await field.press('Enter');
  // The dialog names the keyboard that belongs to the ID, so the user can check it before
  // confirming.
  await page.getByRole('dialog').getByRole('heading', { name: 'Hazel80' }).waitFor();
  await confirm(live);
  await toasts(page).getByText('Firmware upgrade completed').waitFor();
  expect(controls.flashed('keyboard')).toEqual(image);
}, 120_000);

test('a stranded keyboard is reached while the mouse on show sleeps', async () => {
  const receiver = deviceKinds.receiver({ name: 'air', keyboard: undefined, hasScreen: false });
  const { simulator, control } = await openWithDevices(browser, [receiver]);
  simulator.controls.plug('keyboard');
  simulator.controls.strand('keyboard');
  // With its mouse asleep the page is covered by the lock screen, so the way to the recovery page
  // has to be offered on the lock screen itself.
  simulator.controls.sleep('airMouse');
  await control('button', 'Recovery Mode', '.screen-lock').click();
  await control('textbox', 'Please enter your device ID').waitFor();
});

test('nothing is offered when another device has become the current one during the download', async () => {
  const { page, simulator, control, navItem, waitUntilIdle } = await openWithDevices(browser, ['keyboard']);
  release(simulator, 'keyboard');
  // Holds back the answer for this firmware. `reached` resolves when the page has asked for it,
  // and `release` lets it through.
  const download = simulator.cloud.hold('firmware/3330');
  await navItem('More').click();
  await control('button', 'Firmware Upgrade').click();
  await download.reached;
  await page.getByRole('button', { name: 'Getting...', disabled: true }).waitFor();
  // The new keyboard is plugged in before the old one leaves, so the page moves from one device
  // straight to the other.
  simulator.controls.plug('magneticKeyboard');
  simulator.controls.unplug('keyboard');
  // If the download ended before the store had changed over, the offer would still be for the
  // right device and the test would prove nothing.
  await expect.poll(() => withStore(page, (store) => store.getCurrentDeviceId())).toBe(9999);
  download.release();
  await toasts(page).getByText('The device has changed').waitFor();
  await waitUntilIdle();
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('a pulled cable fails the upgrade at every stage, and the next device on that socket gets no packet', async () => {
  const live = await openWithDevices(browser, ['keyboard']);
  const { page, simulator, control, navItem } = live;
  const { controls } = simulator;
  const image = release(simulator, 'keyboard', 20_000);
  // A function, because another keyboard takes over this name further down and its boot loaders
  // have to be looked up afresh.
  const loaders = () => simulator.bootLoaders('keyboard');
  async function expectFailure() {
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await toasts(page).getByText('Firmware upgrade failed!').waitFor();
  }

  await navItem('More').click();
  await control('button', 'Firmware Upgrade').click();
  await confirm(live);
  // First stage: the device is waiting in its boot loader and the cable goes before the writing.
  await reached(() => loaders().waiting.has('usb'));
  controls.unplug('keyboard');
  await expectFailure();

  controls.plug('keyboard');
  await rescue(live);
  // Second stage: more than five packets have arrived, so the cable is pulled in the middle of the
  // writing.
  await reached(() => loaders().received > 5);
  controls.unplug('keyboard');
  await expectFailure();
  await page.getByRole('textbox').waitFor({ state: 'detached' });
  // A packet carries 64 bytes, so 6 packets make 384. Whatever arrived before the break must match
  // the beginning of the image.
  const written = loaders().received * 64;
  expect(controls.flashed('keyboard').slice(0, written)).toEqual(image.slice(0, written));

  // Exchanged while the start frame is repeated. A device's path is that of its socket.
  const faults = { silentStarts: 10 };
  controls.hinderUpgrade('keyboard', faults);
  controls.plug('keyboard');
  await rescue(live);
  await reached(() => faults.silentStarts < 10);
  controls.unplug('keyboard');
  // Another keyboard under the same name takes the same socket and so the same path. The page must
  // not take it for the one it was upgrading.
  simulator.add(deviceKinds.keyboard({ name: 'keyboard' }));
  controls.strand('keyboard');
  controls.plug('keyboard');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // The log belongs to the new keyboard. Packets that begin with 0xba are left out of the count,
  // and no other may have been sent to it.
  const packets = controls.log('keyboard').filter(({ kind, bytes }) => kind === 'set' && bytes[0] !== 0xba);
  expect(packets.length).toBe(0);
  await expectFailure();
  // A click needs a field that nothing covers, so the recovery page must be ready for another
  // attempt.
  await control('textbox', 'Please enter your device ID').click();
}, 180_000);

test("the desktop edition doesn't quit in the middle of a rescue", async () => {
  const simulator = await testSimulator({ devices: ['keyboard'] });
  simulator.controls.strand('keyboard');
  const image = release(simulator, 'keyboard', 20_000);
  const live = await openDesktop(browser, simulator);
  const { desktop } = live;
  await rescue(live);
  // Closing is tried only after the first packets have arrived, when quitting would leave the
  // keyboard half written.
  await reached(() => simulator.bootLoaders('keyboard').received);
  await live.control('button', 'Close').click();
  // The window's button and the last entry of the tray menu are both tried. Neither may end the
  // program before the rescue is complete.
  desktop.tray.click(desktop.tray.menu.at(-1)?.label);
  await toasts(live.page).getByText('Firmware upgrade completed').waitFor({ timeout: 60_000 });
  // `ended` is still undefined after the upgrade, so the program kept running, and the keyboard
  // holds the whole image.
  expect([desktop.ended, simulator.controls.flashed('keyboard')]).toEqual([undefined, image]);
}, 120_000);
