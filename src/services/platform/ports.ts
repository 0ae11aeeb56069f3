/** Loopback ports of the local services. The desktop process ends programs on these ports only. */
export const servicePorts = {
  iotManager: 6015,
  olderDriver: 3814,
  commonHid: 3838,
  musicRhythm: 3839,
  screenCapture: 3840,
  systemInfo: 3850,
};

export type ServicePorts = typeof servicePorts;

/** Timeout of a single call, in milliseconds. A healthy service replies within a few milliseconds. */
export const callDeadline = 10_000;
