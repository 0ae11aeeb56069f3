import { type FocusEvent, type KeyboardEvent, useEffect, useLayoutEffect, useRef } from 'react';
import { onEveryFrame, requestRerender } from '#store/frameTicker';
import { useRerender } from '#store/useRerender';
import { type InputFilter, useFilteredInput } from './useFilteredInput';

type Shown = string | number;

/** Marks what may be pressed beside an open box without ending the typing. */
export const keepsTypingAttribute = 'data-keeps-typing';

interface Typing {
  /** What the box shows while nobody types in it. */
  readonly value: Shown;
  readonly accept?: InputFilter;
  /**
   * Takes what was typed, once, on Enter or when the box is left. Answers what the box shows until its owner is drawn
   * again; undefined for a text without sense, which brings the old value back.
   */
  readonly onCommit: (text: string, isByKey: boolean) => Shown | undefined;
  /** The old value came back: for a box that has already reported others. */
  readonly onCancel?: () => void;
  /** Takes a step by an arrow key from the shown text, and answers what the box then shows. */
  readonly onStep?: (text: string, direction: 1 | -1) => Shown;
  /** For a box that is there only to be typed in: it has ended, by Enter or Escape if `isByKey`. */
  readonly onClose?: (isByKey: boolean) => void;
}

interface Draft {
  readonly text: string;
  /** Those that the typing began under, for a box may show something else by the time it ends. None once it has. */
  readonly typing?: Typing;
}

const asTyped: InputFilter = (typed) => typed;

const directions: Readonly<Record<string, 1 | -1>> = { ArrowUp: 1, ArrowDown: -1 };

/** A dialog or lock that opens by itself only borrows the focus, in the middle of a number maybe. */
const isBorrowed = ({ currentTarget: box, relatedTarget: taker }: FocusEvent) =>
  taker?.closest('[aria-modal], .screen-lock')?.contains(box) === false;

/**
 * How every box takes a typed value: Enter and leaving the box commit it, to what it was typed for; Escape brings the
 * old one back.
 */
export function useDraftInput(typing: Typing) {
  const { value, onClose } = typing;
  const input = useRef<HTMLInputElement>(null);
  // Not a state: an ending may take the focus away, which ends the typing again before the next redraw.
  const draft = useRef<Draft>(onClose && { text: `${value}`, typing });
  const rerender = useRerender();
  const put = (next: Draft | undefined) => {
    draft.current = next;
    rerender();
  };
  const shown = draft.current;
  const text = shown?.text ?? `${value}`;
  const isTyping = shown?.typing !== undefined;
  const current = shown?.typing ?? typing;
  const listeners = useFilteredInput(text, current.accept ?? asTyped, (next) =>
    put({ text: next, typing: current }),
  );

  const end = (key?: string) => {
    const { text: typed = '', typing: begun } = draft.current ?? {};
    if (!begun) return;
    put(undefined);
    const settled = key === 'Escape' ? undefined : begun.onCommit(typed, key !== undefined);
    if (settled === undefined) begun.onCancel?.();
    else put({ text: `${settled}` });
    begun.onClose?.(key !== undefined);
  };
  const step = (direction: 1 | -1) => {
    const begun = draft.current?.typing ?? typing;
    if (!begun.onStep) return;
    const stepped = `${begun.onStep(draft.current?.text ?? `${value}`, direction)}`;
    put({ text: stepped, typing: onClose && begun });
  };

  useLayoutEffect(() => {
    if (!onClose) return;
    input.current?.focus();
    input.current?.select();
  }, []);

  useLayoutEffect(() => {
    // A box that is switched off by itself, as with another profile, has lost what it was typed for. It loses the focus
    // too, but React reports no blur then.
    if (input.current?.disabled) end('Escape');
  });

  useEffect(() => {
    if (!isTyping) return;
    // The browser takes the focus away only after the press has acted, and from a press on a scrollbar not at all.
    const press = ({ target }: Event) => {
      const box = input.current;
      if (!(target instanceof Element) || box?.parentElement?.contains(target) || box?.closest('[inert]'))
        return;
      if (target.hasAttribute(keepsTypingAttribute)) return;
      box?.blur();
      // It may not have got the focus back.
      end();
    };
    document.addEventListener('pointerdown', press, true);
    return () => document.removeEventListener('pointerdown', press, true);
  }, [isTyping]);

  useEffect(() => {
    if (!shown || shown.typing) return;
    if (document.activeElement === input.current) input.current?.select();
    // The store's value arrives with the next redraw, or another one if the change was refused.
    const stop = onEveryFrame((isFull) => isFull && put(undefined));
    requestRerender();
    return stop;
  }, [shown]);

  return {
    step,
    input: {
      ref: input,
      value: text,
      ...listeners,
      onKeyDown(event: KeyboardEvent) {
        const { key } = event;
        // While an input method composes, these keys are its own.
        if (event.nativeEvent.isComposing) return;
        const direction = directions[key];
        if (direction && typing.onStep) step(direction);
        else if ((key !== 'Enter' && key !== 'Escape') || !draft.current?.typing) return;
        else end(key);
        // Else Enter would go on to press what gets the focus next, and Escape close the dialog around the box.
        event.preventDefault();
      },
      onBlur: (event: FocusEvent) => isBorrowed(event) || end(),
    },
  };
}
