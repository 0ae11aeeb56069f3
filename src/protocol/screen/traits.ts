import { type ClockTime, pageTime, systemTime } from './clock';

/** Differences between the screens of device families. Times are in milliseconds. */
export interface ScreenTraits {
  /** Maximum number of times that a picture is announced to a screen that isn't ready. */
  readonly announcements: number;
  readonly waitsBeforeFirstAnnouncement: boolean;
  /** Whether a reply other than "ready" (1) or "busy" (0) means that the screen has rejected the picture. */
  readonly canRefuse: boolean;
  /** Pause before each page, in addition to the usual pause before a send. */
  readonly pagePause: number;
  readonly time: () => ClockTime | Promise<ClockTime>;
}

export const commonScreen: ScreenTraits = {
  announcements: 11,
  waitsBeforeFirstAnnouncement: false,
  canRefuse: true,
  pagePause: 0,
  time: systemTime,
};

export const yc500Screen: ScreenTraits = { ...commonScreen, time: pageTime };

export const receiverScreen: ScreenTraits = {
  announcements: 10,
  waitsBeforeFirstAnnouncement: true,
  canRefuse: false,
  pagePause: 2,
  time: systemTime,
};
