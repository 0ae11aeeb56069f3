/** Size of the colour grid that a keyboard accepts as one frame of light sync. */
export const COLUMNS = 21;
export const ROWS = 6;

/** Returns red, green and blue of each RGBA pixel, multiplied by its alpha: transparent pixels become black. */
export function colourGridOf(pixels: ArrayLike<number>): number[] {
  const grid: number[] = [];
  for (let at = 0; at + 3 < pixels.length; at += 4) {
    const alpha = pixels[at + 3]!;
    for (let channel = 0; channel < 3; channel++) grid.push((pixels[at + channel]! * alpha) / 255);
  }
  return grid;
}
