import { css, type FontStyle, fontCss, htmlTemplate, tag } from './composer';
import { palette } from './palette';

type Style = readonly [size: number, font: FontStyle, colour: string];

const styles = {
  一级标题栏_current: [20, 'medium', palette.ink],
  一级标题栏_default: [20, 'medium', palette.grey],
  一级标题栏_高亮: [20, 'medium', palette.teal],
  二级标题栏: [18, 'regular', palette.white],
  左侧菜单栏标题: [14, 'medium', palette.white],
  设备型号: [24, 'medium', palette.white],
  正文内容: [16, 'regular', palette.ink],
  正文内容_黑底白字: [16, 'regular', palette.white],
  辅助内容: [14, 'regular', palette.ink],
  提示文本: [14, 'regular', palette.alarm],
  小标题: [18, 'regular', palette.ink],
} as const satisfies Record<string, Style>;

export type TypographyStyle = keyof typeof styles;

function sample(name: string, [size, font, colour]: Style) {
  const [style, state] = name.split(/_(?=current|default)/);
  const text = [style, `${size}px`, font === 'medium' ? 'Medium' : 'Regular', state]
    .filter(Boolean)
    .join('_');
  return htmlTemplate({
    default: {
      style: { display: 'inline-flex', justifyContent: 'center', alignItems: 'center', gap: 10 },
      // Sizes are in em because the text widget scales all styles through the box's font size.
      content: tag(
        'div',
        {
          id: '#title',
          style: css({ color: colour, ...fontCss(font), fontSize: `max(12px, ${size / 16}em)` }),
        },
        text,
      ),
    },
  });
}

/** Templates of the interface's text styles. The text in each is a sample, which widgets replace. */
export const typographyTemplates = Object.fromEntries(
  Object.entries(styles).map(([name, style]) => [name, sample(name, style)]),
) as Record<TypographyStyle, ReturnType<typeof sample>>;
