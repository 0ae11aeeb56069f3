import { LAYER_LENGTH, layerOf } from '../boards';

/** Keys of a 75 % keyboard with a knob in slot order. Each line is a column from the top; "-" is an empty slot. */
const keys = `
  Escape Backquote Tab CapsLock ShiftLeft ControlLeft
  F1 Digit1 KeyQ KeyA IntlBackslash -
  F2 Digit2 KeyW KeyS KeyZ MetaLeft
  F3 Digit3 KeyE KeyD KeyX AltLeft
  F4 Digit4 KeyR KeyF KeyC -
  F5 Digit5 KeyT KeyG KeyV -
  F6 Digit6 KeyY KeyH KeyB Space
  F7 Digit7 KeyU KeyJ KeyN -
  F8 Digit8 KeyI KeyK KeyM -
  F9 Digit9 KeyO KeyL Comma AltRight
  F10 Digit0 KeyP Semicolon Period Fn
  F11 Minus BracketLeft Quote Slash ControlRight
  F12 Equal BracketRight IntlRo ShiftRight ArrowLeft
  Delete Backspace Backslash Enter ArrowUp ArrowDown
  AudioVolumeMute Home PageUp PageDown - ArrowRight
  AudioVolumeDown AudioVolumeUp`;

/** Keys that have an Fn action, each followed by the action's four bytes. */
const fnActions = `
  Escape 10.2.0.0  F1 3.0.112.0  F2 3.0.111.0  F3 0.0.227.7  F4 0.0.227.43  F5 0.0.227.55  F6 0.0.70.0
  F7 3.0.182.0  F8 3.0.205.0  F9 3.0.181.0  F10 3.0.226.0  F11 3.0.234.0  F12 3.0.233.0
  Digit1 14.0.0.0  Digit2 14.0.1.0  Digit3 14.0.2.0  Digit4 14.0.5.0  MetaLeft 10.3.0.0
  BracketRight 10.12.0.0  Backspace 10.8.0.0  Backslash 13.1.0.0  Enter 13.5.1.0
  ArrowUp 13.2.1.0  ArrowDown 13.2.2.0  ArrowLeft 13.3.1.0  ArrowRight 13.3.2.0
  AudioVolumeMute 19.3.0.0  PageUp 0.0.70.0  PageDown 0.0.77.0`;

export const yc500Slot = (key: string) => keys.trim().split(/\s+/).indexOf(key);

export const yc500Board = layerOf(keys);

export const yc500Fn = new Uint8Array(LAYER_LENGTH);
for (const [, key = '', action = ''] of fnActions.matchAll(/(\w+) ([\d.]+)/g))
  yc500Fn.set(action.split('.').map(Number), 4 * yc500Slot(key));
