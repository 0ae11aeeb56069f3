/*
 * Checks that elapsed time is given in the largest unit it fills, rounded down: 119 seconds are 1
 * minute.
 */
import { expect, it } from 'vitest';
import { timeAgo } from './timeAgo';

it.each([
  [59, 'en', 'now'],
  [119, 'en', '1 minute ago'],
  [3 * 86_400 + 5, 'cn', '3天前'],
  [40 * 86_400, 'de', 'vor 1 Monat'],
  [2 * 365 * 86_400, 'bm', '2 tahun lalu'],
])('%i seconds ago in %s: %s', (seconds, languageCode, text) => {
  const now = Date.UTC(2026, 0, 1);
  expect(timeAgo(now - seconds * 1000, languageCode, now)).toBe(text);
});
