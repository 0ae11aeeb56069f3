import { NO_KEY } from '#devices/catalogue/keyboards';
import type { KeyboardLanguage } from '#keys/legends';
import {
  type Arrangement,
  arrangementOf,
  GAP,
  isSideKey,
  isSoundOrLightKey,
  MAIN,
  navigationKeys,
  systemKeys,
} from './arrangement';
import { Board, SLOTS_PER_COLUMN, type UnplacedKey } from './board';
import { drawBoard } from './drawing';
import type { KeyNames } from './keyNames';
import { putMainBlock } from './mainBlock';
import type { KeyboardUiInfo } from './types';

export interface LayoutOptions {
  /** Three key names for each knob: its left, middle and right part. */
  readonly knobKeyCodes?: readonly string[];
  readonly keyboardLanguageType?: KeyboardLanguage;
}

/** Places the keys in the columns right of a compact main block. Their slots tell the rows. */
function putSideColumns(board: Board, { up }: Arrangement, hasKnob: boolean): void {
  const keys = board.unplaced.filter(({ role }) => !/^(Num|Arrow)/.test(role));
  const column = keys.filter(({ row, fromUp = 2 }) => row && (fromUp === 0 || fromUp === 1));
  if (keys.every(({ row }) => row === undefined)) {
    const side = keys.filter(isSideKey).slice(-4);
    for (const [i, key] of side.entries()) board.put(key, up + 1, (hasKnob ? 5 - side.length : 1) + i);
    return;
  }
  // Beside a keypad, a single key isn't a column: it belongs to the function row, whatever its slot is.
  if (column.length < 2 && board.has('NumLock')) return;
  const isFree = (wanted: number) => column.every(({ row, fromUp }) => fromUp !== 1 || row !== wanted);
  // Without a function row the knob is at the top of the column, so the keys move down by one row.
  const shift = hasKnob && !board.has('F1') && isFree(4) ? 1 : 0;
  for (const key of column) {
    // A key whose slot is below Up is drawn right of Up.
    if (key.row === 5 && key.fromUp === 0) board.put(key, up + 1, 4);
    // If Up is part of the main block, there is no room above it: use the column right of it.
    else board.put(key, up < MAIN ? up + 1 : up + key.fromUp!, key.row! + shift);
  }
  // The column's top key may have a slot in the function row: draw it in the column if its place there is free.
  const raised = keys.find((key) => isSideKey(key) && key.fromUp === 1 && key.row === 0);
  if (isFree(1)) board.put(raised, up + 1, 1);
}

/** Places the keys whose slots are left of Tab's column in a column left of the main block. */
function putLeftColumn(board: Board): void {
  const tab = board.find('Tab');
  if (tab?.row === undefined) return;
  const keys = board.unplaced.filter(({ slot }) => slot < tab.slot - tab.row!);
  // A single key isn't a column: it gets its place later.
  if (keys.length < 2) return;
  for (const key of keys) board.put(key, -1 - GAP, key.row!);
}

function putArrows(board: Board, { up, down }: Arrangement): void {
  const below = board.slotOf('ArrowDown') ?? 0;
  board.put(board.find('ArrowUp'), up, 4);
  for (const [i, role] of ['ArrowLeft', 'ArrowDown', 'ArrowRight'].entries())
    board.put(board.find(role, below + (i - 1) * SLOTS_PER_COLUMN), down - 1 + i, 5);
}

/** If `isTight`, the 0 is only as wide as one key, because the Right key needs the room. */
function putKeypad(board: Board, left: number, isTight: boolean): void {
  const put = (role: string, column: number, row: number, width = 1, height = 1) =>
    board.put(board.find(role), left + column, row, width, height);
  for (const [i, role] of ['NumLock', 'NumpadDivide', 'NumpadMultiply', 'NumpadSubtract'].entries())
    put(role, i, 1);
  for (let digit = 1; digit <= 9; digit++)
    put(`Numpad${digit}`, (digit - 1) % 3, 4 - Math.floor((digit - 1) / 3));
  put('NumpadAdd', 3, 2, 1, 2);
  put('NumpadEnter', 3, 4, 1, 2);
  if (isTight) put('Numpad0', 1, 5);
  else put('Numpad0', 0, 5, 2);
  put('NumpadDecimal', 2, 5);
}

/** On a keyboard for one hand, the function keys are directly above the digits. */
function putHalfTopRow(board: Board): void {
  for (const key of board.unplaced)
    if (key.row === 0) board.put(key, Math.floor(key.slot / SLOTS_PER_COLUMN), 0);
}

/** Places F1 to F12 in groups of four, and the keys in `closing` after them. */
function putFunctionRow(board: Board, closing: readonly UnplacedKey[], room: number): void {
  const count = 13 + closing.length;
  const end = Math.max(count, Math.min(room, closing.length > 0 ? count + 4 * GAP : MAIN));
  const gap = (end - count) / 4;
  let x = closing.length > 0 ? 1 : 1 + gap;
  for (const first of [1, 5, 9]) {
    x += gap;
    for (let i = 0; i < 4; i++) board.put(board.find(`F${first + i}`), x++, 0);
  }
  board.putAll(closing, x + gap, 0);
}

/** Places all remaining keys in columns at the right end, below the knob if there is one. */
function putOthers(board: Board, hasKnob: boolean): void {
  const isAlone = board.caps.length === 0;
  const left = isAlone ? 0 : board.right + GAP;
  const top = (isAlone ? 1 : board.topRow) + (hasKnob ? 1 : 0);
  const height = 6 - top;
  for (const [i, key] of board.unplaced.entries())
    board.put(key, left + Math.floor(i / height), top + (i % height));
}

