/*
 * Builds the drawings of three kinds of tab: HTML for the main tab and the number tab, SVG for the
 * secondary tab. A builder for each kind holds the layout and takes what varies as arguments,
 * chiefly colours. The results go through `htmlTemplate` or `svgTemplate` into `tabTemplates`,
 * where each key of an entry is a state.
 */
import { css, fontCss, type HtmlState, htmlTemplate, svgTemplate, tag, textLine } from './composer';
import { palette } from './palette';

const { teal, lilac, blue, grey, silver, snow, white, ink } = palette;

/**
 * The underline element exists even when `underline` is undefined: its height of 5 keeps both
 * states equally tall, and its id stays in the index of each state.
 */
const mainTab = (color: string, ground: string | undefined, underline: string | undefined): HtmlState => ({
  style: {
    display: 'inline-flex',
    flexDirection: 'column',
    alignItems: 'center',
    padding: '14px 45px',
    borderRadius: '12px 12px 0 0',
    background: ground,
  },
  content:
    tag('div', { id: '#text', style: css({ color, ...fontCss('medium'), fontSize: 20 }) }, '行程设置') +
    tag('div', {
      id: '#underline',
      style: css({ alignSelf: 'stretch', height: 5, borderRadius: 5, background: underline }),
    }),
});

const bar = (fill: string) => tag('rect', { width: 4, height: 38, fill });
/**
 * The gradient uses the bar's own coordinates, from (0, 0) to (4, 38), so it must change along
 * with the size in `bar`. The id in `url(#…)` must match that of the gradient.
 */
const gradientBar =
  bar('url(#__id__bar)') +
  tag(
    'defs',
    {},
    tag(
      'linearGradient',
      { id: '__id__bar', x1: 0, y1: 0, x2: 4, y2: 38, gradientUnits: 'userSpaceOnUse' },
      tag('stop', { 'stop-color': teal }),
      tag('stop', { offset: 1, 'stop-color': lilac }),
    ),
  );

/**
 * Only the Chinese line's baseline varies; "DKS" stays at 34.732. With a bar, the texts start at x
 * = 8, which is 4 for the bar and 4 of space; the default state has no bar and starts at 0.
 */
function secondaryTab(baseline: number, hover: string, rest: string) {
  const texts = (x: number, fill: string, abbreviation: string, font: 'regular' | 'medium' = 'regular') =>
    textLine({ id: 'text_cn', text: '动态键程', size: 18, fill, font, x, y: baseline }) +
    textLine({ id: 'text_en', text: 'DKS', size: 12, fill: abbreviation, font: 'medium', x, y: 34.732 });
  return svgTemplate(90, 38, {
    current: gradientBar + texts(8, teal, silver, 'medium'),
    hover: bar(teal) + texts(8, hover, grey),
    default: texts(0, rest, grey),
  });
}

/**
 * `fontFamily` comes after the spread so that it wins over a family from `fontCss`.
 */
const numberTab = (backgroundColor: string, color: string): HtmlState => ({
  style: {
    display: 'inline-flex',
    justifyContent: 'center',
    alignItems: 'center',
    width: 40,
    height: 40,
    borderRadius: 6,
    backgroundColor,
  },
  content: tag(
    'div',
    { style: css({ color, ...fontCss('medium'), fontFamily: "'PingFang SC-Medium'", fontSize: 20 }) },
    '1',
  ),
});

export const tabTemplates = {
  tab_主标签页: htmlTemplate({
    current: mainTab(ink, '#FFF', `linear-gradient(90deg, ${teal} 0%, ${lilac} 100%)`),
    default: mainTab(grey, undefined, undefined),
  }),
  tab_二级标签页_黑底白字: secondaryTab(20.848, white, white),
  tab_二级标签页_白底黑字: secondaryTab(18.848, ink, grey),
  数字标签: htmlTemplate({
    hover: numberTab(blue, white),
    current: numberTab(teal, white),
    default: numberTab(snow, grey),
  }),
};
