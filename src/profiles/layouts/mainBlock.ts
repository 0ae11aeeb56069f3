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

/** Puts a row of equal keys. Where one is missing its place stays free. */
function putRun(board: Board, roles: readonly string[], x: number, row: number): void {
  let slot: number | undefined;
  for (const [i, role] of roles.entries()) {
    const key = board.find(role, slot);
    slot = key?.slot ?? slot;
    board.put(key, x + i, row);
  }
}

/** Puts the last key of a row, which takes what is left of it. */
const putLast = (board: Board, role: string, x: number, row: number, end = MAIN) =>
  board.put(board.find(role), x, row, end - x);

/** The key left of the digits: small boards have Escape there, and ` elsewhere or not at all. */
function firstOfDigits(board: Board): UnplacedKey | undefined {
  const besideTab = (board.slotOf('Tab') ?? 0) - 1;
  const [esc, grave] = [board.find('Escape'), board.find('Backquote')];
  return [esc, grave].find((key) => key?.slot === besideTab) ?? (board.has('F1') ? grave : esc);
}

function putLetters(board: Board, { shiftEnd, isStandard }: Arrangement): void {
  if (board.has('Digit1')) board.put(firstOfDigits(board), 0, 1);
  putRun(board, rows.digits, 1, 1);
  const hasYen = board.has('IntlYen');
  const hasTallEnter = board.has('IntlRo');
  // A circuit board made for both shapes of Enter has a spare key where the tall one is. It goes next to Enter:
  // under the navigation keys, or else into the left half of Backspace.
  if (hasTallEnter && isStandard) board.put(board.find('Backslash'), MAIN + GAP, 3);
  const besideBackspace = board.find('IntlYen') ?? (hasTallEnter ? board.find('Backslash') : undefined);
  board.put(besideBackspace, 13, 1);
  putLast(board, 'Backspace', besideBackspace ? 14 : 13, 1);

  board.put(board.find('Tab'), 0, 2, 1.5);
  putRun(board, rows.upper, 1.5, 2);
  if (!hasTallEnter) putLast(board, 'Backslash', 13.5, 2);

  board.put(board.find('CapsLock'), 0, 3, 1.75);
  putRun(board, rows.middle, 1.75, 3);
  board.put(board.find('IntlRo'), 12.75, 3);
  if (hasTallEnter) board.put(board.find('Enter'), 13.75, 2, MAIN - 13.75, 2);
  else putLast(board, 'Enter', 12.75, 3);

  // The usage of the Japanese key beside the right Shift is that of F24 on other boards.
  const ro = hasYen ? board.find('R_IntlBackslash') : undefined;
  const isNarrow = ro !== undefined || shiftEnd < 14;
  const shiftWidth = board.has('IntlBackslash') ? 1.25 : isNarrow ? 2 : 2.25;
  board.put(board.find('ShiftLeft'), 0, 4, shiftWidth);
  board.put(board.find('IntlBackslash'), shiftWidth, 4);
  const z = shiftWidth + (shiftWidth < 2 ? 1 : 0);
  putRun(board, rows.lower, z, 4);
  board.put(ro, z + 10, 4);
  const shiftX = z + 10 + (ro ? 1 : 0);
  const last = board.has('ShiftRight') ? 'ShiftRight' : 'R_IntlBackslash';
  if (shiftX < shiftEnd) putLast(board, last, shiftX, 4, shiftEnd);
}

/** Modifiers on both sides of the space bar, which takes the rest. */
function putBottomRow(board: Board, start: number, end: number): void {
  const leftOfDown = (board.slotOf('ArrowDown') ?? 0) - SLOTS_PER_COLUMN;
  const firstArrow = board.find('ArrowLeft', leftOfDown)?.slot ?? board.slotOf('Backspace') ?? 0;
  const isOnlyWiredHere = (key: UnplacedKey) => isSoundOrLightKey(key) || key.role.startsWith('Num');
  const keys = board.waiting.filter(
    (key) => bottomKeys.has(key.role) || (key.row === 5 && key.slot < firstArrow && !isOnlyWiredHere(key)),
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

/** Letters, digits and modifiers. The Shift row and the bottom row make room for arrow keys at their ends. */
export function putMainBlock(board: Board, arrangement: Arrangement): void {
  const isHalf = !board.has('Backspace');
  // Where the first letters are missing, a keypad has their place.
  const start = board.has('KeyQ') ? 0 : 4 + GAP;
  putLetters(board, arrangement);
  if (board.has('Space')) putBottomRow(board, start, isHalf ? board.right : arrangement.bottomEnd);
}
