/*
 * Runs the desktop shell against a simulated desktop, with the real page in a browser, and checks
 * windows, tray, quitting and the bridge between both. Quitting normally goes through the page,
 * which first finishes writes and leaves calibration; the tests hold those up and look at what was
 * stored when the application ends. Where no page can answer, the shell must end by itself. The
 * desktop records its end as "exit" or "quit", and undefined means that it still runs.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { describe, expect, test, vi } from 'vitest';
import { type PlatformName, type ShellBridge, shellBridgeName } from '#services/platform/shellBridge';
import { testBrowser } from '#tests/support/browser';
import { openDesktop, startDesktop } from '#tests/support/desktop/desktop';
import { withStore } from '#tests/support/page';

const browser = testBrowser();

/** Runs a function of the page with the bridge that the shell gave it. */
const withShell = async <Result>(page: Page, action: (shell: ShellBridge) => Result | Promise<Result>) => {
  // A handle keeps the bridge in the page, because its functions could not be copied to the test.
  const bridge = await page.evaluateHandle(
    (name) => Reflect.get(window, name) as ShellBridge,
    shellBridgeName,
  );
  // The action runs in the page, so it can use its argument and the page's globals but no variable
  // of the test.
  return bridge.evaluate(action);
};

test('the application starts, hides in the tray, comes back and quits through its page', async () => {
  const desktop = await startDesktop(browser);
  const { page, tray, window } = desktop;
  expect(window.isShown).toBe(true);
  expect(window.bounds).toMatchObject({ width: 1557, height: 810 });
  await expect.poll(() => page.title()).toBe('Corvash Driver');
  // The page is scaled so that 884 of its pixels fill the window's height: 810 / 884 = 0.916.
  await expect
    .poll(() => page.evaluate(() => [innerHeight, devicePixelRatio.toFixed(3)]))
    .toEqual([884, '0.916']);
  expect(tray.toolTip).toBe('Corvash Driver');
  // The entry without a label stands between the window commands and the one that quits.
  expect(tray.menu.map(({ label }) => label)).toEqual(['afficher', 'masquer', undefined, 'quitter']);
  expect(desktop.switches).toEqual([
    'disable-background-timer-throttling',
    'enable-aggressive-domstorage-flushing',
  ]);

  // After each way back the window must be visible at once, without polling.
  for (const comeBack of [() => tray.click(), () => tray.click('afficher'), desktop.secondInstance]) {
    tray.click('masquer');
    expect(window.isShown).toBe(false);
    comeBack();
    expect(window.isShown).toBe(true);
  }
  tray.click('masquer');
  tray.click('quitter');
  // Nothing has ended yet at this point, as the page is asked first. The end comes later and is
  // polled for.
  expect(desktop.ended).toBeUndefined();
  await expect.poll(() => desktop.ended).toBe('exit');
});

