import type { ComponentProps } from 'react';
import { useWheel } from '#ui/kit/runtime/useWheel';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';

interface InlineFieldProps extends Pick<ComponentProps<'input'>, 'className' | 'inputMode'> {
  readonly label: string;
  readonly initial: string;
  /** Returns the text to show after a keystroke. */
  readonly typed: (text: string, before: string) => string;
  /** Returns the text to show after a step by mouse wheel or up and down keys. Without this, they do nothing. */
  readonly stepped?: (text: string, step: number) => string;
  /** Not called after Escape. */
  readonly onCommit: (text: string) => void;
  /** Called once at the end, after `onCommit`. `isByKey` is true after Enter or Escape. */
  readonly onClose: (isByKey: boolean) => void;
}

/** An input that replaces a value while it is edited. Closes on Enter, Escape, loss of focus and clicks elsewhere. */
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
