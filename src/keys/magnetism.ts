import { deepClone } from '#base/equality';
import type { PackedKeyCode } from './actionCodes';
import {
  type KeyConfig,
  type KeyConfigLayer,
  type KeyIdentity,
  noAction,
  ownAction,
  samePhysicalKey,
} from './keyConfigs';
import { getKeyIndex, htmlCodeMapHIDCode, htmlCodeOfKey } from './keyTable';

export type MagnetismOption = 'normal' | 'dks' | 'mt' | 'tgl_hold' | 'tgl_dots' | 'snap';

/** One key's switch settings for the protocol classes; pages use `MagnetKeySetting`. Travels are in millimetres. */
export interface MagnetismMode extends KeyIdentity {
  mode: 'normal';
  option: MagnetismOption;
  fire?: boolean;
  firePressTravel?: number;
  fireLiftTravel?: number;
  travel?: number;
  liftTravel?: number;
  deadZoneTravel?: number;
  topDeadZoneTravel?: number;
  /** Travel at which a dynamic keystroke (DKS) starts. */
  dynamicTravel?: number;
  /** DKS: one byte for each of the four actions, with two bits for each of its stages. */
  triggerModes?: number[];
  /** Mod-tap (MT): how long a press has to last to count as held, in milliseconds. */
  mt_time?: number;
  bindKeyOriginal?: PackedKeyCode;
  bindKeyIndex?: number;
  轴体?: string;
  /** The actions of an advanced key, from sub-layer 0 on. Only set for writing to the keyboard. */
  configs?: KeyConfig[];
}

/** An ordinary key: bottom and top dead zone, and the travels at which it is pressed and released. */
export interface PlainTravelSetting {
  type: '行程设置';
  死区: number;
  顶部死区: number;
  行程按下: number;
  行程抬起: number;
}

interface DksRow {
  改键: KeyConfig;
  /** For each of the four points of a stroke: 0 nothing, 1 tap, 2 hold until the next point, 3 hold beyond it. */
  动态行程: number[];
}

/** Dynamic keystroke: up to four actions along one stroke. */
export interface DksSetting {
  type: 'DKS';
  触发点行程: number;
  修改按键: DksRow[];
}

/** Mod-tap: one action when the key is held, another when it is tapped. */
interface MtSetting {
  type: 'MT';
  按住_改键: KeyConfig;
  单击_改键: KeyConfig;
  按键时间: number;
}

/** Toggle: the action stays held, or repeats, until the next press. */
interface TglSetting {
  type: 'TGL';
  类型: '长按' | '连点';
  改键: KeyConfig;
}

export type TravelSettingKind = PlainTravelSetting | DksSetting | MtSetting | TglSetting;

/** One key's magnetic-switch settings as pages edit them. */
export interface MagnetKeySetting {
  /** `htmlCode` of the key table. */
  按键: string;
  轴体: string;
  行程设置: TravelSettingKind;
  RT: boolean;
  rt按下: number;
  rt抬起: number;
}

/** Two opposing keys, by their `htmlCode` in the key table. */
export interface SnapKeyPair {
  key1: string;
  key2: string;
}

const DEFAULT_SWITCH = '高特';
const STAGES = 4;

const plainSetting = (mode: MagnetismMode): PlainTravelSetting => ({
  type: '行程设置',
  死区: mode.deadZoneTravel ?? 0.3,
  顶部死区: mode.topDeadZoneTravel ?? 0,
  行程按下: mode.travel ?? 0,
  行程抬起: mode.liftTravel ?? 0,
});

const unpackStages = (byte: number | null | undefined): number[] => {
  const flags = byte == null || byte > 255 ? 0 : byte;
  return [flags & 3, (flags >> 2) & 3, (flags >> 4) & 3, (flags >> 6) & 3];
};

const packStages = (stages: readonly number[] | undefined): number => {
  if (stages?.length !== STAGES) return 0;
  return stages.reduce((byte, stage, at) => byte | (stage << (at * 2)), 0);
};

