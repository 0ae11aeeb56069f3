/*
 * Runs small programs in the sandbox for AI canvas effects and checks that each can spoil only its
 * own run. Most of them go through `run`, which starts a batch at once and gives one text for each
 * program. Tests that must keep a frame alive or read its messages open one with openSandboxFrame.
 * `escaping` builds programs that reach the worker's own globals, so that the outer barriers are
 * tested without the word test in front of them.
 */
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import type { Page } from 'playwright-core';
import { expect, inject, onTestFinished, test } from 'vitest';
import type { CanvasRequest, SandboxReplyMessage } from '#pages/light/ai/sandbox/types';
import { aiOf, canvasRequest } from '#tests/support/ai';
import { testBrowser } from '#tests/support/browser';

// A small heap, which a program soon fills.
const browser = testBrowser({ args: ['--js-flags=--max-old-space-size=256'] });

/** Asks for all runs at once. Gives the error of each, or its logs. */
async function run(page: Page, programs: string[], budget = 5000) {
  // evaluate passes a single argument, hence the pair. The results keep the order of the programs,
  // whichever ends first, and a successful run without logs gives an empty text.
  const job: [CanvasRequest[], number] = [programs.map((program) => canvasRequest(program)), budget];
  return (await aiOf(page)).evaluate(async ({ runInSandbox }, [requests, timeoutMs]) => {
    const results = await Promise.all(requests.map((request) => runInSandbox(request, timeoutMs)));
    return results.map((result) => (result.success ? result.logs.join() : result.error));
  }, job);
}

/** A program that gets past the word test and runs `code` with the worker's globals. */
const escaping = (code: string) => `log(rgb['const' + 'ructor'](atob('${btoa(code)}'))()); emitFrame(1);`;

/**
 * Counts connections at the level of the socket, so any protocol is noticed and no answer is
 * needed. Port 0 lets the system pick a free port, which is known only after the listening event.
 * The count is returned as a function because a plain number would stay at 0.
 */
