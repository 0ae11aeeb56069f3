import { firstKeyName } from '#keys/keyTable';
import type { KeyNames } from './keyNames';

/** A key cap. `x` and `width` are in key widths; `row` is 0 for the function row and 5 for the bottom row. */
export interface Cap {
  readonly name: string;
  readonly x: number;
  readonly row: number;
  readonly width: number;
  /** Height in rows. */
  readonly height: number;
}

export interface Knob {
  /** The key names of its left, middle and right part. */
  readonly zones: readonly string[];
  readonly x: number;
}

export interface UnplacedKey {
  readonly name: string;
  /** The name without "_index1", which marks a second key with the same action. */
  readonly role: string;
  readonly slot: number;
  /** Row of the key, and its distance from the Up key in columns. Only set if slots are numbered by column and row. */
  readonly row?: number;
  readonly fromUp?: number;
}

export const SLOTS_PER_COLUMN = 6;
const columnOf = (slot: number) => Math.floor(slot / SLOTS_PER_COLUMN);
const rowOf = (slot: number) => slot % SLOTS_PER_COLUMN;

function readKeys(names: KeyNames): UnplacedKey[] {
  const keys = names.flatMap((name, slot) =>
    name === undefined ? [] : [{ name, role: firstKeyName(name), slot }],
  );
  const slot = (name: string) => keys.find((key) => key.name === name)?.slot;
  const [r = 0, t = 0, up, down] = ['KeyR', 'KeyT', 'ArrowUp', 'ArrowDown'].map(slot);
  if (t - r !== SLOTS_PER_COLUMN) return keys;
  // On some keyboards, the slots are one row too high: either all of them, or only from the column of the Down key on.
  // R belongs in row 2 and Down in row 5: their slots show by how much to correct the rows.
  const shift = 2 - rowOf(r);
  const isAtEnd = (key: UnplacedKey) => down !== undefined && columnOf(key.slot) >= columnOf(down);
  return keys.map((key) => ({
    ...key,
    row: rowOf(key.slot) + (isAtEnd(key) ? 5 - rowOf(down!) : shift),
    ...(up !== undefined && { fromUp: columnOf(key.slot) - columnOf(up) }),
  }));
}

/** The caps that have a place already, and the keys that still need one. */
export class Board {
  readonly caps: Cap[] = [];
  readonly knobs: Knob[] = [];
  readonly #all: readonly UnplacedKey[];
  #waiting: readonly UnplacedKey[];

  constructor(names: KeyNames) {
    this.#all = readKeys(names);
    this.#waiting = this.#all;
  }

  get unplaced(): readonly UnplacedKey[] {
    return this.#waiting;
  }

  /** Finds a key without a place. If two keys have the role, returns the one whose slot is closer to `near`. */
  find(role: string, near = 0): UnplacedKey | undefined {
    const distance = ({ slot }: UnplacedKey) => Math.abs(slot - near);
    return this.#waiting.filter((key) => key.role === role).sort((a, b) => distance(a) - distance(b))[0];
  }

  has(role: string): boolean {
    return this.find(role) !== undefined;
  }

  /** Unlike `find`, this also finds keys that have a place already. */
  slotOf(role: string): number | undefined {
    return this.#all.find((key) => key.role === role)?.slot;
  }

  put(key: UnplacedKey | undefined, x: number, row: number, width = 1, height = 1): void {
    if (!key) return;
    this.#waiting = this.#waiting.filter((other) => other !== key);
    this.caps.push({ name: key.name, x, row, width, height });
  }

  putAll(keys: readonly UnplacedKey[], x: number, row: number): void {
    for (const [i, key] of keys.entries()) this.put(key, x + i, row);
  }

  /** Moves everything to the right if a cap lies beyond the left edge. */
  alignLeft(): void {
    const by = -Math.min(0, ...this.caps.map(({ x }) => x));
    for (const [i, cap] of this.caps.entries()) this.caps[i] = { ...cap, x: cap.x + by };
    for (const [i, knob] of this.knobs.entries()) this.knobs[i] = { ...knob, x: knob.x + by };
  }

  get topRow(): number {
    return Math.min(...this.caps.map(({ row }) => row));
  }

  get right(): number {
    return Math.max(0, ...this.caps.map(({ x, width }) => x + width), ...this.knobs.map(({ x }) => x + 1));
  }
}
