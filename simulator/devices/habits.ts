/** Quirks of real devices. Simulated devices have them only if a test sets them. */
export interface Habits {
  /** Delay of reports from the device to the computer over Bluetooth, in milliseconds. */
  airTime?: number;
  /** How the device reports over Bluetooth that it sleeps: only when polled ("asked"), or not at all ("silent"). */
  nap?: 'asked' | 'silent';
  /** How long the device ignores commands after saving, in milliseconds. */
  saveTime?: number;
  /** How long the device ignores commands after a factory reset, in milliseconds. */
  resetTime?: number;
  /** While the device ignores commands, it answers each with its last reply. */
  repeatsReply?: boolean;
  /** How long the device disconnects from its cable when its report rate is set, in milliseconds. */
  restartTime?: number;
  /** The HID interfaces get a new path each time the device connects. */
  changesPath?: boolean;
}

/** Habits that the random test campaign chooses from. */
export const habits: readonly Habits[] = [
  { airTime: 15 },
  { airTime: 90 },
  { nap: 'asked' },
  { nap: 'silent' },
  { saveTime: 90, resetTime: 500 },
  { saveTime: 90, resetTime: 500, repeatsReply: true },
  { restartTime: 1000, changesPath: true },
];
