import { hold, max, round, sqrt } from './arithmetic';
import type { CanvasRequest, EffectMode } from './types';

/** Canvas pixels for one cell of the key grid, in both directions. */
export const aiCellSize = 34;
export const GRID_LIMIT = 64;
export const usualGrid = { rows: 6, columns: 21 };
/** Centiseconds. */
export const LONGEST_DELAY = 255;
/** Default time limit of a program, in milliseconds. */
export const USUAL_BUDGET = 1200;
/** Maximum number of logs: a program that logs every pixel would send millions of texts to the page. */
export const MOST_LOGS = 1000;
/** Maximum length of a log or error. Errors are sent to the AI service with every repair request. */
const LONGEST_TEXT = 2000;
const MOST_PIXELS = 4_000_000;

export const TIMED_OUT = 'AI Canvas 灯效代码执行超时';
export const SANDBOX_FAILED = 'AI Canvas 沙箱运行失败';

export const shortened = (text: string) => text.slice(0, LONGEST_TEXT);

const roundedOr = (value: number, otherwise: number) => (Number.isFinite(value) ? round(value) : otherwise);

/** Returns the size of the grid and the canvas, with the request's values replaced or limited if necessary. */
export function sizeOf(request: CanvasRequest) {
  const rows = hold(roundedOr(request.rows, usualGrid.rows), 1, GRID_LIMIT);
  const columns = hold(roundedOr(request.columns, usualGrid.columns), 1, GRID_LIMIT);
  const width = max(1, roundedOr(request.renderWidth, columns * aiCellSize));
  const height = max(1, roundedOr(request.renderHeight, rows * aiCellSize));
  const scale = hold(sqrt(MOST_PIXELS / (width * height)), 0, 1);
  return { rows, columns, width: max(1, round(width * scale)), height: max(1, round(height * scale)) };
}

export const modeOf = ({ requestedMode }: CanvasRequest, frameCount: number): EffectMode =>
  frameCount > 1 ? requestedMode : 'static';
