import { type Arrangement, GAP, isSoundOrLightKey, MAIN } from './arrangement';
import { type Board, SLOTS_PER_COLUMN, type UnplacedKey } from './board';

const words = (text: string) => text.split(' ');
const rows = {
  digits: words('Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal'),
  upper: words('KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight'),
  middle: words('KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote'),
  lower: words('KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash'),
};

const modifiers = new Set(words('ControlLeft MetaLeft AltLeft Fn'));
const bottomKeys = new Set([
  ...modifiers,
  ...words('NonConvert Space Convert KanaMode AltRight MetaRight ContextMenu ControlRight r_Fn'),
]);

/** Keys whose place depends on the country, with their usual rows. */
const wanderers: Readonly<Record<string, number>> = { Backslash: 2, IntlRo: 3, IntlBackslash: 4 };

const wandererIn = (board: Board, wanted: number) =>
  board.unplaced.find(({ role, row = wanderers[role] }) => wanderers[role] !== undefined && row === wanted);

/** Places keys side by side and leaves a gap for each missing one. Returns the right end of the row. */
function putRun(board: Board, roles: readonly string[], start: number, row: number): number {
  let slot: number | undefined;
  let x = start;
  for (const role of roles) {
    const key = board.find(role, slot);
    slot = key?.slot ?? slot;
    board.put(key, x++, row);
    // Split keyboards may have a key in the middle twice, once for each hand.
    const copy = board.find(role, slot);
    if (key?.row !== undefined && copy?.row === key.row) board.put(copy, x++, row);
  }
  return x;
}

/** Places the last key of a row and makes it as wide as the remaining room. */
const putLast = (board: Board, key: UnplacedKey | undefined, x: number, row: number, end = MAIN) =>
  board.put(key, x, row, end - x);

/** Returns the key left of the digits: ` on big keyboards; Escape on small ones, which may have no ` at all. */
function firstOfDigits(board: Board): UnplacedKey | undefined {
  const besideTab = (board.slotOf('Tab') ?? 0) - 1;
  const [esc, grave] = [board.find('Escape'), board.find('Backquote')];
  return [esc, grave].find((key) => key?.slot === besideTab) ?? (board.has('F1') ? grave : esc);
}

function putLetters(board: Board, { up, shiftEnd }: Arrangement): void {
  if (board.has('Digit1')) board.put(firstOfDigits(board), 0, 1);
  putRun(board, rows.digits, 1, 1);
  const hasYen = board.has('IntlYen');
  // Backspace may be above Enter, in the next row: then there is room for two keys after the digits.
  const backspace = board.find('Backspace');
  const isBackspaceLower = backspace?.row === 2;
  const afterEqual = board.find('IntlYen') ?? wandererIn(board, 1);
  board.put(afterEqual, 13, 1);
  putLast(board, isBackspaceLower ? board.find('Backquote') : backspace, afterEqual ? 14 : 13, 1);

  board.put(board.find('Tab'), 0, 2, 1.5);
  putRun(board, rows.upper, 1.5, 2);
  const aboveEnter = isBackspaceLower ? backspace : wandererIn(board, 2);
  putLast(board, aboveEnter, 13.5, 2);

  board.put(board.find('CapsLock'), 0, 3, 1.75);
  putRun(board, rows.middle, 1.75, 3);
  const besideEnter = wandererIn(board, 3);
  board.put(besideEnter, 12.75, 3);
  const isEnterTall = besideEnter !== undefined && !aboveEnter;
  const enterX = besideEnter ? 13.75 : 12.75;
  board.put(board.find('Enter'), enterX, isEnterTall ? 2 : 3, MAIN - enterX, isEnterTall ? 2 : 1);

  // Only keyboards with a Yen key have the Japanese Ro key, beside the right Shift. On others, this usage is F24.
  const ro = hasYen ? board.find('R_IntlBackslash') : undefined;
  const besideShift = wandererIn(board, 4);
  const shiftWidth = besideShift ? 1.25 : ro || shiftEnd < 14 ? 2 : 2.25;
  board.put(board.find('ShiftLeft'), 0, 4, shiftWidth);
  board.put(besideShift, shiftWidth, 4);
  const end = putRun(board, rows.lower, shiftWidth + (besideShift ? 1 : 0), 4);
  board.put(ro, end, 4);
  const shiftX = end + (ro ? 1 : 0);
  const last = board.find('ShiftRight') ?? board.find('R_IntlBackslash');
  // If the letters reach the Up key, the right Shift is right of Up.
  if (shiftX < shiftEnd) putLast(board, last, shiftX, 4, shiftEnd);
  else if (up + 1 < MAIN) putLast(board, last, up + 1, 4);
}

/** Places the modifiers and the space bar, which gets the remaining width. */
function putBottomRow(board: Board, start: number, end: number): void {
  const leftOfDown = (board.slotOf('ArrowDown') ?? 0) - SLOTS_PER_COLUMN;
  const firstArrow = board.find('ArrowLeft', leftOfDown)?.slot ?? board.slotOf('Backspace') ?? 0;
  // Keys of knobs and keypads, and second keys, may have slots of this row without being in it.
  const isOnlyWiredHere = (key: UnplacedKey) =>
    isSoundOrLightKey(key) || key.role.startsWith('Num') || key.name !== key.role;
  const isOnlyOne = ({ role }: UnplacedKey) => board.unplaced.filter((key) => key.role === role).length === 1;
  const keys = board.unplaced.filter((key) =>
    bottomKeys.has(key.role)
      ? isOnlyOne(key) || (key.row ?? 5) === 5
      : key.row === 5 && key.slot < firstArrow && !isOnlyWiredHere(key),
  );
  const spaces = keys.filter(({ role }) => role === 'Space');
  const [first, last] = [keys.indexOf(spaces[0]!), keys.indexOf(spaces.at(-1)!)];
  const left = keys.slice(0, first);
  const right = keys.slice(last + 1);

  let x = start;
  for (const key of left) {
    const width = modifiers.has(key.role) ? 1.25 : 1;
    board.put(key, x, 5, width);
    x += width;
  }
  const rightWidth = end === MAIN ? 1.25 : 1;
  const spaceWidth = (end - right.length * rightWidth - x) / spaces.length;
  for (const key of keys.slice(first, last + 1)) {
    board.put(key, x, 5, spaceWidth);
    x += spaceWidth;
  }
  for (const key of right) {
    board.put(key, x, 5, rightWidth);
    x += rightWidth;
  }
}

/** Places letters, digits and modifiers. The arrow keys may shorten the Shift row and the bottom row. */
export function putMainBlock(board: Board, arrangement: Arrangement): void {
  const isHalf = !board.has('Backspace');
  // If the left letters are missing, a keypad is in their place.
  const start = board.has('KeyQ') ? 0 : 4 + GAP;
  putLetters(board, arrangement);
  if (board.has('Space')) putBottomRow(board, start, isHalf ? board.right : arrangement.bottomEnd);
}
