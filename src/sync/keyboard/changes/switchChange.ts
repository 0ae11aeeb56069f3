import { findMode } from '../switchModes';
import type { KeyChangeHandler, KeyWork } from './keyWork';
import { modesToWrite, settleActions, writeMode, writeModes } from './switchWrites';

/** "磁轴修改": travels, switch types or advanced bindings of one key or several. */
export const switchChange: KeyChangeHandler = (work) => settleKeys(work, false);

/** "恢复按键": keys got their factory actions and plain switch settings back. */
export const restoreKeys: KeyChangeHandler = (work) => settleKeys(work, true);

async function settleKeys(work: KeyWork, isWhole: boolean): Promise<boolean> {
  const modes = modesToWrite(work);
  for (const key of work.keys) if (!(await settleActions(work, key, findMode(modes, key)))) return false;
  const changed = work.keys.map((key) => findMode(modes, key)).filter((mode) => mode !== undefined);
  const [only, ...more] = changed;
  if (only && more.length === 0) return writeMode(work, only, isWhole);
  return !only || writeModes(work, changed);
}
