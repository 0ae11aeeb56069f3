/*
 * Converts four sleep times to and from eight bytes, two per time; both directions must keep the
 * same order of fields.
 */
import type { SleepTimes } from '#devices/types';
import { toWord, wordAt } from './bytes';

export const encodeSleepTimes = ({ time_bt, time_24, deepTime_bt, deepTime_24 }: SleepTimes): number[] =>
  [time_bt, time_24, deepTime_bt, deepTime_24].flatMap(toWord);

export const decodeSleepTimes = (bytes: ArrayLike<number>): SleepTimes => ({
  time_bt: wordAt(bytes, 0),
  time_24: wordAt(bytes, 2),
  deepTime_bt: wordAt(bytes, 4),
  deepTime_24: wordAt(bytes, 6),
});
