import type { CSSProperties } from 'react';
import { FlexBox } from '../FlexBox';

interface UnderlineTabProps {
  /** Shown as it is: callers look it up in the language pack. */
  readonly text: string;
  readonly isCurrent?: boolean;
  readonly style?: CSSProperties;
  readonly textStyle?: CSSProperties;
  readonly activeColor?: string;
  readonly inactiveColor?: string | null;
  readonly activeBarColor?: string;
  readonly inactiveBarColor?: string;
  readonly onClick?: () => void;
}

/** A tab of a horizontal row: a text over a short bar. */
export function UnderlineTab({
  text,
  isCurrent = false,
  style,
  textStyle,
  activeColor = '#3E3E3E',
  inactiveColor,
  activeBarColor = 'var(--color-highlight-2, #74EBD5)',
  inactiveBarColor = 'transparent',
  onClick,
}: UnderlineTabProps) {
  return (
    <FlexBox
      type="上下"
      w="max-content"
      style={{ margin: '15px 15px 15px 20px', cursor: 'pointer', userSelect: 'none', ...style }}
      onClick={onClick}
    >
      <div
        style={{
          marginBottom: 6,
          color: isCurrent ? activeColor : (inactiveColor ?? '#989898'),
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
    </FlexBox>
  );
}
