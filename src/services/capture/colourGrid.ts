/** The size of the grid of colours that a keyboard takes as one frame. */
export const COLUMNS = 21;
export const ROWS = 6;

/** Red, green and blue of each RGBA pixel, weighted by its alpha: what is transparent stays dark. */
export function colourGridOf(pixels: ArrayLike<number>): number[] {
  const grid: number[] = [];
  for (let at = 0; at + 3 < pixels.length; at += 4) {
    const alpha = pixels[at + 3]!;
    for (let channel = 0; channel < 3; channel++) grid.push((pixels[at + channel]! * alpha) / 255);
  }
  return grid;
}
