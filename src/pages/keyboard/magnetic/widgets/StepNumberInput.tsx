import { appStore } from '#store';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { onGrid, readDecimal } from '#ui/kit/typing/numbers';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import styles from '../magnetic.module.css';

interface NumberRange {
  readonly min: number;
  readonly max: number;
  /** Values are shown with as many decimals as the step has. */
  readonly step: number;
}

const decimalsOf = (step: number) => `${step}`.split('.')[1]?.length ?? 2;

interface StepNumberInputProps extends NumberRange {
  readonly value: number;
  readonly disabled?: boolean;
  readonly label?: string;
  /** Called on Enter, or when the input loses the focus. */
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
    />
  );
});

/**
 * An input for a travel of the selected keys, in millimetres. Wrap a unit that follows in an element: page translators
 * replace bare text nodes, and React then can't insert a new input before them.
 */
export const StepNumberInput = (props: StepNumberInputProps) => (
  // A new input for another selection or keyboard: text being typed for the previous keys is discarded.
  <Box key={`${appStore.getCurrentDeviceIdAddr()} ${appStore.当前选中按键_多键}`} {...props} />
);
