/*
 * Opens the system's colour dialog through an invisible input and reports the choice as a number.
 */
import { hexToRgb, rgbToNum } from '#keys/colour';

export interface ColorPickerRequest {
  /** "#rrggbb" */
  readonly value: string;
  /** Position of the invisible colour input inside `div`. The system's colour dialog opens next to it. */
  readonly position?: Readonly<Partial<Record<'top' | 'left' | 'right' | 'bottom', string>>>;
  /**
   * Its content is replaced by the input, so pass an element that holds nothing else.
   */
  readonly div?: HTMLElement;
  readonly onChange: (colour: number) => void;
}

export function openColorPicker({ value, position, div, onChange }: ColorPickerRequest): void {
  const input = Object.assign(document.createElement('input'), { type: 'color', value });
  Object.assign(input.style, {
    opacity: 0,
    pointerEvents: 'none',
    margin: 0,
    padding: 0,
    width: 0,
    height: 0,
  });
  if (position) Object.assign(input.style, { position: 'absolute', ...position });
  // This event also fires while the user moves through the dialog, so `onChange` can run many
  // times.
  input.addEventListener('input', () => {
    const { r, g, b } = hexToRgb(input.value.slice(1));
    onChange(rgbToNum(r, g, b));
  });
  if (div) {
    // Makes the offsets in `position` count from this element.
    div.style.position = 'relative';
    div.replaceChildren(input);
  } else {
    document.body.append(input);
    input.addEventListener('change', () => input.remove());
  }
  requestAnimationFrame(() => input.click());
}
