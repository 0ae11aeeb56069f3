import { findMode, partnerOf } from '../switchModes';
import type { KeyChangeHandler } from './keyWork';
import { modesToWrite, settleActions, settleKeys, writeMode } from './switchWrites';

/** "snap": two keys of a magnetic keyboard became a pair. */
export const snapPair: KeyChangeHandler = async (work) => {
  const modes = modesToWrite(work);
  const [key] = work.keys;
  const first = key && findMode(modes, key);
  // The pair is gone again, and its keys may have been something else before.
  if (!first || !partnerOf(first)) return settleKeys(work);
  return (await settleActions(work, first, first)) && writeMode(work, first);
};
