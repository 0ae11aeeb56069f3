import type { TemplateMap } from '../../artwork/templateRecord';
import { type KeyCap, lightKeyboard } from './lightKeyboard';

/** Where the two 83-key models differ; everything else follows from the pitch of 46 pixels. */
interface Model {
  readonly width: number;
  readonly height: number;
  readonly top: number;
  /** Left edges of F1, F5, F9 and Delete. */
  readonly functionRow: readonly [number, number, number, number];
  /** Right edge of the main block and left edge of the column beside it. */
  readonly mainRight: number;
  readonly column: number;
  /** The column's keys below Home. */
  readonly columnKeys: readonly [string, string, string];
  readonly legends: Readonly<Record<string, string>>;
  readonly styles?: Readonly<Record<string, Partial<KeyCap>>>;
}

const common: Readonly<Record<string, string>> = {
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

function keysOf({ top, functionRow, mainRight, column, columnKeys, legends, styles }: Model): KeyCap[] {
  const keys: KeyCap[] = [];
  const row = (y: number, x: number, codes: string, width = 42, height = 42) => {
    for (const [index, code] of codes.split(' ').entries()) {
      const legend = legends[code] ?? common[code] ?? code.replace(/^Key/, '');
      keys.push({ code, x: x + index * (width + 4), y, width, height, legend, ...styles?.[code] });
    }
  };
  const [f1, f5, f9, del] = functionRow;
  const [numbers, letters, home, bottom, space] = [55, 101, 147, 193, 239].map((below) => top + below) as [
    number,
    number,
    number,
    number,
    number,
  ];
  row(top, 0, 'Escape');
  row(top, f1, 'F1 F2 F3 F4');
  row(top, f5, 'F5 F6 F7 F8');
  row(top, f9, 'F9 F10 F11 F12');
  row(top, del, 'Delete');
  row(
    numbers,
    0,
    'Backquote Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal',
  );
  row(numbers, 598, 'Backspace', mainRight - 598);
  row(numbers, column, 'Home');
  row(letters, 0, 'Tab', 68);
  row(letters, 72, 'KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight');
  row(letters, 630, 'Enter', mainRight - 630, 88);
  row(letters, column, columnKeys[0]);
  row(home, 0, 'CapsLock', 74);
  row(home, 78, 'KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote IntlRo');
  row(home, column, columnKeys[1]);
  row(bottom, 0, 'ShiftLeft', 50);
  row(bottom, 54, 'IntlBackslash KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash');
  row(bottom, 560, 'ShiftRight', column - 66 - 560);
  row(bottom, column, columnKeys[2]);
  // The arrows stand a little lower than their rows.
  row(bottom + 8, column - 54, 'ArrowUp');
  row(space, 0, 'ControlLeft MetaLeft AltLeft', 50);
  row(space, 162, 'Space', column - 250 - 162);
  row(space, column - 246, 'AltRight Fn ControlRight');
  row(space + 8, column - 100, 'ArrowLeft ArrowDown ArrowRight');
  return keys.reverse();
}

const turkishQ: Model = {
  width: 773,
  height: 299,
  top: 10,
  functionRow: [59, 257, 455, 652],
  mainRight: 694,
  column: 726,
  columnKeys: ['PageUp', 'PageDown', 'End'],
  legends: {
    Backspace: '←',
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
  styles: { Digit3: { spacing: -0.3 }, Digit2: { spacing: -0.2 } },
};

const azerty: Model = {
  width: 753,
  height: 294,
  top: 5,
  functionRow: [57, 252, 447, 644],
  mainRight: 686,
  column: 706,
  columnKeys: ['End', 'PageUp', 'PageDown'],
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
  styles: { Backquote: { legendSize: 16 } },
};

const models = {
  Keyboard_83_TurkishQ_LightSettings: turkishQ,
  Keyboard_83_tovenQX518_LightSettings: azerty,
} as const;

export type Keyboard83Name = keyof typeof models;
export const keyboard83Names = Object.keys(models) as Keyboard83Name[];

/** The template of one picture, drawn when it is asked for: a keyboard has 415 keys, 83 for each state. */
export function keyboard83Template<Name extends Keyboard83Name>(name: Name): TemplateMap<Name> {
  const model: Model = models[name];
  return { [name]: lightKeyboard(model.width, model.height, keysOf(model)) } as TemplateMap<Name>;
}
