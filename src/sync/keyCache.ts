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

/** Whether this is the only connected record of its model. Several would share the copy in local storage. */
export const isOnlyOfModel = (store: AppStore, record: DJ): boolean =>
  othersOfModel(store, record).length === 0;

/** Whether all other records of this model are asleep, so that they may be other connections of this device. */
export const isOnlyAwakeOfModel = (store: AppStore, record: DJ): boolean =>
  othersOfModel(store, record).every(({ isSleep }) => isSleep);

/** Returns false while another device of the model is current: pages read the stored copy as that device's. */
export const ownsStoredKeys = (store: AppStore, record: DJ): boolean => {
  const current = store.getCurrentDevice();
  return current === record || !isSameModel(current, record);
};

/** Removes a model's stored keys and recoil tables, unless another device of the model is current. */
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

/** Returns the switch types of all keys that the change doesn't affect. */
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

/** Keys of a layer, or its switch settings. */
type Part = KeyConfigLayer | StoredModes;

const partsIn = ({ configs, 磁轴, fnConfigs }: StoredKeyInfo): Part[] => [...configs, ...磁轴, ...fnConfigs];

/**
 * Caches the keys and switch settings of a device. Local storage has one copy for each model, because reading a
 * keyboard takes seconds. Stale parts are displayed, but writes don't rely on them.
 */
export class KeyCache {
  #info = emptyStoredKeyInfo();
  #isSaved = true;
  /** Parts without an entry were invalidated. They may belong to another device, so they aren't displayed. */
  #freshness = new WeakMap<object, 'fresh' | 'stale'>();
  /** The stored copy at the time of `invalidate`, so that saving doesn't remove parts that weren't read since. */
  #copy: StoredKeyInfo | undefined;

  constructor(
    private readonly record: DJ,
    private readonly store: AppStore,
  ) {}

  get #id(): number {
    return this.record.deviceType.id ?? 0;
  }

  /** Loads the stored copy, unless other devices of the model are connected: it may belong to any of them. */
  load(): void {
    this.#info = isOnlyOfModel(this.store, this.record) ? readStoredKeyInfo(this.#id) : emptyStoredKeyInfo();
    for (const part of partsIn(this.#info)) this.#freshness.set(part, 'stale');
    this.#copy = undefined;
    this.#isSaved = true;
  }

  /**
   * Call this after another record of the model was in use. The cached and stored keys may be another device's, so they
   * aren't displayed until they are read again. They still supply what can't be read, such as a mouse's macro events.
   */
  invalidate(): void {
    this.#copy = readStoredKeyInfo(this.#id);
    if (isOnlyAwakeOfModel(this.store, this.record)) this.#info = this.#copy;
    this.#freshness = new WeakMap();
    this.#isSaved = true;
  }

  /** Marks the cache as stale, because the device may have been changed elsewhere. Pages still display it. */
  markStale(): void {
    for (const part of partsIn(this.#info)) {
      if (this.mayShow(part)) this.#freshness.set(part, 'stale');
    }
  }

  /** Whether a write may rely on these keys or switch settings. */
  isFresh(part: object | undefined): boolean {
    return part !== undefined && this.#freshness.get(part) === 'fresh';
  }

  mayShow(part: object | undefined): boolean {
    return part !== undefined && this.#freshness.has(part);
  }

  /** Saves the cache, without the layers of `changes`: an interrupted write would leave them half written. */
  save(changes: readonly PendingKeyChange[] = [], isForced = false): void {
    // Don't save after a disconnect: the pending changes were removed from the record, but may be half written.
    if (!this.record.isOnline) return;
    if ((this.#isSaved && !isForced && changes.length === 0) || !ownsStoredKeys(this.store, this.record))
      return;
    // Remove the copy before a reset or a complete read: a write that is still running must not store old keys again.
    if (isToBeRead(this.record)) {
      this.#isSaved = false;
      removeStoredKeyInfo(this.#id);
      return;
    }
    this.#isSaved = changes.length === 0;
    writeStoredKeyInfo(this.#id, changes.reduce(withoutLayerOf, this.#toStore));
  }

  /** Returns what to store. After `invalidate`, unread parts come from the stored copy if it may be this device's. */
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

  get latestSwitchTypes(): readonly KeySwitchType[] {
    return this.#info.types ?? [];
  }

  noteTypes(modes: readonly KeySwitchType[]): void {
    const types = modes.map(({ original, index, 轴体 }) => ({ original, index, 轴体 }));
    this.#info = mergeStoredKeyInfo(this.#info, { types });
  }

  /** Notes newly chosen switch types. Call this before updating the cache: the written types are compared with it. */
  noteChosenTypes(profile: number, written: readonly MagnetismMode[]): void {
    const isChosen = (mode: MagnetismMode) =>
      mode.轴体 !== this.modeOf(profile, mode)?.轴体 ||
      this.latestSwitchTypes.some((told) => samePhysicalKey(told, mode));
    this.noteTypes(written.filter(isChosen));
  }

  fnLayer(profile: number, fnSys: FnSystem): FnLayer | undefined {
    const isNamed = (one: KeyConfigLayer): one is FnLayer => one.profile === profile && one.fnSys === fnSys;
    return this.#info.fnConfigs.find(isNamed);
  }

  otherLayers(layer?: KeyConfigLayer): KeyConfigLayer[] {
    return [...this.#info.configs, ...this.#info.fnConfigs].filter((one) => one !== layer);
  }

  action(profile: number, sonProfile: number, key: Readonly<KeyIdentity>): KeyConfig | undefined {
    const layer = this.layer(profile, sonProfile);
    return layer && findConfig(layer.configs, key);
  }

  /** Adds parts that were just read or completely written, and marks them as fresh. They replace the old ones. */
  add(info: Partial<StoredKeyInfo>): void {
    for (const part of Object.values(info).flat()) this.#freshness.set(part, 'fresh');
    this.#info = mergeStoredKeyInfo(this.#info, info);
    this.#isSaved = false;
  }

  /** Changes part of a layer, without marking it as fresh. */
  update(layer: KeyConfigLayer, change: Partial<Pick<KeyConfigLayer, 'configs' | 'reportRate'>>): void {
    Object.assign(layer, change);
    this.#isSaved = false;
  }

  /** Removes the layer of a failed change, so that it's read again. */
  forget(change: PendingKeyChange): void {
    this.#drop((info) => withoutLayerOf(info, change));
  }

  /** Removes the switch settings of all layers, so that they are read again. */
  forgetModes(): void {
    this.#drop((info) => ({ ...info, 磁轴: [] }));
  }

  #drop(without: (info: StoredKeyInfo) => StoredKeyInfo): void {
    this.#info = without(this.#info);
    this.#copy &&= without(this.#copy);
    this.#isSaved = false;
  }

  /** Notes a key's new action. Without `config`, the key has its factory action. */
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

  /** Call this after the switch settings of all keys of a layer were written. */
  noteModes(profile: number, written: readonly MagnetismMode[]): void {
    const modes = written.map(({ configs: _, ...mode }) => mode);
    this.add({ 磁轴: [Object.assign(this.switches(profile) ?? { profile }, { modes })] });
  }
}
