/*
 * Edits the dead zones of the selected keys as a draft. The sliders change only React state that
 * starts from the page state, and nothing reaches the keys until the confirm button calls
 * `setDeadZones`; cancelling just calls `onCancel`. The slider for the top dead zone appears only
 * if the keyboard supports one, a condition that `setDeadZones` checks again before writing.
 */
import { type ReactNode, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { roundTravel } from '#keys/magnetism';
import { appStore } from '#store';
import { fixedTravels } from '#ui/keyboard/interaction/fixedMode';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { classNames } from '#ui/kit/classNames';
import { MagneticSliders } from '#ui/kit/sliders';
import styles from './deadZoneDialog.module.css';
import { setDeadZones } from './deadZones';

interface DeadZoneProps {
  readonly end: 'top' | 'bottom';
  readonly name: TextKey;
  readonly value: number;
  /** Shown while the dead zone is 0. */
  readonly warning: TextKey;
  readonly children: ReactNode;
}

/**
 * The warning is hidden with `visibility`, so it keeps its space and the section doesn't jump when
 * the slider reaches or leaves 0. `end` only affects the styling.
 */
const DeadZone = ({ end, name, value, warning, children }: DeadZoneProps) => (
  <section>
    <h4>{getString(name)}</h4>
    <div className={classNames(styles.deadZoneSlider, end === 'top' && styles.atTop)}>{children}</div>
    <p style={{ visibility: value === 0 ? 'visible' : 'hidden' }}>{getString(warning)}</p>
  </section>
);

interface DeadZoneDialogProps {
  readonly onCancel: () => void;
  readonly onConfirm: () => void;
  /** Whether the keyboard has old firmware: its bottom dead zone is set in steps of 0.1 mm, from 0 to 4 mm. */
  readonly twoHundredVersions: boolean;
}

/** Sets the dead zones of the selected keys: the parts at both ends of the travel where nothing triggers. */
export function DeadZoneDialog({ onCancel, onConfirm, twoHundredVersions }: DeadZoneDialogProps) {
  const page = appStore.state_行程设置;
  // The page's values are read only when the dialog mounts, so a later change of the page state
  // doesn't move the sliders under the user's hand. `StabilityCard` mounts the dialog anew each
  // time it opens.
  const [bottom, setBottom] = useState(page.死区);
  const [top, setTop] = useState(page.topDeadZone);
  const { defaultStepForCurrentDevice: step, 当前选中按键_多键: keys, 当前选中按键_单键: key } = appStore;
  const text = (value: number) => `${value.toFixed(appStore.travelPrecision)}mm`;
  // This range is for the bottom dead zone only. The slider for the top one takes its limits and
  // step from the page state.
  const range = twoHundredVersions
    ? { min: 0, max: 4, step: 0.1 }
    : { min: appStore.get死区最小值(), max: appStore.get死区最大值(), step: appStore.get死区步进() };
  return (
    <div className={styles.deadZoneDialog}>
      <div>
        <h4>{getString('按键底部死区设定')}</h4>
        <p>{getString('死区设定说明')}</p>
        <footer>
          <CancelButton text={getString('取消')} disabled={keys.length === 0} onClick={onCancel} />
          <ConfirmButton
            text={getString('确认')}
            // Meanwhile, the keyboard may have switched to a fixed mode, which selects all keys: don't change them.
            disabled={keys.length === 0 || key === null || fixedTravels() !== undefined}
            onClick={() => {
              // Both drafts are rounded to the device's step before they are written. The call
              // also moves trigger and release points out of the new bottom dead zone: with a
              // largest travel of 3.3, a bottom dead zone of 0.5 and a step of 0.1, the limit is
              // 2.8, so a trigger point at 3.0 moves to 2.8 and one at 2.0 stays. The dialog
              // closes only after these calls.
              setDeadZones(roundTravel(bottom, step), roundTravel(top, step));
              onConfirm();
            }}
          />
        </footer>
      </div>
      {appStore.isSupportTopDeadZone() && (
        <DeadZone end="top" name="顶部死区" value={top} warning="顶部死区为0时的提示文本">
          <MagneticSliders.TopDeadZone
            label={getString('顶部死区')}
            value={top}
            min={page.topDeadZoneMin}
            max={page.topDeadZoneMax}
            step={page.topDeadZoneStep}
            str={text(top)}
            onChange={setTop}
          />
        </DeadZone>
      )}
      <DeadZone end="bottom" name="底部死区" value={bottom} warning="底部死区为0时的提示文本">
        <MagneticSliders.DeadZone
          label={getString('底部死区')}
          {...range}
          value={bottom}
          str={text(bottom)}
          onChange={setBottom}
        />
      </DeadZone>
    </div>
  );
}
