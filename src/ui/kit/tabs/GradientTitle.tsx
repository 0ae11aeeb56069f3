/*
 * Draws a row with a bar of fixed size, 5 by 36 pixels, and beside it the text in a box that takes
 * the remaining width.
 */
import type { CSSProperties } from 'react';
import { FlexBox } from '../FlexBox';

interface GradientTitleProps {
  /** Shown as is: pass translated text. */
  readonly text: string;
  readonly fontSize?: number;
  readonly color?: string;
  /**
   * Merged last into the outer row, so it can replace the margin.
   */
  readonly style?: CSSProperties;
  /**
   * Merged last into the text's box: a `color` or `fontSize` in it wins over the prop of that
   * name.
   */
  readonly textStyle?: CSSProperties;
}

/** The title of a section, with a coloured bar in front. */
export const GradientTitle = ({
  text,
  fontSize = 18,
  color = 'var(--color-text-dark)',
  style,
  textStyle,
}: GradientTitleProps) => (
  <FlexBox style={{ margin: '10px 0', ...style }}>
    <div
      style={{
        flexShrink: 0,
        width: 5,
        height: 36,
        marginRight: 5,
        borderRadius: 7,
        background: 'var(--gradient-current)',
      }}
    />
    <FlexBox
      type="左右___主轴居中"
      style={{ flexGrow: 1, color, fontSize, fontWeight: 500, lineHeight: '22px', ...textStyle }}
    >
      {text}
    </FlexBox>
  </FlexBox>
);
