/*
 * Runs the sample works of one keyboard through the application's own readers, so that a changed
 * payload format which the samples don't follow is noticed.
 */
import { expect, test } from 'vitest';
import { shelfOf } from '#works/kinds';
import { isReadable } from '#works/readers/index';
import { sampleWorks } from './sampleWorks';

test('the keyboard of npm start gets works of every kind that the readers accept', async () => {
  const works = await sampleWorks(4070);
  expect(new Set(works.map(shelfOf))).toEqual(new Set(['light', 'screen', 'config', 'macro']));
  for (const work of works) expect(await isReadable(work, work.data), work.title).toBe(true);
});
