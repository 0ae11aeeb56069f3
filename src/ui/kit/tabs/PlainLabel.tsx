/*
 * Draws a text in a span within a flex box: `style` and `className` go to the box, `textStyle` and
 * the font settings to the span.
 */
import type { CSSProperties } from 'react';
import { FlexBox } from '../FlexBox';

/**
 * Places the span within the box. The key itself also becomes the span's `text-align`, which
 * matters when a text has several lines.
 */
const places = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

interface PlainLabelProps {
  /** Shown as is: pass translated text. */
  readonly text: string;
  readonly style?: CSSProperties;
  readonly textStyle?: CSSProperties;
  readonly color?: string;
  readonly fontSize?: CSSProperties['fontSize'];
  readonly fontWeight?: CSSProperties['fontWeight'];
  readonly align?: keyof typeof places;
  /**
   * Keeps line feeds and repeated spaces, and wraps long lines. Otherwise the text stays on one
   * line.
   */
  readonly wrap?: boolean;
  readonly className?: string;
}

export const PlainLabel = ({
  text,
  style,
  textStyle,
  color = 'var(--color-text-dark)',
  fontSize = 16,
  fontWeight = 400,
  align = 'center',
  wrap = false,
  className,
}: PlainLabelProps) => (
  <FlexBox h="full" className={className} style={{ justifyContent: places[align], ...style }}>
    <span
      style={{
        color,
        fontFamily: 'var(--font-family-sc)',
        fontSize,
        fontWeight,
        textAlign: align,
        whiteSpace: wrap ? 'pre-wrap' : 'nowrap',
        ...textStyle,
      }}
    >
      {text}
    </span>
  </FlexBox>
);
