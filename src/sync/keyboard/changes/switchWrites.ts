import { deepClone } from '#base/equality';
import { isSameAction, type KeyIdentity, ownAction } from '#keys/keyConfigs';
import { isAdvanced, type MagnetismMode, snapMode } from '#keys/magnetism';
import { configOf } from '#store/keyData/layers';
import { hasSwitchSettings } from '../../keyLayers';
import { findMode, isBoundTo, partnerOf, wantedModes, withModes } from '../switchModes';
import {
  clearedActions,
  isOwnAction,
  type KeyWork,
  releasePartner,
  shownLayer,
  writeActions,
} from './keyWork';

/**
 * The settings that the record has for its keys, detached from it: the user may go on. Records of keyboards with
 * ordinary switches have some too, which mean nothing there.
 */
export const modesToWrite = ({ record }: KeyWork): MagnetismMode[] =>
  hasSwitchSettings(record) ? deepClone(wantedModes(record)) : [];

/** Whether the sub-layers have these actions already. */
const holdsActions = ({ held, profile }: KeyWork, { configs = [] }: MagnetismMode): boolean =>
  configs.every((config, sonProfile) => {
    const action = held.action(profile, sonProfile, config);
    return action ? isSameAction(action, config) : isOwnAction(config);
  });

/**
 * Writes the actions of a key that isn't remapped: those of its binding, or else its own. What it did before must not
 * go on, whether the record still tells of it or not.
 */
export async function settleActions(
  work: KeyWork,
  key: Readonly<KeyIdentity>,
  mode: MagnetismMode | undefined,
): Promise<boolean> {
  const { held, profile } = work;
  const wasAdvanced = isAdvanced(held.modeOf(profile, key));
  if (mode?.configs) {
    return (wasAdvanced && !work.isRepeat && holdsActions(work, mode)) || writeActions(work, mode.configs);
  }
  if (wasAdvanced) return writeActions(work, clearedActions(key));
  const before = held.action(profile, 0, key);
  // A remap is written by its own change.
  if (!before || configOf(shownLayer(work)?.configs ?? [], key)) return true;
  return (await releasePartner(work, before)) && writeActions(work, [ownAction(key)]);
}

/**
 * A previous mode that differs in every setting, so that all of them are sent. With no previous mode at all, the
 * keyboard's class leaves out the rapid-trigger travels while rapid trigger is off.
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

/** Keys that lose their partner by a change of the other one, as they are wanted from now on. */
function leftAlone(work: KeyWork, changed: readonly MagnetismMode[]): MagnetismMode[] {
  const { held, profile } = work;
  const partners = changed.flatMap((mode) => {
    const partner = partnerOf(held.modeOf(profile, mode));
    return partner && !isBoundTo(mode, partner) ? [partner] : [];
  });
  if (partners.length === 0) return [];
  const modes = modesToWrite(work);
  return partners.map((key) => findMode(modes, key)).filter((mode) => mode !== undefined);
}

/** The user may have parted a pair since its write began. The change that did so has to find a whole one to end. */
const asPartner = (now: MagnetismMode, mode: MagnetismMode): MagnetismMode =>
  isBoundTo(now, mode) ? now : snapMode({ original: now.original, index: now.index }, mode, now);

/** Plain keys that the changed ones are paired with on the page: a reset may have ended the pair in the keyboard. */
function missingHalves(work: KeyWork, changed: readonly MagnetismMode[]): MagnetismMode[] {
  const { held, profile } = work;
  return modesToWrite(work).flatMap((mode) => {
    const half = changed.find((other) => isBoundTo(other, mode));
    return half && held.modeOf(profile, mode)?.option === 'normal' ? [asPartner(mode, half)] : [];
  });
}

/** Rapid-trigger travels that the keyboard doesn't tell show as 0, and stay what they are until the user sets some. */
function withoutUntold({ held, profile }: KeyWork, mode: MagnetismMode): MagnetismMode {
  const before = held.modeOf(profile, mode);
  if (!before || before.firePressTravel !== undefined || mode.firePressTravel) return mode;
  const { firePressTravel: _press, fireLiftTravel: _lift, ...told } = mode;
  return told;
}

/** Writes what differs of one key's settings, or all of them. */
export async function writeMode(work: KeyWork, mode: MagnetismMode, isWhole = false): Promise<boolean> {
  for (const one of [...leftAlone(work, [mode]), mode]) {
    if (!(await writeOneMode(work, one, isWhole || work.isRepeat))) return false;
  }
  return true;
}

async function writeOneMode(work: KeyWork, wanted: MagnetismMode, isWhole: boolean): Promise<boolean> {
  const { dev, held, profile } = work;
  const mode = withoutUntold(work, wanted);
  const before = held.modeOf(profile, mode);
  const partner = partnerOf(mode);
  if (partner && !(isBoundTo(before, partner) && isBoundTo(held.modeOf(profile, partner), mode))) {
    return writePair(work, mode, partner);
  }
  if (!(await dev.setMagnetismInfoSimple(mode, (!isWhole && before) || unlike(mode)))) return false;
  held.noteMode(profile, mode);
  return true;
}

/** Writes the settings of several keys. Whole tables go out faster than one key after the other. */
export async function writeModes(
  work: KeyWork,
  changed: readonly MagnetismMode[],
  isWhole = work.isRepeat,
): Promise<boolean> {
  const { dev, held, profile } = work;
  const modes = withModes(held.modes(profile) ?? [], [
    ...changed,
    ...leftAlone(work, changed),
    ...missingHalves(work, changed),
  ]).map((mode) => withoutUntold(work, mode));
  if (!(await dev.setMultiMagnetismInfo(modes, isWhole))) return false;
  held.noteChosenTypes(profile, changed);
  held.noteModes(profile, modes);
  return true;
}

/** Both keys of a pair. Their travels were lost if they had been advanced keys. */
async function writePair(work: KeyWork, mode: MagnetismMode, partner: KeyIdentity): Promise<boolean> {
  const { dev, held, profile } = work;
  const now = findMode(modesToWrite(work), partner);
  const other = now && asPartner(now, mode);
  if (other && !(await settleActions(work, other, other))) return false;
  // It may come from a pair of which the page knew nothing. A key that has a new partner is written by its own change.
  for (const left of other ? leftAlone(work, [other]) : []) {
    if (!partnerOf(left) && !(await writeOneMode(work, left, work.isRepeat))) return false;
  }
  const halves = (other ? [mode, other] : [mode]).map((half) => withoutUntold(work, half));
  if (!(await dev.setSnapKeySimple(mode, other))) return false;
  // What is sent while the keyboard stores the pair may be lost.
  if (!(await dev.vendorSleep())) return false;
  for (const half of halves) {
    const before = held.modeOf(profile, half);
    const written = before && !work.isRepeat ? { ...before, option: half.option } : unlike(half);
    if (!(await dev.setMagnetismInfoSimple(half, written))) return false;
  }
  for (const half of halves) held.noteMode(profile, half);
  return true;
}

/** Brings keys that aren't remapped in line with the record: their actions, then their switches. */
export async function settleKeys(work: KeyWork, isWhole = false): Promise<boolean> {
  const modes = modesToWrite(work);
  for (const key of work.keys) if (!(await settleActions(work, key, findMode(modes, key)))) return false;
  const changed = work.keys.map((key) => findMode(modes, key)).filter((mode) => mode !== undefined);
  const [only, ...more] = changed;
  if (only && more.length === 0) return writeMode(work, only, isWhole);
  return !only || writeModes(work, changed);
}
