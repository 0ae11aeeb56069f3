/** A key of the tester's picture, in pixels. */
export interface TestKey {
  /**
   * Compared with the `code` of key events and used as the React key, so it must be unique in the
   * layout.
   */
  readonly code: string;
  /**
   * Also the source of the names in the log: `keyNames` turns a line break into a space, and takes
   * a label of at most two characters for a typed one, except on arrow, function and number pad
   * keys.
   */
  readonly label: string;
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
}

/**
 * Keys repeat every 48 + 4 = 52 pixels. A key that spans two places also covers the gap between
 * them: 48 + 4 + 48 = 100.
 */
const SIDE = 48;
const GAP = 4;

/** Without `x`, the key is placed right after the previous key. */
type Entry = readonly [code: string, label: string, place?: { x?: number; w?: number; h?: number }];

const letters = (text: string) => [...text].map((letter): Entry => [`Key${letter}`, letter]);
/**
 * The remainder puts 0 last: "!" at index 0 gives Digit1 with "1!", and ")" at index 9 gives
 * Digit0 with "0)".
 */
const digits = [...'!@#$%^&*()'].map(
  (sign, at): Entry => [`Digit${(at + 1) % 10}`, `${(at + 1) % 10}${sign}`],
);
/**
 * Only the first key gets a position; the others follow it. A `place` in the given entries is
 * dropped, so sizes can't be set through this function.
 */
const run = (x: number, entries: readonly Entry[]) =>
  entries.map(([code, label], at): Entry => [code, label, at === 0 ? { x } : {}]);
/**
 * `functionKeys(86, 1)` puts F1 to F4 at 86, 138, 190 and 242.
 */
const functionKeys = (x: number, first: number) =>
  run(
    x,
    [0, 1, 2, 3].map((at) => [`F${first + at}`, `F${first + at}`]),
  );
/**
 * Three digits stand at 956, 1008 and 1060, so the entry after them in the row lands at 1112
 * without an `x` of its own.
 */
const keypad = (text: string) =>
  run(
    956,
    [...text].map((digit) => [`Numpad${digit}`, digit]),
  );

// biome-ignore format: in the rows of the keyboard
const rows: readonly (readonly [y: number, entries: readonly Entry[]])[] = [
  [0, [
    ['Escape', 'Esc'], ...functionKeys(86, 1), ...functionKeys(329, 5), ...functionKeys(572, 9),
    ['PrintScreen', 'Print', { x: 790 }], ['ScrollLock', 'Scroll'], ['Pause', 'Pause'],
  ]],
  [70, [
    ['Backquote', '`~'], ...digits, ['Minus', '-_'], ['Equal', '=+'], ['Backspace', 'Backspace', { w: 100 }],
    ['Insert', 'Insert', { x: 790 }], ['Home', 'Home'], ['PageUp', 'PgUp'],
    ['NumLock', 'Num\nLock', { x: 956 }], ['NumpadDivide', '/'], ['NumpadMultiply', '*'], ['NumpadSubtract', '-'],
  ]],
  [122, [
    ['Tab', 'Tab', { w: 74 }], ...letters('QWERTYUIOP'), ['BracketLeft', '[{'], ['BracketRight', ']}'],
    ['Backslash', '\\|', { w: 74 }], ['Delete', 'Delete', { x: 790 }], ['End', 'End'], ['PageDown', 'PgDn'],
    ...keypad('789'), ['NumpadAdd', '+', { h: 100 }],
  ]],
  [174, [
    ['CapsLock', 'Caps', { w: 80 }], ...letters('ASDFGHJKL'), ['Semicolon', ';:'], ['Quote', `'"`, { w: 52 }],
    ['Enter', 'Enter', { w: 116 }], ...keypad('456'),
  ]],
  [226, [
    ['ShiftLeft', 'Left Shift', { w: 101 }], ...letters('ZXCVBNM'), ['Comma', ',<'], ['Period', '.>'], ['Slash', '/?'],
    ['ShiftRight', 'Right Shift', { w: 151 }], ['ArrowUp', '↑', { x: 842 }],
    ...keypad('123'), ['NumpadEnter', 'N.Ent', { h: 100 }],
  ]],
  [278, [
    ['ControlLeft', 'LCtrl', { w: 56 }], ['MetaLeft', 'LWin', { w: 56 }], ['AltLeft', 'LAlt', { w: 56 }],
    ['Space', 'Space', { w: 356 }], ['AltRight', 'RAlt', { w: 56 }], ['MetaRight', 'RWin', { w: 56 }],
    ['ContextMenu', 'Menu', { w: 56 }], ['ControlRight', 'RCtrl', { w: 56 }],
    ['ArrowLeft', '←', { x: 790 }], ['ArrowDown', '↓'], ['ArrowRight', '→'],
    ['Numpad0', '0', { x: 956, w: 100 }], ['NumpadDecimal', '.'],
  ]],
];

/** A full-size keyboard of 104 keys, 1160 × 326 pixels. */
export const testKeyLayout: readonly TestKey[] = rows.flatMap(([y, entries]) => {
  // Starts at 0 in each row, so the first key needs no `x`.
  let next = 0;
  // The default for `x` is read before `next` moves on. In the row of Tab, which is 74 wide,
  // `next` becomes 78, so Q stands at 78 and W at 130. This relies on the entries being in order
  // from left to right.
  return entries.map(([code, label, { x = next, w = SIDE, h = SIDE } = {}]) => {
    next = x + w + GAP;
    return { code, label, x, y, w, h };
  });
});
