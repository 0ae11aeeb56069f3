/*
 * Builds the pictures of two keyboards that share one arrangement of 83 keys, from measured pixel
 * positions. Each board is described by a few offsets and its legends; a shared function lays out
 * the caps, adds three knob zones and derives the picture's size. Both pictures are computed when
 * the module is loaded, and are looked up by layout ID before one is generated from a model's
 * keys.
 */
import type { KeyboardUiInfo, KeyboardUiInfoKey } from './types';

const CAP = 40;
/**
 * From one cap's left edge to the next: a cap of 40 plus a gap of 6.
 */
const PITCH = 46;

interface Board83 {
  /** Top of the function row. */
  readonly top: number;
  /** Left edges of F1, F5, F9 and Delete. */
  readonly functionKeys: readonly [number, number, number, number];
  /** How many pixels wider the board is than the narrowest one. */
  readonly wider: number;
  /**
   * From top to bottom, starting level with the digits. A fifth key would overlap ArrowRight.
   */
  readonly side: readonly string[];
  /**
   * By key name, taking precedence over `commonLegends`. A misspelt name still compiles, but has
   * no effect.
   */
  readonly legends: Readonly<Record<string, string>>;
}

const commonLegends: Readonly<Record<string, string>> = {
  Escape: 'Esc',
  Delete: 'Del',
  PageUp: 'PgUp',
  PageDown: 'PgDn',
  CapsLock: 'Caps',
  ShiftLeft: 'Shift',
  ShiftRight: 'Shift',
  ControlLeft: 'Ctrl',
  ControlRight: 'Ctrl',
  MetaLeft: 'Win',
  AltLeft: 'Alt',
  AltRight: 'AltGr',
  ArrowLeft: '←',
  ArrowUp: '↑',
  ArrowRight: '→',
  ArrowDown: '↓',
};

/** Draws a keyboard of 83 keys with a knob and a tall Enter key. */
function board83({ top, functionKeys, wider, side, legends }: Board83): KeyboardUiInfo {
  const layout: Record<string, KeyboardUiInfoKey> = {};
  // `y` counts from the function row, `x` from the picture's left edge. The step stays `PITCH`
  // whatever the width, so wider keys need calls of their own.
  const run = (y: number, x: number, keys: string, width = CAP, height = CAP) => {
    for (const [i, key] of keys.split(' ').entries()) {
      // Without a legend, KeyT becomes "T", while F1 and Tab keep their names.
      const text = legends[key] ?? commonLegends[key] ?? key.replace('Key', '');
      layout[key] = { x: x + i * PITCH, y: top + y, width, height, type: 'key', displayText: [text] };
    }
  };
  const [f1, f5, f9, last] = functionKeys;
  const sideX = 707 + wider;
  // On a wider board, Backspace and Enter grow by 8 pixels only.
  const grown = wider > 0 ? 8 : 0;

  run(0, 1, 'Escape');
  run(0, f1, 'F1 F2 F3 F4');
  run(0, f5, 'F5 F6 F7 F8');
  run(0, f9, 'F9 F10 F11 F12');
  run(0, last, 'Delete');
  run(55, 1, 'Backquote Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal');
  run(55, 599, 'Backspace', 86 + grown);
  run(101, 1, 'Tab', 66);
  run(101, 73, 'KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight');
  // Spans two rows: 86 is one pitch of 46 plus a cap of 40. Its right edge meets that of
  // Backspace: 631 + 54 = 599 + 86.
  run(101, 631, 'Enter', 54 + grown, 86);
  run(147, 1, 'CapsLock', 72);
  run(147, 79, 'KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote IntlRo');
  run(193, 1, 'ShiftLeft', 48);
  run(193, 55, 'IntlBackslash KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash');
  // Grows by the full `wider`, as ArrowUp moves right by the same amount; the gap of 14 pixels
  // stays.
  run(193, 561, 'ShiftRight', 78 + wider);
  run(201, 653 + wider, 'ArrowUp');
  // The step of 54 is the width of 48 plus the usual gap.
  for (const [i, key] of ['ControlLeft', 'MetaLeft', 'AltLeft'].entries()) run(239, 1 + 54 * i, key, 48);
  run(239, 163, 'Space', 292 + wider);
  run(239, 461 + wider, 'AltRight Fn ControlRight');
  run(247, 607 + wider, 'ArrowLeft ArrowDown ArrowRight');
  for (const [i, key] of side.entries()) run(55 + PITCH * i, sideX, key);

  // The knob starts at the picture's top edge, so `top` isn't added.
  const zone = { y: 0, height: 52, type: 'knob' } as const;
  // The zones touch without a gap: 17 + 18 + 17 makes 52, as wide as high, and ends at the
  // picture's right edge.
  layout['AudioVolumeDown'] = { ...zone, x: sideX - 6, width: 17 };
  layout['AudioVolumeMute'] = { ...zone, x: sideX + 11, width: 18 };
  layout['AudioVolumeUp'] = { ...zone, x: sideX + 29, width: 17 };
  return { width: sideX + 46, height: top + 288, layout };
}

/**
 * Keys are named by position, so the legends carry the AZERTY order: KeyQ shows "A".
 */
const french = board83({
  top: 6,
  functionKeys: [58, 253, 448, 645],
  wider: 0,
  side: ['Home', 'End', 'PageUp', 'PageDown'],
  legends: {
    Backquote: '²',
    Digit1: '1&',
    Digit2: '2é',
    Digit3: '3"',
    Digit4: "4'",
    Digit5: '5(',
    Digit6: '6-',
    Digit7: '7è',
    Digit8: '8_',
    Digit9: '9ç',
    Digit0: '0à',
    Minus: '。)',
    Equal: '=+',
    Backspace: 'BackSpace',
    KeyQ: 'A',
    KeyW: 'Z',
    BracketLeft: '^..',
    BracketRight: '$£',
    KeyA: 'Q',
    Semicolon: 'M',
    Quote: 'ù%',
    IntlRo: '*µ',
    IntlBackslash: '<  >',
    KeyZ: 'W',
    KeyM: ',？',
    Comma: ';.',
    Period: ':/',
    Slash: '!§',
  },
});

/**
 * With `wider` at 20, the space bar is 312 pixels wide and the side column starts at 727.
 */
const turkish = board83({
  top: 11,
  functionKeys: [60, 258, 456, 653],
  wider: 20,
  side: ['Home', 'PageUp', 'PageDown', 'End'],
  legends: {
    Backquote: 'é〃<',
    Digit1: '1!>',
    Digit2: '2＇£',
    Digit3: '3＾#',
    Digit4: '4+$',
    Digit5: '5%½',
    Digit6: '6&',
    Digit7: '7/{',
    Digit8: '8([',
    Digit9: '9)]',
    Digit0: '0=}',
    Minus: '？*\\',
    Equal: '-| —',
    Backspace: '←',
    KeyQ: 'Q@',
    KeyE: 'E€',
    BracketLeft: 'Ğ⋅⋅',
    BracketRight: 'Ü~',
    Semicolon: 'Ş ',
    Quote: 'i',
    IntlRo: ';,、',
    IntlBackslash: '<>|',
    Comma: 'Ö',
    Period: 'Ç',
    Slash: ':.',
  },
});

/** Pictures measured on the keyboards themselves, by layout ID. */
export const handMadeLayouts: Readonly<Record<string, KeyboardUiInfo>> = {
  Common83_tovenQX518: french,
  Common83_TurkishQ: turkish,
};
