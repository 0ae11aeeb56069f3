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

/** The time in "year,month,day,hour,minute,second"; the page's own for an error text or another calendar's year. */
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

/** The desktop build asks the operating system, which knows of a new time zone before the page does. */
export async function systemTime(): Promise<ClockTime> {
  const [text] = shellBridge ? await tryAwait(shellBridge.readings.getLocalDateText()) : [];
  return readTime(text);
}
