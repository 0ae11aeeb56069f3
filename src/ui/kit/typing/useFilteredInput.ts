import { type ChangeEvent, type CompositionEvent, useRef } from 'react';

type Box = HTMLInputElement;

/** What a box shows after a keystroke; undefined refuses that. */
export type InputFilter = (typed: string, before: string) => string | undefined;

/**
 * For a box that checks each keystroke. While an input method composes, the box holds letters that only stand for the
 * text to come: to change them breaks the composition off, and leaves them in place of that text.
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
