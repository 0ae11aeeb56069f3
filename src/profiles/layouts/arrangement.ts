import type { Board, UnplacedKey } from './board';

/** Width of the main block. */
export const MAIN = 15;
/** Between blocks. */
export const GAP = 0.25;

export const systemKeys = ['PrintScreen', 'ScrollLock', 'Pause'];
/** As they stand beside the main block of a big keyboard. */
export const navigationKeys = [
  ['Insert', 'Home', 'PageUp'],
  ['Delete', 'End', 'PageDown'],
];
const navigation = new Set(navigationKeys.flat());

/** Small keyboards have these in a column at the right. A copy is of no row or column. */
export const isSideKey = ({ name }: UnplacedKey) =>
  navigation.has(name) || systemKeys.includes(name) || name === 'Backquote';

/** These are knobs or small buttons, wired to whichever slots were free. */
export const isSoundOrLightKey = ({ role }: UnplacedKey) => /^(Audio|Media|LEDBIR)/.test(role);

/** Where the arrow keys are, and with them the ends of the rows that they cut into. */
export interface Arrangement {
  /** Navigation keys in the usual two rows of three, apart from the main block. */
  readonly isStandard: boolean;
  readonly up: number;
  readonly down: number;
  readonly shiftEnd: number;
  readonly bottomEnd: number;
}

const standard: Arrangement = {
  isStandard: true,
  up: MAIN + GAP + 1,
  down: MAIN + GAP + 1,
  shiftEnd: MAIN,
  bottomEnd: MAIN,
};

const compact = (up: number, down = up): Arrangement => ({
  isStandard: false,
  up,
  down,
  shiftEnd: Math.min(up, MAIN),
  bottomEnd: down - 1,
});

export function arrangementOf(board: Board): Arrangement {
  if (!board.has('ArrowUp')) return { ...standard, isStandard: false };
  const keys = board.waiting.filter(({ name }) => navigation.has(name));
  const placed = keys.filter(({ row, fromUp = -2 }) => row !== undefined && row > 0 && fromUp >= -1);
  const columns = new Set(placed.map(({ fromUp }) => fromUp));
  const hasSlots = board.find('ArrowUp')?.row !== undefined;
  const isBig = hasSlots
    ? columns.size > 1
    : keys.length === 6 && systemKeys.every((role) => board.has(role));
  if (isBig && keys.length === 6) return standard;
  // Keys that are wired further right go into the function row.
  if ([...columns].filter((fromUp = 0) => fromUp < 2).length > 1) return compact(MAIN);

  // A column that goes down to the last row leaves the arrow keys no room to stick out.
  const isBesideArrows = ({ row, fromUp = -2 }: UnplacedKey) => row === 5 && fromUp >= -1 && fromUp !== 0;
  if (board.waiting.filter(isSideKey).some(isBesideArrows)) return compact(MAIN - 1, MAIN - 2);
  const hasColumn = !hasSlots || placed.some(({ row = 0 }) => row < 4) || board.has('NumLock');
  return compact(hasColumn ? MAIN - 1 : MAIN - 2);
}
