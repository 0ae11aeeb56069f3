import { SvgToolkit } from '../runtime/svgToolkit';
import { detectScript } from '../text/detectScript';

/** Maximum number of characters in a line, depending on the script of the line's first character. */
type LineLimits = Readonly<Record<ReturnType<typeof detectScript>, number>>;

/** Scripts that are written without spaces, and may break between any two characters. */
const unspaced = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** A word may exceed the line's limit by this factor, and callers shrink it. Longer words are broken. */
const longestWord = 1.5;

const kana = /[\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** Returns the start of the Japanese word at a position: labels that break within a word are hard to read. */
const japaneseWordStart = (text: string, at: number) =>
  new Intl.Segmenter('ja', { granularity: 'word' }).segment(text).containing(at)?.index;

/** Returns the length of the first line of a text that needs more than one. */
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

/** Splits a text at its line feeds, and wraps lines that are still too long, between words if possible. */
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

/** Font of tab and menu names, in pixels. Chinese, Japanese and Korean names are short, so they get larger letters. */
export const nameFont = (languageCode: string, largeSize = 18) =>
  ['cn', 'tw', 'jp', 'kr'].includes(languageCode)
    ? { fontSize: largeSize, lineHeight: 20 }
    : { fontSize: 12, lineHeight: 15 };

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
