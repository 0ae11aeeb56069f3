/*
 * Gives the key names of a keyboard layout, put together from shared row strings. A layout listed
 * in `modelKeys` has its own set; otherwise the number in its name picks one of three generic
 * sets. The arrays are built once and returned without copying, so callers must not change them.
 */
import type { KeyLayoutId } from '../../devices/types';

/**
 * Without the trim, the line break that opens a template would yield an empty first name.
 */
const rows = (text: string) => text.trim().split(/\s+/);

const functionRow = 'Escape F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12';
const digits = 'Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal Backspace';
const letters1 = 'Tab KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight';
const letters2 = 'CapsLock KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote';
/**
 * Leaves out ShiftLeft, because a layout can have IntlBackslash between it and KeyZ.
 */
const letters3 = 'KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash ShiftRight';
const bottom = 'ControlLeft MetaLeft AltLeft Space AltRight Fn';
const arrows = 'ArrowLeft ArrowDown ArrowRight';

const keys87 = rows(`
  ${functionRow} PrintScreen ScrollLock Pause
  Backquote ${digits} Insert Home PageUp
  ${letters1} Backslash Delete End PageDown
  ${letters2} Enter
  ShiftLeft ${letters3} ArrowUp
  ${bottom} ContextMenu ControlRight ${arrows}`);

const keys104 = [
  ...keys87,
  ...rows(`
  NumLock NumpadDivide NumpadMultiply NumpadSubtract
  Numpad7 Numpad8 Numpad9 NumpadAdd
  Numpad4 Numpad5 Numpad6
  Numpad1 Numpad2 Numpad3 NumpadEnter
  Numpad0 NumpadDecimal`),
];

const keys67 = rows(`
  Escape ${digits} Delete
  ${letters1} Backslash PageUp
  ${letters2} Enter PageDown
  ShiftLeft ${letters3} ArrowUp
  ${bottom} ControlRight ${arrows}`);

/** Layouts of single models whose key set differs from the generic ones. */
const modelKeys: Partial<Record<KeyLayoutId, readonly string[]>> = {
  Common83_tovenQX518: rows(`
    ${functionRow} Delete
    Backquote ${digits} Home
    ${letters1} Enter End
    ${letters2} IntlRo PageUp
    ShiftLeft IntlBackslash ${letters3} PageDown ArrowUp
    ${bottom} ControlRight ${arrows}
    AudioVolumeDown AudioVolumeMute AudioVolumeUp`),
};

/** The key count in a layout's name, 104 for a name without one. */
export const keyCountOf = (layout: KeyLayoutId | undefined): number =>
  Number(/^(?:Special|Common)(\d+)/.exec(layout ?? '')?.[1] ?? 104);

/** Names of the keys of a layout. */
export function layoutKeys(layout: KeyLayoutId | undefined): readonly string[] {
  // Has to come before the count: going by its number, 83, this layout would get the 87 generic
  // keys.
  const own = layout && modelKeys[layout];
  if (own) return own;
  const count = keyCountOf(layout);
  // The number picks the nearest set by range, not an exact match: 91 and more give 104 keys, 71
  // to 90 give 87, and the rest 67.
  if (count > 90) return keys104;
  return count > 70 ? keys87 : keys67;
}
