import { setTimeout as sleep } from 'node:timers/promises';
import type { LoggedFrame } from '#simulator/devices/virtualDevice';
import type { PageOptions } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import { detourServices } from '#tests/support/detours';
import { meterOf } from './figures';
import { withDevices } from './liveApplication';

const KEYBOARD = 'magneticKeyboard';
const SECOND = 'keyboard';
const SYNC_COLOUR = 0x0f;

const sum = (figures: readonly number[]) => figures.reduce((total, figure) => total + figure, 0);

/** A frame is whole when the keyboard accepts its seven packets in order, with no other report between them. */
function countSyncFrames(log: readonly LoggedFrame[]) {
  const order = log.map(({ bytes, fault }) => (bytes[0] === SYNC_COLOUR && !fault ? bytes[2] : '?')).join('');
  // The log may begin and end in the middle of a frame.
  const frames = order.split(/(?=0)/).slice(1, -1);
  const mixed = frames.filter((frame) => !/^0123456\?*$/.test(frame)).length;
  return { whole: order.split('0123456').length - 1, mixed };
}

/**
 * Measures light sync with music in the desktop edition: a minute with one keyboard, then 15 s with two. The page's
 * time without light sync is subtracted, and reported separately. Electron is simulated, so messages to the desktop
 * process may take more or less time than in reality.
 */
export async function measure(): Promise<Record<string, string>> {
  return withDevices([KEYBOARD], async ({ browser, siteFolder }, simulator) => {
    const newContext = async (options: PageOptions = {}) => {
      const context = await browser.newContext(options);
      await detourServices(context, (name) => simulator.ports[name]);
      return context;
    };
    const app = await openDesktop({ newContext }, simulator, { siteFolder, hasStandIns: true });
    const { page } = app;
    await app.waitUntilIdle();
    await app.navItem('Light Sync').click();
    const meter = await meterOf(page);

    const watch = async (duration: number, keyboards = [KEYBOARD]) => {
      const before = await meter.threadTime();
      for (const keyboard of keyboards) simulator.controls.clearLog(keyboard);
      const start = performance.now();
      await sleep(1000 * duration);
      const seconds = (performance.now() - start) / 1000;
      const frames = keyboards.map((keyboard) => countSyncFrames(simulator.controls.log(keyboard)));
      return {
        rates: frames.map(({ whole }) => whole / seconds),
        mixed: sum(frames.map(({ mixed }) => mixed)),
        work: ((await meter.threadTime()) - before) / seconds,
      };
    };
    const heap = async () => `${((await meter.heap()) / 2 ** 20).toFixed(2)} MB`;
    const music = app.control('button', 'Music');
    /** Waits until the pointer counts as resting: before that, the whole window redraws at its full rate. */
    const rest = () => sleep(6000);

    await rest();
    const idle = await watch(15);
    await music.click();
    // Wait until the compiled code, which is part of the heap, has reached its final size.
    await sleep(30_000);
    const heapBefore = await heap();
    const one = await watch(60);
    const heapAfter = await heap();

    simulator.controls.plug(SECOND);
    await page.getByRole('row', { name: 'Hazel80' }).getByRole('button', { name: 'Music' }).click();
    await rest();
    const two = await watch(15, [KEYBOARD, SECOND]);

    const figures = (name: string, { rates, mixed, work }: typeof one) => ({
      [`${name}: whole frames a second`]: `${rates.map((rate) => rate.toFixed(1)).join(', ')} (33)`,
      [`${name}: mixed frames`]: `${mixed} (none)`,
      [`${name}: page time per frame and keyboard`]: `${((work - idle.work) / sum(rates)).toFixed(2)} ms (at most 2)`,
    });
    return {
      ...figures('one keyboard', one),
      ...figures('two keyboards', two),
      'page time for the visualiser alone': `${idle.work.toFixed(0)} ms a second`,
      'heap before and after a minute': `${heapBefore}, ${heapAfter}`,
    };
  });
}
