import { appStore } from '#store';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { Slider } from '#ui/kit/sliders';
import styles from './pointer.module.css';
import { type DpiRules, stepAt } from './stages';

interface DpiValueProps {
  readonly label: string;
  readonly value: number;
  readonly rules: DpiRules;
  readonly disabled?: boolean;
  readonly onChange: (value: number, isFinal: boolean) => void;
}

export function DpiValue({ rules, onChange, ...shared }: DpiValueProps) {
  const range = { min: rules.min, max: rules.max };
  const step = (value: number) => stepAt(value, rules);
  return (
    <div className={styles.dpiValue}>
      <Slider
        {...shared}
        {...range}
        step={step(shared.value)}
        str={`${shared.value}`}
        showTextAlways
        onChange={onChange}
      />
      <NumberStepper
        // A new input for each profile: text that was typed for the previous profile is dropped.
        key={appStore.getCurrentDevice().KB改键设置.当前按键层}
        {...shared}
        // No range for a disabled stage: the input would raise its 0 to the minimum.
        range={shared.disabled ? undefined : range}
        step={step}
        width={76}
        left={0}
        onChange={(value) => onChange(value, true)}
      />
    </div>
  );
}
