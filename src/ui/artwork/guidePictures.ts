/*
 * Builds seven 640 by 400 drawings as SVG text and turns each into a data URL, once per language,
 * when the module loads. Small helpers return the markup of one shape; `frame`, `button` and
 * `installer` join these into windows, and `steps` lays out the scenes with the words it is given.
 * `address` then adds the ground, the root element and, for Chinese, the font. Pieces are joined
 * as strings, so a later operand paints over an earlier one.
 */
import { escapeText, svgNamespace, tag } from './composer';
import { box } from './glyph';
import wordsFont from './guideWords.woff2?inline';
import { palette } from './palette';
import { type PictogramName, pictograms } from './pictograms';

/* Pictures of the install guide: simplified screens, most with the pointer on the control to click. */

const { teal, tealDark, grey, silver, snow, white, ink, alarm } = palette;
/**
 * An SVG image can't use the page's fonts, so it embeds one with only the characters of its Chinese words. After
 * changing the words, create `guideWords.woff2` again, as a subset of the interface's font.
 */
const fontFace = `@font-face { font-family: GuideWords; src: url(${wordsFont}) }`;
/**
 * The embedded font comes first. Where it is absent, as in the English pictures, or lacks a
 * character, the browser goes on to the next family in the list.
 */
const family = "GuideWords, 'Segoe UI', 'Helvetica Neue', Arial, 'Microsoft YaHei UI', sans-serif";

/**
 * Holds only the words that differ by language; 'Setup', 'Cancel', 'Next' and the other installer
 * texts are written into the scenes and stay English in both sets. SVG text doesn't wrap, so a
 * longer word runs past its button or window unless the layout changes too.
 */
interface Words {
  readonly prompt: string;
  readonly download: string;
  readonly downloads: string;
  readonly open: string;
  readonly driver: string;
  readonly error: string;
  readonly missing: string;
  readonly ok: string;
}

const chinese: Words = {
  prompt: '下载驱动支持',
  download: '下载',
  downloads: '下载内容',
  open: '打开文件',
  driver: '键盘设置',
  error: '系统错误',
  missing: '找不到 VCRUNTIME140.dll，无法继续。',
  ok: '确定',
};
const english: Words = {
  prompt: 'Download IOT Service',
  download: 'Download',
  downloads: 'Downloads',
  open: 'Open file',
  driver: 'Keyboard',
  error: 'System Error',
  missing: 'VCRUNTIME140.dll was not found.',
  ok: 'OK',
};

const rect = (x: number, y: number, width: number, height: number, fill: string, rx = 0, stroke?: string) =>
  tag('rect', { x, y, width, height, rx, fill, stroke });
/**
 * `y` is the baseline of the words, not their top. `x` is their left end by default and their
 * centre when `anchor` is 'middle'.
 */
const text = (x: number, y: number, words: string, size = 16, fill: string = ink, anchor = 'start') =>
  tag('text', { x, y, fill, 'font-size': size, 'text-anchor': anchor }, escapeText(words));
/**
 * Pictograms are drawn on a grid of 24, hence the division: size 56 scales by about 2.33, which
 * also thickens the stroke of 2 to about 4.67. The fill comes first so that the line stays visible
 * on top of it.
 */
const icon = (name: PictogramName, x: number, y: number, size: number, colour: string) => {
  // The annotation widens the entry's exact type: some pictograms declare only `line` or only
  // `fill`, and reading the other one wouldn't compile without it.
  const { line, fill }: { line?: string; fill?: string } = pictograms[name];
  return tag(
    'g',
    { transform: `translate(${x} ${y}) scale(${size / 24})` },
    fill ? tag('path', { d: fill, fill: colour, 'fill-rule': 'evenodd' }) : '',
    line ? tag('path', { d: line, stroke: colour, 'stroke-width': 2, 'stroke-linecap': 'round' }) : '',
  );
};
/** Draws grey bars in place of text. */
const lines = (x: number, y: number, ...widths: number[]) =>
  widths.map((width, index) => rect(x, y + 20 * index, width, 8, '#E6E6E6', 4)).join('');

/**
 * The label is centred on the button's width. With the default width, a button at x 408 ends at
 * 516, inside the installer window, which ends at 530.
 */
const button = (x: number, y: number, words: string, chosen: boolean, width = 108) =>
  rect(x, y, width, 36, chosen ? teal : white, 6, chosen ? tealDark : silver) +
  text(x + width / 2, y + 23.5, words, 15, chosen ? ink : grey, 'middle');
/**
 * The arrow's tip is at (x, y), because the path starts at 0 0, so callers pass the very spot to
 * click.
 */
const pointer = (x: number, y: number) =>
  tag('path', {
    d: 'M0 0v24l6 -5.5l4 9.5l5 -2.2l-4 -9.3h8z',
    transform: `translate(${x} ${y})`,
    fill: ink,
    stroke: white,
    'stroke-width': 2,
    'stroke-linejoin': 'round',
  });

/**
 * The first rectangle lies 6 lower and shows as a shadow. The title bar is a path because only its
 * upper corners are round; it is 40 high (12 for the corner, 28 below), so content belongs below y
 * + 40.
 */
