/*
 * Edits four rows, each a key combination with its own series of stroke stages, all held in the
 * store. `currentRow` links the parts: it marks the highlighted row, decides which keys the picker
 * shows as selected, and receives typed keys. A stage bar writes to its own row whichever is
 * current, and the trigger point dialog changes one value shared by the rows. `confirm` sends the
 * binding, and leaving the editor resets the state.
 */
import { useEffect, useState } from 'react';
import { appStore } from '#store';
import { typeKey } from '#store/keyData/combos';
import { useRerender } from '#store/useRerender';
import { DksComboCell } from '#ui/keyboard/cells/DksComboCell';
import { classNames } from '#ui/kit/classNames';
import { HelpTip } from '#ui/kit/tooltip/HelpTip';
import { useKeyCapture } from '../../frames/useKeyCapture';
import { BoundKeyCell, ComboKeyPickerFrame } from '../ComboKeyPickerFrame';
import { isInSnapKeyPair, isRefused } from '../refusals';
import { useBindingEditor } from '../useBindingEditor';
import { DksStageBar } from './DksStageBar';
import styles from './dks.module.css';
import { StrokeHeader } from './StrokeHeader';
import { TriggerPointDialog } from './TriggerPointDialog';

const ROWS = [0, 1, 2, 3] as const;

/**
 * Replaces the list of the current row; a row that has no list yet starts from an empty one.
 */
function changeRow(change: (keys: readonly string[]) => string[]) {
  const { array_组合键: rows, currentRow } = appStore.state_高级键_动态键程;
  rows[currentRow] = change(rows[currentRow] ?? []);
}

/**
 * With no key selected there is no binding to load, so the rows are reset instead.
 */
function showSelectedKey() {
  if (appStore.当前选中按键_单键 === null) appStore.reset_高级键_动态键程();
  else appStore.同步到界面_高级键_动态键程();
}

function confirm() {
  if (isRefused([[isInSnapKeyPair(), '当前按键已绑定SnapKey']])) return;
  appStore.同步到设备_高级键_dks_组合键();
  appStore.reset_键盘状态_UI层();
}

/** One key combination, and the points of the stroke at which it is pressed. */
function DksRow({ row }: { readonly row: number }) {
  const state = appStore.state_高级键_动态键程;
  const isCurrent = state.currentRow === row;
  // Redraw immediately: if Tab ends the change, the focus has to skip the points that the new bar covers.
  const rerender = useRerender();
  return (
    <section
      aria-label={`DKS ${row + 1}`}
      className={classNames(styles.dksRow, isCurrent && styles.isCurrent)}
    >
      <DksComboCell
        text={appStore.comboKeysTextAtRow(row)}
        isSelected={isCurrent}
        disabled={appStore.当前选中按键_单键 === null}
        onClick={() => {
          state.currentRow = row;
        }}
      />
      <DksStageBar
        stages={state.array_动态行程[row] ?? []}
        onChange={(stages) => {
          // Written before `rerender`, so that the redraw reads the new stages from the store.
          state.array_动态行程[row] = stages;
          rerender();
        }}
      />
    </section>
  );
}

/** Dynamic keystroke (DKS): one key has up to four combinations, each pressed and released at its own depths. */
export function DksEditor() {
  const [isSettingTrigger, setIsSettingTrigger] = useState(false);
  useBindingEditor('动态键程', showSelectedKey);
  // The empty dependency list makes this cleanup run when the editor unmounts, not after each
  // render.
  useEffect(() => () => appStore.reset_高级键_动态键程(), []);
  // Typing is ignored until a key is selected, as the combination would have no key to belong to.
  useKeyCapture({
    enabled: appStore.当前选中按键_单键 !== null,
    onKey: (code) => changeRow((keys) => typeKey(keys, code)),
    onTab() {
      const state = appStore.state_高级键_动态键程;
      // Wraps from the last row to the first: from row 3, (3 + 1) % 4 gives 0.
      state.currentRow = (state.currentRow + 1) % ROWS.length;
    },
    onBackspace: () => changeRow((keys) => keys.slice(0, -1)),
  });

  return (
    <ComboKeyPickerFrame
      selectedKeys={appStore.comboKeysAtRow(appStore.state_高级键_动态键程.currentRow)}
      onKeyClick={appStore.handleClick_组合键_动态行程}
      onConfirm={confirm}
    >
      <div className={styles.dksEditor}>
        <BoundKeyCell />
        <StrokeHeader onTriggerPointClick={() => setIsSettingTrigger(true)} />
        <HelpTip text="动态键程说明文本" position="right" width={280} />
        {ROWS.map((row) => (
          <DksRow key={row} row={row} />
        ))}
      </div>
      {isSettingTrigger && <TriggerPointDialog onClose={() => setIsSettingTrigger(false)} />}
    </ComboKeyPickerFrame>
  );
}
