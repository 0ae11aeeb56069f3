import { type ChangeEvent, type CompositionEvent, useRef } from 'react';

type Box = HTMLInputElement;

/** Returns the input's text after a keystroke, or undefined to reject the keystroke. */
export type InputFilter = (typed: string, before: string) => string | undefined;

/**
 * For inputs that check each keystroke. While an input method is composing, the text isn't checked: changing it would
 * end the composition and leave unfinished letters.
 */
export function useFilteredInput(text: string, filter: InputFilter, onChange: (text: string) => void) {
  const beforeComposing = useRef(text);
  return {
    onChange({ target, nativeEvent }: ChangeEvent<Box>) {
      const isComposing = nativeEvent instanceof InputEvent && nativeEvent.isComposing;
      const checked = isComposing ? target.value : filter(target.value, text);
      if (checked !== undefined) onChange(checked);
    },
    onCompositionStart() {
      beforeComposing.current = text;
    },
    onCompositionEnd({ currentTarget }: CompositionEvent<Box>) {
      onChange(filter(currentTarget.value, beforeComposing.current) ?? beforeComposing.current);
    },
  };
}
