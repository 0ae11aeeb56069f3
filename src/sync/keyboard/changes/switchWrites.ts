import { deepClone } from '#base/equality';
import { isSameAction, type KeyIdentity, ownAction } from '#keys/keyConfigs';
import { isAdvanced, type MagnetismMode, snapMode } from '#keys/magnetism';
import { findConfig } from '#store/keyData/layers';
import { hasSwitchSettings } from '../../keyLayers';
import { findMode, isBoundTo, partnerOf, wantedModes, withModes } from '../switchModes';
import {
  clearedActions,
  isOwnAction,
  type KeyWriteJob,
  releasePartner,
  shownLayer,
  writeActions,
} from './keyWriteJob';

/**
 * Returns a copy of the record's switch settings, because the user may change them during the write. Those of keyboards
 * with ordinary switches are meaningless, so they are left out.
 */
export const modesToWrite = ({ record }: KeyWriteJob): MagnetismMode[] =>
  hasSwitchSettings(record) ? deepClone(wantedModes(record)) : [];

/** Whether the keyboard already has the actions of this advanced key. */
const holdsActions = ({ cache, profile }: KeyWriteJob, { configs = [] }: MagnetismMode): boolean =>
  configs.every((config, sonProfile) => {
    const action = cache.action(profile, sonProfile, config);
    return action ? isSameAction(action, config) : isOwnAction(config);
  });

/** Writes the actions of a key that isn't remapped: those of its advanced function, or its factory action. */
export async function settleActions(
  job: KeyWriteJob,
  key: Readonly<KeyIdentity>,
  mode: MagnetismMode | undefined,
): Promise<boolean> {
  const { cache, profile } = job;
  const wasAdvanced = isAdvanced(cache.modeOf(profile, key));
  if (mode?.configs) {
    return (wasAdvanced && !job.isRepeat && holdsActions(job, mode)) || writeActions(job, mode.configs);
  }
  if (wasAdvanced) return writeActions(job, clearedActions(key));
  const before = cache.action(profile, 0, key);
  // Skip remapped keys: they are written by another change.
  if (!before || findConfig(shownLayer(job)?.configs ?? [], key)) return true;
  return (await releasePartner(job, before)) && writeActions(job, [ownAction(key)]);
}

/**
 * Returns an invented previous mode that makes all settings count as changed, so that all are sent. Without a previous
 * mode, the keyboard's class would omit the rapid-trigger travels while rapid trigger is off.
 */
const unlike = ({ original, index, option, fire }: MagnetismMode): MagnetismMode => ({
  original,
  index,
  mode: 'normal',
  option,
  fire: !fire,
  firePressTravel: -1,
  fireLiftTravel: -1,
});

/** Returns the new settings of keys that lose their partner, because the other key of the pair has changed. */
function keysWithoutPartner(job: KeyWriteJob, changed: readonly MagnetismMode[]): MagnetismMode[] {
  const { cache, profile } = job;
  const partners = changed.flatMap((mode) => {
    const partner = partnerOf(cache.modeOf(profile, mode));
    return partner && !isBoundTo(mode, partner) ? [partner] : [];
  });
  if (partners.length === 0) return [];
  const modes = modesToWrite(job);
  return partners.map((key) => findMode(modes, key)).filter((mode) => mode !== undefined);
}

/** Returns the second key's settings as paired, even if the user has ended the pair: ending it needs both halves. */
const asPartner = (now: MagnetismMode, mode: MagnetismMode): MagnetismMode =>
  isBoundTo(now, mode) ? now : snapMode({ original: now.original, index: now.index }, mode, now);

/** If a changed key's partner isn't paired on the keyboard, such as after a reset, returns the partner's settings. */
function missingHalves(job: KeyWriteJob, changed: readonly MagnetismMode[]): MagnetismMode[] {
  const { cache, profile } = job;
  return modesToWrite(job).flatMap((mode) => {
    const half = changed.find((other) => isBoundTo(other, mode));
    return half && cache.modeOf(profile, mode)?.option === 'normal' ? [asPartner(mode, half)] : [];
  });
}

