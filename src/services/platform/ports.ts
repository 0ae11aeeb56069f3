/** Loopback ports of the local services; no other port is ever freed for the page. */
export const servicePorts = {
  iotManager: 6015,
  olderDriver: 3814,
  commonHid: 3838,
  musicRhythm: 3839,
  screenCapture: 3840,
  systemInfo: 3850,
};

export type ServicePorts = typeof servicePorts;

/** Milliseconds after which a single call has failed. A service that works answers within a few. */
export const callDeadline = 10_000;
