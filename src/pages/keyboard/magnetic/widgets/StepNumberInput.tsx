import { appStore } from '#store';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { onGrid, readDecimal } from '#ui/kit/typing/numbers';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import styles from '../magnetic.module.css';

interface NumberRange {
  readonly min: number;
  readonly max: number;
  /** Its decimals are those that values have. */
  readonly step: number;
}

const decimalsOf = (step: number) => `${step}`.split('.')[1]?.length ?? 2;

interface StepNumberInputProps extends NumberRange {
  readonly value: number;
  readonly disabled?: boolean;
  readonly label?: string;
  /** A typed value counts once the box is left or Enter is pressed. */
  readonly onChange: (value: number) => void;
}

const Box = memoWidget(function Box({ value, disabled, label, onChange, ...range }: StepNumberInputProps) {
  const decimals = decimalsOf(range.step);
  const { input } = useDraftInput({
    value: value.toFixed(decimals),
    onCommit(text) {
      const typed = readDecimal(text);
      if (typed === undefined) return undefined;
      const allowed = onGrid(typed, range, range.step).toFixed(decimals);
      onChange(Number(allowed));
      return allowed;
    },
  });
  return (
    <input
      {...input}
      className={styles.stepNumber}
      inputMode="decimal"
      aria-label={label}
      disabled={disabled}
      onFocus={({ currentTarget }) => currentTarget.select()}
    />
  );
});

/** A box for a travel of the selected keys. */
export const StepNumberInput = (props: StepNumberInputProps) => (
  // When the keys change by themselves, as with another layer or keyboard, what was typed for others goes with its box.
  <Box key={`${appStore.getCurrentDeviceIdAddr()} ${appStore.当前选中按键_多键}`} {...props} />
);
