/*
 * Sets the trigger depth of the selected keys and, if wanted, a separate release depth, each with
 * a slider and a number field that show the same value. Both controls write through `setTravel`,
 * and the slider's buttons through `stepTravel`; the `Travel` object passed along determines which
 * depths change. A fixed mode replaces the shown values, and rapid trigger hides the separate
 * release depth. The switch picture shows the trigger depth as a share of the full travel.
 */
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { useWindowWidth } from '#ui/kit/runtime/useWindowWidth';
import { MagneticSliders } from '#ui/kit/sliders';
import { StepNumberInput } from '../widgets/StepNumberInput';
import { SwitchPicture, shareOfTravel } from '../widgets/SwitchPicture';
import { Card, type KeyCardProps, SwitchRow } from './Card';
import styles from './travel.module.css';
import { lift, press, pressAndLift, setApart, setTravel, stepTravel, type Travel } from './travels';

/**
 * `TravelSlider` compares its slider with `Press` to choose the label, so pass these same
 * components and not wrappers around them.
 */
const { Press, Release } = MagneticSliders.TravelDistanceSettings;

/**
 * The bounds are inclusive: a window 1280 wide gives 68, 1281 gives 81, 1500 gives 87 and 1501
 * gives 100. The result only limits the container, and the picture fills whatever height the
 * container gets.
 */
function pictureHeight(windowWidth: number): number {
  if (windowWidth <= 1280) return 68;
  if (windowWidth <= 1440) return 81;
  return windowWidth <= 1500 ? 87 : 100;
}

interface TravelProps {
  readonly travel: Travel;
  /**
   * The number to show, which can come from a fixed mode, while edits go to `travel`.
   */
  readonly value: number;
  readonly disabled: boolean;
}

function TravelSlider({ slider: Slider, travel, value, disabled }: TravelProps & { slider: typeof Press }) {
  // The slider takes its limits from the page state, whereas `TravelInput` asks the `Travel`
  // object for them. Both use the same step.
  const { 按下行程最小值: min, 按下行程最大值: max, 按下行程步进: step, 死区 } = appStore.state_行程设置;
  return (
    <div className={styles.travelSlider}>
      <Slider
        label={getString(Slider === Press ? '下压触发行程设定' : '抬起触发行程设定')}
        travelDistance={value}
        deadzone={死区}
        min={min}
        max={max}
        step={step}
        str={value.toFixed(appStore.travelPrecision)}
        disabled={disabled}
        onChange={(next, committed) => setTravel(travel, next, committed)}
        onIncreaseButtonClick={() => stepTravel(travel, 1)}
        onDecreaseButtonClick={() => stepTravel(travel, -1)}
      />
    </div>
  );
}

const TravelInput = ({ label, travel, value, disabled }: TravelProps & { label: TextKey }) => (
  <label className={styles.travelInput}>
    {getString(label)}
    <span>
      <StepNumberInput
        label={getString(label)}
        value={value}
        {...travel.limits()}
        step={appStore.state_行程设置.按下行程步进}
        disabled={disabled}
        onChange={(next) => setTravel(travel, next)}
      />
      <span>mm</span>
    </span>
  </label>
);

/** Sets the depths at which the selected keys trigger and release. */
export function TriggerTravelCard({ fixed, disabled }: KeyCardProps) {
  const page = appStore.state_行程设置;
  const windowWidth = useWindowWidth();
  // A fixed mode's `false` counts here; the page state is used only if there is no fixed mode.
  const isRapid = fixed?.isRapid ?? page.RT开启;
  // A fixed mode without rapid trigger shows both depths, whatever the page's flag says. Don't use
  // this value to choose the target of edits below: with the flag and rapid trigger both on it is
  // false, yet edits must still go to `press` alone.
  const isApart = fixed ? !isRapid : page.is单独设置按下抬起行程_非RT && !isRapid;
  const pressing = {
    // Don't overwrite a separate release travel that rapid trigger hides: it applies again without rapid trigger.
    travel: page.is单独设置按下抬起行程_非RT ? press : pressAndLift,
    value: fixed?.press ?? press.get(),
    disabled,
  };
  // Built on each render but used only while `isApart` is true.
  const lifting = { travel: lift, value: fixed?.lift ?? lift.get(), disabled };
  return (
    <Card title="设置按键触发键程" hint="设置按键触发行程拖动滑块或直接输入数值">
      <div className={styles.travelControls}>
        <TravelSlider slider={Press} {...pressing} />
        <div className={styles.travelNumbers}>
          <div className={styles.travelPicture} style={{ maxHeight: pictureHeight(windowWidth) }}>
            <SwitchPicture share={shareOfTravel(pressing.value)} height="100cqh" />
          </div>
          <TravelInput label="下压触发行程设定" {...pressing} />
          {isApart && <TravelInput label="抬起触发行程设定" {...lifting} />}
        </div>
        {isApart && <TravelSlider slider={Release} {...lifting} />}
      </div>
      <SwitchRow
        label="单独设置按下抬起触发行程"
        value={isApart}
        disabled={disabled || isRapid}
        onChange={setApart}
      />
    </Card>
  );
}
