import { findMode, partnerOf } from '../switchModes';
import type { KeyChangeHandler } from './keyWriteJob';
import { modesToWrite, settleActions, settleKeys, writeMode } from './switchWrites';

/** "snap": two keys of a magnetic keyboard became a pair. */
export const snapPair: KeyChangeHandler = async (job) => {
  const modes = modesToWrite(job);
  const [key] = job.keys;
  const first = key && findMode(modes, key);
  // The pair is gone again, and its keys may have been something else before.
  if (!first || !partnerOf(first)) return settleKeys(job);
  return (await settleActions(job, first, first)) && writeMode(job, first);
};