describe('a change that is still being written', () => {
  /** Opens the light page of a keyboard. `choose` selects an effect there while the keyboard rejects all commands. */
  async function openLights(platform: PlatformName = 'win64') {
    const live = await openDesktop(browser, ['keyboard'], { platform });
    const { control, simulator, navItem } = live;
    await navItem('Light Settings').click();
    const choose = async (name: string) => {
      // The rejection must be in force before the click, so that the change is still unwritten
      // when the application is told to quit. It lasts 1200 ms, after which a retry can succeed.
      simulator.controls.failSends('keyboard', Number.POSITIVE_INFINITY);
      setTimeout(() => simulator.controls.failSends('keyboard', 0), 1200);
      await control('button', name).click();
    };
    // The effect is read through a function, so that a test sees the keyboard's value at that
    // moment and not the one from the opening.
    return { ...live, choose, effect: () => simulator.keyboard('keyboard').settings.light[0] };
  }
  type Live = Awaited<ReturnType<typeof openLights>>;
  // Taken by position, so it doesn't depend on the language of the menu.
  const quitInTray = ({ desktop: { tray } }: Live) => tray.click(tray.menu.at(-1)?.label);
  // The number that the keyboard stores for the effect chosen in these tests.
  const ripple = 5;

  test.each<[way: string, quit: (live: Live) => unknown, platform?: PlatformName]>([
    ['the cross', ({ control }) => control('button', 'Close').click()],
    [
      'the taskbar',
      ({ desktop: { window } }) => {
        window.minimize();
        window.close();
      },
    ],
    ['the tray', quitInTray],
    [
      'the macOS dock, a minute after a cancelled logout,',
      ({ desktop: { runtime } }) => {
        // The shutdown notice reads a clock that is one minute behind and so counts as old. The
        // quit after it must wait for the write again, unlike one that directly follows a
        // shutdown.
        const clock = vi.spyOn(performance, 'now').mockReturnValueOnce(performance.now() - 60_000);
        runtime.powerMonitor.emit('shutdown');
        // The quit has to see the real time, or the minute between both events would be gone.
        clock.mockRestore();
        runtime.app.quit();
      },
      'mac',
    ],
  ])('reaches the keyboard before %s ends the application', async (_, quit, platform) => {
    const live = await openLights(platform);
    await live.choose('Ripple');
    await quit(live);
    // The wait is long because the keyboard refuses commands at first. The effect is read after
    // the end, which proves that the write came before it.
    await expect.poll(() => live.desktop.ended, { timeout: 20_000 }).toBe('exit');
    expect([live.effect(), live.desktop.window.isShown]).toEqual([ripple, false]);
  });

  test('lets the application run on if the user opens it again, and end if the computer wakes up', async () => {
    const live = await openLights();
    const { control, desktop, effect, page } = live;
    /** Selects an effect. The keyboard gets it only after a call of the returned function. */
    const chooseAndHold = async (name: string) => {
      // A placeholder until the promise hands out its resolver. The promise runs its function at
      // once, so the real one is in place before it is returned.
      let release = () => {};
      const released = new Promise<void>((resolve) => {
        release = resolve;
      });
      // Has to be set before the click, or the command could slip through. The fallback passes the
      // held request on to the handlers registered earlier.
      await page.route('**/SendFeatureReport', async (route) => {
        await released;
        await route.fallback();
      });
      await control('button', name).click();
      return release;
    };
    const release = await chooseAndHold('Ripple');
    // The window hides at once although the write is held back, so hiding alone doesn't mean that
    // the application has ended.
    quitInTray(live);
    await expect.poll(() => desktop.window.isShown).toBe(false);
    desktop.secondInstance();
    // Released only after the user has opened the application again. The write still completes,
    // but the end that was waiting for it must not follow.
    release();
    await expect.poll(effect, { timeout: 20_000 }).toBe(ripple);
    await live.waitUntilIdle();
    expect([desktop.ended, desktop.window.isShown]).toEqual([undefined, true]);

    // The release function is dropped on purpose: this command never gets through, and the
    // keyboard keeps the earlier effect.
    await chooseAndHold('Wave');
    quitInTray(live);
    await expect.poll(() => desktop.window.isShown).toBe(false);
    // Waking up ends the wait, so the application doesn't hang on a keyboard that gives no answer.
    desktop.resume();
    await expect.poll(() => desktop.ended).toBe('exit');
    expect(effect()).toBe(ripple);
  });
});

test('a name that the user was typing is saved before the application ends', async () => {
  const live = await openDesktop(browser, ['keyboard']);
  const { control, desktop, navItem, page } = live;
  await navItem('Light Settings').click();
  await control('tab', 'Light Editing').click();
  await page.locator('rect.KeyA').click();
  await control('button', 'Save Static Light Effect').click();
  await page.keyboard.type('Dawn');
  await control('button', 'OK').click();
  await live.waitForToast('Static light effect saved');
  await control('tab', 'My Works').click();
  await control('button', 'Dawn').click();
  // Neither Enter nor a click elsewhere follows, so the new name exists only in the box when the
  // window closes.
  await control('textbox', 'Rename').fill('Dusk');
  let saved = '';
  await page.route('**/InsertDb', async (route) => {
    // The delay makes the save slower than a careless end. The body is noted after the service has
    // answered, so an application that ended earlier would leave the text without the new name.
    await sleep(300);
    const response = await route.fetch();
    saved += route.request().postData();
    await route.fulfill({ response });
  });
  desktop.window.close();
  await expect.poll(() => desktop.ended).toBe('exit');
  expect(saved).toContain('Dusk');
});

