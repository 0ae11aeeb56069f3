import { css, fontCss, type HtmlState, htmlTemplate, svgTemplate, tag, textLine } from '#ui/artwork/composer';
import { box } from '#ui/artwork/glyph';
import { palette } from '#ui/artwork/palette';
import type { TemplateMap } from '#ui/artwork/templateRecord';

const { teal, tealDark, blue, grey, silver, white, ink } = palette;

const stroke = (colour: string, width: number) => ({
  stroke: colour,
  'stroke-width': width,
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
});

/** A key cap seen from the front and above, 57 × 39 px, in the middle of an 80 px wide cell. */
const keyCap = (y: number) =>
  tag('path', {
    transform: `translate(9 ${y})`,
    d: `M14.5 .75h33a6 6 0 0 1 5.9 4.7l5.3 25.5a6 6 0 0 1 -5.9 7.2h-43.6a6 6 0 0 1 -5.9 -7.2l5.3 -25.5A6 6 0 0 1 14.5 .75z${box(11.5, 4.5, 39, 23, 4)}`,
    ...stroke(ink, 1.5),
  });

const bar = (y: number, colour: string) =>
  tag('rect', { x: 30, y: y - 1.5, width: 20, height: 3, rx: 1.5, fill: colour });

/** A vertical arrow in the middle of an 80 px wide cell. */
const arrow = (from: number, to: number, colour: string) => {
  const back = to > from ? -4 : 4;
  return tag('path', {
    d: `M40 ${from}V${to}M36 ${to + back}L40 ${to}L44 ${to + back}`,
    ...stroke(colour, 2),
  });
};

const value = (text: string, fill: string) =>
  textLine({ id: 'text', text, size: 14, font: 'medium', fill, centre: 40, y: 76 });

/** A travel set by the user: the bar above the key marks the start of the travel. */
function customValue(arrowHead: string) {
  const cell = (text: string) => keyCap(22) + bar(3.5, teal) + arrowHead + value('0.7mm', text);
  return svgTemplate(80, 80, { default: cell(ink), hover: cell(teal), press: cell(ink) });
}

/** The maximum travel: the bar below the key marks its end. */
const maximumValue = (arrowHead: string) =>
  svgTemplate(80, 80, {
    default: keyCap(1) + bar(58, blue) + arrowHead + value('3.5mm', ink),
  });

const label = (text: string, fill: string) =>
  svgTemplate(80, 80, {
    default: keyCap(21) + textLine({ id: 'title', text, size: 14, fill, centre: 40, y: 42 }),
  });

const card = (ground: string, border: string) =>
  tag('rect', {
    x: 1,
    y: 1,
    width: 116,
    height: 120,
    rx: 11,
    fill: ground,
    stroke: border,
    'stroke-width': 2,
  }) + textLine({ id: 'text', text: 'A', size: 36, fill: ink, centre: 59, y: 74 });

const comboKey = (text: string, colour: string) =>
  tag('rect', { x: 1, y: 1, width: 118, height: 36, rx: 5, fill: white, stroke: colour, 'stroke-width': 2 }) +
  textLine({ id: 'title', text, size: 14, fill: colour, centre: 60, y: 24 });

const switchCard = (square: Parameters<typeof tag>[1], name: string) =>
  tag('g', { id: '#fill' }, tag('rect', { fill: palette.rim, ...square })) +
  textLine({ id: 'number', text: '0', size: 32, font: 'medium', fill: ink, centre: 40, y: 51.5 }) +
  textLine({ id: 'name', text: '高特', size: 16, fill: name, centre: 40, y: 102 });
const plainSquare = { width: 80, height: 80, rx: 12 };

const character = (backgroundColor: string, border: string, color: string = ink): HtmlState => ({
  style: {
    display: 'inline-flex',
    justifyContent: 'center',
    alignItems: 'center',
    boxSizing: 'border-box',
    width: 48,
    padding: '11px 18px',
    borderRadius: 12,
    border,
    backgroundColor,
  },
  content: tag('div', { id: '#text', style: css({ color, ...fontCss('regular'), fontSize: 18 }) }, 'A'),
});

/**
 * Cells of the key pickers and of the panels for travels, switch types and advanced keys.
 * 下压: press, 抬起: lift, 自定义值: custom value, 最大值: maximum, 动态键程: dynamic keystroke, 基本字符: basic character.
 */
export const keyCellTemplates = {
  cell_磁轴_下压_自定义值: customValue(arrow(8.5, 18, teal)),
  cell_磁轴_抬起_自定义值: customValue(arrow(18, 8.5, teal)),
  cell_磁轴_下压_最大值: maximumValue(arrow(43, 53, blue)),
  cell_磁轴_抬起_最大值: maximumValue(arrow(53, 43, blue)),
  cell_高级键: svgTemplate(118, 122, {
    default: card(white, silver),
    press: card(white, silver),
    hover: card(silver, grey),
  }),
  cell_动态键程功能按键: svgTemplate(120, 38, {
    unselected: comboKey('未选择按键', silver),
    selected: comboKey('A', teal),
  }),
  cell_基本字符: htmlTemplate({
    default: character(white, `2px solid ${grey}`),
    press: character(teal, `2px solid ${teal}`),
    disable: character(silver, `2px solid ${silver}`),
    hover: character(white, `2px solid ${teal}`, teal),
  }),
  cell_磁轴轴体: svgTemplate(81, 110, {
    default: switchCard(plainSquare, ink),
    press: switchCard(
      { x: 1.5, y: 1.5, width: 77, height: 77, rx: 10.5, stroke: tealDark, 'stroke-width': 3 },
      ink,
    ),
    hover: switchCard(plainSquare, teal),
  }),
  cell_高级键_按住: label('按住', teal),
  cell_高级键_单击: label('单击', blue),
  cell_高级键_SnapKey_按键1: label('1', teal),
  cell_高级键_SnapKey_按键2: label('2', blue),
} satisfies TemplateMap;
