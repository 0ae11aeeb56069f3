import { setTimeout as sleep } from 'node:timers/promises';
import type { LoggedFrame } from '#simulator/devices/virtualDevice';
import { drive } from '#tests/support/application';
import type { PageOptions } from '#tests/support/browser';
import { sharingCompany, startDesktop } from '#tests/support/desktop/desktop';
import { detourServices } from '#tests/support/detours';
import { meterOf } from './figures';
import { withDevices } from './liveApplication';

const KEYBOARD = 'magneticKeyboard';
const SYNC_COLOUR = 0x0f;
const PACKETS = 7;

/** A frame is whole when its packets come in their order, with no other between them. */
function countFrames(log: readonly LoggedFrame[]) {
  const order = log.flatMap(({ bytes }) => (bytes[0] === SYNC_COLOUR ? bytes[2]! : []));
  const mixed = order.filter((index, at) => at > 0 && index !== (order[at - 1]! + 1) % PACKETS).length;
  return { whole: order.filter((index) => index === PACKETS - 1).length - mixed, mixed };
}

/** A minute of rhythm mode in the desktop edition. What the page needs without a keyboard to feed is taken off. */
export async function measure(): Promise<Record<string, string>> {
  return withDevices([KEYBOARD], async ({ browser, siteFolder }, simulator) => {
    const newContext = async (options: PageOptions = {}) => {
      const context = await browser.newContext(options);
      await detourServices(context, (name) => simulator.ports[name]);
      return context;
    };
    const { page } = await startDesktop(
      { newContext },
      { siteFolder, companyConfig: sharingCompany, hasStandIns: true, context: { ports: simulator.ports } },
    );
    const app = drive(page, simulator);
    await app.settled();
    await app.entry('Light Sync').click();
    // The stand-in of the platform sees every request, which would slow each packet down.
    await page.context().unrouteAll();
    const meter = await meterOf(page);

    const watch = async (seconds: number) => {
      const before = await meter.work();
      simulator.controls.clearLog(KEYBOARD);
      await sleep(1000 * seconds);
      const frames = countFrames(simulator.controls.log(KEYBOARD));
      const work = ((await meter.work()) - before) / seconds;
      return { rate: frames.whole / seconds, mixed: frames.mixed, work };
    };
    /** Each packet is a request to the HID service, and waits for the one before. No frame is quicker than seven empty ones. */
    const bareFrames = async (count = 100) => {
      const [before, start] = [await meter.work(), performance.now()];
      await page.evaluate(
        async ({ port, requests }) => {
          for (let sent = 0; sent < requests; sent++)
            await fetch(`http://127.0.0.1:${port}/`, { method: 'POST' });
        },
        { port: simulator.ports.commonHid, requests: count * PACKETS },
      );
      const seconds = (performance.now() - start) / 1000;
      const work = ((await meter.work()) - before) / seconds;
      return { rate: count / seconds, work };
    };
    const heap = async () => `${((await meter.heap()) / 2 ** 20).toFixed(2)} MB`;

    // Until the pointer counts as resting, the whole window is drawn at its full rate.
    await sleep(6000);
    const idle = await watch(5);
    const bare = await bareFrames();
    await app.control('button', 'Music').click();
    await sleep(15_000);
    const heapBefore = await heap();
    const { rate, mixed, work } = await watch(60);
    return {
      'whole frames a second': `${rate.toFixed(1)} (33)`,
      'mixed frames': `${mixed} (none)`,
      'page time for a frame': `${((work - idle.work) / rate).toFixed(2)} ms (at most 2)`,
      'seven bare requests from the page, for comparison': `${((bare.work - idle.work) / bare.rate).toFixed(2)} ms, ${bare.rate.toFixed(1)} times a second`,
      'page time for the visualiser alone': `${idle.work.toFixed(0)} ms a second`,
      'heap before and after a minute': `${heapBefore}, ${await heap()}`,
    };
  });
}
