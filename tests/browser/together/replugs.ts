import { expect } from 'vitest';
import { type LivePage, switchTo } from '#tests/support/application';
import { leftoversOf, survivors } from '#tests/support/leftovers';
import { KEYBOARD, type PageName, visit } from './twoDevices';

/** Rounds of replugs and page changes; `more` are pages that only this edition has. */
export async function expectNothingLeftBehind(live: LivePage, ...more: PageName[]): Promise<void> {
  const { page, simulator, control, waitUntilIdle } = live;
  const { count, countAtRest, objects } = await leftoversOf(page);

  async function rounds(times: number) {
    for (let done = 0; done < times; done++) {
      simulator.controls.unplug(KEYBOARD);
      await control('button', KEYBOARD).waitFor({ state: 'detached' });
      await visit(live, 'Pointer Settings', 'Performance Settings', 'Light Settings', 'Key Settings');
      simulator.controls.plug(KEYBOARD);
      await switchTo(live, KEYBOARD);
      await waitUntilIdle();
      await visit(live, 'Macro Editing', 'Fn Layer Settings', 'Display Settings', 'Light Settings');
      await visit(live, ...more);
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
}