const frame = (x: number, y: number, width: number, height: number, title: string) =>
  rect(x, y + 6, width, height, 'rgba(0,0,0,0.18)', 12) +
  rect(x, y, width, height, white, 12) +
  tag('path', {
    d: `M${x} ${y + 40}V${y + 12}a12 12 0 0 1 12 -12h${width - 24}a12 12 0 0 1 12 12v28z`,
    fill: ink,
  }) +
  text(x + 18, y + 26, title, 15, white) +
  icon('cross', x + width - 32, y + 12, 16, silver);

/**
 * `body` uses coordinates of the whole picture, not of the window. It has to stay right of the
 * side panel, which ends at x 230, and above the dividing line at y 296.
 */
const installer = (body: string, next: string) =>
  frame(110, 40, 420, 320, 'Setup') +
  rect(110, 80, 120, 216, '#EAFBF8') +
  icon('keyboard', 142, 158, 56, tealDark) +
  body +
  tag('path', { d: 'M110 296h420', stroke: '#EEEEEE' }) +
  button(290, 310, 'Cancel', false) +
  button(408, 310, next, true) +
  pointer(498, 334);

/**
 * Positions are absolute, and the pointer comes last in its scene to stay on top. In the keyboard
 * scene, keys of 30 repeat every 36; the wide key of the fifth row starts at 286, the third
 * column, and spans five keys: 5 * 36 - 6 = 174.
 */
const steps = (words: Words): readonly string[] => [
  frame(120, 70, 400, 260, words.prompt) +
    lines(148, 134, 344, 300, 210) +
    button(148, 256, `${words.download} · Windows`, true, 184) +
    button(346, 256, 'macOS', false, 146) +
    pointer(312, 280),
  frame(90, 40, 460, 320, '') +
    rect(112, 50, 340, 20, '#5A5A5A', 10) +
    rect(250, 92, 280, 150, white, 10, silver) +
    text(270, 122, words.downloads, 15) +
    icon('download', 270, 146, 32, tealDark) +
    text(314, 160, 'iot_vX.X.X.exe', 15) +
    tag('g', { 'text-decoration': 'underline' }, text(314, 184, words.open, 14, tealDark)) +
    lines(112, 110, 110, 90, 110, 70) +
    lines(112, 270, 400, 340, 380) +
    pointer(374, 188),
  installer(text(254, 122, 'Welcome', 22) + lines(254, 146, 240, 220, 250, 160), 'Next'),
  installer(
    text(254, 122, 'Ready to install', 22) +
      lines(254, 146, 240, 200) +
      rect(254, 200, 250, 60, snow, 8, '#E6E6E6'),
    'Install',
  ),
  installer(text(254, 122, 'Completed', 22) + icon('success', 336, 152, 88, tealDark), 'Finish'),
  frame(70, 40, 500, 320, '') +
    rect(136, 50, 380, 20, '#5A5A5A', 10) +
    tag('circle', { cx: 106, cy: 60, r: 15, fill: teal }) +
    icon('refresh', 96, 50, 20, ink) +
    tag('path', { d: 'M70 80h110v280h-98a12 12 0 0 1 -12 -12z', fill: '#4A4A4A' }) +
    rect(70, 108, 110, 34, teal) +
    text(125, 130, words.driver, 14, ink, 'middle') +
    [168, 202, 236].map((y) => rect(90, y, 70, 8, '#7A7A7A', 4)).join('') +
    [0, 1, 2, 3]
      .map((row) =>
        Array.from({ length: 9 }, (_, key) => rect(214 + 36 * key, 128 + 36 * row, 30, 30, ink, 6)).join(''),
      )
      .join('') +
    rect(286, 272, 174, 30, ink, 6) +
    pointer(116, 70),
  frame(110, 100, 420, 200, words.error) +
    tag('circle', { cx: 164, cy: 186, r: 24, fill: alarm }) +
    icon('cross', 150, 172, 28, white) +
    text(208, 192, words.missing, 14) +
    button(400, 246, words.ok, false),
];

/**
 * `fill: 'none'` on the root is inherited by the line paths of `icon`, which set no fill; without
 * it SVG would fill them with black.
 */
function address(drawing: string, bringsFont: boolean): string {
  const ground = tag('path', { d: box(0, 0, 640, 400, 16), fill: '#DDE9E7' });
  const picture = tag(
    'svg',
    {
      xmlns: svgNamespace,
      width: 640,
      height: 400,
      viewBox: '0 0 640 400',
      fill: 'none',
      'font-family': family,
    },
    bringsFont ? tag('style', {}, fontFace) : '',
    ground,
    drawing,
  );
  // The encoding is required: a bare `#`, as in the colours, would start the URL's fragment and
  // cut the picture off. '#DDE9E7' becomes '%23DDE9E7'.
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
}

/** Data URLs of the seven pictures, in the order of the steps. */
export const IotGuideScreenshots = steps(chinese).map((drawing) => address(drawing, true));
/**
 * Has the same order as the Chinese list, so an index means the same step in both. Leaving out the
 * font keeps these URLs shorter.
 */
export const IotGuideScreenshotsEn = steps(english).map((drawing) => address(drawing, false));
