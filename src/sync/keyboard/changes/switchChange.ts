import { findMode, withModes } from '../switchModes';
import type { KeyChangeHandler, KeyWork } from './keyWork';
import { modesToWrite, writeBoundActions, writeMode } from './switchWrites';

/** "磁轴修改": travels, switch types or advanced bindings of one key or several. */
export const switchChange: KeyChangeHandler = async (work) => {
  const modes = modesToWrite(work);
  const changed = work.keys.map((key) => findMode(modes, key)).filter((mode) => mode !== undefined);
  for (const mode of changed) if (!(await writeBoundActions(work, mode))) return false;
  const [only, ...more] = changed;
  if (only && more.length === 0) return writeMode(work, only);
  return !only || writeModes(work, changed);
};

/** Whole tables go out faster than several keys one by one. */
export async function writeModes(work: KeyWork, changed: Parameters<typeof withModes>[1]): Promise<boolean> {
  const { dev, held, profile } = work;
  const modes = withModes(held.modes(profile) ?? [], changed);
  if (!(await dev.setMultiMagnetismInfo(modes))) return false;
  held.noteModes(profile, modes);
  return true;
}
