import type { KeyLayoutId } from '#devices/types';
import type { PackedKeyCode } from '#keys/actionCodes';
import { htmlCodeMapHIDCode } from '#keys/keyTable';

/** A key of a generic keyboard. Its place and size are in pixels. */
export interface LayoutKey {
  readonly code: string;
  readonly value: PackedKeyCode;
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
  /** Which of several keys with the same `value` this is, from 0; 0 if missing. */
  readonly index?: number;
}

const CAP = 44;
const PITCH = 45;

/**
 * Parses rows of keys. A row starts with its top edge, and each group of keys in it with the left edge. `Tab:62` sets
 * the width of a key, `NumpadAdd:44x87` width and height.
 */
const load = (rows: string): readonly LayoutKey[] =>
  rows
    .trim()
    .split('\n')
    .flatMap((row) => {
      const [, y = '', runs = ''] = /^\s*(\d+): (.*)$/.exec(row) ?? [];
      return runs.split('; ').flatMap((run) => {
        const [left, ...keys] = run.split(' ');
        return keys.map((key, i) => {
          const [code = '', size = ''] = key.split(':');
          const [w, h] = size.split('x').map(Number);
          const x = Number(left) + i * PITCH;
          return { code, value: htmlCodeMapHIDCode(code) ?? 0, x, y: Number(y), w: w || CAP, h: h || CAP };
        });
      });
    });

export const layout104 = load(`
  0: 0 Escape; 90 F1 F2 F3 F4; 290 F5 F6 F7 F8; 495 F9 F10 F11 F12; 690 PrintScreen ScrollLock Pause
  60: 0 Backquote Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal Backspace:87; 690 Insert Home PageUp; 840 NumLock NumpadDivide NumpadMultiply NumpadSubtract
  105: 0 Tab:62; 65 KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight Backslash:67; 690 Delete End PageDown; 840 Numpad7 Numpad8 Numpad9 NumpadAdd:44x87
  150: 0 CapsLock:72; 75 KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote Enter:102; 840 Numpad4 Numpad5 Numpad6
  195: 0 ShiftLeft:97; 100 KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash ShiftRight:122; 735 ArrowUp; 840 Numpad1 Numpad2 Numpad3 NumpadEnter:44x87
  240: 0 ControlLeft:52; 55 MetaLeft:52; 110 AltLeft:52; 165 Space:287; 455 AltRight:52; 510 Fn:52; 565 ContextMenu:52; 620 ControlRight:52; 690 ArrowLeft ArrowDown ArrowRight; 840 Numpad0:87; 930 NumpadDecimal
`);

export const layout87 = layout104.filter(({ code }) => !code.startsWith('Num'));

export const layout67 = load(`
  0: 0 Escape Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal Backspace:87; 680 Delete
  45: 0 Tab:67; 68 KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight Backslash:64; 680 PageUp
  90: 0 CapsLock:78; 79 KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote Enter:98; 680 PageDown
  135: 0 ShiftLeft:104; 105 KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash ShiftRight:72; 628 ArrowUp
  180: 0 ControlLeft:56; 57 MetaLeft:56; 114 AltLeft:56; 171 Space:276; 448 AltRight Fn ControlRight ArrowLeft ArrowDown ArrowRight
`);

/** Public API: no page of the application uses this. */
export const getDeviceLayout = (keyLayout?: KeyLayoutId): readonly LayoutKey[] => {
  if (keyLayout === 'Common104') return layout104;
  return keyLayout === 'Common87' ? layout87 : layout67;
};

/** Public API: no page of the application uses this. */
export const getLayoutSize = (layout: readonly LayoutKey[]): { w: number; h: number } => ({
  w: Math.max(0, ...layout.map(({ x, w }) => x + w)),
  h: Math.max(0, ...layout.map(({ y, h }) => y + h)),
});
