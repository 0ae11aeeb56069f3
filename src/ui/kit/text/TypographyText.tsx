/*
 * Draws a text into the elements of a typography template. `StyledText` prepares these elements in
 * `onInit`, and writes the text, its colour and its font in `onRefresh`. `SvgTextButton` puts it
 * into a `Pressable` if it can be clicked, and the exported component combines this with the
 * templates. Sizes depend on the language in the store, and the root's size also on the window's
 * width.
 */
import type { CSSProperties } from 'react';
import { appStore } from '#store';
import { typographyTemplates } from '#ui/artwork/typography';
import { FlexBox } from '../FlexBox';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { SvgToolkit } from '../runtime/svgToolkit';
import { bindTemplates } from '../runtime/templateComponent';
import { createTemplateFamilyComponent, type TemplateProps } from '../runtime/templateFamily';
import { windowWidth } from '../runtime/useWindowWidth';
import { useHovered, usePressed, useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import { isFullSizeLanguage, shrunkTextShare, textScale } from './textSize';

export interface TextProps {
  /** Shown as is: pass translated text. */
  readonly text?: string | number;
  readonly style?: CSSProperties;
  readonly wrap?: boolean;
  readonly width?: number;
  readonly onClick?: () => void;
  readonly hoverStyle?: Pick<CSSProperties, 'color'>;
  readonly pressStyle?: Pick<CSSProperties, 'color'>;
  readonly textOverflow?: CSSProperties['textOverflow'];
}

/**
 * Shrinks a size to 80% in languages that aren't drawn at full size, but not below 12px, and
 * leaves smaller sizes as they are: 20px becomes 16px, 14px becomes 12px instead of 11.2px, and
 * 10px stays 10px.
 */
function fontSize(size: CSSProperties['fontSize'], languageCode: string): string | undefined {
  if (size === undefined) return undefined;
  const length = typeof size === 'number' ? `${size}px` : size;
  return isFullSizeLanguage(languageCode)
    ? length
    : `max(min(12px, ${length}), ${length} * ${shrunkTextShare})`;
}

function StyledText(props: TextProps & TemplateProps) {
  const { template, text = '', style, wrap, width, hoverStyle, pressStyle, textOverflow } = props;
  const ref = useWidgetRef();
  const hovered = useHovered(ref);
  const pressed = usePressed(ref);

  useTemplateComponent({
    ref,
    template,
    onInit(container) {
      const component = template(container);
      for (const { root, id } of component.arr) {
        if (root) writeStyle(root, { width: 'auto', 'white-space': wrap ? undefined : 'nowrap' });
        const { title } = id;
        if (!title) continue;
        if (width !== undefined) writeStyle(title, { width: `${width}px` });
        // `text-overflow` has no effect while the overflow is visible.
        if (textOverflow) writeStyle(title, { 'text-overflow': textOverflow, overflow: 'hidden' });
      }
      return component;
    },
    onRefresh({ status }) {
      const root = status['default']?.root;
      const title = status['default']?.id['title'];
      if (!root || !title) return;
      const { languageCode } = appStore;
      // The colours for hovering and pressing only count if `style.color` is set. Hovering wins if
      // both apply.
      const color =
        style?.color && ((hovered && hoverStyle?.color) || (pressed && pressStyle?.color) || style.color);
      SvgToolkit.setText(title, `${text}`);
      writeStyle(title, {
        'font-family': style?.fontFamily,
        'font-size': fontSize(style?.fontSize, languageCode),
        color,
      });
      // In a window up to 1280 pixels wide, this is 16 * 0.8 = 12.8px for Chinese (`cn`), and 16 *
      // 0.7 = 11.2px for a language that isn't drawn at full size.
      writeStyle(root, { color, 'font-size': `${16 * textScale(languageCode, windowWidth())}px` });
    },
  });

  // `style` comes last, so a `whiteSpace` in it wins over `wrap`.
  return <FlexBox divRef={ref} style={{ whiteSpace: wrap ? 'pre-wrap' : 'nowrap', ...style }} />;
}

/**
 * The handler is called without arguments, so it can't depend on an event. Without a handler, the
 * text is no button.
 */
const SvgTextButton = ({ onClick, ...text }: TextProps & TemplateProps) =>
  onClick ? (
    <Pressable onClick={() => onClick()}>
      <StyledText {...text} />
    </Pressable>
  ) : (
    <StyledText {...text} />
  );

/** A text in one of the interface's styles: 正文内容 is body text, 辅助内容 smaller text, 小标题 a subheading. */
export const TypographyText = createTemplateFamilyComponent(memoWidget(SvgTextButton))(
  bindTemplates(typographyTemplates),
);