/** Leaves out rapid-trigger travels that weren't reported: pages show them as 0, which must not be written. */
function withoutUnreadTravels({ cache, profile }: KeyWriteJob, mode: MagnetismMode): MagnetismMode {
  const before = cache.modeOf(profile, mode);
  if (!before || before.firePressTravel !== undefined || mode.firePressTravel) return mode;
  const { firePressTravel: _press, fireLiftTravel: _lift, ...told } = mode;
  return told;
}

/** Writes the changed switch settings of a key, or all of them if `isWhole`. */
export async function writeMode(job: KeyWriteJob, mode: MagnetismMode, isWhole = false): Promise<boolean> {
  for (const one of [...keysWithoutPartner(job, [mode]), mode]) {
    if (!(await writeOneMode(job, one, isWhole || job.isRepeat))) return false;
  }
  return true;
}

async function writeOneMode(job: KeyWriteJob, wanted: MagnetismMode, isWhole: boolean): Promise<boolean> {
  const { dev, cache, profile } = job;
  const mode = withoutUnreadTravels(job, wanted);
  const before = cache.modeOf(profile, mode);
  const partner = partnerOf(mode);
  if (partner && !(isBoundTo(before, partner) && isBoundTo(cache.modeOf(profile, partner), mode))) {
    return writePair(job, mode, partner);
  }
  if (!(await dev.setMagnetismInfoSimple(mode, (!isWhole && before) || unlike(mode)))) return false;
  cache.noteMode(profile, mode);
  return true;
}

/** Writes the switch settings of several keys as whole tables, which is faster than one key after the other. */
export async function writeModes(
  job: KeyWriteJob,
  changed: readonly MagnetismMode[],
  isWhole = job.isRepeat,
): Promise<boolean> {
  const { dev, cache, profile } = job;
  const modes = withModes(cache.modes(profile) ?? [], [
    ...changed,
    ...keysWithoutPartner(job, changed),
    ...missingHalves(job, changed),
  ]).map((mode) => withoutUnreadTravels(job, mode));
  if (!(await dev.setMultiMagnetismInfo(modes, isWhole))) return false;
  cache.noteChosenTypes(profile, changed);
  cache.noteModes(profile, modes);
  return true;
}

/** Writes both keys of a pair, with their travels: the keyboard has lost the travels of former advanced keys. */
async function writePair(job: KeyWriteJob, mode: MagnetismMode, partner: KeyIdentity): Promise<boolean> {
  const { dev, cache, profile } = job;
  const now = findMode(modesToWrite(job), partner);
  const other = now && asPartner(now, mode);
  if (other && !(await settleActions(job, other, other))) return false;
  // The second key may come from a pair made elsewhere. Unpair its old partner, unless the partner is in a new pair.
  for (const left of other ? keysWithoutPartner(job, [other]) : []) {
    if (!partnerOf(left) && !(await writeOneMode(job, left, job.isRepeat))) return false;
  }
  const halves = (other ? [mode, other] : [mode]).map((half) => withoutUnreadTravels(job, half));
  if (!(await dev.setSnapKeySimple(mode, other))) return false;
  // Wait until the keyboard has stored the pair: commands sent meanwhile may get lost.
  if (!(await dev.vendorSleep())) return false;
  for (const half of halves) {
    const before = cache.modeOf(profile, half);
    const written = before && !job.isRepeat ? { ...before, option: half.option } : unlike(half);
    if (!(await dev.setMagnetismInfoSimple(half, written))) return false;
  }
  for (const half of halves) cache.noteMode(profile, half);
  return true;
}

/** Writes the actions of the changed keys, except remapped ones, and then the switch settings of all changed keys. */
export async function settleKeys(job: KeyWriteJob, isWhole = false): Promise<boolean> {
  const modes = modesToWrite(job);
  for (const key of job.keys) if (!(await settleActions(job, key, findMode(modes, key)))) return false;
  const changed = job.keys.map((key) => findMode(modes, key)).filter((mode) => mode !== undefined);
  const [only, ...more] = changed;
  if (only && more.length === 0) return writeMode(job, only, isWhole);
  return !only || writeModes(job, changed);
}
