/*
 * Draws a tab as a column: the text, and below it a bar that is as wide as the tab, but at least
 * 70 pixels. `isCurrent` chooses the colours of both. The component keeps no state, so the parent
 * has to pass the new `isCurrent` after a click.
 */
import type { CSSProperties } from 'react';
import { Pressable } from '../Pressable';

interface UnderlineTabProps {
  /** Shown as is: pass translated text. */
  readonly text: string;
  readonly isCurrent?: boolean;
  readonly style?: CSSProperties;
  readonly textStyle?: CSSProperties;
  readonly activeColor?: string;
  /**
   * Null and undefined both give the muted colour.
   */
  readonly inactiveColor?: string | null;
  readonly activeBarColor?: string;
  /**
   * The bar is drawn in both states, so the text doesn't move when the tab becomes current: only
   * the background changes, within 0.2 seconds.
   */
  readonly inactiveBarColor?: string;
  readonly onClick?: () => void;
}

export function UnderlineTab({
  text,
  isCurrent = false,
  style,
  textStyle,
  activeColor = 'var(--color-text-dark)',
  inactiveColor,
  activeBarColor = 'var(--color-highlight-2)',
  inactiveBarColor = 'transparent',
  onClick,
}: UnderlineTabProps) {
  return (
    <Pressable
      role="tab"
      isOn={isCurrent}
      style={{
        flexDirection: 'column',
        width: 'max-content',
        margin: '15px 15px 15px 20px',
        outlineOffset: 4,
        ...style,
      }}
      onClick={onClick}
    >
      <div
        style={{
          marginBottom: 6,
          color: isCurrent ? activeColor : (inactiveColor ?? 'var(--color-text-muted)'),
          fontSize: 18,
          fontWeight: 500,
          lineHeight: '22px',
          textAlign: 'center',
          ...textStyle,
        }}
      >
        {text}
      </div>
      <div
        style={{
          width: '100%',
          minWidth: 70,
          height: 5,
          borderRadius: 3,
          background: isCurrent ? activeBarColor : inactiveBarColor,
          transition: 'background 0.2s',
        }}
      />
    </Pressable>
  );
}