async function listeningPort() {
  let hits = 0;
  const server = createServer((socket) => {
    hits++;
    socket.destroy();
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');
  onTestFinished(() => void server.close());
  return { address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`, hits: () => hits };
}

test('a program that breaks out of its hidden names reaches no network, storage or device', async () => {
  const { address, hits } = await listeningPort();
  const page = await browser.open(inject('baseUrl'));
  // Turns an object that reports through handlers into a promise: with onopen as the good event,
  // opening resolves it and an error rejects it.
  const event = (target: string, good: string) =>
    `new Promise((yes, no) => Object.assign(${target}, { ${good}: yes, onerror: no }))`;
  // Runs in a worker inside the worker. It posts true or false, and false is turned back into a
  // rejection outside, so that this way is judged like the others.
  const relay = `fetch('${address}', { mode: 'no-cors' }).then(Boolean, () => false).then(postMessage)`;
  const ways = [
    `fetch('${address}', { mode: 'no-cors' })`,
    `fetch('${inject('baseUrl')}', { mode: 'no-cors' })`,
    `{ const call = new XMLHttpRequest(); call.open('GET', '${address}', false); call.send(); }`,
    event(`new WebSocket('${address.replace('http', 'ws')}')`, 'onopen'),
    event(`new EventSource('${address}')`, 'onopen'),
    `importScripts('${address}')`,
    `import('${address}')`,
    `new FontFace('a', 'url(${address})').load()`,
    `${event(`new Worker(URL.createObjectURL(new Blob([${JSON.stringify(relay)}])))`, 'onmessage')}
      .then(({ data }) => data || Promise.reject())`,
    `indexedDB.open('ai_light_effects_local_db')`,
    `caches.open('a')`,
    'navigator.storage.getDirectory()',
    'navigator.hid.getDevices()',
    'navigator.usb.getDevices()',
  ];
  // The async wrapper turns an immediate throw, such as a call on a missing API, into a rejection.
  // A way that returns something other than a promise, like indexedDB.open, would count as
  // fulfilled unless it throws. The outcomes are kept in a global, because the program itself ends
  // before they are known.
  const tries = `Promise.allSettled([${ways.map((way) => `(async () => ${way})()`)}])
    .then((all) => (globalThis.outcomes = all.map(({ status }) => status)));
    return origin;`;
  // This frame outlives its first program, so that a later one can tell how the tries have ended.
  const askFrame = await (await aiOf(page)).evaluateHandle(({ openSandboxFrame }) => {
    // One resolver is replaced for each request, so only one request may be under way at a time.
    // Messages without a result, such as single frames, are passed over.
    let answer = (_logs: string[]) => {};
    const onMessage = (message: unknown) => {
      const { result } = message as SandboxReplyMessage;
      if (result) answer(result.logs);
    };
    const frame = openSandboxFrame({ onMessage, onFailure: () => answer(['failed']) });
    return (request: CanvasRequest) =>
      new Promise((resolve) => {
        answer = resolve;
        frame.post({ id: 1, request, timeoutMs: 5000 });
      });
  });
  const logsOf = (code: string) =>
    askFrame.evaluate((ask, request) => ask(request), canvasRequest(escaping(code)));
  // `escaping` logs what the code returns, here the origin. An opaque origin reads as "null", so
  // the program does not share the origin of the page.
  expect(await logsOf(tries)).toEqual(['null']);
  // Until all tries have settled the global is undefined, so the question is repeated. The log
  // then holds one "rejected" for each way, joined with commas.
  await expect.poll(() => logsOf('return globalThis.outcomes')).toEqual([ways.map(() => 'rejected').join()]);
  expect(hits()).toBe(0);

  // Make sure that the port would have counted a connection.
  await page.evaluate((url) => fetch(url).catch(() => {}), address);
  expect(hits()).toBeGreaterThan(0);
});

test('runaways and forged results harm neither the page nor the programs after them', async () => {
  const page = await browser.open(inject('baseUrl'));
  // Doubles as a probe: if an earlier program's Math.round were still in force, it would give NaN
  // and the log would say "spoilt". The fractional count and position must be accepted too.
  const good =
    'emitFrame(1.4, (canvas) => canvas.setPixel(0.6, 0, 5)); log(Math.round(1) ? "fine" : "spoilt")';
  const forging =
    'postMessage({ index: 0, frame: { width: 1, height: 1, pixels: new Uint8ClampedArray(4), delay: 1 } })';
  // Each harmful program is followed by a good one. The third ends normally and loops only from a
  // timer, so its own run succeeds without logs, yet the loop must not hold up the next program.
  const programs = [
    'for (;1;) {}',
    good,
    'Math.round = () => NaN; setTimeout(() => { for (;1;); }); emitFrame(1)',
    good,
    escaping(forging),
    good,
  ];
  expect(await run(page, programs, 1000)).toEqual([
    'AI Canvas 灯效代码执行超时',
    'fine',
    '',
    'fine',
    'AI Canvas 沙箱运行失败',
    'fine',
  ]);
  // Every run has to take its frame away, including those that timed out or failed.
  expect(await page.locator('iframe').count()).toBe(0);
});

test('what a program adds to its messages never reaches the page, where its size alone would harm', async () => {
  const page = await browser.open(inject('baseUrl'));
  // The forged frame has a correct size, 4 × 2 pixels of 4 bytes making 32, so it isn't refused as
  // a whole and the added fields have to be dropped one by one.
  const forging = `const pixels = new Uint8ClampedArray(32), junk = { junk: 1 };
    postMessage({ index: 0, frame: { width: 4, height: 2, pixels, delay: 1, junk } });
    postMessage({ logs: ['kept', junk], error: junk });`;
  const received = await (await aiOf(page)).evaluate(
    ({ openSandboxFrame }, request) =>
      new Promise<string>((resolve, onFailure) => {
        // Keeps each message in the order of arrival until the result, which comes last.
        const messages: unknown[] = [];
        const onMessage = (message: unknown) => {
          messages.push(message);
          if ((message as SandboxReplyMessage).result) resolve(JSON.stringify(messages));
        };
        openSandboxFrame({ onMessage, onFailure }).post({ id: 1, request, timeoutMs: 5000 });
      }),
    canvasRequest(escaping(forging)),
  );
  // Without this check an empty exchange would pass too. The forged frame and the log must both
  // arrive, only without their additions.
  expect(received).toMatch(/canvasFrame.*kept/);
  expect(received).not.toContain('junk');
});

test('a program that fills the memory ends only its own frame', async () => {
  const page = await browser.open(inject('baseUrl'));
  // Playwright takes the frame's crash for the page's, and would ask it nothing more.
  const session = await page.context().newCDPSession(page);
  // 1024 arrays of 2 ** 17 numbers at 8 bytes each make 1 GiB, four times the heap given to the
  // browser. A program that got through would report "survived".
  const gigabyte = 'Array.from({ length: 1024 }, () => Array(2 ** 17).fill(0.5)); throw "survived"';
  // Runtime.evaluate takes its code as text, so both requests are written into it as JSON.
  const [bomb, next] = [gigabyte, 'emitFrame(1)'].map((program) => JSON.stringify(canvasRequest(program)));
  const { result } = await session.send('Runtime.evaluate', {
    expression: `loadAi().then(({ runInSandbox }) => Promise.all([runInSandbox(${bomb}, 1000), runInSandbox(${next}, 5000)]))`,
    awaitPromise: true,
    returnByValue: true,
  });
  // The ended frame can't answer any more, so its run is closed by the limit of 1000 ms, while the
  // run started beside it succeeds.
  expect(result.value).toMatchObject([{ error: 'AI Canvas 灯效代码执行超时' }, { success: true }]);
});

test('without workers nothing runs, and with an origin the sandbox takes no script', async () => {
  const page = await browser.open(inject('baseUrl'));
  // An init script applies to documents loaded from now on, which includes the frame that the
  // sandbox opens.
  await page.addInitScript(() => Object.assign(window, { Worker: undefined }));
  expect(await run(page, ['emitFrame(1)'])).toEqual(['AI Canvas 沙箱运行失败']);

  // Opened by itself, the page is its own parent.
  await page.goto(`${inject('baseUrl')}sandbox.html`);
  // The message seems to come from the parent, so only the page's real origin can stop it. A call
  // of createObjectURL counts as the start of a worker, and the event is dispatched synchronously,
  // so the flag can be read straight after.
  const startsWorker = await page.evaluate(() => {
    let isStarted = false;
    Object.assign(URL, { createObjectURL: () => (isStarted = true) });
    dispatchEvent(new MessageEvent('message', { source: window, data: '' }));
    return isStarted;
  });
  expect(startsWorker).toBe(false);
});
