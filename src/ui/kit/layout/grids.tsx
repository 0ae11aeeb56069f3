import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import { classNames } from '../classNames';
import styles from './grids.module.css';
import { ScrollBox } from './ScrollBox';
import { useScrollbarHovered } from './useScrollbarHovered';

interface GridProps {
  readonly children?: ReactNode;
}

/** A grid of equally wide tiles, for the effect buttons of the light pages. */
export function WorksGrid({ children }: GridProps) {
  const ref = useRef<HTMLDivElement>(null);
  return (
    <ScrollBox ref={ref} className={styles.worksGrid} $isScrollbarHovered={useScrollbarHovered(ref)}>
      {children}
    </ScrollBox>
  );
}

interface MacroGridProps extends GridProps {
  /** Keeps the newest cell in view. */
  readonly autoScroll?: boolean;
}

export function MacroGrid({ autoScroll = false, children }: MacroGridProps) {
  const ref = useRef<HTMLDivElement>(null);
  const followed = useRef<number>(undefined);

  // Scroll only when the number of cells changes, so that the user can scroll back. Count the elements in the page:
  // `children` is a new object at every render.
  useLayoutEffect(() => {
    const grid = ref.current;
    const cells = autoScroll ? grid?.childElementCount : undefined;
    if (grid && cells !== undefined && cells !== followed.current) grid.scrollTop = grid.scrollHeight;
    followed.current = cells;
  });

  return (
    <ScrollBox
      ref={ref}
      id="grid-view-for-macro"
      className={styles.macroGrid}
      $isScrollbarHovered={useScrollbarHovered(ref)}
    >
      {children}
    </ScrollBox>
  );
}

interface CellGridProps extends GridProps {
  /** This class can override the grid's own columns and gaps. */
  readonly className?: string;
}

export const KeyCellGrid = ({ className, children }: CellGridProps) => (
  <div className={classNames(styles.keyCellGrid, className)}>{children}</div>
);

export const CompactCellGrid = ({ className, children }: CellGridProps) => (
  <ScrollBox className={classNames(styles.compactCellGrid, className)}>{children}</ScrollBox>
);

interface TableRowGridProps extends GridProps {
  readonly columns: readonly { readonly width: string }[];
  readonly className?: string;
  /** Can't override the columns, `width` or `height`. */
  readonly style?: CSSProperties;
}

export const TableRowGrid = ({ columns, className, style, children }: TableRowGridProps) => (
  // biome-ignore lint/a11y: a row is a grid of its own, and only the controls in its cells take the focus
  <div
    id="grid-view-for-user-data"
    role="row"
    className={className}
    style={{
      ...style,
      display: 'grid',
      gridTemplateColumns: columns.map(({ width }) => width).join(' '),
      columnGap: style?.columnGap ?? 20,
      width: '100%',
      height: '100%',
      alignItems: 'center',
    }}
  >
    {children}
  </div>
);
