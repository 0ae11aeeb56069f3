import { KeyTable } from '#keys/keyTable';
import { profiles } from '#profiles/data/vd6602/link75';
import { readFamily } from '#profiles/loader';

/** Number of slots in a keyboard's layer, and length of a layer in bytes. */
export const SLOTS = 128;
export const LAYER_LENGTH = 4 * SLOTS;

/**
 * Keys of a 75 % keyboard with a knob in slot order: column by column, each from the top. A column may continue on the
 * next line. "-" is an empty slot.
 */
const smallBoardKeys = `
  Escape Backquote Tab CapsLock ShiftLeft ControlLeft
  Digit1 KeyQ KeyA - F1 Digit2
  KeyW KeyS KeyZ MetaLeft F2 Digit3
  KeyE KeyD KeyX AltLeft F3 Digit4
  KeyR KeyF KeyC F4 Digit5 KeyT
  KeyG KeyV F5 Digit6 KeyY KeyH
  KeyB Space F6 Digit7 KeyU KeyJ
  KeyN F7 Digit8 KeyI KeyK KeyM
  - - - - - -
  - - - - - -
  - - - - F8 Digit9
  KeyO KeyL Comma - F9 Digit0
  KeyP Semicolon Period Fn F10 Minus
  BracketLeft Quote Slash ControlRight F11 Equal
  BracketRight - ShiftRight ArrowLeft F12 Backspace
  Backslash Enter ArrowUp ArrowDown Insert Delete
  PageUp PageDown - ArrowRight AudioVolumeMute AudioVolumeUp
  AudioVolumeDown`;

function cellOf(key: string): readonly number[] {
  const code = KeyTable.find((entry) => entry.htmlCode === key)?.hidCode;
  if (code === undefined) throw new Error(`No key is called ${key}`);
  return code < 256 ? [0, 0, code, 0] : [code >>> 24, (code >> 16) & 255, (code >> 8) & 255, code & 255];
}

/** Builds a layer from key names in slot order; "-" is an empty slot. */
export function layerOf(keys: string): Uint8Array {
  const layer = new Uint8Array(LAYER_LENGTH);
  for (const [slot, key] of keys.trim().split(/\s+/).entries())
    if (key !== '-') layer.set(cellOf(key), 4 * slot);
  return layer;
}

export const smallBoard = layerOf(smallBoardKeys);

const hazel = readFamily(profiles).profile('Link75_04')!;

/** Factory data of Hazel80, the default keyboard without magnetic switches. */
export const ordinaryKeyboard = {
  id: hazel.deviceId,
  matrix: hazel.base,
  fnLayers: { 0: hazel.fn, 1: hazel.mac ?? hazel.fn },
};
