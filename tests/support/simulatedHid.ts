import { createSimulator } from '#simulator';

/** Has to be there before the device manager loads, which listens for devices that are unplugged. */
export const simulator = createSimulator();

Object.defineProperty(globalThis, 'navigator', {
  value: { userAgent: '', hid: simulator.webHid },
  configurable: true,
});
