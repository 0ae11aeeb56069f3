import type { ComponentProps } from 'react';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';

type Typing = Parameters<typeof useDraftInput>[0];

type DraftInputProps = Omit<ComponentProps<'input'>, 'value' | 'accept'> &
  Pick<Typing, 'value' | 'accept' | 'onCommit'>;

/** A field whose text is selected when it gets the focus, to be typed over. */
export function DraftInput({ value, accept, onCommit, ...input }: DraftInputProps) {
  const typing = useDraftInput({ value, accept, onCommit });
  return <input {...input} {...typing.input} spellCheck={false} onFocus={({ target }) => target.select()} />;
}