const advancedOptions: readonly MagnetismOption[] = ['dks', 'mt', 'tgl_hold', 'tgl_dots'];

/** Whether the key's actions belong to its magnetic-switch setting. */
export const isAdvanced = (mode: MagnetismMode | undefined): boolean =>
  mode !== undefined && advancedOptions.includes(mode.option);

/**
 * Adds the missing actions of advanced keys to a keyboard's sub-layers. Sub-layers only list actions that differ from
 * the factory's, and `settingOf` would read a missing one as disabled.
 */
export function withOwnActions(
  subLayers: readonly KeyConfigLayer[],
  modes: readonly MagnetismMode[],
): KeyConfigLayer[] {
  const advanced = modes.filter(isAdvanced);
  return subLayers.map(({ configs, ...layer }) => {
    const unlisted = advanced.filter((key) => !configs.some((config) => samePhysicalKey(config, key)));
    return { ...layer, configs: [...configs, ...unlisted.map(ownAction)] };
  });
}

/** Converts a key's setting for pages. The actions of an advanced key are taken from `subLayers`. */
export const settingOf = (
  mode: MagnetismMode,
  subLayers: readonly (readonly KeyConfig[])[],
): TravelSettingKind => {
  const actionOn = (subLayer: number) =>
    subLayers[subLayer]?.find((config) => samePhysicalKey(config, mode)) ?? noAction(mode);
  switch (mode.option) {
    case 'normal':
    case 'snap':
      return plainSetting(mode);
    case 'dks':
      return {
        type: 'DKS',
        触发点行程: mode.dynamicTravel ?? 0,
        修改按键: [0, 1, 2, 3].map((row) => ({
          改键: actionOn(row),
          动态行程: unpackStages(mode.triggerModes?.[row]),
        })),
      };
    case 'mt':
      return { type: 'MT', 按住_改键: actionOn(0), 单击_改键: actionOn(1), 按键时间: mode.mt_time ?? 0 };
    case 'tgl_hold':
      return { type: 'TGL', 类型: '长按', 改键: actionOn(0) };
    case 'tgl_dots':
      return { type: 'TGL', 类型: '连点', 改键: actionOn(0) };
  }
};

/** Converts the keyboard's settings for pages. The result contains objects of `layers`: copy it before storing it. */
export const 固件读取磁轴ListToDJ磁轴List = (
  profile: number,
  layers: readonly KeyConfigLayer[],
  modes: readonly MagnetismMode[],
): { dj_按键磁轴设置数组: MagnetKeySetting[]; dj_SnapKey数组: SnapKeyPair[] } => {
  const settings: MagnetKeySetting[] = [];
  const pairs: SnapKeyPair[] = [];
  const subLayers = layers
    .filter((layer) => layer.profile === profile)
    .sort((a, b) => a.sonProfile - b.sonProfile);
  const isComplete =
    subLayers.length === 4 && subLayers.some(({ sonProfile }) => [0, 1, 2, 3].includes(sonProfile));
  const actions = subLayers.map(({ configs }) => configs);

  for (const mode of isComplete ? modes : []) {
    const name = mode.mode === 'normal' ? htmlCodeOfKey(mode.original, mode.index) : undefined;
    if (!name) continue;
    if (mode.option === 'snap') {
      const partner = htmlCodeOfKey(mode.bindKeyOriginal ?? 0, mode.bindKeyIndex ?? 0);
      if (!partner) continue;
      pairs.push({ key1: name, key2: partner });
    }
    settings.push({
      按键: name,
      轴体: mode.轴体 ?? DEFAULT_SWITCH,
      行程设置: settingOf(mode, actions),
      RT: mode.fire ?? false,
      rt按下: mode.firePressTravel ?? 0,
      rt抬起: mode.fireLiftTravel ?? 0,
    });
  }
  return { dj_按键磁轴设置数组: settings, dj_SnapKey数组: pairs };
};

