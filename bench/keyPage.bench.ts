import { setTimeout as sleep } from 'node:timers/promises';
import { againstPlainKeys } from './keyboardPicture.bench';
import { withApplication } from './liveApplication';

const KEYBOARD = 'magneticKeyboard';
const changes = ['KeyA', 'KeyS', 'KeyD', 'KeyF', 'KeyG', 'KeyH', 'KeyJ', 'KeyK', 'KeyL'];

const KEY_WRITE = 10;

/** Runs in the page, so that the time which Playwright needs to reach the button doesn't count. */
const watchNextClick = () => ({
  ofNextClick: new Promise<{ click: number; unlock: number }>((resolve) => {
    let click = 0;
    let wasLocked = false;
    addEventListener('click', () => (click = Date.now()), { capture: true, once: true });
    new MutationObserver((_, observer) => {
      const isLocked = document.querySelector('.screen-lock') !== null;
      wasLocked ||= isLocked;
      if (isLocked || !wasLocked) return;
      observer.disconnect();
      resolve({ click, unlock: Date.now() });
    }).observe(document.body, { childList: true, subtree: true });
  }),
});

const tabs = ['Magnetic Switch Settings', 'Advanced Key Settings', 'Custom Keys'];

/** Measures redraws of the key settings, and how long a changed key takes from the click to the keyboard. */
export const measure = (): Promise<Record<string, string>> =>
  withApplication([KEYBOARD], async ({ page, simulator, control }) => {
    const redraws: Record<string, string> = {};
    for (const name of tabs) {
      await control('tab', name).click();
      redraws[`a redraw of ${name}`] = await againstPlainKeys(page);
    }

    const toKeyboard: number[] = [];
    const toUnlock: number[] = [];
    for (const key of changes) {
      await page.locator(`[data-key="${key}"]`).click();
      await page.getByRole('button', { name: 'V', exact: true }).click();
      simulator.controls.clearLog(KEYBOARD);
      const times = await page.evaluateHandle(watchNextClick);
      await page.getByRole('button', { name: 'Confirm', exact: true }).click();
      const { click, unlock } = await times.evaluate(({ ofNextClick }) => ofNextClick);
      const write = simulator.controls.log(KEYBOARD).find(({ bytes }) => bytes[0] === KEY_WRITE);
      if (!write) throw new Error(`The change of ${key} didn't reach the keyboard`);
      toKeyboard.push(write.at - click);
      toUnlock.push(unlock - click);
      // Let the next click fall at a different point of the task loop's pause.
      await sleep(370);
    }
    return {
      ...redraws,
      'from the click to the keyboard, at worst': `${Math.max(...toKeyboard)} ms (at most 100)`,
      'from the click until the lock is gone, at worst': `${Math.max(...toUnlock)} ms (at most 300)`,
    };
  });
