/*
 * Edits the draft of a fire key: the key or mouse button to fire, the interval and the repeat
 * count. The draft lives in `appStore.state_鼠标改键.火力键`, so the picker, the number inputs and
 * `applyMouseRemap` all work on the same object. Changing it here assigns nothing yet; that
 * happens when the user confirms in the page header. The card for disabling is different: its
 * button calls `设置改键` at once, without the draft.
 */
import { useState } from 'react';
import { anyText, getString } from '#i18n/text';
import { MouseKeyNames } from '#keys/actionCodes';
import { BasicCharacterLabels, ExtendedCharacterLabels } from '#keys/legends/keycaps';
import { PanelScroll } from '#pages/shared/pickers/PanelScroll';
import { appStore } from '#store';
import type { MouseRemapState } from '#store/mouse/remap';
import { DksComboCell } from '#ui/keyboard/cells/DksComboCell';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import type { MouseProps } from '../mousePage';
import { FireKeyPicker } from './FireKeyPicker';
import { Panel } from './panelParts';
import styles from './panels.module.css';
import { fireChoiceOf } from './prefills';
import { selectedButton, usePrefill } from './selection';

function firedName({
  选中的按键: key,
  选中的鼠标按键: button,
}: MouseRemapState['火力键']): string | undefined {
  // A key takes precedence over a mouse button. A code that is in neither label table is shown as
  // it is, and with both fields null the cell gets no text.
  if (key !== null) return BasicCharacterLabels[key] ?? ExtendedCharacterLabels[key] ?? key;
  return button === null ? undefined : anyText(MouseKeyNames[button]);
}

interface FireNumberProps {
  /**
   * These are also the field names in the draft, so one component can read and write either
   * number.
   */
  readonly name: '间隔' | '次数';
  readonly label: string;
  readonly unit: string;
}

const FireNumber = ({ name, label, unit }: FireNumberProps) => (
  <div className={styles.field}>
    {label}
    <NumberStepper
      label={label}
      value={appStore.state_鼠标改键.火力键[name]}
      range={{ min: 1, max: 255 }}
      width={80}
      left={0}
      onChange={(value) => {
        // Goes straight to the shared draft, with no local copy that could differ from what is
        // applied later.
        appStore.state_鼠标改键.火力键[name] = value;
      }}
    />
    {unit}
  </div>
);

const DisableCard = () => (
  <div className={styles.disableCard}>
    <div>
      <h4 className={styles.title}>{getString('禁用按键')}</h4>
      <p>{getString('禁用鼠标说明文本_1')}</p>
      <p>{getString('禁用鼠标说明文本_2')}</p>
      <p>{getString('禁用按键说明文本_3')}</p>
    </div>
    <NormalButton
      text={getString('禁用按键')}
      w={130}
      h={35}
      disabled={selectedButton() === null}
      onClick={() => appStore.state_鼠标改键.设置改键('禁用按键')}
    />
  </div>
);

/** Chooses what the selected button presses repeatedly as a fire key, or disables the button. */
export function FireKeyPanel({ mouse }: MouseProps) {
  const state = appStore.state_鼠标改键;
  const [isPicking, setIsPicking] = useState(false);
  // Merges the values into the existing object instead of replacing it, so fields that
  // `fireChoiceOf` leaves out keep their value.
  usePrefill(mouse, (config) => Object.assign(state.火力键, fireChoiceOf(config)), appStore.isLoading);
  return (
    <>
      <Panel isCovered={isPicking}>
        <PanelScroll>
          <h4 className={styles.title}>{getString('火力键')}</h4>
          <div className={styles.fireKey}>
            <div className={styles.field}>
              {getString('按键')}
              <DksComboCell
                text={firedName(state.火力键)}
                isSelected={selectedButton() !== null}
                onClick={() => setIsPicking(true)}
              />
            </div>
            <FireNumber name="间隔" label={getString('间隔')} unit="ms" />
            <FireNumber name="次数" label={getString('循环')} unit={getString('次')} />
          </div>
          <DisableCard />
        </PanelScroll>
      </Panel>
      {isPicking && <FireKeyPicker onClose={() => setIsPicking(false)} />}
    </>
  );
}
