import { clamp } from '#base/numbers';
import { MAX_DELAY } from '#keys/macro';
import { digitsOf, plainNumber } from '#ui/kit/typing/numbers';

export interface NumberRule {
  /** Returns the text to show after a keystroke. */
  typed(text: string): string;
  /** Returns the number to store when the field closes. */
  value(text: string): number;
}

const MAX_STEP = 127;

export const delayRule: NumberRule = {
  typed(text) {
    const digits = digitsOf(text);
    return digits && `${delayRule.value(digits)}`;
  },
  value: (text) => clamp(Number(text), 1, MAX_DELAY),
};

export const positionRule: NumberRule = {
  typed(text) {
    const plain = plainNumber(text);
    const kept = plain.replace(plain.startsWith('-') ? /[^\d-]/g : /\D/g, '');
    return kept === '' || kept === '-' ? kept : `${positionRule.value(kept)}`;
  },
  value: (text) => clamp(Number.parseInt(text, 10) || 0, -MAX_STEP, MAX_STEP),
};
