import { firstKeyName } from '#keys/keyTable';
import type { KeyNames } from './keyNames';

/** A key cap in key widths from the left edge; rows count from the function row, 0, to the bottom row, 5. */
export interface Cap {
  readonly name: string;
  readonly x: number;
  readonly row: number;
  readonly width: number;
  /** In rows. */
  readonly height: number;
}

export interface Knob {
  /** Left, middle and right part. */
  readonly zones: readonly string[];
  readonly x: number;
}

export interface UnplacedKey {
  readonly name: string;
  /** The name without the mark of a second key that does the same. */
  readonly role: string;
  readonly slot: number;
  /** On keyboards that number their keys by column and row, the key's row and its distance from the Up key. */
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
  // Some are wired one row higher, some of these only from the arrow keys on.
  const shift = 2 - rowOf(r);
  const isAtEnd = (key: UnplacedKey) => down !== undefined && columnOf(key.slot) >= columnOf(down);
  return keys.map((key) => ({
    ...key,
    row: rowOf(key.slot) + (isAtEnd(key) ? 5 - rowOf(down!) : shift),
    ...(up !== undefined && { fromUp: columnOf(key.slot) - columnOf(up) }),
  }));
}

/** The caps that have their place, and the keys that wait for one. */
export class Board {
  readonly caps: Cap[] = [];
  readonly knobs: Knob[] = [];
  readonly #all: readonly UnplacedKey[];
  #waiting: readonly UnplacedKey[];

  constructor(names: KeyNames) {
    this.#all = readKeys(names);
    this.#waiting = this.#all;
  }

  get waiting(): readonly UnplacedKey[] {
    return this.#waiting;
  }

  /** Of two keys that do the same, the one whose slot is closer to `near`. */
  find(role: string, near = 0): UnplacedKey | undefined {
    const distance = ({ slot }: UnplacedKey) => Math.abs(slot - near);
    return this.#waiting.filter((key) => key.role === role).sort((a, b) => distance(a) - distance(b))[0];
  }

  has(role: string): boolean {
    return this.find(role) !== undefined;
  }

  /** The slot of a key, placed or not. */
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

  /** The highest row in use. */
  get topRow(): number {
    return Math.min(...this.caps.map(({ row }) => row));
  }

  /** Right end of what is placed so far. */
  get right(): number {
    return Math.max(0, ...this.caps.map(({ x, width }) => x + width), ...this.knobs.map(({ x }) => x + 1));
  }
}
