import { tryAwait } from '#base/waiting';
import { shellBridge } from '#services/platform/desktop';

/** Year, month from 1, day, hour, minute and second. */
export type ClockTime = readonly number[];

export const pageTime = (now = new Date()): ClockTime => [
  now.getFullYear(),
  now.getMonth() + 1,
  now.getDate(),
  now.getHours(),
  now.getMinutes(),
  now.getSeconds(),
];

/**
 * Parses "year,month,day,hour,minute,second". Returns the page's time if the text is invalid, such as an error message
 * or a year of another calendar.
 */
export function readTime(text: string | undefined, now = new Date()): ClockTime {
  const fields = text?.trim().split(',') ?? [];
  const year = now.getFullYear();
  const ranges = [
    [year - 1, year + 1],
    [1, 12],
    [1, 31],
    [0, 23],
    [0, 59],
    [0, 59],
  ] as const;
  const isSound =
    fields.length === ranges.length &&
    ranges.every(([min, max], at) => {
      const field = fields[at] ?? '';
      return /^\d+$/.test(field) && Number(field) >= min && Number(field) <= max;
    });
  return isSound ? fields.map(Number) : pageTime(now);
}

/** In the desktop build, reads the operating system's time: the page may still use the previous time zone. */
export async function systemTime(): Promise<ClockTime> {
  const [text] = shellBridge ? await tryAwait(shellBridge.readings.getLocalDateText()) : [];
  return readTime(text);
}
