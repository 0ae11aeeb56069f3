import { SvgToolkit } from '../runtime/svgToolkit';
import { detectScript } from '../text/detectScript';

/** Most characters in a line, by the script of its first one. */
type LineLimits = Readonly<Record<ReturnType<typeof detectScript>, number>>;

/** Scripts that are written without spaces, and may break between any two characters. */
const unspaced = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** A word may exceed its line by this much; its owner draws it smaller. Beyond that it couldn't be read. */
const longestWord = 1.5;

const kana = /[\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** Japanese may break anywhere, but a label that breaks within a word is hard to read. */
const japaneseWordStart = (text: string, at: number) =>
  new Intl.Segmenter('ja', { granularity: 'word' }).segment(text).containing(at)?.index;

/** Where the first line ends, in a text that is longer than a line. */
function lineEnd(text: string, limit: number): number {
  const firstSpace = text.indexOf(' ');
  if (unspaced.test(text)) {
    if (firstSpace >= 0 && firstSpace <= limit) return firstSpace;
    return (kana.test(text) && japaneseWordStart(text, limit)) || limit;
  }
  const lastSpace = text.lastIndexOf(' ', limit);
  if (lastSpace > 0) return lastSpace;
  const hyphen = text.lastIndexOf('-', limit - 1);
  if (hyphen > 0) return hyphen + 1;
  const word = firstSpace < 0 ? text.length : firstSpace;
  return word <= limit * longestWord ? word : limit;
}

/** Breaks a name at its line feeds, and what is still too long between its words. */
export function wrapLines(text: string, limits: LineLimits): string[] {
  const lines: string[] = [];
  for (const paragraph of text.split('\n')) {
    let rest = paragraph.trim();
    while (rest) {
      const limit = limits[detectScript(rest)];
      const end = rest.length > limit ? lineEnd(rest, limit) : rest.length;
      lines.push(rest.slice(0, end));
      rest = rest.slice(end).trimStart();
    }
  }
  return lines;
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
