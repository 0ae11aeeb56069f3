import { expect } from 'vitest';
import { deviceKinds, type ModelMouseOptions } from '#simulator/devices/deviceKinds';
import { openWithDevices } from '#tests/support/application';
import type { PageOptions, TestBrowser } from '#tests/support/browser';

/** A model of each family that has every tab. */
export const families = ['MC01', 'MP01'];

/** The application with one mouse: a model of the catalogue, or "mouse" for the universal one. */
export async function openMouse(
  browser: TestBrowser,
  model: string,
  connect?: ModelMouseOptions['connect'],
  options?: PageOptions,
) {
  const device = model === 'mouse' ? model : deviceKinds.modelMouse({ model, connect });
  const live = await openWithDevices(browser, [device], options);
  const { page, simulator, control } = live;
  const mouse = simulator.mouse(connect === '24g' ? `${model}Mouse` : model);
  return {
    ...live,
    mouse,
    press: (name: string) => control('button', name).click(),
    /** Waits until a switch or radio button shows the state. */
    shows: (role: 'switch' | 'radio', name: string, checked = true) =>
      page.getByRole(role, { name, exact: true, checked }).waitFor(),
    async type(name: string, value: number) {
      await control('spinbutton', name).fill(`${value}`);
      await page.keyboard.press('Enter');
    },
    boxHolds: (name: string, value: number) =>
      expect.poll(() => control('spinbutton', name).inputValue()).toBe(`${value}`),
    /** The mouse refuses every write while the work runs. */
    async refusing(work: () => Promise<unknown>) {
      mouse.failSends = Infinity;
      await work();
      await live.waitForToast('Failed to write to the device');
      mouse.failSends = 0;
      await live.waitUntilIdle();
    },
  };
}

export type MousePage = Awaited<ReturnType<typeof openMouse>>;
