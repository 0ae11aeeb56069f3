import { deepClone } from '#base/equality';
import { clamp } from '#base/numbers';
import { type KeyConfig, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import { htmlCodeOfKey } from '#keys/keyTable';
import {
  isAdvanced,
  type MagnetismMode,
  type MagnetKeySetting,
  type PlainTravelSetting,
  roundTravel,
  type SnapKeyPair,
  settingOf,
  type TravelSettingKind,
  withOwnActions,
} from '#keys/magnetism';
import type { SharedConfig } from './sharedConfig';

type Range = readonly [min: number, max: number];

/** What the keyboard allows, in millimetres. */
export interface SwitchLimits {
  travel: Range;
  deadZone: Range;
  rapidTrigger: Range;
  /** For a key that gets rapid trigger without being told its travels. */
  defaultRapidTrigger: number;
  /** What all of them are a multiple of. */
  step: number;
  /** For a key that becomes a plain one without being told its travels. */
  plain: PlainTravelSetting;
}

/** One byte of 10 ms steps. */
const HOLD_TIME: Range = [10, 2550];
const DEFAULT_HOLD_TIME = 200;
const DEFAULT_DEAD_ZONE = 0.3;

const within = (value: number, [min, max]: Range) => clamp(value, min, max);
const travelWithin = (value: number, range: Range, { step }: SwitchLimits) =>
  within(roundTravel(value, step), range);

type SubLayers = readonly (readonly KeyConfig[])[];

/**
 * Other editions list on the four sub-layers only what differs from the factory: an action that is left out is the
 * key's own. Fewer sub-layers, or nothing but empty ones, tell nothing of it.
 */
function allActions(subLayers: KeyConfig[][], modes: readonly MagnetismMode[]): SubLayers {
  if (subLayers.length !== 4 || subLayers.flat().length === 0) return subLayers;
  const layers = subLayers.map((configs, sonProfile) => ({ profile: 0, sonProfile, configs }));
  return withOwnActions(layers, modes).map(({ configs }) => configs);
}

/** The sub-layers that these keys have actions on; others use the first alone. */
const actionCounts: Partial<Record<MagnetismMode['option'], number>> = { dks: 4, mt: 2 };

/** Other editions have shared advanced keys without their actions, or with unknown ones. Applied, they would be dead. */
function lacksActions(mode: MagnetismMode, subLayers: SubLayers): boolean {
  const actions = subLayers.slice(0, actionCounts[mode.option] ?? 1).flat();
  return isAdvanced(mode) && !actions.some((one) => one.type !== 'forbidden' && samePhysicalKey(one, mode));
}

/** A mode within what this keyboard allows. What the configuration doesn't tell of the key stays as it was. */
function allowedMode(
  mode: MagnetismMode,
  subLayers: SubLayers,
  before: TravelSettingKind,
  limits: SwitchLimits,
): MagnetismMode {
  const plain = before.type === '行程设置' ? before : limits.plain;
  const deadZone = (value = DEFAULT_DEAD_ZONE) => travelWithin(value, limits.deadZone, limits);
  const deadZoneTravel = deadZone(mode.deadZoneTravel);
  // A key of another keyboard may go deeper. Inside the dead zone nothing would trigger.
  const [shortest, longest] = limits.travel;
  const reach: Range = [shortest, roundTravel(longest - deadZoneTravel, limits.step)];
  const hasAction = (subLayer: number) =>
    subLayers[subLayer]?.some((config) => samePhysicalKey(config, mode));
  return {
    ...mode,
    travel: travelWithin(mode.travel ?? plain.行程按下, reach, limits),
    liftTravel: travelWithin(mode.liftTravel ?? plain.行程抬起, reach, limits),
    deadZoneTravel,
    topDeadZoneTravel: deadZone(mode.topDeadZoneTravel ?? plain.顶部死区),
    dynamicTravel: travelWithin(mode.dynamicTravel ?? plain.行程按下, limits.travel, limits),
    triggerModes: mode.triggerModes?.map((stages, row) => (hasAction(row) ? stages : 0)),
    mt_time: within(mode.mt_time || DEFAULT_HOLD_TIME, HOLD_TIME),
  };
}

const nameOf = ({ original, index }: KeyIdentity) => htmlCodeOfKey(original, index);

/** Pairs of two plain keys of this keyboard. A key belongs to one pair, which may be named from both sides. */
function snapPairs(modes: readonly MagnetismMode[], settings: readonly MagnetKeySetting[]): SnapKeyPair[] {
  const isPlain = (key: string) =>
    settings.some(({ 按键, 行程设置 }) => 按键 === key && 行程设置.type === '行程设置');
  const partners = new Map<string, string>();
  const isFreeFor = (key: string, partner: string) =>
    isPlain(key) && (partners.get(key) ?? partner) === partner;
  return modes.flatMap((mode) => {
    if (mode.option !== 'snap' || mode.bindKeyOriginal === undefined) return [];
    const key1 = nameOf(mode);
    const key2 = htmlCodeOfKey(mode.bindKeyOriginal, mode.bindKeyIndex ?? 0);
    if (!key1 || !key2 || key1 === key2 || !isFreeFor(key1, key2) || !isFreeFor(key2, key1)) return [];
    partners.set(key1, key2).set(key2, key1);
    return [{ key1, key2 }];
  });
}

/**
 * What a base layer holds once the configuration is applied to a keyboard with these settings. Keys that it doesn't
 * mention keep theirs, and every key keeps its switch type: that is the switch in this keyboard.
 */
export function appliedLayer(
  config: SharedConfig,
  current: readonly MagnetKeySetting[],
  limits: SwitchLimits,
) {
  const { value = [], magnetismModes: modes = [], configValuesForAllSonProfiles = [] } = config;
  const subLayers = allActions(configValuesForAllSonProfiles, modes);
  // Macros get their slots on the ordinary layer only, so an advanced key can't play one.
  const playable = subLayers.map((configs) => configs.filter(({ type }) => type !== 'ConfigMacro'));
  // Reversed, because of two keys with one name the first is shown.
  const modeByKey = new Map(modes.toReversed().map((mode) => [nameOf(mode), mode]));
  // 0 is what keys hold that never had rapid trigger.
  const rapid = (travel = 0) => travel && travelWithin(travel, limits.rapidTrigger, limits);
  const settings = current.map((setting): MagnetKeySetting => {
    const mode = modeByKey.get(setting.按键);
    if (!mode || lacksActions(mode, subLayers)) return setting;
    const unset = mode.fire ? limits.defaultRapidTrigger : 0;
    return {
      ...setting,
      行程设置: deepClone(settingOf(allowedMode(mode, playable, setting.行程设置, limits), playable)),
      RT: mode.fire ?? false,
      rt按下: rapid(mode.firePressTravel || unset),
      rt抬起: rapid(mode.fireLiftTravel || unset),
    };
  });
  // `value` includes the first action of every advanced key, which the record keeps with the binding alone. A keyboard
  // without such keys leaves them as they are: what is meant for holding a key mustn't take the place of its tap.
  const bound = new Set<string | undefined>([
    ...[...modeByKey].flatMap(([key, mode]) => (isAdvanced(mode) ? (key ?? []) : [])),
    ...settings.filter(({ 行程设置 }) => 行程设置.type !== '行程设置').map(({ 按键 }) => 按键),
  ]);
  return {
    configs: value.filter((key) => !bound.has(nameOf(key))),
    settings,
    snapKeys: snapPairs(modes, settings),
  };
}
