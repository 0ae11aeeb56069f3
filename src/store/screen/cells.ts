import { createSurface } from '#keys/image';
import { type DrawBoardSize, pitchOf } from './boardSize';

/** Draws a picture with one cell for each pixel. The gaps between cells stay transparent. */
export function drawCells(
  ctx: CanvasRenderingContext2D,
  size: DrawBoardSize,
  picture: CanvasImageSource,
): void {
  const { kbW, kbH, pxSize, space } = size;
  const pitch = pitchOf(size);
  const { width, height } = ctx.canvas;
  ctx.imageSmoothingEnabled = false;
  ctx.drawImage(picture, 0, 0, width, height);
  if (space === 0) return;
  for (let column = 0; column < kbW; column++) ctx.clearRect(column * pitch + pxSize, 0, space, height);
  for (let row = 0; row < kbH; row++) ctx.clearRect(0, row * pitch + pxSize, width, space);
}

/** Reads the top left pixel of each cell. Returns a PNG data URL of the screen's size. */
export function readCells(ctx: CanvasRenderingContext2D, size: DrawBoardSize): string {
  const { kbW, kbH } = size;
  const pitch = pitchOf(size);
  const { width, height } = ctx.canvas;
  const board = new Uint32Array(ctx.getImageData(0, 0, width, height).data.buffer);
  const picture = new ImageData(kbW, kbH);
  const pixels = new Uint32Array(picture.data.buffer);
  for (let row = 0; row < kbH; row++) {
    for (let column = 0; column < kbW; column++) {
      pixels[row * kbW + column] = board[pitch * (row * width + column)] ?? 0;
    }
  }
  const { canvas, context } = createSurface(kbW, kbH);
  context.putImageData(picture, 0, 0);
  return canvas.toDataURL('image/png');
}

export function blackPicture({ kbW, kbH }: DrawBoardSize): HTMLCanvasElement {
  const { canvas, context } = createSurface(kbW, kbH);
  context.fillRect(0, 0, kbW, kbH);
  return canvas;
}
