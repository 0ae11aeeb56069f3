import { cellAt, type KeyMatrix, matrixToHid } from '#keys/actionCodes';
import { getKeyIndex, htmlCodeOfKey } from '#keys/keyTable';

/** The key's `htmlCode` for each slot. Undefined for an empty slot, or if the key table has no name for the key. */
export type KeyNames = readonly (string | undefined)[];

export function keyNamesOf(matrix: KeyMatrix): KeyNames {
  const seen = new Map<number, number>();
  return Array.from({ length: matrix.length / 4 }, (_, slot) => {
    const code = matrixToHid(cellAt(matrix, slot));
    const index = seen.get(code) ?? 0;
    seen.set(code, index + 1);
    const name = code === 0 ? undefined : htmlCodeOfKey(code, index);
    return name !== undefined && getKeyIndex(name) === index ? name : undefined;
  });
}
