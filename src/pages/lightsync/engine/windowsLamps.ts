/*
 * Turns the flat colour grid, three channel values per cell and row after row, into the colour
 * update for one lamp.
 */
import { COLUMNS, ROWS } from '#services/capture/colourGrid';

/** A lamp of Windows' dynamic lighting. */
export interface WinLampInfo {
  /** Position in the colour grid, from 0 to 1 on each axis. */
  pos: { x: number; y: number };
  lampIndex: number;
  redLevelCount: number;
  greenLevelCount: number;
  blueLevelCount: number;
}

export interface WinLampColorUpdate {
  lampIndex: number;
  color: { r: number; g: number; b: number; a: 255 };
}

export function getWin11Color(grid: readonly number[], lamp: WinLampInfo): WinLampColorUpdate {
  const cell = Math.round(lamp.pos.y * (ROWS - 1)) * COLUMNS + Math.round(lamp.pos.x * (COLUMNS - 1));
  // Scales 0 to 255 to the lamp's own range: 51 with a count of 10 gives 2. A cell absent from the
  // grid counts as 0, so the lamp goes dark.
  const level = (channel: number, count: number) =>
    Math.round(((grid[3 * cell + channel] ?? 0) / 255) * count);
  return {
    lampIndex: lamp.lampIndex,
    color: {
      r: level(0, lamp.redLevelCount),
      g: level(1, lamp.greenLevelCount),
      b: level(2, lamp.blueLevelCount),
      a: 255,
    },
  };
}
