import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { roundTravel } from '#store/keyData/travel';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { VerticalDeadZoneSlider } from '#ui/kit/sliders';
import { DarkDialogFrame } from '../../frames/DarkDialogFrame';
import styles from './dks.module.css';

/** Finer steps than a hundredth of a millimetre can't be told apart on the slider. */
const DECIMALS = 2;

/** Sets how deep the key has to be for the first point of its stroke, and for the last one. */
export function TriggerPointDialog({ onClose }: { readonly onClose: () => void }) {
  const state = appStore.state_高级键_动态键程;
  const [value, setValue] = useState(roundTravel(state.触发行程, DECIMALS));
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
            step={0.01}
            隐藏死区
            str={`${value.toFixed(DECIMALS)}mm`}
            onChange={(next) => setValue(roundTravel(next, DECIMALS))}
          />
        </div>
      </div>
    </DarkDialogFrame>
  );
}
