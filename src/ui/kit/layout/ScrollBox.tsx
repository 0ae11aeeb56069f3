import type { CSSProperties, ReactNode, Ref } from 'react';
import './scrollBox.css';

interface ScrollBoxProps {
  /** Darkens the thumb; see `useScrollbarHovered`. */
  readonly $isScrollbarHovered?: boolean;
  readonly ref?: Ref<HTMLDivElement>;
  readonly id?: string;
  readonly className?: string;
  readonly style?: CSSProperties;
  readonly children?: ReactNode;
}

/** Scrolls what it holds vertically, with the slim scrollbar of the interface. */
export const ScrollBox = ({ $isScrollbarHovered, className, ...box }: ScrollBoxProps) => (
  <div
    {...box}
    className={['scroll-box', $isScrollbarHovered && 'scrollbar-hovered', className]
      .filter(Boolean)
      .join(' ')}
  />
);
