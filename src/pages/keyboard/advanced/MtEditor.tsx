/*
 * Edits two key lists, one for hold and one for tap, plus the hold time. Both lists live in the
 * store, and `当前选中按钮` there says which one is being edited: a click on a cell or Tab changes it,
 * while typed keys and Backspace go to the list it names. `confirm` sends the binding to the
 * device.
 */
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { hasMagneticSwitches } from '#store/keyData/bindings';
import { MAX_COMBO_KEYS, typeKey } from '#store/keyData/combos';
import { DksComboCell } from '#ui/keyboard/cells/DksComboCell';
import { HoldLabelCell, TapLabelCell } from '#ui/keyboard/cells/PictureCells';
import { Slider } from '#ui/kit/sliders';
import { useKeyCapture } from '../frames/useKeyCapture';
import styles from './advanced.module.css';
import { BoundKeyCell, ComboKeyPickerFrame } from './ComboKeyPickerFrame';
import { isInMdsPair, isInSnapKeyPair, isRefused } from './refusals';
import { useBindingEditor } from './useBindingEditor';

const isMagnetic = () => hasMagneticSwitches(appStore.getCurrentDevice());

/**
 * Stops before sending if the key already belongs to a SnapKey or MDS pair. The send takes no
 * arguments and works from the store, so it comes before the reset of the keyboard's UI state.
 */
function confirm() {
  const isInPair = isRefused([
    [isInSnapKeyPair(), '当前按键已绑定SnapKey'],
    [isInMdsPair(), '当前按键已绑定MDS'],
  ]);
  if (isInPair) return;
  appStore.同步到设备_高级键_按住单击();
  appStore.reset_键盘状态_UI层();
}

function changeList(change: (keys: readonly string[]) => string[]) {
  const state = appStore.state_高级键_按住单击;
  // Builds the property name from the selected button: '按住' gives '按住组合键'. `as const` keeps the
  // literal type, without which the index into `state` wouldn't type-check.
  const list = `${state.当前选中按钮}组合键` as const;
  state[list] = change(state[list]);
}

/**
 * Without magnetic switches the lower bound is a fixed 10 ms; with them it comes from the store.
 */
function HoldTime() {
  const state = appStore.state_高级键_按住单击;
  const text = `${state.按键时间}ms`;
  return (
    <div className={styles.holdTime}>
      <p>
        {getString('调整按键时间')}
        <small>{getString('调整触发按住键所需的时间')}</small>
      </p>
      <Slider
        label={getString('调整按键时间')}
        value={state.按键时间}
        min={isMagnetic() ? state.按键时间最小值 : 10}
        max={state.按键时间最大值}
        step={state.按键时间步进}
        str={text}
        onChange={(time) => {
          state.按键时间 = time;
        }}
      />
      <output>{text}</output>
    </div>
  );
}

/** MT: the key has one function while it is held, and another when it is tapped. */
export function MtEditor() {
  const state = appStore.state_高级键_按住单击;
  useBindingEditor('按住单击', appStore.同步到界面_高级键_按住单击);
  useKeyCapture({
    enabled: !appStore.debug,
    // Passes a limit of one key per list to `typeKey` when the keyboard has no magnetic switches.
    onKey: (code) => changeList((keys) => typeKey(keys, code, isMagnetic() ? MAX_COMBO_KEYS : 1)),
    onTab() {
      const { 当前选中按钮: button } = appStore.state_高级键_按住单击;
      appStore.state_高级键_按住单击.当前选中按钮 = button === '按住' ? '单击' : '按住';
    },
    // Drops the last key: two keys become one, and an empty list stays empty.
    onBackspace: () => changeList((keys) => keys.slice(0, -1)),
  });

  const comboCell = (button: '按住' | '单击', text: string) => (
    <DksComboCell
      text={text}
      isSelected={state.当前选中按钮 === button}
      disabled={appStore.当前选中按键_单键 === null}
      onClick={() => {
        state.当前选中按钮 = button;
      }}
    />
  );

  return (
    <ComboKeyPickerFrame
      selectedKeys={appStore.高级键_selectedKeys}
      onKeyClick={appStore.handleClick_组合键_按住单击}
      onConfirm={confirm}
    >
      <div className={styles.bindingIntro}>
        <BoundKeyCell />
        <p>
          {getString('单个按键实现2种功能')}
          <small>{getString('按住按键则按键持续触发')}</small>
        </p>
      </div>
      <div className={styles.bindingParts}>
        <div className={styles.bindingPart}>
          <HoldLabelCell />
          {comboCell('按住', appStore.text_按住_组合键())}
        </div>
        <div className={styles.bindingPart}>
          <TapLabelCell />
          {comboCell('单击', appStore.text_单击_组合键())}
        </div>
      </div>
      <HoldTime />
    </ComboKeyPickerFrame>
  );
}