test('a keyboard leaves its calibration before the application ends, whichever device is selected', async () => {
  const { control, desktop, page, simulator } = await openDesktop(browser, ['magneticKeyboard']);
  const { calibrations } = simulator.keyboard('magneticKeyboard').switches!;
  await control('button', 'Travel Calibration').click();
  await control('button', 'Start Calibration').click();
  simulator.controls.plug('keyboard');
  await expect.poll(() => withStore(page, (store) => store.getCurrentDeviceList().length)).toBe(2);
  // Selects the last device in the map, the keyboard just plugged in. The one being calibrated is
  // then no longer the selected one.
  await withStore(page, (store) => store.handleSwitchDevice([...store.deviceDic.keys()].at(-1)!));
  // Switching devices doesn't stop the calibration, so it has to be the closing that does.
  expect(calibrations.at(-1)?.on).toBe(true);
  desktop.window.close();
  await expect.poll(() => desktop.ended).toBe('exit');
  expect(calibrations.at(-1)?.on).toBe(false);
});

test('a second instance ends before it shows anything', async () => {
  // Read right after the start: the end must already have been recorded, and no window may have
  // been made.
  const { ended, windows } = await startDesktop(browser, { isSecond: true });
  expect([ended, windows]).toEqual(['quit', []]);
});

test('started at login, the window waits in the tray, also when the system slept', async () => {
  const { loginItem, page, resume, tray, window } = await startDesktop(browser, { startedAtLogin: true });
  await page.getByText('Corvash Driver').waitFor();
  // The wait is set up before the wake-up, so that the load can't be missed.
  const reloaded = page.waitForEvent('load');
  const start = performance.now();
  resume();
  await reloaded;
  // The reload after a wake-up must not be immediate. The window stays hidden throughout, until
  // the tray is clicked.
  expect(performance.now() - start).toBeGreaterThan(1400);
  expect(window.isShown).toBe(false);
  tray.click();
  expect(window.isShown).toBe(true);
  // Being started at login must not by itself write the login setting.
  expect(loginItem).toBeUndefined();
});

test('the window fills the screen and gets its size back', async () => {
  const { page, plugDisplay, window } = await startDesktop(browser, {
    display: { width: 1600, height: 900 },
  });
  const covers = () => withShell(page, (shell) => shell.window.coversWorkArea());
  const restore = () => withShell(page, (shell) => shell.window.restoreDefaultSize());
  expect(await covers()).toBe(false);
  // Slightly less than the 1600 × 860 that the display leaves for windows counts as covering it.
  window.setBounds({ x: 0, y: 0, width: 1599, height: 858 });
  expect(await covers()).toBe(true);
  await withShell(page, (shell) => shell.window.maximize());
  expect([await covers(), window.isMaximised]).toEqual([true, true]);

  // Forgets the earlier moves, so that the list holds those of the restore alone.
  window.moves.length = 0;
  await restore();
  expect(window.isMaximised).toBe(false);
  // Both positions are centred in 1600 × 860: (1600 - 1000) / 2 = 300 and (860 - 700) / 2 = 80,
  // then 151.5 and 92.5 rounded down.
  expect(window.moves).toEqual([
    { x: 300, y: 80, width: 1000, height: 700 },
    { x: 151, y: 92, width: 1297, height: 675 },
  ]);

  const log = vi.spyOn(console, 'error').mockReturnValue();
  // The first move fails once. The restore must still resolve, log one error and leave the window
  // with a usable size.
  vi.spyOn(window, 'setBounds').mockImplementationOnce(() => {
    throw new Error('refused');
  });
  await restore();
  expect(log).toHaveBeenCalledOnce();
  expect(window.bounds).toMatchObject({ width: 1595, height: 830 });

  const second = plugDisplay({ width: 2560, height: 1440 });
  window.setBounds(second);
  expect(await covers()).toBe(true);
  // This size covers the first display but not the second, so the answer must come from the
  // display that the window is on.
  window.setBounds({ ...second, width: 1600, height: 860 });
  expect(await covers()).toBe(false);
});

