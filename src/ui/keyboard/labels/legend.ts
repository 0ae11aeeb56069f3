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
/** Height of a capital letter, as a share of the font size. */
export const CAPITAL = 0.733;
/** Free space on either side of a legend. */
const PADDING = 3.5;

let canvas: CanvasRenderingContext2D | null | undefined;
const widths = new Map<string, number>();

/** Width of a text at the normal size. Asking the drawn text itself would force a layout for every key. */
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

/** The size, `largest` at most, at which every line stays within the width. */
export function fittingSize(lines: readonly string[], width: number, largest = LEGEND_SIZE): number {
  const room = width - 2 * PADDING;
  const widest = Math.max(...lines.map(widthOf));
  return Math.min(largest, Math.max(SMALLEST, Math.floor((LEGEND_SIZE * room) / widest)));
}

/** Names of keys are set a little smaller than characters, all alike, as on real caps. */
const isName = (legend: string) => /\p{L}{3}/u.test(legend);

export const legendSize = (lines: readonly string[], width: number): number =>
  fittingSize(lines, width, lines.some(isName) ? NAME_SIZE : LEGEND_SIZE);

/** Baselines of the lines, on whole pixels so that they are drawn sharp. */
export function baselines(count: number, size: number, { y, height }: Omit<Box, 'x' | 'width'>): number[] {
  const first = y + (height - (count - 1) * size * LINE_HEIGHT + size * CAPITAL) / 2;
  return Array.from({ length: count }, (_, line) => Math.round(first + line * size * LINE_HEIGHT));
}

/** Writes a legend, whose lines are drawn below each other, into the middle of a cap. */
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
