import type { CSSProperties } from 'react';
import type { Glyph } from './glyph';
import { type PictogramName, pictograms } from './pictograms';

export interface PictogramProps {
  readonly name: PictogramName;
  /** Width and height in pixels. */
  readonly size?: number;
  /** Defaults to the colour of the surrounding text. */
  readonly color?: string;
  /** Stroke width in pixels, independent of `size`. */
  readonly stroke?: number;
  readonly style?: CSSProperties;
}

/** An icon in a text or button. Clicks pass through to the element around it. */
export function Pictogram({ name, size = 24, color = 'currentColor', stroke, style }: PictogramProps) {
  const { fill, line }: Glyph = pictograms[name];
  const width = ((stroke ?? (size < 20 ? 1.5 : 2)) * 24) / size;
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      aria-hidden="true"
      style={{ flexShrink: 0, pointerEvents: 'none', ...style }}
    >
      {fill && <path d={fill} fill={color} fillRule="evenodd" />}
      {line && (
        <path d={line} stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round" />
      )}
    </svg>
  );
}