test('a window that was hidden on a display that is gone comes back on another one', async () => {
  const { page, plugDisplay, resume, tray, unplugDisplay, window } = await startDesktop(browser);
  const layout = () => page.evaluate(() => [innerHeight, devicePixelRatio.toFixed(3)]);
  await expect.poll(layout).toEqual([884, '0.916']);
  const usual = window.bounds;
  // A place on the second display, 100 pixels from its left edge, with the size unchanged.
  const there = { ...usual, x: plugDisplay({}).x + 100 };
  window.setBounds(there);
  window.hide();
  tray.click();
  // While the display is still there, hiding and showing must not move the window.
  expect(window.bounds).toEqual(there);
  window.hide();
  unplugDisplay();
  tray.click();
  await expect.poll(() => window.bounds).toEqual(usual);

  // It filled the other display, which was unplugged while the computer slept.
  window.setBounds(plugDisplay({ width: 1366, height: 768 }));
  window.hide();
  // Unplugged with the window hidden and before the wake-up, so the shell has to notice it when
  // the window is shown again.
  unplugDisplay();
  const reloaded = page.waitForEvent('load');
  resume();
  await reloaded;
  await page.getByText('Corvash Driver').waitFor();
  tray.click();
  await expect.poll(() => window.bounds).toEqual(usual);
  // The scale must fit the restored size again and not that of the smaller display.
  await expect.poll(layout).toEqual([884, '0.916']);
});

test('on macOS the application outlives its window, but never delays a logout', async () => {
  const desktop = await startDesktop(browser, { platform: 'mac' });
  desktop.window.close();
  desktop.tray.click();
  // Closing the window doesn't end the application here, and the click on the tray adds no window.
  // It takes an activation to show one.
  expect([desktop.ended, desktop.windows.length]).toEqual([undefined, 1]);
  desktop.activate();
  await desktop.window.loaded;
  expect(desktop.window.isShown).toBe(true);
  desktop.window.minimize();
  desktop.activate();
  expect(desktop.window).toMatchObject({ isMinimised: false, isFocused: true });
  await expect.poll(() => desktop.page.title()).toBe('Corvash Driver');
  // With a shutdown announced just before, the quit must end the application at once. The result
  // is therefore read without polling.
  desktop.runtime.powerMonitor.emit('shutdown');
  desktop.runtime.app.quit();
  expect(desktop.ended).toBe('quit');
});

test('the tray brings back a page that is gone, or ends the application', async () => {
  const desktop = await startDesktop(browser);
  await desktop.page.close();
  desktop.tray.click();
  await expect.poll(() => desktop.page.title()).toBe('Corvash Driver');
  await desktop.page.close();
  desktop.tray.click(desktop.tray.menu.at(-1)?.label);
  // No page is left to be asked, so the end must be there directly after the click.
  expect(desktop.ended).toBe('exit');
});

test('the tray ends the application while its page fails to start anew', async () => {
  const desktop = await startDesktop(browser);
  const { page, tray } = desktop;
  // Reloaded earlier, while it blocks to ask the shell for the scale factor, the page would hang in Chromium.
  await page.getByText('Corvash Driver').waitFor();
  // Without its scripts the reloaded page can't answer the shell. Quitting must not wait for it.
  await page.route('**/*.js', (route) => route.abort());
  await page.reload();
  tray.click(tray.menu.at(-1)?.label);
  expect(desktop.ended).toBe('exit');
});

