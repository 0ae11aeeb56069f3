import { detectScript } from '../helpers/detectScript';
import { SvgToolkit } from '../runtime/svgToolkit';

/** Most characters in a line, by the script of its first one. */
type LineLimits = Readonly<Record<ReturnType<typeof detectScript>, number>>;

/** Breaks a name at its first space if that comes in time, else after as many characters as a line takes. */
export function wrapLines(text: string, limits: LineLimits): string[] {
  const lines: string[] = [];
  let rest = text;
  while (rest.length > limits[detectScript(rest)]) {
    const limit = limits[detectScript(rest)];
    const space = rest.indexOf(' ');
    const breaksAtSpace = space >= 0 && space <= limit;
    const end = breaksAtSpace ? space : limit;
    lines.push(rest.slice(0, end));
    rest = rest.slice(breaksAtSpace ? end + 1 : end);
  }
  return rest ? [...lines, rest] : lines;
}

interface LineStyle {
  readonly x: number;
  /** Baseline of the first line; of the last one if the lines grow upwards. */
  readonly y: number;
  readonly fontSize: number;
  readonly lineHeight: number;
  readonly growsUp?: boolean;
}

/** The font of names in languages that take little width, and in those that take much. */
export const nameFont = (languageCode: string, largeSize = 18) =>
  ['cn', 'tw', 'jp', 'kr'].includes(languageCode)
    ? { fontSize: largeSize, lineHeight: 20 }
    : { fontSize: 12, lineHeight: 15 };

/** Replaces the lines of an SVG text. */
export function drawLines(text: Element, lines: readonly string[], style: LineStyle): void {
  const { x, y, fontSize, lineHeight, growsUp = false } = style;
  const top = growsUp ? y - (lines.length - 1) * lineHeight : y;
  text.replaceChildren(
    ...lines.map((line, index) => {
      const span = SvgToolkit.svg_create_element('tspan', {
        x,
        y: top + index * lineHeight,
        'font-family': 'Source Han Sans SC',
        'font-size': fontSize,
        'letter-spacing': 0,
      });
      span.textContent = line;
      return span;
    }),
  );
}
