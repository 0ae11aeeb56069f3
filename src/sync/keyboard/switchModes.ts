import type { DJ } from '#devices/dj';
import { type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import { dj按键磁轴数组类型转换MagnetismModes, type MagnetismMode, snapMode } from '#keys/magnetism';
import type { KeySwitchType } from '#store/keyData/storedKeys';
import { defaultTravel } from '#store/keyData/travel';

export const partnerOf = (mode: MagnetismMode | undefined): KeyIdentity | undefined =>
  mode?.option === 'snap' && mode.bindKeyOriginal !== undefined
    ? { original: mode.bindKeyOriginal, index: mode.bindKeyIndex ?? 0 }
    : undefined;

export const findMode = <Mode extends KeyIdentity>(
  modes: readonly Mode[],
  key: Readonly<KeyIdentity>,
): Mode | undefined => modes.find((mode) => samePhysicalKey(mode, key));

export const isBoundTo = (mode: MagnetismMode | undefined, key: Readonly<KeyIdentity>): boolean => {
  const partner = partnerOf(mode);
  return partner !== undefined && samePhysicalKey(partner, key);
};

/** Makes the keys of incomplete pairs ordinary. An interrupted write may leave only one of the two keys bound. */
export const withoutHalfPairs = (modes: readonly MagnetismMode[]): MagnetismMode[] =>
  modes.map((mode) => {
    const partner = partnerOf(mode);
    const isHalf = partner && (samePhysicalKey(partner, mode) || !isBoundTo(findMode(modes, partner), mode));
    return isHalf ? { ...mode, option: 'normal' } : mode;
  });

/** Converts the record's switch settings to the keyboard's format, in which both keys of a pair refer to each other. */
export function wantedModes(record: DJ): MagnetismMode[] {
  const { 所有按键, snapKeys } = record.磁轴;
  const { press, release } = defaultTravel(record);
  const modes = dj按键磁轴数组类型转换MagnetismModes(所有按键, snapKeys);
  for (const mode of modes.filter(({ option }) => option === 'snap')) {
    const partner = partnerOf(mode);
    if (!partner) continue;
    const at = modes.findIndex((other) => samePhysicalKey(other, partner));
    if (isBoundTo(modes[at], mode)) continue;
    const other = snapMode(partner, mode, {
      travel: press,
      liftTravel: release,
      轴体: mode.轴体,
      ...modes[at],
    });
    if (at < 0) modes.push(other);
    else modes[at] = other;
  }
  return modes;
}

/** Replaces changed modes in place: of two keys with the same name, pages show the first. Appends new modes. */
export const withModes = (
  modes: readonly MagnetismMode[],
  changed: readonly MagnetismMode[],
): MagnetismMode[] => [
  ...modes.map((mode) => findMode(changed, mode) ?? mode),
  ...changed.filter((mode) => !findMode(modes, mode) && findMode(changed, mode) === mode),
];

/** Applies the given switch types. Keyboards store them for each layer, although the switches are the same. */
export const withSwitchTypes = (
  modes: readonly MagnetismMode[],
  from: readonly KeySwitchType[],
): MagnetismMode[] =>
  modes.map((mode) => {
    const type = findMode(from, mode)?.轴体;
    return type === undefined ? { ...mode } : { ...mode, 轴体: type };
  });
