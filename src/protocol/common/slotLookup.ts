import {
  bytesToU32BE,
  cellAt,
  functionNameOfCell,
  hidToMatrix,
  type KeyActionCode,
  type KeyMatrix,
  type PackedKeyCode,
} from '#keys/actionCodes';
import { configToMatrix, type KeyConfig } from '#keys/keyConfigs';

/** The key table has this second code for play/pause, but keyboards only use `playPause`. */
const secondPlayPause = bytesToU32BE([3, 1, 205, 0]);
const playPause = bytesToU32BE([3, 0, 205, 0]);

export const slotCount = (matrix: KeyMatrix) => Math.ceil(matrix.length / 4);

const sameCell = (matrix: KeyMatrix, slot: number, cell: KeyActionCode) =>
  cell.every((byte, i) => matrix[4 * slot + i] === byte);

/** Finds the slot with this action. If several have it, `index` selects one, from 0. */
export function findCell(matrix: KeyMatrix, cell: KeyActionCode, index: number): number | undefined {
  let before = 0;
  for (let slot = 0; slot < slotCount(matrix); slot++) {
    if (sameCell(matrix, slot, cell) && before++ === index) return slot;
  }
  return undefined;
}

/** Finds the slot of a physical key by the code of its factory action. */
export const findSlot = (matrix: KeyMatrix, code: PackedKeyCode, index = 0): number | undefined =>
  findCell(matrix, hidToMatrix(code === secondPlayPause ? playPause : code), index);

/** Returns the `index` of each slot's key: the number of earlier slots with the same action. */
export function occurrences(matrix: KeyMatrix): number[] {
  const seen = new Map<PackedKeyCode, number>();
  return Array.from({ length: slotCount(matrix) }, (_, slot) => {
    const code = bytesToU32BE(cellAt(matrix, slot));
    const before = seen.get(code) ?? 0;
    seen.set(code, before + 1);
    return before;
  });
}

/** Whether writing a whole layer can change the key. Some keys, such as light keys, keep their factory action. */
export function isReachedByLayer(original: PackedKeyCode): boolean {
  const cell = hidToMatrix(original);
  return (cell[0] === 0 && cell[1] === 0 && cell[3] === 0) || functionNameOfCell(cell) !== undefined;
}

/** Returns a whole layer: the factory actions with the given changes. */
export function layerOf(
  matrix: KeyMatrix,
  configs: readonly KeyConfig[],
  isReached = isReachedByLayer,
): number[] {
  const layer = [...matrix];
  for (const config of configs) {
    const cell = configToMatrix(config);
    const slot = isReached(config.original)
      ? findCell(matrix, hidToMatrix(config.original), config.index ?? 0)
      : undefined;
    if (slot !== undefined) layer.splice(4 * slot, 4, ...cell);
  }
  return layer;
}
