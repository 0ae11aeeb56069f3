import { type ComponentProps, type KeyboardEvent, useEffect, useLayoutEffect, useRef, useState } from 'react';

interface InlineFieldProps extends Pick<ComponentProps<'input'>, 'className' | 'inputMode'> {
  readonly label: string;
  readonly initial: string;
  /** What the field shows after a keystroke. */
  readonly typed: (text: string, before: string) => string;
  /** What it shows after a step of the wheel or an arrow key; without it there are no steps. */
  readonly stepped?: (text: string, step: number) => string;
  /** Called once; without a text after Escape. */
  readonly onEnd: (text: string | undefined) => void;
}

/** A field that stands in for a value until Enter, Escape, the loss of focus or a press elsewhere. */
export function InlineField({ label, initial, typed, stepped, onEnd, ...look }: InlineFieldProps) {
  const [text, setText] = useState(initial);
  const [opener] = useState(() => document.activeElement);
  const field = useRef<HTMLInputElement>(null);
  // The field loses the focus when it goes after Enter, which must not end it again.
  const hasEnded = useRef(false);
  const end = (result: string | undefined) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    onEnd(result);
  };

  useLayoutEffect(() => {
    field.current?.focus();
    field.current?.select();
  }, []);

  useEffect(() => {
    const input = field.current;
    if (!input) return;
    const listening = new AbortController();
    const { signal } = listening;
    // A press on a scrollbar, for one, leaves the focus where it is.
    const press = ({ target }: Event) =>
      target instanceof Node && !input.parentElement?.contains(target) && input.blur();
    const turn = (event: WheelEvent) => {
      if (!stepped || event.deltaY === 0) return;
      event.preventDefault();
      setText((before) => stepped(before, -Math.sign(event.deltaY)));
    };
    document.addEventListener('pointerdown', press, { capture: true, signal });
    // React's own wheel listener is passive, and would let the list scroll along.
    input.addEventListener('wheel', turn, { passive: false, signal });
    return () => listening.abort();
  }, []);

  const pressKey = (event: KeyboardEvent) => {
    const step = { ArrowUp: 1, ArrowDown: -1 }[event.key];
    if (step && stepped) {
      event.preventDefault();
      setText(stepped(text, step));
    } else if (!event.nativeEvent.isComposing && (event.key === 'Enter' || event.key === 'Escape')) {
      // Else Enter would go on to press what gets the focus next.
      event.preventDefault();
      end(event.key === 'Enter' ? text : undefined);
      if (opener instanceof HTMLElement) opener.focus();
    }
  };

  return (
    <input
      {...look}
      ref={field}
      aria-label={label}
      value={text}
      spellCheck={false}
      onChange={({ target }) => setText(typed(target.value, text))}
      onKeyDown={pressKey}
      onBlur={() => end(text)}
    />
  );
}
