/*
 * Generates AI light effects in a real browser page against a simulated AI service and simulated
 * keyboards. A test opens the page, takes the AI module through aiOf and calls its functions
 * inside the page, so only plain results come back to be compared. Marks in the prompt, such as
 * #fail2 or #frames3, steer the simulated answer. The checks then read the requests that the
 * simulator recorded, the colours its keyboard holds, or the works kept in the browser.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { BUSY } from '#simulator/ai/index';
import { failingProgram } from '#simulator/ai/programs';
import { modelKeyboard } from '#simulator/devices/models';
import { aiOf } from '#tests/support/ai';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { toasts, withStore } from '#tests/support/page';

const browser = testBrowser();
const MODEL = 'Fir104';
const KEYBOARD = 'magneticKeyboard';

const apply = async (page: Page, sentence: string) =>
  (await aiOf(page)).evaluate(async (ai, prompt) => {
    // The canvas frames stay in the page for the second mapping. Only the key colours of both
    // mappings cross back to the test.
    const { frames, canvasFrames } = await ai.generateAiLightEffect(prompt);
    const mappedAgain = await ai.resampleCanvasFrames(canvasFrames);
    await ai.applyAiFrames(frames);
    return { frames, mappedAgain };
  }, sentence);

test('a sentence becomes frames in the keyboard, after two repairs', async () => {
  const { page, simulator } = await openWithDevices(browser, [await modelKeyboard(MODEL)]);
  // #fail2 spoils the first two programs, so three requests are made in all, and #frames3 sets the
  // length of the animation.
  const prompt = 'fire #fail2 #fenced #frames3';
  const { frames, mappedAgain } = await apply(page, prompt);
  expect(mappedAgain).toEqual(frames);
  await toasts(page).getByText('Written to the device').waitFor();

  const { settings } = simulator.keyboard(MODEL);
  // A Map lists its entries in the order they were inserted, so the comparison by position below
  // also checks that the frames were written in order.
  const held = [...settings.animation.values()];
  expect(held.map(({ count, delay }) => [count, delay])).toEqual(Array(3).fill([3, 50]));
  // Escape has the first slot.
  expect(held.map(({ picture }) => Buffer.from(picture).readUIntBE(0, 3))).toEqual(
    frames.map(({ allKey }) => allKey.find(({ key }) => key === 'Escape')?.rgb),
  );

  // The first request knows of no failure and the last one carries both, so the middle one needs
  // no look.
  const [first, , last] = simulator.ai.effectRequests;
  // The two tall keys of the keypad lie between rows, and each counts as one.
  expect(first).toMatchObject({
    deviceName: MODEL,
    width: 18,
    height: 8,
    supportDynamic: true,
    maxFrames: 255,
  });
  // The canvas keeps the proportions of the grid above: 18 × 34 = 612 and 8 × 34 = 272.
  const effect = { prompt, requestedMode: 'dynamic', width: 612, height: 272, maxFrames: 255 };
  // This compares text, so the order of the fields counts, and a first request must not mention
  // repairs at all.
  expect(first?.message).toBe(JSON.stringify(effect));
  const failure = { javascript: failingProgram, clientError: 'canvas.fillRect is not a function' };
  expect(JSON.parse(last?.message ?? '')).toMatchObject({
    ...effect,
    fixAttempt: 2,
    clientExecutionFailures: [failure, failure],
  });

  // A keyboard without animations gets a picture: here from red on the left to blue.
  await withStore(page, (store) => delete store.getCurrentDevice().light.data.LightUserColor);
  await apply(page, 'a sunset');
  // Overriding a field after a spread leaves it at its old place, so the text still has the field
  // order of the first request.
  expect(simulator.ai.effectRequests.at(-1)).toMatchObject({
    supportDynamic: false,
    message: JSON.stringify({ ...effect, prompt: 'a sunset', requestedMode: 'static' }),
  });
  await expect.poll(() => simulator.keyboard(MODEL).picture(0)[0]).toBeGreaterThan(240);
});

test('a generation that fails says why, and only a failed run is repaired', async () => {
  const { page, simulator } = await openWithDevices(browser, [KEYBOARD]);
  const ai = await aiOf(page);
  const requests = simulator.ai.effectRequests;
  // One signal serves every call below. Once it is aborted it stays so, which is why the abort has
  // to come last.
  const stop = await page.evaluateHandle(() => new AbortController());
  const failureOf = (prompt: string) =>
    ai.evaluate(
      ({ generateAiLightEffect }, { prompt, stop }) =>
        generateAiLightEffect(prompt, stop.signal).catch(({ message }) => message),
      { prompt, stop },
    );
  // Four calls are one generation and three repairs. The other two failures come before any
  // program has run, so they end after a single call.
  for (const [prompt, message, calls] of [
    ['#fail9', '自动修复多次仍无法运行', 4],
    ['#empty', '未能从服务器响应中提取有效 Canvas 代码', 1],
    ['#error', BUSY, 1],
  ] as const) {
    // The array is filled from left to right, so the requests are counted after the failure has
    // arrived. Emptying the list in place lets each row count only its own.
    expect([await failureOf(prompt), requests.splice(0).length]).toEqual([
      expect.stringContaining(message),
      calls,
    ]);
  }

  // A gateway's answer in place of the service's: its words mean nothing to the user.
  const calls = '**/aimsg.AiService/*';
  const headers = { 'access-control-allow-origin': '*' };
  // Without the CORS header the page could not read the status and would see a network error
  // instead. The simulator gets no request here, so its list stays empty for the next step.
  await page.route(calls, (route) => route.fulfill({ status: 429, headers }));
  expect(await failureOf('fire')).toBe('GenerateKeyboardEffect (Canvas) 请求失败');
  await page.unroute(calls);

  const silence = failureOf('#silence');
  // Aborting before the request has arrived would test a call that never started.
  await expect.poll(() => requests.length).toBe(1);
  await stop.evaluate((controller) => controller.abort());
  expect(await silence).toBe('请求已取消');
  // The signal was already aborted, so the call fails before it sends anything and the count stays
  // at 1.
  expect([await failureOf('too late'), requests.length]).toEqual(['Aborted', 1]);
});

test("works in the browser's database survive a reload, and move once the local services are there", async () => {
  const { page, navItem, waitUntilIdle } = await openWithDevices(browser, [KEYBOARD]);
  await navItem('Light Settings').click();
  await page.locator('.lightSettingsKeyboardSvg').waitFor();
  const { drawn, saved } = await (await aiOf(page)).evaluate(async (ai) => {
    const keyboardSvgForCapture = document.querySelector('.lightSettingsKeyboardSvg')!;
    // Two frames serve both works: the still one takes only the second, the moving one takes both.
    const frames = ai.toDeviceLightFrames((await ai.generateAiLightEffect('#frames2')).frames);
    await ai.saveAiEffectLocally({
      title: 'Still',
      type: 'static',
      frames: frames.slice(1),
      keyboardSvgForCapture,
    });
    await ai.saveAiEffectLocally({ title: 'Moving', type: 'dynamic', frames, keyboardSvgForCapture });
    const boxes = ai.keyBoxesFromKeyboardSvg(keyboardSvgForCapture, ['Undrawn', 'Escape', 'Numpad0']);
    return {
      drawn: boxes.map(({ key, nx, ny }) => [key, nx, ny]),
      saved: (await ai.listLocalAiEffects()).map(({ title, screen_type, width }) => [
        title,
        screen_type,
        width,
      ]),
    };
  });
  // Positions run from 0 to 1 across the drawn keys. A key without a shape gets the middle and
  // comes after the drawn ones, although it was asked for first.
  expect(drawn).toEqual([
    ['Escape', 0, 0],
    ['Numpad0', 1, 1],
    ['Undrawn', 0.5, 0.5],
  ]);
  // The work saved last is listed first. Both have 9999 as their width, which is the ID of this
  // keyboard and no picture size.
  expect(saved).toEqual([
    ['Moving', 'keyboard_light_gif', 9999],
    ['Still', 'keyboard_light_png', 9999],
  ]);

  // The switch is stored before the reload, so the page starts with it. The result is a function,
  // because the lists must be asked for again until the move has ended.
  const titlesAfterStart = async (usesServices: boolean) => {
    await page.evaluate((value) => localStorage.setItem('IOTSwitch', `${value}`), usesServices);
    await page.reload();
    if (usesServices) await waitUntilIdle();
    const ai = await aiOf(page);
    return () =>
      ai.evaluate(async ({ listLocalAiEffects, Library }) => {
        const lists = await Promise.all([listLocalAiEffects(), Library.list('light')]);
        return lists.map((works) => works.map(({ title }) => title).sort());
      });
  };
  await expect.poll(await titlesAfterStart(false)).toEqual([['Moving', 'Still'], []]);
  await expect.poll(await titlesAfterStart(true)).toEqual([[], ['Moving', 'Still']]);
});
