import { toLanguageTag } from './codes';

const units = [
  ['year', 365 * 86_400],
  ['month', 30 * 86_400],
  ['day', 86_400],
  ['hour', 3600],
  ['minute', 60],
] as const;

/** Returns a text such as "3 days ago". `moment` and `now` are in milliseconds since 1970. */
export function timeAgo(moment: number, languageCode: string, now = Date.now()): string {
  const seconds = (now - moment) / 1000;
  const [unit, length] = units.find(([, least]) => seconds >= least) ?? ['second', Number.POSITIVE_INFINITY];
  const count = Math.floor(Math.max(0, seconds) / length);
  const locale = toLanguageTag(languageCode);
  return new Intl.RelativeTimeFormat(locale, { numeric: count ? 'always' : 'auto' }).format(-count, unit);
}
