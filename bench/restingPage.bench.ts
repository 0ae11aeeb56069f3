import { median, meterOf } from './figures';
import { withApplication } from './liveApplication';

const ROUNDS = 3;
const REST = 5000;
const WATCHED = 5000;

const perSecond = (amount: number) => ((1000 * amount) / WATCHED).toFixed(1);

// Strings, not functions: tsx would add calls to a helper that doesn't exist in the page.
const countCalls = `
  window.askForFrame = window.requestAnimationFrame;
  window.frameCalls = 0;
  window.requestAnimationFrame = (work) =>
    askForFrame((now) => {
      frameCalls++;
      work(now);
    });`;

/** Changes the device's name at the next pointer move, and counts the frames until the page shows it. */
const watchNextMove = `({
  framesUntilDrawn: new Promise((resolve) => {
    const change = () => {
      let frames = 1;
      let frame = askForFrame(function count() {
        frames++;
        frame = askForFrame(count);
      });
      new MutationObserver((_, observer) => {
        observer.disconnect();
        cancelAnimationFrame(frame);
        resolve(frames);
      }).observe(document.querySelector('.device-name'), { subtree: true, childList: true, characterData: true });
      appStore.getCurrentDevice().deviceType.displayName += '+';
    };
    addEventListener('pointermove', change, { once: true });
  }),
})`;

/** Measures the key page's work while the pointer rests, as during a game, and how soon it redraws at the next move. */
export const measure = (): Promise<Record<string, string>> =>
  withApplication(['magneticKeyboard'], async ({ page }) => {
    await page.locator('[data-key="KeyQ"]').waitFor();
    await page.evaluate(countCalls);
    const meter = await meterOf(page);
    const works: number[] = [];
    const calls: number[] = [];
    const frames: number[] = [];
    for (let round = 1; round <= ROUNDS; round++) {
      await page.mouse.move(600 + round, 500);
      await page.waitForTimeout(REST);
      const before = { calls: Number(await page.evaluate('frameCalls')), work: await meter.threadTime() };
      await page.waitForTimeout(WATCHED);
      works.push((await meter.threadTime()) - before.work);
      calls.push(Number(await page.evaluate('frameCalls')) - before.calls);
      const next = await page.evaluateHandle<{ framesUntilDrawn: Promise<number> }>(watchNextMove);
      await page.mouse.move(700 + round, 500);
      frames.push(await next.evaluate(({ framesUntilDrawn }) => framesUntilDrawn));
    }
    return {
      'frame callbacks a second at rest, at worst': `${perSecond(Math.max(...calls))} (at most 3)`,
      'work of the page at rest': `${perSecond(median(works))} ms a second`,
      'frames until the first move is drawn, at worst': `${Math.max(...frames)} (at most 3)`,
    };
  });
