import { type ClockTime, pageTime, systemTime } from './clock';

/** Where the screens of the families differ. Times are in milliseconds. */
export interface ScreenTraits {
  /** How often a picture is announced to a screen that isn't ready. */
  readonly announcements: number;
  readonly waitsBeforeFirstAnnouncement: boolean;
  /** Whether an answer other than "ready" (1) and "busy" (0) ends the announcements. */
  readonly canRefuse: boolean;
  /** Before every page, on top of the wait before its send. */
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