/** Places the knob in the top row, as far right as there is room; if there is none, right of everything. */
function putKnob(board: Board, zones: readonly string[]): void {
  const { topRow, right } = board;
  const isFree = (x: number) =>
    board.caps.every((cap) => cap.row !== topRow || cap.x + cap.width <= x - 0.1 || cap.x >= x + 1.1) &&
    board.knobs.every((knob) => Math.abs(knob.x - x) > 1.2);
  let x = right - 0.85;
  while (x > 1 && !isFree(x)) x -= 0.05;
  board.knobs.push({ zones, x: x > 1 ? x : right + GAP });
}

const isTopKey = (key: UnplacedKey) => isSideKey(key) || key.row === 0;

/**
 * Places the function row and the keys above the columns at the right. `room` is the row's width: the row is as wide as
 * the main block, or wider if it continues above a keypad.
 */
function putTopRow(
  board: Board,
  { isStandard, up }: Arrangement,
  room: number,
  hasFreeCorner: boolean,
): void {
  // If Escape is already beside the digits, the key in slot 0 gets the corner.
  board.put(board.find('Escape') ?? board.unplaced.find(({ slot }) => slot === 0), 0, 0);
  const isFunctionKey = ({ role }: UnplacedKey) => /^F(\d|1[0-2])$/.test(role);
  // A keypad at the left leaves room for a second key before the function keys.
  const second = board.unplaced.find(({ slot, row }) => slot === SLOTS_PER_COLUMN && row === 0);
  if (second && !isFunctionKey(second)) board.put(second, 1, 0);
  const extras = board.unplaced.filter((key) => !isFunctionKey(key) && isTopKey(key));
  // The slot before Backspace belongs to the last key above the main block.
  const last = board.unplaced.find(
    (key) => !isFunctionKey(key) && key.slot === (board.slotOf('Backspace') ?? 0) - 1,
  );
  const system = systemKeys.flatMap((role) => board.find(role) ?? []);
  if (isStandard) {
    const others = extras.filter((key) => key !== last && !system.includes(key) && (key.fromUp ?? 2) < 2);
    // Only three keys fit above the navigation keys. The others get a place later, above the keypad if there is one.
    board.putAll([...system, ...others].slice(0, 3), MAIN + GAP, 0);
    putFunctionRow(board, last && !system.includes(last) ? [last] : [], MAIN);
    return;
  }
  const closing = extras.filter(({ row = 0, fromUp = 0 }) => room > MAIN || (row === 0 && fromUp < 2));
  const above = closing.filter(({ fromUp = 0 }) => hasFreeCorner && up + fromUp >= MAIN);
  for (const key of above) board.put(key, up + key.fromUp!, 0);
  putFunctionRow(
    board,
    closing.filter((key) => !above.includes(key)),
    room,
  );
}

/** Draws a keyboard from the names of its keys and their slots, which tell roughly where the keys are. */
export function generateLayout(names: KeyNames, options: LayoutOptions = {}): KeyboardUiInfo {
  const { knobKeyCodes = [], keyboardLanguageType } = options;
  const knobs = knobKeyCodes.filter((name) => name === NO_KEY || names.includes(name));
  const board = new Board(names.map((name) => (name && knobs.includes(name) ? undefined : name)));
  const hasKnob = knobs.length > 0;
  const hasMainBlock = board.has('KeyT');

  putLeftColumn(board);
  const arrangement = arrangementOf(board);
  // A keypad may replace the left letters. There may be a second keypad at the right.
  if (hasMainBlock && !board.has('KeyQ')) putKeypad(board, 0, false);
  const hasKeypad = board.has('Numpad5');
  if (hasMainBlock) putMainBlock(board, arrangement);
  if (arrangement.isStandard) {
    for (const [row, roles] of navigationKeys.entries())
      board.putAll(
        roles.flatMap((role) => board.find(role) ?? []),
        MAIN + GAP,
        row + 1,
      );
  } else if (board.has('ArrowUp')) putSideColumns(board, arrangement, hasKnob);
  // A keypad directly beside the main block is tight: the function row continues above it. A keypad without NumLock is
  // tight, too, as the column beside the main block takes the place of the keypad's first column.
  const isTight = hasKeypad && hasMainBlock && (board.right <= MAIN || !board.has('NumLock'));
  putArrows(board, arrangement);
  const keypadLeft = !hasMainBlock ? 0 : isTight ? MAIN : board.right + GAP;
  if (hasKeypad) putKeypad(board, keypadLeft, isTight);

  const room = isTight ? MAIN + 4 - (hasKnob ? 1 : 0) : MAIN;
  if (board.has('F12')) putTopRow(board, arrangement, room, !isTight && (hasKeypad || !hasKnob));
  else if (board.has('F1')) putHalfTopRow(board);
  if (hasKeypad && !isTight) {
    const keys = board.unplaced.filter((key) => hasMainBlock || !isSoundOrLightKey(key));
    const top = hasMainBlock ? keys.filter(isTopKey) : [];
    const others = keys.filter((key) => !top.includes(key));
    board.putAll([...top, ...others].slice(0, hasMainBlock && hasKnob ? 3 : 4), keypadLeft, 0);
  }
  putOthers(board, hasKnob);
  for (let i = 0; i + 2 < knobs.length; i += 3) putKnob(board, knobs.slice(i, i + 3));
  board.alignLeft();
  return drawBoard(board, keyboardLanguageType);
}
