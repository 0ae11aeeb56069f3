/*
 * Draws placeholder shapes, animated through CSS classes. `Skeleton` tries three layouts in order:
 * a box around hidden children, a column of text bars, or a single bar. All three share one set of
 * classes and styles, and the other components here only call it with sizes of their own. The CSS
 * arrives as a string and enters the page when the first skeleton mounts.
 */
import { type CSSProperties, memo, type ReactNode, useInsertionEffect } from 'react';
import { FlexBox } from '../FlexBox';
import styleSheet from './skeleton.css?inline';

const styleSheetId = 'skeleton-styles';

function injectSkeletonStyles(): void {
  // The id makes this run once per document: later skeletons find the element and stop. It is
  // never removed, since other mounted skeletons may still need it.
  if (document.getElementById(styleSheetId)) return;
  const element = document.createElement('style');
  element.id = styleSheetId;
  element.textContent = styleSheet;
  document.head.append(element);
}

/** The sizes, in pixels, are used only for texts of several lines whose `width` or `height` isn't a number. */
const variants = {
  circular: { radius: '50%', width: 40, height: 40 },
  avatar: { radius: '50%', width: 40, height: 40 },
  rounded: { radius: 16, width: 100, height: 20 },
  button: { radius: 12, width: 80, height: 32 },
  text: { radius: 12, width: 200, height: 16 },
  rectangular: { radius: 12, width: 100, height: 20 },
} as const;

export interface SkeletonProps {
  readonly width?: number | string;
  readonly height?: number | string;
  readonly variant?: keyof typeof variants;
  readonly animation?: 'pulse' | 'wave' | false;
  readonly borderRadius?: CSSProperties['borderRadius'];
  readonly style?: CSSProperties;
  /** Number of lines, for the variant `text`. */
  readonly lines?: number;
  /** In percent of the available width. */
  readonly lastLineWidth?: number;
  /** Gives the placeholder the size of these elements, which stay invisible. */
  readonly children?: ReactNode;
  readonly className?: string;
}

export const Skeleton = memo(function Skeleton({
  width = 100,
  height = 20,
  variant = 'rectangular',
  animation = 'pulse',
  borderRadius,
  style,
  lines = 1,
  lastLineWidth = 75,
  children,
  className = '',
}: SkeletonProps) {
  // An insertion effect runs before layout effects, so code that measures elements there already
  // sees the skeleton's CSS.
  useInsertionEffect(injectSkeletonStyles, []);

  const shape = variants[variant] ?? variants.rectangular;
  // `style` is spread last, so a `borderRadius` inside it wins over the property, which in turn
  // wins over the variant's radius.
  const bar = {
    className: `skeleton ${animation ? `skeleton-${animation}` : ''} ${className}`,
    style: { borderRadius: borderRadius ?? shape.radius, ...style },
  };

  // Children win over `lines`, and `width` and `height` are ignored here. `visibility: hidden`
  // keeps the children's space in the layout, which `display: none` would not.
  if (children) {
    return (
      <FlexBox {...bar}>
        <div style={{ visibility: 'hidden' }}>{children}</div>
      </FlexBox>
    );
  }
  if (variant === 'text' && lines > 1) {
    // A bar takes only numeric sizes: with `lines` 3 and `width` "60%", the first two bars are 200
    // wide and the last is 75% of the column.
    const [w, h] = [
      typeof width === 'number' ? width : shape.width,
      typeof height === 'number' ? height : shape.height,
    ];
    return (
      <FlexBox type="上下___交叉轴居左" w="full" style={{ gap: 8 }}>
        {[...Array(lines).keys()].map((line) => (
          <FlexBox key={line} w={line === lines - 1 ? `${lastLineWidth}%` : w} h={h} {...bar} />
        ))}
      </FlexBox>
    );
  }
  return <FlexBox w={width} h={height} {...bar} />;
});

export const KeyboardSkeleton = memo(function KeyboardSkeleton(props: SkeletonProps) {
  // Properties after the spread can't be overridden by the caller, but `animation` before it can.
  return (
    <Skeleton animation="wave" {...props} variant="rectangular" width={932} height={299} borderRadius={12} />
  );
});

interface ListItemSkeletonProps {
  readonly showAvatar?: boolean;
  readonly showSecondaryText?: boolean;
  readonly style?: CSSProperties;
}

/** Public API, only shown in the gallery. */
export const ListItemSkeleton = memo(function ListItemSkeleton({
  showAvatar = true,
  showSecondaryText = true,
  style,
}: ListItemSkeletonProps) {
  return (
    <FlexBox w="full" style={{ gap: 12, ...style }}>
      {showAvatar && <Skeleton variant="avatar" width={32} height={32} />}
      <FlexBox type="上下___交叉轴居左" style={{ flexGrow: 1, gap: 4 }}>
        <Skeleton width="70%" height={16} />
        {showSecondaryText && <Skeleton width="50%" height={12} />}
      </FlexBox>
    </FlexBox>
  );
});

export const SkeletonImage = ({ width, height }: Pick<SkeletonProps, 'width' | 'height'>) => (
  <Skeleton width={width} height={height} />
);
