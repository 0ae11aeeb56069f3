/*
 * Holds the state of the editor page for dynamic keystrokes and moves it to and from the selected
 * key's switch setting. Clicks on keys change just the page state; the 同步到界面 method loads the
 * stored binding or defaults into it, and the 同步到设备 method rounds the trigger point, builds the
 * four actions and stores them through `bindKey`. Changes that aren't stored are lost on a reset
 * or load.
 */
import { roundTravel } from '#keys/magnetism';
import type { AppStore } from '../index';
import { fromCombo, toCombo, toggleKey } from '../keyData/combos';
import { magnetSetting } from '../keyData/travel';
import { bindKey, keyListText, selectedMagnetKey } from './storing';

interface DksPageState {
  /** Key names of the four combinations, up to three each. */
  array_组合键: string[][];
  /** For each combination, at the four points of a stroke: 0 nothing, 1 tap, 2 hold until the next, 3 hold longer. */
  array_动态行程: number[][];
  /**
   * Index of the combination that clicked keys go to, 0 at first.
   */
  currentRow: number;
  触发行程: number;
  readonly 最大行程: number;
  readonly 触发行程最小值: number;
  readonly 触发行程最大值: number;
}

/** Dynamic keystroke: up to four actions along one key's stroke. */
export interface DksKeys {
  state_高级键_动态键程: DksPageState;
  /** Public API, unused here. */
  createState_高级键_动态键程(): DksPageState;
  reset_高级键_动态键程(): void;
  comboKeysAtRow(row: number): string[];
  /** Key-cap texts of a combination, one line per key. */
  comboKeysTextAtRow(row: number): string;
  handleClick_组合键_动态行程(key: string): void;
  同步到界面_高级键_动态键程(): void;
  /**
   * Returns false, and stores nothing, if no key with a magnetic switch is selected.
   */
  同步到设备_高级键_dks_组合键(): boolean;
}

const ROWS = [0, 1, 2, 3];
const DEFAULT_TRIGGER_POINT = 0.7;

export const dksKeys = (store: AppStore): DksKeys => {
  const createState = (): DksPageState => ({
    array_组合键: ROWS.map(() => []),
    array_动态行程: ROWS.map(() => [0, 0, 0, 0]),
    currentRow: 0,
    触发行程: DEFAULT_TRIGGER_POINT,
    // A getter, so that the limit follows the selected key without a new state.
    get 最大行程() {
      return store.选中按键行程最大值;
    },
    触发行程最小值: 0.1,
    get 触发行程最大值() {
      return store.选中按键行程最大值;
    },
  });

  return {
    state_高级键_动态键程: createState(),
    createState_高级键_动态键程: createState,
    reset_高级键_动态键程() {
      store.state_高级键_动态键程 = createState();
    },
    comboKeysAtRow: (row) => store.state_高级键_动态键程.array_组合键[row] ?? [],
    comboKeysTextAtRow: (row) => keyListText(store, store.comboKeysAtRow(row)),
    handleClick_组合键_动态行程(key) {
      const { array_组合键: rows, currentRow } = store.state_高级键_动态键程;
      // A key that is already in the row is taken out again.
      rows[currentRow] = toggleKey(rows[currentRow] ?? [], key);
    },
    同步到界面_高级键_动态键程() {
      const state = store.state_高级键_动态键程;
      const setting = magnetSetting(store.getCurrentDevice(), store.当前选中按键_单键)?.行程设置;
      // Any other kind of binding counts as none, so the page shows 0.7 and empty rows.
      const stored = setting?.type === 'DKS' ? setting : undefined;
      state.触发行程 = stored?.触发点行程 ?? DEFAULT_TRIGGER_POINT;
      const rows = ROWS.map((row) => stored?.修改按键[row]);
      state.array_组合键 = rows.map((row) => (row ? fromCombo(row.改键) : []));
      // Copied, so that edits on the page don't reach the stored setting before it's saved.
      state.array_动态行程 = rows.map((row) => [...(row?.动态行程 ?? [0, 0, 0, 0])]);
    },
    同步到设备_高级键_dks_组合键() {
      const selected = selectedMagnetKey(store);
      if (!selected) return false;
      const { array_组合键, array_动态行程, 触发行程 } = store.state_高级键_动态键程;
      bindKey(selected, {
        type: 'DKS',
        触发点行程: roundTravel(触发行程, store.defaultStepForCurrentDevice),
        修改按键: ROWS.map((row) => ({
          改键: toCombo(selected.identity, array_组合键[row] ?? []),
          动态行程: [...(array_动态行程[row] ?? [0, 0, 0, 0])],
        })),
      });
      return true;
    },
  };
};
