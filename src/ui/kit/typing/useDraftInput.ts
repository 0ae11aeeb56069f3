import {
  type DragEvent,
  type FocusEvent,
  type KeyboardEvent,
  type MouseEvent,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import { onEveryFrame, requestRerender } from '#store/frameTicker';
import { useRerender } from '#store/useRerender';
import { type InputFilter, useFilteredInput } from './useFilteredInput';

type Shown = string | number;

/** Marks elements that can be pressed without ending the typing in an input. */
export const keepsTypingAttribute = 'data-keeps-typing';

interface Typing {
  /** Shown while nobody is typing. */
  readonly value: Shown;
  readonly accept?: InputFilter;
  /**
   * Called once, on Enter or when the input loses the focus. Returns what to show until the next redraw; undefined
   * rejects the text and restores the old value.
   */
  readonly onCommit: (text: string, isByKey: boolean) => Shown | undefined;
  /** Called when the old value is restored, so that owners can undo values that they took over during the typing. */
  readonly onCancel?: () => void;
  /** Called for the up and down arrow keys, and by `step`. Gets the shown text, and returns the new text. */
  readonly onStep?: (text: string, direction: 1 | -1) => Shown;
  /** For inputs that exist only while editing: called at the end. `isByKey` is true after Enter or Escape. */
  readonly onClose?: (isByKey: boolean) => void;
}

interface Draft {
  readonly text: string;
  /** Properties from when the typing began: by its end, the input may show another value. Undefined after the end. */
  readonly typing?: Typing;
}

const asTyped: InputFilter = (typed) => typed;

const directions: Readonly<Record<string, 1 | -1>> = { ArrowUp: 1, ArrowDown: -1 };

/** Whether the focus went to a dialog or lock that opened by itself: the focus will return, so the typing goes on. */
const isBorrowed = ({ currentTarget: box, relatedTarget: taker }: FocusEvent) =>
  taker?.closest('[aria-modal], .screen-lock')?.contains(box) === false;

/**
 * Input behaviour of most settings: Enter or leaving the input commits the text, and Escape restores the old value. Both
 * keys leave the input. The text goes to the setting that was shown when the typing began, even if the input shows
 * another setting by then.
 */
export function useDraftInput(typing: Typing) {
  const { value, onClose } = typing;
  const input = useRef<HTMLInputElement>(null);
  // A ref, not a state: `end` may remove the focus, and is then called again before the next render.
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
  const accept: InputFilter = (typed, before) => {
    const accepted = (current.accept ?? asTyped)(typed, before);
    // A rejected key deselects the number: select it again after React has restored the text.
    if (accepted === undefined) queueMicrotask(selectNumber);
    return accepted;
  };
  const listeners = useFilteredInput(text, accept, (next) => put({ text: next, typing: current }));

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
  /** Lets the next digits replace the number, unless the user is already typing. */
  const selectNumber = (release?: Event) => {
    // Without the focus, a drag from elsewhere has ended on the input: `select` would take the focus.
    if (draft.current?.typing || document.activeElement !== input.current) return;
    // Chromium would otherwise deselect a selected number after the click.
    release?.preventDefault();
    input.current?.select();
  };

  useLayoutEffect(() => {
    if (!onClose) return;
    input.current?.focus();
    input.current?.select();
  }, []);

  useLayoutEffect(() => {
    // If the input is disabled while typing, for example by a change of profile, the typed text has lost its target:
    // cancel. React reports no blur in this case.
    if (input.current?.disabled) end('Escape');
  });

  // Showing another value deselects the number: select it again.
  useLayoutEffect(selectNumber, [text, isTyping]);

  useEffect(() => {
    if (!isTyping) return;
    // End the typing on the press itself: the browser moves the focus too late, and never for a scrollbar.
    const press = ({ target }: Event) => {
      const box = input.current;
      if (!(target instanceof Element) || box?.parentElement?.contains(target) || box?.closest('[inert]'))
        return;
      if (target.hasAttribute(keepsTypingAttribute)) return;
      box?.blur();
      // `blur` does nothing if the input has lost the focus before, such as to a dialog.
      end();
    };
    document.addEventListener('pointerdown', press, true);
    return () => document.removeEventListener('pointerdown', press, true);
  }, [isTyping]);

  useEffect(() => {
    if (!shown || shown.typing) return;
    // Show the committed text until the next redraw, which brings the store's value: the old one if it was rejected.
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
        // While an input method is composing, it needs these keys itself.
        if (event.nativeEvent.isComposing) return;
        const direction = directions[key];
        if (direction && typing.onStep) {
          step(direction);
          event.preventDefault();
        } else if (key === 'Enter' || key === 'Escape') {
          // Otherwise Enter would press the next focused control, and Escape would close the dialog around the input.
          if (draft.current?.typing) event.preventDefault();
          end(key);
          input.current?.blur();
        }
      },
      onFocus({ currentTarget }: FocusEvent) {
        selectNumber();
        // Select again at the end of the first press, which may have placed the caret.
        currentTarget.addEventListener('mouseup', selectNumber, { once: true });
      },
      // Only inputs for numbers have an `inputMode`. In them, Firefox would select only the digits up to a minus sign or
      // decimal point.
      onDoubleClick({ currentTarget }: MouseEvent<HTMLInputElement>) {
        if (currentTarget.inputMode) currentTarget.select();
      },
      // Dragging over a selected number drags the number itself: don't let it move into another input.
      onDrop: (event: DragEvent) => event.preventDefault(),
      onBlur: (event: FocusEvent) => isBorrowed(event) || end(),
    },
  };
}
