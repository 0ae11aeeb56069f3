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
  /** The slot that the next selected key fills. */
  选中类型: '按键1' | '按键2';
}

/** SnapKey and MDS: two keys bound as a pair. */
export interface KeyPairs {
  state_高级键_SnapKey: SnapKeyPageState;
  /** Public API, unused here. */
  createState_高级键_SnapKey(): SnapKeyPageState;
  reset_高级键_SnapKey(): void;
  /** Public API, unused here. */
  initialize_高级键_SnapKey(): void;
  /** Public API, unused here. */
  initialize_高级键_MDS(): void;
  同步到界面_高级键_SnapKey(): void;
  /** Returns undefined instead of true for companies whose page keeps the keys selected. */
  同步到设备_高级键_SnapKey(kind?: KeyPairKind): boolean | undefined;
  /** Public API, unused here. */
  addSnapKey(key1: string, key2: string): void;
  /** Public API, unused here. */
  addMDSKey(key1: string, key2: string): void;
  resetSnapKey(key1: string, key2: string): void;
  resetMDSKey(key1: string, key2: string): void;
  getIsSnapKey(key: string): boolean;
  getIsMDSKey(key: string): boolean;
  getIsKeyGroupConfig(key: string, type: 'ConfigSnap' | 'ConfigMDS'): boolean;
}

const createState = (): SnapKeyPageState => ({ 按键1: null, 按键2: null, 选中类型: '按键1' });

/** Stores a pair in the key layer, for keyboards without magnetic switches. */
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
    // Without magnetic switches, enqueue only one key: the sync engine restores its partner, too.
    if (hasMagneticSwitches(record)) enqueueKeyChange(record, '磁轴修改', [key1, key2]);
    else enqueueKeyChange(record, '恢复按键', [key1]);
  };

  const reset = () => {
    store.state_高级键_SnapKey = createState();
  };

  /** The saved pair that is displayed because the user selected one of its keys. */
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
      // Clear a displayed pair that the user hasn't changed: otherwise its keys would mix with the next selection.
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
