const FONT = '14px Arial';
const LINE_WIDTH = 160;
const LINE_HEIGHT = 20;
const TILT = (-20 * Math.PI) / 180;

/** Breaks lines between any two characters, since not every language has spaces. No line is empty. */
export function breakLines(text: string, widthOf: (line: string) => number): string[] {
  const lines: string[] = [];
  let line = '';
  for (const character of text) {
    if (line && widthOf(line + character) > LINE_WIDTH) {
      lines.push(line);
      line = '';
    }
    line += character;
  }
  return [...lines, line];
}

/** Returns a tile with tilted text as a PNG data URL, or undefined if the browser provides no canvas. */
export function makeWatermarkImage(text: string, color = 'rgba(255,255,255,0.15)'): string | undefined {
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d');
  if (!context) return undefined;
  context.font = FONT;
  const widthOf = (line: string) => context.measureText(line).width;
  const lines = breakLines(text, widthOf);
  canvas.width = Math.ceil(Math.max(...lines.map(widthOf))) + 80;
  canvas.height = lines.length * LINE_HEIGHT + 60;
  // Set the font again: changing the canvas size has reset the context.
  context.font = FONT;
  context.fillStyle = color;
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.translate(canvas.width / 2, canvas.height / 2);
  context.rotate(TILT);
  for (const [index, line] of lines.entries()) {
    context.fillText(line, 0, (index - (lines.length - 1) / 2) * LINE_HEIGHT);
  }
  return canvas.toDataURL('image/png');
}
