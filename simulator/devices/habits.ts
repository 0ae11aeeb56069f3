/** What real devices do and the simulated ones don't by themselves. */
export interface Habits {
  /** Milliseconds that a report takes to the computer by Bluetooth. */
  airTime?: number;
  /** By Bluetooth it tells of its sleep only when it is asked, or just falls silent. */
  nap?: 'asked' | 'silent';
  /** Milliseconds in which it hears nothing after it has saved something. */
  saveTime?: number;
  /** The same after a factory reset. */
  resetTime?: number;
  /** Whatever it is asked meanwhile, it gives its last reply once more. */
  repeatsReply?: boolean;
  /** Milliseconds for which it leaves its cable when it gets another report rate. */
  restartTime?: number;
  /** Its interfaces have another path each time they come. */
  changesPath?: boolean;
}

/** The ones that a random history draws from. */
export const habits: readonly Habits[] = [
  { airTime: 15 },
  { airTime: 90 },
  { nap: 'asked' },
  { nap: 'silent' },
  { saveTime: 90, resetTime: 500 },
  { saveTime: 90, resetTime: 500, repeatsReply: true },
  { restartTime: 1000, changesPath: true },
];
