import type { DJ } from '#devices/dj';
import type { FnSystem, PendingKeyChange } from '#devices/types';
import { type KeyConfig, type KeyConfigLayer, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';
import type { AppStore } from '#store';
import { keyIdentity } from '#store/keyData/identity';
import { findConfig, removeConfig, upsertConfig } from '#store/keyData/layers';
import {
  emptyStoredKeyInfo,
  type KeySwitchType,
  mergeStoredKeyInfo,
  readStoredKeyInfo,
  removeStoredKeyInfo,
  type StoredKeyInfo,
  type StoredModes,
  writeStoredKeyInfo,
} from '#store/keyData/storedKeys';
import type { FnLayerName } from './keyLayers';
import { isFnChange } from './pendingEdits';

const isSameModel = (a: DJ, b: DJ) => a.deviceType.id === b.deviceType.id;

const othersOfModel = (store: AppStore, record: DJ): DJ[] =>
  store.getCurrentDeviceList().filter((other) => other !== record && isSameModel(other, record));

/** No other device of the model is there, so what is stored for the model is about this one. */
export const isOnlyOfModel = (store: AppStore, record: DJ): boolean =>
  othersOfModel(store, record).length === 0;

/**
 * The others of the model sleep, if there are any: they may be other connections of this very device. Of two that are
 * awake each is a device of its own.
 */
export const isOnlyAwakeOfModel = (store: AppStore, record: DJ): boolean =>
  othersOfModel(store, record).every(({ isSleep }) => isSleep);

/** Pages read the stored data of the model as the current device's. */
export const ownsStoredKeys = (store: AppStore, record: DJ): boolean => {
  const current = store.getCurrentDevice();
  return current === record || !isSameModel(current, record);
};

/** Forgets the stored keys and recoil tables, so that the device is read again. */
export function forgetStoredKeys(store: AppStore, record: DJ): void {
  if (ownsStoredKeys(store, record)) removeStoredKeyInfo(record.deviceType.id ?? 0);
}

const isToBeRead = ({ 恢复默认状态事件, 读取设备状态事件 }: DJ): boolean =>
  恢复默认状态事件 === 'start_开始调用' || 读取设备状态事件 === 'start_开始调用';

const withoutLayer = ({ configs, 磁轴, fnConfigs }: StoredKeyInfo, profile: number): StoredKeyInfo => ({
  configs: configs.filter((layer) => layer.profile !== profile),
  磁轴: 磁轴.filter((entry) => entry.profile !== profile),
  fnConfigs,
});

const withoutFnLayer = (info: StoredKeyInfo, { profile, fnSys }: FnLayerName): StoredKeyInfo => ({
  ...info,
  fnConfigs: info.fnConfigs.filter((layer) => layer.profile !== profile || layer.fnSys !== fnSys),
});

/** The switch types of all keys that the change leaves alone. */
function typesBeside({ types = [] }: StoredKeyInfo, { type, keys }: PendingKeyChange): KeySwitchType[] {
  if (type === '配置修改') return [];
  const changed = keys.map((key) => keyIdentity(String(key)));
  return types.filter((one) => !changed.some((key) => key && samePhysicalKey(key, one)));
}

const withoutLayerOf = (info: StoredKeyInfo, change: PendingKeyChange): StoredKeyInfo =>
  isFnChange(change)
    ? withoutFnLayer(info, { profile: change.Fn按键层, fnSys: change.Fn系统 })
    : { ...withoutLayer(info, change.按键层), types: typesBeside(info, change) };

export type FnLayer = KeyConfigLayer & FnLayerName;

/** A layer, or the switch settings of one. */
type Part = KeyConfigLayer | StoredModes;

const partsIn = ({ configs, 磁轴, fnConfigs }: StoredKeyInfo): Part[] => [...configs, ...磁轴, ...fnConfigs];

/**
 * Caches what one device holds: what was read from it, and every write that it confirmed. It is kept in local storage,
 * one copy for each model, because reading a keyboard takes seconds. What is stale may have been changed elsewhere: it
 * may be shown, but nothing is written on its word.
 */
export class KeyCache {
  #info = emptyStoredKeyInfo();
  #isSaved = true;
  /** A part without an entry may be about another device, and isn't shown before it is read. */
  #freshness = new WeakMap<object, 'fresh' | 'stale'>();
  /** What was stored when this cache was invalidated. It stays stored where nothing newer is known. */
  #copy: StoredKeyInfo | undefined;

  constructor(
    private readonly record: DJ,
    private readonly store: AppStore,
  ) {}

  get #id(): number {
    return this.record.deviceType.id ?? 0;
  }

  /** An arrival: the copy may be shown. Two equal keyboards share it, and then it says nothing about either. */
  load(): void {
    this.#info = isOnlyOfModel(this.store, this.record) ? readStoredKeyInfo(this.#id) : emptyStoredKeyInfo();
    for (const part of partsIn(this.#info)) this.#freshness.set(part, 'stale');
    this.#copy = undefined;
    this.#isSaved = true;
  }

  /**
   * Another record of the model was in use since this one. What it stored is newer than what was known here, but may be
   * about another device, so it isn't shown: it only stands in for what can't be read.
   */
  invalidate(): void {
    this.#copy = readStoredKeyInfo(this.#id);
    if (isOnlyAwakeOfModel(this.store, this.record)) this.#info = this.#copy;
    this.#freshness = new WeakMap();
    this.#isSaved = true;
  }

  /** The device may have been changed elsewhere: what is known may be shown, but a write mustn't build on it. */
  markStale(): void {
    for (const part of partsIn(this.#info)) {
      if (this.mayShow(part)) this.#freshness.set(part, 'stale');
    }
  }

  /** A write may build on this layer, or these switch settings. */
  isFresh(part: object | undefined): boolean {
    return part !== undefined && this.#freshness.get(part) === 'fresh';
  }

  mayShow(part: object | undefined): boolean {
    return part !== undefined && this.#freshness.has(part);
  }

  /**
   * Layers that are being changed are left out: should the keyboard or the application go now, nobody could tell what
   * they hold, and they have to be read again.
   */
  save(changes: readonly PendingKeyChange[] = [], isForced = false): void {
    // The changes of a device that has left are gone from its record, though they may be half written.
    if (!this.record.isOnline) return;
    if ((this.#isSaved && !isForced && changes.length === 0) || !ownsStoredKeys(this.store, this.record))
      return;
    // A write that was under way when the device reported a reset must not bring the old copy back.
    if (isToBeRead(this.record)) {
      this.#isSaved = false;
      removeStoredKeyInfo(this.#id);
      return;
    }
    this.#isSaved = changes.length === 0;
    writeStoredKeyInfo(this.#id, changes.reduce(withoutLayerOf, this.#toStore));
  }

  /** Parts that weren't read since `invalidate` may be out of date, and those that were stored about another device. */
  get #toStore(): StoredKeyInfo {
    if (!this.#copy) return this.#info;
    const isRead = (part: Part) => this.mayShow(part);
    const { configs, 磁轴, fnConfigs, types } = this.#info;
    return mergeStoredKeyInfo(
      isOnlyAwakeOfModel(this.store, this.record) ? this.#copy : emptyStoredKeyInfo(),
      {
        configs: configs.filter(isRead),
        磁轴: 磁轴.filter(isRead),
        fnConfigs: fnConfigs.filter(isRead),
        types,
      },
    );
  }

  layers(profile: number): KeyConfigLayer[] {
    return this.#info.configs
      .filter((layer) => layer.profile === profile)
      .sort((a, b) => a.sonProfile - b.sonProfile);
  }

  layer(profile: number, sonProfile: number): KeyConfigLayer | undefined {
    return this.#info.configs.find((one) => one.profile === profile && one.sonProfile === sonProfile);
  }

  switches(profile: number): StoredModes | undefined {
    return this.#info.磁轴.find((entry) => entry.profile === profile);
  }

  modes(profile: number): readonly MagnetismMode[] | undefined {
    return this.switches(profile)?.modes;
  }

  modeOf(profile: number, key: Readonly<KeyIdentity>): MagnetismMode | undefined {
    return this.modes(profile)?.find((mode) => samePhysicalKey(mode, key));
  }

  get toldTypes(): readonly KeySwitchType[] {
    return this.#info.types ?? [];
  }

  noteTypes(modes: readonly KeySwitchType[]): void {
    const types = modes.map(({ original, index, 轴体 }) => ({ original, index, 轴体 }));
    this.#info = mergeStoredKeyInfo(this.#info, { types });
  }

  /** To be called before the layer holds them: a type that it had already is written with every travel, not chosen. */
  noteChosenTypes(profile: number, written: readonly MagnetismMode[]): void {
    const isChosen = (mode: MagnetismMode) =>
      mode.轴体 !== this.modeOf(profile, mode)?.轴体 ||
      this.toldTypes.some((told) => samePhysicalKey(told, mode));
    this.noteTypes(written.filter(isChosen));
  }

  fnLayer(profile: number, fnSys: FnSystem): FnLayer | undefined {
    const isNamed = (one: KeyConfigLayer): one is FnLayer => one.profile === profile && one.fnSys === fnSys;
    return this.#info.fnConfigs.find(isNamed);
  }

  /** Layers whose macros take up slots, all but the given one. */
  otherLayers(layer?: KeyConfigLayer): KeyConfigLayer[] {
    return [...this.#info.configs, ...this.#info.fnConfigs].filter((one) => one !== layer);
  }

  action(profile: number, sonProfile: number, key: Readonly<KeyIdentity>): KeyConfig | undefined {
    const layer = this.layer(profile, sonProfile);
    return layer && findConfig(layer.configs, key);
  }

  /** Takes what was read, or written whole, in place of what it has. */
  add(info: Partial<StoredKeyInfo>): void {
    for (const part of Object.values(info).flat()) this.#freshness.set(part, 'fresh');
    this.#info = mergeStoredKeyInfo(this.#info, info);
    this.#isSaved = false;
  }

  /** A part of the layer has changed; the rest is as certain as it was. */
  update(layer: KeyConfigLayer, change: Partial<Pick<KeyConfigLayer, 'configs' | 'reportRate'>>): void {
    Object.assign(layer, change);
    this.#isSaved = false;
  }

  /** The change went wrong: its layer has to be read again. */
  forget(change: PendingKeyChange): void {
    this.#drop((info) => withoutLayerOf(info, change));
  }

  /** The switch settings of all layers have to be read again. */
  forgetModes(): void {
    this.#drop((info) => ({ ...info, 磁轴: [] }));
  }

  #drop(without: (info: StoredKeyInfo) => StoredKeyInfo): void {
    this.#info = without(this.#info);
    this.#copy &&= without(this.#copy);
    this.#isSaved = false;
  }

  /** The key has this action now; without one it has the action that it left the factory with. */
  noteAction(layer: KeyConfigLayer | undefined, key: Readonly<KeyIdentity>, config?: KeyConfig): void {
    if (!layer) return;
    if (config) upsertConfig(layer.configs, config);
    else removeConfig(layer, key);
    this.#isSaved = false;
  }

  noteMode(profile: number, { configs: _, ...mode }: MagnetismMode): void {
    const switches = this.switches(profile);
    if (!switches) return;
    this.noteChosenTypes(profile, [mode]);
    const isKnown = switches.modes.some((other) => samePhysicalKey(other, mode));
    switches.modes = isKnown
      ? switches.modes.map((other) => (samePhysicalKey(other, mode) ? mode : other))
      : [...switches.modes, mode];
    this.#isSaved = false;
  }

  /** All keys of the layer were written with these settings. */
  noteModes(profile: number, written: readonly MagnetismMode[]): void {
    const modes = written.map(({ configs: _, ...mode }) => mode);
    this.add({ 磁轴: [Object.assign(this.switches(profile) ?? { profile }, { modes })] });
  }
}
