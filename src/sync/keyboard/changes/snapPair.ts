import { findMode, partnerOf } from '../switchModes';
import type { KeyChangeHandler } from './keyWriteJob';
import { modesToWrite, settleActions, settleKeys, writeMode } from './switchWrites';

/** "snap": writes two keys of a magnetic keyboard that became a pair. */
export const snapPair: KeyChangeHandler = async (job) => {
  const modes = modesToWrite(job);
  const [key] = job.keys;
  const first = key && findMode(modes, key);
  // The user has already ended the pair. Write both keys as they are now: they may have had other functions before.
  if (!first || !partnerOf(first)) return settleKeys(job);
  return (await settleActions(job, first, first)) && writeMode(job, first);
};
