import type { DJ } from '#devices/dj';
import { companiesKeepingPairs } from '#devices/modelLists';
import type { SnapKeyPair } from '#keys/magnetism';
import type { AppStore } from '../index';
import {
  addPair,
  dissolveBindings,
  hasMagneticSwitches,
  hasPairConfig,
  isPaired,
  type KeyPairKind,
  pairConfigType,
  pairsOf,
  removePair,
} from '../keyData/bindings';
import { keyIdentity } from '../keyData/identity';
import { baseLayer, isEditable, upsertConfig } from '../keyData/layers';
import { enqueueKeyChange } from '../keyData/pendingChanges';
import { ensurePlainKey } from '../keyData/travel';

export type { KeyPairKind } from '../keyData/bindings';

interface SnapKeyPageState {
  按键1: string | null;
  按键2: string | null;
  /** The slot that a typed key fills. */
  选中类型: '按键1' | '按键2';
}

/** SnapKey and MDS: two keys bound as a pair. */
export interface KeyPairs {
  state_高级键_SnapKey: SnapKeyPageState;
  /** Nothing in the application calls it. */
  createState_高级键_SnapKey(): SnapKeyPageState;
  reset_高级键_SnapKey(): void;
  /** Nothing in the application calls it. */
  initialize_高级键_SnapKey(): void;
  /** Nothing in the application calls it. */
  initialize_高级键_MDS(): void;
  同步到界面_高级键_SnapKey(): void;
  /** Nothing is answered for the company whose page keeps the pair filled. */
  同步到设备_高级键_SnapKey(kind?: KeyPairKind): boolean | undefined;
  /** Nothing in the application calls it. */
  addSnapKey(key1: string, key2: string): void;
  /** Nothing in the application calls it. */
  addMDSKey(key1: string, key2: string): void;
  resetSnapKey(key1: string, key2: string): void;
  resetMDSKey(key1: string, key2: string): void;
  getIsSnapKey(key: string): boolean;
  getIsMDSKey(key: string): boolean;
  getIsKeyGroupConfig(key: string, type: 'ConfigSnap' | 'ConfigMDS'): boolean;
}

const createState = (): SnapKeyPageState => ({ 按键1: null, 按键2: null, 选中类型: '按键1' });

/** Gives both keys of a pair their configuration, for keyboards that keep pairs in their key layer. */
function putPairInLayer(record: DJ, kind: KeyPairKind, keys: readonly string[]): void {
  const layer = baseLayer(record);
  if (!layer) return;
  const type = pairConfigType[kind];
  const numbers = layer.configs.map((config) => (config.type === type ? config.number : -1));
  const number = Math.max(-1, ...numbers) + 1;
  for (const key of keys) {
    const identity = keyIdentity(key);
    if (!identity) continue;
    upsertConfig(layer.configs, { type, ...identity, number, keyCode: identity.original });
    ensurePlainKey(record, key);
  }
}

export const keyPairs = (store: AppStore): KeyPairs => {
  const join = (kind: KeyPairKind, key1: string, key2: string) => {
    const record = store.getCurrentDevice();
    if (!isEditable(record)) return;
    const left = [...dissolveBindings(record, key1), ...dissolveBindings(record, key2)];
    const partners = left.filter((key) => key !== key1 && key !== key2);
    if (partners.length > 0 && hasMagneticSwitches(record)) enqueueKeyChange(record, '磁轴修改', partners);
    if (kind === 'SnapKey') ensurePlainKey(record, key1);
    addPair(record, kind, { key1, key2 });
  };

  const part = (kind: KeyPairKind, key1: string, key2: string) => {
    const record = store.getCurrentDevice();
    if (!isEditable(record)) return;
    removePair(record, kind, { key1, key2 });
    // Restoring one key gives the other its own action back too.
    if (hasMagneticSwitches(record)) enqueueKeyChange(record, '磁轴修改', [key1, key2]);
    else enqueueKeyChange(record, '恢复按键', [key1]);
  };

  const reset = () => {
    store.state_高级键_SnapKey = createState();
  };

  /** The stored pair that the slots were filled with, to be looked at. */
  let shown: SnapKeyPair | undefined;

  return {
    state_高级键_SnapKey: createState(),
    createState_高级键_SnapKey: createState,
    reset_高级键_SnapKey: reset,
    initialize_高级键_SnapKey: reset,
    initialize_高级键_MDS: reset,

    同步到界面_高级键_SnapKey() {
      const key = store.当前选中按键_单键;
      const state = store.state_高级键_SnapKey;
      // A pair that was only looked at is no choice: its keys would stay beside the next one, or on another layer.
      if (shown && state.按键1 === shown.key1 && state.按键2 === shown.key2) {
        state.按键1 = null;
        state.按键2 = null;
      }
      shown = undefined;
      if (key === null) return;
      const kind = store.高级键_当前页面 === 'MDS' ? 'MDS' : 'SnapKey';
      const pair = pairsOf(store.getCurrentDevice(), kind).find(
        ({ key1, key2 }) => key1 === key || key2 === key,
      );
      if (pair && [null, key].includes(state.按键1) && [null, key].includes(state.按键2)) {
        state.按键1 = pair.key1;
        state.按键2 = pair.key2;
        shown = pair;
      } else state[state.选中类型] = key;
    },

    同步到设备_高级键_SnapKey(kind = 'SnapKey') {
      const record = store.getCurrentDevice();
      const { 按键1, 按键2 } = store.state_高级键_SnapKey;
      if (!isEditable(record) || 按键1 === null || 按键2 === null) return false;
      join(kind, 按键1, 按键2);
      const isMagnetic = hasMagneticSwitches(record);
      if (!isMagnetic) putPairInLayer(record, kind, [按键1, 按键2]);
      enqueueKeyChange(record, isMagnetic ? 'snap' : '改键', [按键1, 按键2]);
      if (companiesKeepingPairs.has(record.deviceType.company ?? '')) return undefined;
      reset();
      if (!isMagnetic) store.reset_键盘状态_UI层();
      return true;
    },

    addSnapKey: (key1, key2) => join('SnapKey', key1, key2),
    addMDSKey: (key1, key2) => join('MDS', key1, key2),
    resetSnapKey: (key1, key2) => part('SnapKey', key1, key2),
    resetMDSKey: (key1, key2) => part('MDS', key1, key2),
    getIsSnapKey: (key) => isPaired(store.getCurrentDevice(), 'SnapKey', key),
    getIsMDSKey: (key) => isPaired(store.getCurrentDevice(), 'MDS', key),
    getIsKeyGroupConfig: (key, type) =>
      hasPairConfig(store.getCurrentDevice(), type === 'ConfigSnap' ? 'SnapKey' : 'MDS', key),
  };
};
