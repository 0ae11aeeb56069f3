import {
  type AriaAttributes,
  type AriaRole,
  type CSSProperties,
  type FocusEventHandler,
  type MouseEventHandler,
  memo,
  type ReactNode,
} from 'react';
import type { WidgetRef } from './runtime/widgetHooks';

type PointerHandler = MouseEventHandler<HTMLDivElement>;

export interface FlexBoxProps extends AriaAttributes {
  /** Pixels (at a root font size of 16 px), "full", "auto" or any CSS size. */
  readonly w?: number | string;
  readonly h?: number | string;
  readonly type?: '左右' | '左右___主轴居中' | '上下' | '上下___交叉轴居左';
  /** Sizes, minimum sizes and `display` in here are ignored: `w` and `h` set the size. */
  readonly style?: CSSProperties;
  readonly divRef?: WidgetRef;
  readonly id?: string;
  readonly className?: string;
  readonly title?: string;
  readonly inert?: boolean;
  readonly role?: AriaRole;
  readonly onFocus?: FocusEventHandler;
  readonly onBlur?: FocusEventHandler;
  /** Mouse and touch only: use a `Pressable` for anything that has to work with the keyboard, too. */
  readonly onClick?: PointerHandler;
  readonly onMouseDown?: PointerHandler;
  readonly onMouseUp?: PointerHandler;
  readonly onMouseEnter?: PointerHandler;
  readonly onMouseLeave?: PointerHandler;
  readonly onPointerEnter?: PointerHandler;
  readonly onPointerLeave?: PointerHandler;
  readonly children?: ReactNode;
}

/** Returns the length and its minimum. Numbers are pixels that grow with the root font size, but never shrink. */
function size(value: number | string | undefined): readonly [length?: string, minimum?: number] {
  if (typeof value === 'number') return [`${value / 16}rem`, value];
  if (value === 'full') return ['100%'];
  return value === 'auto' ? [] : [value];
}

export function flexBoxStyle({
  w,
  h,
  type,
  style,
}: Pick<FlexBoxProps, 'w' | 'h' | 'type' | 'style'>): CSSProperties {
  const [width, minWidth] = size(w);
  const [height, minHeight] = size(h);
  const box: CSSProperties = { display: 'flex', width, height, minWidth, minHeight };
  switch (type) {
    case '左右___主轴居中':
      return { alignItems: 'center', justifyContent: 'center', ...style, ...box };
    case '上下':
      return { alignItems: 'center', flexDirection: 'column', ...style, ...box };
    case '上下___交叉轴居左':
      return { ...style, ...box, alignItems: 'flex-start', flexDirection: 'column' };
    default:
      return { ...style, ...box, alignItems: style?.alignItems ?? 'center' };
  }
}

/** A flex row (左右) or column (上下); 主轴居中 also centres along the main axis, 交叉轴居左 aligns the items left. */
export const FlexBox = memo(function FlexBox({ w, h, type, style, divRef, ...element }: FlexBoxProps) {
  return <div ref={divRef} style={flexBoxStyle({ w, h, type, style })} {...element} />;
});
