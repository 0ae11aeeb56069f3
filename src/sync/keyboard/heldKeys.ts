import { errorText } from '#base/errors';
import type { DJ } from '#devices/dj';
import type { FnSystem, PendingKeyChange } from '#devices/types';
import { type KeyConfig, type KeyConfigLayer, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';
import type { AppStore } from '#store';
import { configOf, dropConfigs, putConfig } from '#store/keyData/layers';
import {
  emptyStoredKeyInfo,
  mergeStoredKeyInfo,
  readStoredKeyInfo,
  removeStoredKeyInfo,
  type StoredKeyInfo,
  writeStoredKeyInfo,
} from '#store/keyData/storedKeys';
import { isFnChange } from '../waitingChanges';
import type { FnLayerName } from './keyReads';

const isSameModel = (a: DJ, b: DJ) => a.deviceType.id === b.deviceType.id;

/** No other device of the model is there, so what is stored for the model is about this one. */
export const isOnlyOfModel = (store: AppStore, record: DJ): boolean =>
  !store.getCurrentDeviceList().some((other) => other !== record && isSameModel(other, record));

/** Pages read the stored data of the model as the current device's. */
const ownsStoredKeys = (store: AppStore, record: DJ): boolean => {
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

const withoutLayerOf = (info: StoredKeyInfo, change: PendingKeyChange): StoredKeyInfo =>
  isFnChange(change)
    ? withoutFnLayer(info, { profile: change.Fn按键层, fnSys: change.Fn系统 })
    : withoutLayer(info, change.按键层);

/**
 * What one keyboard is known to hold: what was read from it, and every write that it confirmed. It is kept in local
 * storage, one copy for each model, because reading a keyboard takes seconds.
 */
export class HeldKeys {
  #info = emptyStoredKeyInfo();
  #isSaved = true;
  /** Switch settings as they were read in this connection, by layer. */
  readonly #readings = new Map<number, object>();

  constructor(
    private readonly record: DJ,
    private readonly store: AppStore,
  ) {}

  get #id(): number {
    return this.record.deviceType.id ?? 0;
  }

  /** Two equal keyboards share the stored copy, which then says nothing about either. */
  load(): void {
    this.#info = isOnlyOfModel(this.store, this.record) ? readStoredKeyInfo(this.#id) : emptyStoredKeyInfo();
    this.#readings.clear();
    this.#isSaved = true;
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
    try {
      writeStoredKeyInfo(this.#id, changes.reduce(withoutLayerOf, this.#info));
    } catch (failure) {
      // Better none than an old one.
      removeStoredKeyInfo(this.#id);
      console.warn(`[Sync] the keys can't be stored: ${errorText(failure)}`);
    }
  }

  layers(profile: number): KeyConfigLayer[] {
    return this.#info.configs
      .filter((layer) => layer.profile === profile)
      .sort((a, b) => a.sonProfile - b.sonProfile);
  }

  layer(profile: number, sonProfile: number): KeyConfigLayer | undefined {
    return this.#info.configs.find((one) => one.profile === profile && one.sonProfile === sonProfile);
  }

  modes(profile: number): readonly MagnetismMode[] | undefined {
    return this.#info.磁轴.find((entry) => entry.profile === profile)?.modes;
  }

  /** Another object after every reading of the layer's switches; undefined while only the stored copy tells of them. */
  reading(profile: number): object | undefined {
    return this.#readings.get(profile);
  }

  modeOf(profile: number, key: Readonly<KeyIdentity>): MagnetismMode | undefined {
    return this.modes(profile)?.find((mode) => samePhysicalKey(mode, key));
  }

  fnLayer(profile: number, fnSys: FnSystem): KeyConfigLayer | undefined {
    return this.#info.fnConfigs.find((one) => one.profile === profile && one.fnSys === fnSys);
  }

  /** Layers whose macros take up slots, all but the given one. */
  otherLayers(layer?: KeyConfigLayer): KeyConfigLayer[] {
    return [...this.#info.configs, ...this.#info.fnConfigs].filter((one) => one !== layer);
  }

  action(profile: number, sonProfile: number, key: Readonly<KeyIdentity>): KeyConfig | undefined {
    const layer = this.layer(profile, sonProfile);
    return layer && configOf(layer.configs, key);
  }

  /** Takes layers in place of those it has. */
  add(info: Partial<StoredKeyInfo>): void {
    this.#info = mergeStoredKeyInfo(this.#info, info);
    this.#isSaved = false;
  }

  /** Something went wrong with the layer: it has to be read again. */
  forget(profile: number): void {
    this.#info = withoutLayer(this.#info, profile);
    this.#readings.delete(profile);
    this.#isSaved = false;
  }

  /** The switch settings of all layers have to be read again. */
  forgetModes(): void {
    this.#info = { ...this.#info, 磁轴: [] };
    this.#readings.clear();
    this.#isSaved = false;
  }

  forgetFn(name: FnLayerName): void {
    this.#info = withoutFnLayer(this.#info, name);
    this.#isSaved = false;
  }

  /** The key has this action now; without one it has the action that it left the factory with. */
  noteAction(layer: KeyConfigLayer | undefined, key: Readonly<KeyIdentity>, config?: KeyConfig): void {
    if (!layer) return;
    if (config) putConfig(layer.configs, config);
    else dropConfigs(layer, key);
    this.#isSaved = false;
  }

  noteMode(profile: number, { configs: _, ...mode }: MagnetismMode): void {
    const modes = this.modes(profile) ?? [];
    const isKnown = modes.some((other) => samePhysicalKey(other, mode));
    this.noteModes(
      profile,
      isKnown ? modes.map((other) => (samePhysicalKey(other, mode) ? mode : other)) : [...modes, mode],
    );
  }

  noteReading(profile: number, modes: readonly MagnetismMode[]): void {
    this.noteModes(profile, modes);
    this.#readings.set(profile, modes);
  }

  noteModes(profile: number, modes: readonly MagnetismMode[]): void {
    this.add({ 磁轴: [{ profile, modes: modes.map(({ configs: _, ...mode }) => mode) }] });
  }
}
