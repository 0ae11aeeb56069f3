import { findMode, partnerOf } from '../switchModes';
import type { KeyChangeHandler } from './keyWork';
import { modesToWrite, writeBoundActions, writeMode } from './switchWrites';

/** "snap": two keys of a magnetic keyboard became a pair. */
export const snapPair: KeyChangeHandler = async (work) => {
  const modes = modesToWrite(work);
  const [key] = work.keys;
  const first = key && findMode(modes, key);
  const partner = partnerOf(first);
  const second = partner && findMode(modes, partner);
  // The pair is gone again: what became of its keys has changes of its own.
  if (!first || !second) return true;
  for (const mode of [first, second]) if (!(await writeBoundActions(work, mode))) return false;
  return writeMode(work, first);
};
