import type { ComponentProps } from 'react';
import { useWheel } from '#ui/kit/runtime/useWheel';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';

interface InlineFieldProps extends Pick<ComponentProps<'input'>, 'className' | 'inputMode'> {
  readonly label: string;
  readonly initial: string;
  /** What the field shows after a keystroke. */
  readonly typed: (text: string, before: string) => string;
  /** What it shows after a step of the wheel or an arrow key; without it there are no steps. */
  readonly stepped?: (text: string, step: number) => string;
  /** Not called after Escape. */
  readonly onCommit: (text: string) => void;
  /** Called last, once. */
  readonly onClose: (isByKey: boolean) => void;
}

/** A field that stands in for a value until Enter, Escape, the loss of focus or a press elsewhere. */
export function InlineField({
  label,
  initial,
  typed,
  stepped,
  onCommit,
  onClose,
  ...look
}: InlineFieldProps) {
  const { input, step } = useDraftInput({
    value: initial,
    accept: typed,
    onCommit(text) {
      onCommit(text);
      return text;
    },
    onStep: stepped,
    onClose,
  });
  useWheel(input.ref, ({ deltaY }) => {
    if (!stepped || deltaY === 0) return false;
    return step(deltaY < 0 ? 1 : -1);
  });
  return <input {...look} {...input} aria-label={label} spellCheck={false} />;
}
