/*
 * Turns rapid trigger on or off and sets the distances a key must move to trigger again and to
 * reset, either as one shared distance or as two. Shown values come from the fixed mode if there
 * is one, otherwise from the store. Edits take another path: each row hands its `Travel` object to
 * `setTravel` or `stepTravel`, and that object determines which distances change.
 */
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { MagneticSliders } from '#ui/kit/sliders';
import { PlusMinusIconButton } from '../widgets/PlusMinusIconButton';
import { StepNumberInput } from '../widgets/StepNumberInput';
import { Card, type KeyCardProps, SwitchRow } from './Card';
import styles from './travel.module.css';
import {
  rapidLift,
  rapidPress,
  rapidPressAndLift,
  setRapidApart,
  setRapidTrigger,
  setTravel,
  stepTravel,
  type Travel,
} from './travels';

interface RapidTravelProps {
  /**
   * The type is taken from the press slider, but the release slider is passed here too, so both
   * must accept the same props.
   */
  readonly slider: typeof MagneticSliders.RT_Press;
  readonly label: TextKey;
  readonly travel: Travel;
  /**
   * Separate from `travel`, because a fixed mode can replace the number shown.
   */
  readonly value: number;
  readonly disabled: boolean;
}

/**
 * The slider gets a capitalised name because JSX treats lowercase tags as HTML elements.
 */
function RapidTravel({ slider: RapidSlider, label, travel, value, disabled }: RapidTravelProps) {
  // The number field and the slider share this range. The buttons pass only a direction, -1 or 1,
  // and leave the size of the step to `stepTravel`.
  const range = { ...travel.limits(), step: appStore.defaultStepForCurrentDevice };
  return (
    <div className={styles.rapidTravel}>
      <span>{getString(label)}</span>
      <div className={styles.travelStepper}>
        <PlusMinusIconButton text="-" disabled={disabled} onClick={() => stepTravel(travel, -1)} />
        <StepNumberInput
          value={value}
          {...range}
          disabled={disabled}
          label={getString(label)}
          onChange={(next) => setTravel(travel, next)}
        />
        <PlusMinusIconButton text="+" disabled={disabled} onClick={() => stepTravel(travel, 1)} />
        <span>mm</span>
      </div>
      <RapidSlider
        label={getString(label)}
        value={value}
        {...range}
        disabled={disabled}
        onChange={(next, committed) => setTravel(travel, next, committed)}
      />
    </div>
  );
}

/** Rapid trigger: keys trigger and release whenever their movement reverses, not at fixed depths. */
export function RapidTriggerCard({ fixed, disabled }: KeyCardProps) {
  // This needs `??` and not `||`: when a fixed mode has rapid trigger off, its `false` must win
  // over a `true` from the store.
  const isOn = fixed?.isRapid ?? appStore.getIs全程连续快速触发RT();
  const isApart = fixed?.isRapidApart ?? appStore.getIs单独设置RT按键再次按下触发和松开重置行程();
  // Common props of the rows below. With rapid trigger off they are disabled but still show their
  // distances. The release row overrides `value` after the spread; the shared row keeps the press
  // distance as its value, although its edits go to `rapidPressAndLift`.
  const row = { value: fixed?.rapidPress ?? rapidPress.get(), disabled: disabled || !isOn };
  return (
    <Card
      title="全程连续快速触发RT"
      help="弹窗_全程快速触发提示文本"
      control={
        <ToggleSwitch
          label={getString('全程连续快速触发RT')}
          value={isOn}
          disabled={disabled}
          onChange={setRapidTrigger}
        />
      }
    >
      <SwitchRow
        label="单独设置按键再次按下触发和松开重置行程"
        value={isApart}
        disabled={row.disabled}
        onChange={setRapidApart}
      />
      {isApart ? (
        <>
          <RapidTravel
            {...row}
            slider={MagneticSliders.RT_Press}
            label="再次按下按键触发所需的行程"
            travel={rapidPress}
          />
          <RapidTravel
            {...row}
            slider={MagneticSliders.RT_Release}
            label="松开按键重置所需的行程"
            travel={rapidLift}
            value={fixed?.rapidLift ?? rapidLift.get()}
          />
        </>
      ) : (
        <RapidTravel
          {...row}
          slider={MagneticSliders.RT_Press}
          label="再次按下按键触发和松开按键重置所需的行程"
          travel={rapidPressAndLift}
        />
      )}
    </Card>
  );
}
