import type { CSSProperties } from 'react';
import type { Glyph } from './glyph';
import { type PictogramName, pictograms } from './pictograms';

export interface PictogramProps {
  readonly name: PictogramName;
  /** Pixels of its square. */
  readonly size?: number;
  /** The colour of the text around it, unless given. */
  readonly color?: string;
  /** Width of the strokes in pixels, whatever the size. */
  readonly stroke?: number;
  readonly style?: CSSProperties;
}

/** A pictogram beside a text or inside a button of a page; it never takes the pointer from them. */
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