/** Removes the advanced keys from the base sub-layer's changes: otherwise pages would also show them as remapped. */
export const 固件读取改键ToDJ改键 = (
  configs: readonly KeyConfig[],
  modes: readonly MagnetismMode[],
): KeyConfig[] => {
  const remaining = deepClone([...configs]);
  for (const mode of modes.filter(isAdvanced)) {
    const at = remaining.findIndex((config) => samePhysicalKey(config, mode));
    if (at >= 0) remaining.splice(at, 1);
  }
  return remaining;
};

const writeSetting = (
  key: KeyIdentity,
  setting: TravelSettingKind,
): Partial<MagnetismMode> & { option: MagnetismOption } => {
  switch (setting.type) {
    case '行程设置':
      return {
        option: 'normal',
        travel: setting.行程按下,
        liftTravel: setting.行程抬起,
        topDeadZoneTravel: setting.顶部死区,
        deadZoneTravel: setting.死区,
      };
    case 'DKS': {
      // Shared configurations may have fewer than four rows.
      const rows = [0, 1, 2, 3].map((row) => setting.修改按键[row]);
      return {
        option: 'dks',
        dynamicTravel: setting.触发点行程,
        triggerModes: rows.map((row) => packStages(row?.动态行程)),
        configs: rows.map((row) => row?.改键 ?? noAction(key)),
      };
    }
    case 'MT':
      return { option: 'mt', mt_time: setting.按键时间, configs: [setting.按住_改键, setting.单击_改键] };
    case 'TGL':
      return { option: setting.类型 === '长按' ? 'tgl_hold' : 'tgl_dots', configs: [setting.改键] };
  }
};

const keyOfName = (name: string): KeyIdentity | undefined => {
  const original = htmlCodeMapHIDCode(name);
  return original === undefined ? undefined : { original, index: getKeyIndex(name) };
};

/** Returns the settings of a key that is paired with `partner`. Travels and switch type are taken from `before`. */
export const snapMode = (
  key: KeyIdentity,
  partner: KeyIdentity,
  before: Partial<MagnetismMode> | undefined,
): MagnetismMode => ({
  ...key,
  mode: 'normal',
  option: 'snap',
  bindKeyOriginal: partner.original,
  bindKeyIndex: partner.index,
  travel: before?.travel ?? 2,
  liftTravel: before?.liftTravel ?? 2.8,
  topDeadZoneTravel: before?.topDeadZoneTravel ?? 0,
  deadZoneTravel: before?.deadZoneTravel ?? 0.3,
  轴体: before?.轴体 ?? DEFAULT_SWITCH,
  fire: before?.fire ?? false,
  firePressTravel: before?.firePressTravel ?? 0,
  fireLiftTravel: before?.fireLiftTravel ?? 0,
});

/** Converts the settings of pages for the keyboard. Of each pair, only `key1` is marked as paired ("snap"). */
export const dj按键磁轴数组类型转换MagnetismModes = (
  settings: readonly MagnetKeySetting[],
  pairs: readonly SnapKeyPair[],
): MagnetismMode[] => {
  const modes = settings.flatMap((setting): MagnetismMode[] => {
    const key = keyOfName(setting.按键);
    if (!key) return [];
    return [
      {
        ...key,
        mode: 'normal',
        轴体: setting.轴体,
        fire: setting.RT,
        firePressTravel: setting.rt按下,
        fireLiftTravel: setting.rt抬起,
        ...writeSetting(key, setting.行程设置),
      },
    ];
  });
  for (const { key1, key2 } of pairs) {
    const key = keyOfName(key1);
    const partner = keyOfName(key2);
    if (!key || !partner) continue;
    const at = modes.findIndex((mode) => samePhysicalKey(mode, key));
    const mode = snapMode(key, partner, modes[at]);
    if (at < 0) modes.push(mode);
    else modes[at] = mode;
  }
  return modes;
};

/** Rounds a travel to the keyboard's precision; both are in millimetres. */
export const roundTravel = (value: number, step: number): number =>
  Number((Math.round(value / step) * step).toFixed(3));
