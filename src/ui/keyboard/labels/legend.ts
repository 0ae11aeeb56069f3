import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';

interface Box {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const LEGEND_SIZE = 12;
const NAME_SIZE = 11;
const SMALLEST = 8;
const LINE_HEIGHT = 1.2;
/** As a share of the font size. */
export const CAPITAL_HEIGHT = 0.733;
/** Space on the left and right of a legend, in pixels. */
const PADDING = 3.5;

let canvas: CanvasRenderingContext2D | null | undefined;
const widths = new Map<string, number>();

/** Returns the width of a text at `LEGEND_SIZE`. Measuring the drawn text would cost a layout for each key. */
function widthOf(text: string): number {
  let width = widths.get(text);
  if (width === undefined) {
    canvas ??= document.createElement('canvas').getContext('2d');
    if (!canvas) return 0;
    canvas.font = `${LEGEND_SIZE}px "Source Han Sans SC"`;
    width = canvas.measureText(text).width;
    widths.set(text, width);
  }
  return width;
}

/** Returns the largest font size, up to `largest`, at which all lines fit the width; at least `SMALLEST`. */
export function fittingSize(lines: readonly string[], width: number, largest = LEGEND_SIZE): number {
  const room = width - 2 * PADDING;
  const widest = Math.max(...lines.map(widthOf));
  return Math.min(largest, Math.max(SMALLEST, Math.floor((LEGEND_SIZE * room) / widest)));
}

/** Whether the legend is a word, such as "Enter". Words get a smaller font than single characters, as on real caps. */
const isName = (legend: string) => /\p{L}{3}/u.test(legend);

export const legendSize = (lines: readonly string[], width: number): number =>
  fittingSize(lines, width, lines.some(isName) ? NAME_SIZE : LEGEND_SIZE);

/** Baselines of the lines, on whole pixels so that they are drawn sharp. */
export function baselines(count: number, size: number, { y, height }: Omit<Box, 'x' | 'width'>): number[] {
  const first = y + (height - (count - 1) * size * LINE_HEIGHT + size * CAPITAL_HEIGHT) / 2;
  return Array.from({ length: count }, (_, line) => Math.round(first + line * size * LINE_HEIGHT));
}

/** Draws a legend in the middle of a key cap. Line breaks in the legend start a new line. */
export function drawLegend(text: Element, legend: string, cap: Box): void {
  const lines = legend.split('\n');
  const size = legendSize(lines, cap.width);
  const ys = baselines(lines.length, size, cap);
  text.setAttribute('text-anchor', 'middle');
  text.setAttribute('font-size', `${size}`);
  text.replaceChildren(
    ...lines.map((line, index) => {
      const tspan = SvgToolkit.svg_create_element('tspan', { x: cap.x + cap.width / 2, y: ys[index] ?? 0 });
      tspan.textContent = line;
      return tspan;
    }),
  );
}
