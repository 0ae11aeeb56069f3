import type { ComponentProps } from 'react';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';

type Typing = Parameters<typeof useDraftInput>[0];

type DraftInputProps = Omit<ComponentProps<'input'>, 'value' | 'accept'> &
  Pick<Typing, 'value' | 'accept' | 'onCommit'>;

export function DraftInput({ value, accept, onCommit, ...input }: DraftInputProps) {
  const typing = useDraftInput({ value, accept, onCommit });
  return <input {...input} {...typing.input} spellCheck={false} />;
}
