/*
 * Edits a draft of the trigger point in local state and copies it to the store only on
 * confirmation, so cancelling or closing leaves the stored value as it was. The draft is read
 * once, on mounting; `DksEditor` mounts the dialog anew each time it opens, which gives a fresh
 * draft.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { roundTravel } from '#keys/magnetism';
import { appStore } from '#store';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { VerticalDeadZoneSlider } from '#ui/kit/sliders';
import { DarkDialogFrame } from '../../frames/DarkDialogFrame';
import styles from './dks.module.css';

/** Smallest step of the slider, in millimetres: the dialog shows only two decimal places. */
const FINEST_STEP = 0.01;

/** Sets the trigger point: the depth of a stroke's first and last point. */
export function TriggerPointDialog({ onClose }: { readonly onClose: () => void }) {
  const state = appStore.state_高级键_动态键程;
  // A device step of 0.005 would give 0.01 here, while one of 0.1 stays 0.1.
  const step = Math.max(FINEST_STEP, appStore.defaultStepForCurrentDevice);
  // Rounded with the slider's own step, as later changes are, so the first value and the dragged
  // ones follow one grid.
  const [value, setValue] = useState(roundTravel(state.触发行程, step));
  return (
    <DarkDialogFrame label={getString('触发点设定')} onClose={onClose}>
      <div className={styles.triggerPointDialog}>
        <div>
          <h3>{getString('触发点设定')}</h3>
          <p>{getString('设置按键起点和完全松开按键的触发点')}</p>
          <footer>
            <CancelButton text={getString('取消')} onClick={onClose} />
            <ConfirmButton
              text={getString('确认')}
              onClick={() => {
                state.触发行程 = value;
                onClose();
              }}
            />
          </footer>
        </div>
        <div>
          <VerticalDeadZoneSlider
            label={getString('触发点设定')}
            value={value}
            min={state.触发行程最小值}
            max={state.触发行程最大值}
            step={step}
            隐藏死区
            str={`${value.toFixed(2)}mm`}
            onChange={(next) => setValue(roundTravel(next, step))}
          />
        </div>
      </div>
    </DarkDialogFrame>
  );
}
