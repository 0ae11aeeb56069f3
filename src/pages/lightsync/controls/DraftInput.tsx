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
  // It keeps the `onCommit` that it was typed under: the press that ends it may first choose another keyboard.
  const [draft, setDraft] = useState<{ text: string; onCommit: typeof onCommit }>();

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
      value={draft?.text ?? value}
      onChange={({ target }) => {
        const text = accept(target.value);
        if (text !== undefined) setDraft({ text, onCommit });
      }}
      onFocus={({ target }) => target.select()}
      onKeyDown={pressKey}
      onBlur={() => {
        setDraft(undefined);
        draft?.onCommit(draft.text);
      }}
    />
  );
}
