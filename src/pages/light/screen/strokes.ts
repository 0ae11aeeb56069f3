import { type DrawBoardSize, pitchOf } from '#store/screen/boardSize';

export interface Point {
  readonly x: number;
  readonly y: number;
}

/** Returns the cell at a point. Here and in `isInGap`, points are in canvas pixels. */
export const cellAt = ({ x, y }: Point, size: DrawBoardSize): Point => ({
  x: Math.floor(x / pitchOf(size)),
  y: Math.floor(y / pitchOf(size)),
});

export const isInGap = ({ x, y }: Point, size: DrawBoardSize): boolean =>
  Math.max(x % pitchOf(size), y % pitchOf(size)) > size.pxSize;

/** Returns the cells that a pointer has passed since its last event, so that fast strokes have no holes. */
export function cellsBetween(last: Point | undefined, cell: Point): Point[] {
  if (!last) return [cell];
  const [dx, dy] = [cell.x - last.x, cell.y - last.y];
  const steps = Math.max(Math.abs(dx), Math.abs(dy));
  if (steps <= 1) return [cell];
  return Array.from({ length: steps + 1 }, (_, step) => ({
    x: Math.round(last.x + (step * dx) / steps),
    y: Math.round(last.y + (step * dy) / steps),
  }));
}

/** Fills the cell and `reach` cells on each side of it. */
export function stamp(ctx: CanvasRenderingContext2D, cell: Point, reach: number, size: DrawBoardSize): void {
  const pitch = pitchOf(size);
  for (let y = cell.y - reach; y <= cell.y + reach; y++) {
    for (let x = cell.x - reach; x <= cell.x + reach; x++) {
      ctx.fillRect(x * pitch, y * pitch, size.pxSize, size.pxSize);
    }
  }
}
