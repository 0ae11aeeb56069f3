import { createSimulator } from '#simulator';

/** Import this module before the device manager, which listens to `navigator.hid` as soon as it is loaded. */
export const simulator = createSimulator();

Object.defineProperty(globalThis, 'navigator', {
  value: { userAgent: '', hid: simulator.webHid },
  configurable: true,
});
