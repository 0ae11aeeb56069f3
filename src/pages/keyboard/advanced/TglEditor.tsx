/*
 * Edits one key list and a mode, '长按' or '连点', both kept in the store. Typed keys and Backspace
 * change the list, Tab and the two mode cells change the mode, and `confirm` sends the result to
 * the device.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { typeKey } from '#store/keyData/combos';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { DksComboCell } from '#ui/keyboard/cells/DksComboCell';
import { useKeyCapture } from '../frames/useKeyCapture';
import styles from './advanced.module.css';
import { BoundKeyCell, ComboKeyPickerFrame } from './ComboKeyPickerFrame';
import { isInSnapKeyPair, isRefused } from './refusals';
import { useBindingEditor } from './useBindingEditor';

const types = ['长按', '连点'] as const;

/**
 * Reads the store at call time, so several keys typed between two renders build on each other and
 * not on an old list.
 */
function changeKeys(change: (keys: readonly string[]) => string[]) {
  const state = appStore.state_高级键_切换开关;
  state.组合键 = change(state.组合键);
}

/**
 * A key in a SnapKey pair is refused before anything is sent. After sending, this runs the same
 * loader that `useBindingEditor` gets below, where the MT editor resets the keyboard's UI state
 * instead.
 */
function confirm() {
  if (isRefused([[isInSnapKeyPair(), '当前按键已绑定SnapKey']])) return;
  appStore.同步到设备_高级键_长按连点_TGL();
  appStore.同步到界面_高级键_切换开关();
}

/** TGL (toggle): a tap holds or repeats a key combination until the next tap. */
export function TglEditor() {
  // Passed only to the combination cell: typed keys go into the list whether the cell is selected
  // or not.
  const [isSelected, setIsSelected] = useState(false);
  const state = appStore.state_高级键_切换开关;
  useBindingEditor('切换开关', appStore.同步到界面_高级键_切换开关);
  useKeyCapture({
    enabled: !appStore.debug,
    // No limit is passed, so the default of `typeKey` applies here, unlike in the MT editor.
    onKey: (code) => changeKeys((keys) => typeKey(keys, code)),
    onTab() {
      const { 类型: type } = appStore.state_高级键_切换开关;
      appStore.state_高级键_切换开关.类型 = type === '长按' ? '连点' : '长按';
    },
    onBackspace: () => changeKeys((keys) => keys.slice(0, -1)),
  });

  return (
    <ComboKeyPickerFrame
      selectedKeys={state.组合键}
      onKeyClick={appStore.handleClick_高级键_切换开关_组合键}
      onConfirm={confirm}
    >
      <div className={styles.bindingIntro}>
        <BoundKeyCell />
        <p>
          {getString('切换开关文本1')}
          <small>{getString('切换开关文本2')}</small>
        </p>
      </div>
      <div className={styles.bindingParts}>
        <div className={styles.bindingPart}>
          {types.map((type) => (
            <CharacterKeyCell
              key={type}
              text={getString(type)}
              wrap
              notSqure
              width={108}
              press={state.类型 === type}
              onClick={() => {
                appStore.state_高级键_切换开关.类型 = type;
              }}
            />
          ))}
        </div>
        <div className={styles.bindingPart}>
          <DksComboCell
            text={appStore.text_高级键_切换开关_组合键()}
            isSelected={isSelected}
            disabled={appStore.当前选中按键_单键 === null}
            onClick={() => setIsSelected(!isSelected)}
          />
        </div>
      </div>
    </ComboKeyPickerFrame>
  );
}
