import type { Board, UnplacedKey } from './board';

/** Width of the main block, in key widths. */
export const MAIN = 15;
/** Gap between blocks, in key widths. */
export const GAP = 0.25;

export const systemKeys = ['PrintScreen', 'ScrollLock', 'Pause'];
export const navigationKeys = [
  ['Insert', 'Home', 'PageUp'],
  ['Delete', 'End', 'PageDown'],
];
const navigation = new Set(navigationKeys.flat());

/** Whether small keyboards have the key in a column at the right. False for second keys such as `PageUp_index1`. */
export const isSideKey = ({ name }: UnplacedKey) =>
  navigation.has(name) || systemKeys.includes(name) || name === 'Backquote';

/** Volume, media and brightness keys are knobs or small buttons. Their slots don't show where they are. */
export const isSoundOrLightKey = ({ role }: UnplacedKey) => /^(Audio|Media|LEDBIR)/.test(role);

/** The columns of the Up and Down keys, and the ends of the two rows that the arrow keys shorten, in key widths. */
export interface Arrangement {
  /** Whether the navigation keys are a separate block with two rows of three keys. */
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
  const keys = board.unplaced.filter(({ name }) => navigation.has(name));
  const placed = keys.filter(({ row, fromUp = -2 }) => row !== undefined && row > 0 && fromUp >= -1);
  const columns = new Set(placed.map(({ fromUp }) => fromUp));
  const hasSlots = board.find('ArrowUp')?.row !== undefined;
  const isBig = hasSlots
    ? columns.size > 1
    : keys.length === 6 && systemKeys.every((role) => board.has(role));
  if (isBig && keys.length === 6) return standard;
  // Ignore keys whose slots are two or more columns right of Up: they are usually in the function row.
  if ([...columns].filter((fromUp = 0) => fromUp < 2).length > 1) return compact(MAIN);

  // If the column at the right reaches the bottom row, the Right key has no room there: move Left, Down and Right left.
  const isBesideArrows = ({ row, fromUp = -2 }: UnplacedKey) => row === 5 && fromUp >= -1 && fromUp !== 0;
  if (board.unplaced.filter(isSideKey).some(isBesideArrows)) return compact(MAIN - 1, MAIN - 2);
  const hasColumn = !hasSlots || placed.some(({ row = 0 }) => row < 4) || board.has('NumLock');
  return compact(hasColumn ? MAIN - 1 : MAIN - 2);
}
