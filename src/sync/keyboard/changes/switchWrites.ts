import { deepClone } from '../../../keys/equality';
import { type KeyIdentity, samePhysicalKey } from '../../../keys/keyConfigs';
import type { MagnetismMode } from '../../../keys/magnetism';
import { hasSwitchSettings } from '../keyReads';
import { findMode, isAdvanced, partnerOf, wantedModes } from '../switchModes';
import { clearedActions, isOwnAction, isSameAction, type KeyWork, writeActions } from './keyWork';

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

/** An advanced key brings its actions along; one that is plain again must not go on with the old ones. */
export async function writeBoundActions(work: KeyWork, mode: MagnetismMode): Promise<boolean> {
  const wasAdvanced = isAdvanced(work.held.modeOf(work.profile, mode));
  if (mode.configs) {
    return (wasAdvanced && holdsActions(work, mode)) || writeActions(work, mode.configs);
  }
  return !wasAdvanced || writeActions(work, clearedActions(mode));
}

/** Differs from the mode in every setting. Without one to compare with, a key's unused travels would stay unsent. */
const unlike = ({ original, index, option, fire }: MagnetismMode): MagnetismMode => ({
  original,
  index,
  mode: 'normal',
  option,
  fire: !fire,
  firePressTravel: -1,
  fireLiftTravel: -1,
});

const isBoundTo = (mode: MagnetismMode | undefined, key: KeyIdentity): boolean => {
  const partner = partnerOf(mode);
  return partner !== undefined && samePhysicalKey(partner, key);
};

/** Writes what differs of one key's settings, or all of them. */
export async function writeMode(work: KeyWork, mode: MagnetismMode, isWhole = false): Promise<boolean> {
  const { dev, held, profile } = work;
  const before = held.modeOf(profile, mode);
  const partner = partnerOf(mode);
  if (partner && !(isBoundTo(before, partner) && isBoundTo(held.modeOf(profile, partner), mode))) {
    return writePair(work, mode, partner);
  }
  if (!(await dev.setMagnetismInfoSimple(mode, (!isWhole && before) || unlike(mode)))) return false;
  held.noteMode(profile, mode);
  return true;
}

/** Both keys of a pair. Their travels were lost if they had been advanced keys. */
async function writePair(work: KeyWork, mode: MagnetismMode, partner: KeyIdentity): Promise<boolean> {
  const { dev, held, profile } = work;
  const other = findMode(modesToWrite(work), partner);
  const halves = other ? [mode, other] : [mode];
  if (!(await dev.setSnapKeySimple(mode, other))) return false;
  for (const half of halves) {
    const before = held.modeOf(profile, half);
    const written = before ? { ...before, option: half.option, fire: half.fire } : unlike(half);
    if (!(await dev.setMagnetismInfoSimple(half, written))) return false;
  }
  for (const half of halves) held.noteMode(profile, half);
  return true;
}
