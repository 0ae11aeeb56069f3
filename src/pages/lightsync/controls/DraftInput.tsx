import { type ComponentProps, type KeyboardEvent, useState } from 'react';
import { flushSync } from 'react-dom';

interface DraftInputProps extends Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'accept'> {
  readonly value: string;
  /** What the field shows of a typed text; undefined refuses the keystroke. */
  readonly accept: (typed: string) => string | undefined;
  readonly onCommit: (text: string) => void;
}

/** Shows `value` until something is typed. That counts on leaving the field and on Enter; Escape drops it. */
export function DraftInput({ value, accept, onCommit, onKeyDown, ...input }: DraftInputProps) {
  const [draft, setDraft] = useState<string>();

  const pressKey = (event: KeyboardEvent<HTMLInputElement>) => {
    onKeyDown?.(event);
    const isDropped = event.key === 'Escape' && draft !== undefined;
    // Not the Escape that closes a popover around the field.
    if (isDropped) event.preventDefault();
    // At once, or leaving the field would still find the draft.
    if (event.defaultPrevented) flushSync(() => setDraft(undefined));
    if (event.key === 'Enter' || event.key === 'Escape') event.currentTarget.blur();
  };

  return (
    <input
      {...input}
      spellCheck={false}
      value={draft ?? value}
      onChange={({ target }) => setDraft(accept(target.value) ?? draft)}
      onFocus={({ target }) => target.select()}
      onKeyDown={pressKey}
      onBlur={() => {
        setDraft(undefined);
        if (draft !== undefined) onCommit(draft);
      }}
    />
  );
}
