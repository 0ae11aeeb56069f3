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

/** Limits and defaults of a keyboard, in millimetres. */
export interface SwitchLimits {
  travel: Range;
  deadZone: Range;
  rapidTrigger: Range;
  /** Travel for rapid trigger, if a configuration turns it on without setting the travels. */
  defaultRapidTrigger: number;
  /** All travels are multiples of this. */
  step: number;
  /** Travels for a key that has been an advanced key so far, if the configuration contains none. */
  plain: PlainTravelSetting;
}

/** Range of the hold time in milliseconds. Keyboards store it as one byte, in steps of 10 ms. */
const HOLD_TIME: Range = [10, 2550];
const DEFAULT_HOLD_TIME = 200;
const DEFAULT_DEAD_ZONE = 0.3;

const within = (value: number, [min, max]: Range) => clamp(value, min, max);
const travelWithin = (value: number, range: Range, { step }: SwitchLimits) =>
  within(roundTravel(value, step), range);

type SubLayers = readonly (readonly KeyConfig[])[];

/**
 * Adds the missing actions of advanced keys. Other editions leave out an action on a sub-layer if it's the key's own.
 * But if there are fewer than four sub-layers, or if all are empty, the missing actions are unknown.
 */
function allActions(subLayers: KeyConfig[][], modes: readonly MagnetismMode[]): SubLayers {
  if (subLayers.length !== 4 || subLayers.flat().length === 0) return subLayers;
  const layers = subLayers.map((configs, sonProfile) => ({ profile: 0, sonProfile, configs }));
  return withOwnActions(layers, modes).map(({ configs }) => configs);
}

/** Number of sub-layers on which keys with these options have actions. Other keys only use the first one. */
const actionCounts: Partial<Record<MagnetismMode['option'], number>> = { dks: 4, mt: 2 };

/** Whether an advanced key has no usable action. Other editions have shared such keys, which would do nothing. */
function lacksActions(mode: MagnetismMode, subLayers: SubLayers): boolean {
  const actions = subLayers.slice(0, actionCounts[mode.option] ?? 1).flat();
  return isAdvanced(mode) && !actions.some((one) => one.type !== 'forbidden' && samePhysicalKey(one, mode));
}

/**
 * Adapts a key's setting to this keyboard's limits. Missing travels keep the key's current values, or get the defaults
 * if it was an advanced key. A missing bottom dead zone always gets the default.
 */
function allowedMode(
  mode: MagnetismMode,
  subLayers: SubLayers,
  before: TravelSettingKind,
  limits: SwitchLimits,
): MagnetismMode {
  const plain = before.type === '行程设置' ? before : limits.plain;
  const deadZone = (value = DEFAULT_DEAD_ZONE) => travelWithin(value, limits.deadZone, limits);
  const deadZoneTravel = deadZone(mode.deadZoneTravel);
  // Keys of another keyboard may have more travel. Stay out of the dead zone, where nothing would trigger.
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

/** Returns the snap pairs of ordinary keys. A key has one partner, but a pair may appear twice, once for each key. */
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
 * Returns what a base layer contains after a configuration is applied. Magnetic-switch settings that are missing in the
 * configuration don't change, nor do switch types: these depend on the switches in the keyboard.
 */
export function appliedLayer(
  config: SharedConfig,
  current: readonly MagnetKeySetting[],
  limits: SwitchLimits,
) {
  const { value = [], magnetismModes: modes = [], configValuesForAllSonProfiles = [] } = config;
  const subLayers = allActions(configValuesForAllSonProfiles, modes);
  // Macros only get slots when they are bound to ordinary keys, so advanced keys can't play them.
  const playable = subLayers.map((configs) => configs.filter(({ type }) => type !== 'ConfigMacro'));
  // Reversed, so that the first of two keys with the same name is used.
  const modeByKey = new Map(modes.toReversed().map((mode) => [nameOf(mode), mode]));
  // Keep 0, the value of keys that have never had rapid trigger.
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
  // Leave out advanced keys: their first action in `value` is already part of their setting. Do this on keyboards
  // without advanced keys, too: otherwise, the action for holding a key would replace the key's normal one.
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