describe('the page', () => {
  test('alone is answered, not a frame in it', async () => {
    const { page, tray } = await startDesktop(browser);
    await expect.poll(() => tray.toolTip).toBe('Corvash Driver');
    // Runs inside the page or the frame, so it uses nothing from the test. The rejection is turned
    // into its message, because the answers have to be returned as plain data.
    const ask = async () => {
      const wire = Reflect.get(window, 'shellWire');
      await wire('setToolTip', ['owned']);
      const info = await fetch('/shell/getInfo', { method: 'POST' });
      const locale = await wire('getSystemLocale', []).catch((error: Error) => error.message);
      return [await info.json(), locale];
    };
    await page.evaluate(() => {
      const frame = document.createElement('iframe');
      frame.src = 'company/build.json';
      document.body.append(frame);
    });
    // The frame has to reach its address and finish loading first, or the question would be put to
    // the empty document before it.
    await expect.poll(() => page.frames().at(-1)?.url()).toContain('build.json');
    const frame = page.frames().at(-1)!;
    await frame.waitForLoadState();
    // The frame gets no information and its call is rejected. The tool tip below proves that its
    // attempt to change it had no effect either.
    expect(await frame.evaluate(ask)).toEqual([null, expect.stringContaining('for the page alone')]);
    expect(tray.toolTip).toBe('Corvash Driver');
    expect(await page.evaluate(ask)).toEqual([expect.objectContaining({ pathSeparator: '/' }), 'en-US']);
    expect(tray.toolTip).toBe('owned');
  });

  test('leaves the rest of the web to the browser and runs no script that comes with markup', async () => {
    // Renamed because the functions run in the page need the name for the browser's own global.
    const { addresses, page, window: own } = await startDesktop(browser);
    const address = page.url();
    await page.evaluate(() => window.open('https://help.example/a'));
    await page.evaluate(() => window.open('http://help.example/b'));
    await page.evaluate(() => {
      location.href = 'https://help.example/c';
    });
    // The address with plain http is missing from the list: only the https ones are handed to the
    // browser, from a new window and from a navigation alike.
    await expect.poll(() => addresses).toEqual(['https://help.example/a', 'https://help.example/c']);
    expect(page.url()).toBe(address);
    const permissions = ['loopback-network', 'clipboard-sanitized-write', 'media', 'geolocation'];
    expect(permissions.map((name) => own.mayUse(null, name))).toEqual([true, true, false, false]);

    const blocked = await page.evaluate(() => {
      // The listener must be there before the markup is inserted, since the failing image triggers
      // its handler soon after.
      const violation = new Promise<string>((resolve) => {
        document.addEventListener('securitypolicyviolation', (event) => resolve(event.violatedDirective));
      });
      document.body.insertAdjacentHTML('beforeend', '<img src="none" onerror="document.title = 1">');
      return violation;
    });
    expect(blocked).toBe('script-src-attr');
  });

  test('starts the local services and the application at login, and no other program', async () => {
    const desktop = await startDesktop(browser);
    const { userDataPath } = desktop;
    const answers = await withShell(desktop.page, async (shell) => {
      const { info, languageMarker, tools } = shell;
      // The same folder name below two roots: the delivered files and the copy in the user's data.
      const [delivered, copy] = [info.applicationPath, info.userDataPath].map(
        (path) => `${path}/iot_manager`,
      );
      shell.setOpenAtLogin(true);
      await languageMarker.create();
      // The order matters: the folder has to exist before the copy, and the copy before it is
      // compared, asked for its version and started.
      await tools.createFolder(copy!);
      await tools.copyResource(delivered!, copy!);
      return [
        await tools.checkFilesConsistency(delivered!, copy!),
        await tools.getExeVersion(`${copy}/iot_manager_rs.exe`),
        await tools.openExeWithShell(`${copy}/iot_manager_rs.exe`),
        await languageMarker.exists(),
        await shell.getOpenAtLogin(),
        await tools.openExeWithShell(`${info.applicationPath}/dist/index.html`),
        await tools.killProcessOnPortUsingCommandLine(80),
      ];
    });
    // The two false answers belong to the attempts to open a file that isn't the service and to
    // end whatever uses port 80.
    expect(answers).toEqual([true, '0.1.6', true, true, true, false, false]);
    // The set drops repeated paths, so what counts is that no other program was touched, not how
    // often this one was.
    expect(new Set(desktop.paths)).toEqual(new Set([join(userDataPath, 'iot_manager/iot_manager_rs.exe')]));
    expect(existsSync(join(userDataPath, 'clickLanguage'))).toBe(true);
    expect(desktop.loginItem).toEqual({ path: '/exe', args: ['--hidden'], openAtLogin: true });
  });
});
