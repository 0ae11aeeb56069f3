export interface KeyRectangle {
  key: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

export const KEY_SIZE = 34;
export const KEY_GAP = 2;

/** Rows of key names. A number after a colon is the key's width, if that isn't `KEY_SIZE`. */
const rows = [
  'Escape Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal Backspace:74 Home',
  'Tab:56 KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight Backslash:52 Delete',
  'CapsLock:62 KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote Enter:82 PageUp',
  'ShiftLeft:72 KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash ShiftRight:72 ArrowUp PageDown',
  'ControlLeft:40 MetaLeft:40 AltLeft:40 Space:240 AltRight:40 Fn:40 ArrowLeft ArrowDown ArrowRight',
];

/** A keyboard with 67 keys, for when the positions of the real keys are unknown. */
export const referenceLayout: readonly KeyRectangle[] = rows.flatMap((row, index) => {
  let next = 0;
  return row.split(' ').map((entry) => {
    const [key = '', given] = entry.split(':');
    const [x, width] = [next, Number(given ?? KEY_SIZE)];
    next += width + KEY_GAP;
    return { key, x, y: index * (KEY_SIZE + KEY_GAP), width, height: KEY_SIZE };
  });
});
