/*
 * Sorts key boxes into visual rows and turns these into a rectangular table of key names. Rows are
 * found by vertical centre alone, and a key's column is its rank in its row, not its horizontal
 * position.
 */
import { mean } from '#base/numbers';
import { GRID_LIMIT, usualGrid } from '../sandbox/limits';
import type { KeyBox } from '../sandbox/types';
import { FALLBACK_KEY_SIZE } from './keyBoxes';

export interface KeyGrid {
  rows: number;
  columns: number;
  /** Each row's keys from left to right, filled up with null. */
  cellKeys: (string | null)[][];
}

function median(values: number[]): number {
  // With an even count the two middle values are averaged: 10 and 40 give 25. An empty list gives
  // 0.
  const sorted = values.toSorted((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? 0) + (sorted[Math.ceil(middle)] ?? 0)) / 2;
}

const meanY = (row: KeyBox[]) => mean(row.map(({ centerY }) => centerY));

/**
 * Returns the rows from top to bottom. A slightly offset key, as arrow keys often are, stays in its row.
 * @public
 */
export function groupKeyRows(boxes: readonly KeyBox[]): KeyBox[][] {
  const tolerance = Math.max(
    6,
    0.45 * median(boxes.map(({ height }) => (height > 0 ? height : FALLBACK_KEY_SIZE))),
  );
  const rows: KeyBox[][] = [];
  // Going from top to bottom creates the rows in their final order. A row's mean moves with each
  // key that joins.
  for (const box of boxes.toSorted((a, b) => a.centerY - b.centerY)) {
    const row = rows.find((one) => Math.abs(meanY(one) - box.centerY) < tolerance);
    if (row) row.push(box);
    else rows.push([box]);
  }
  return rows.map((row) => row.sort((a, b) => a.centerX - b.centerX));
}

export function buildKeyGrid(boxes: readonly KeyBox[]): KeyGrid {
  const keyRows = groupKeyRows(boxes).slice(0, GRID_LIMIT);
  // Without boxes this is -Infinity, so the next line takes the usual grid instead, and its cells
  // are all null.
  const longest = Math.min(Math.max(...keyRows.map((row) => row.length)), GRID_LIMIT);
  const { rows, columns } = boxes.length > 0 ? { rows: keyRows.length, columns: longest } : usualGrid;
  const cellKeys = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: columns }, (_, column) => keyRows[row]?.[column]?.key ?? null),
  );
  return { rows, columns, cellKeys };
}
