import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import { ScrollBox } from './ScrollBox';
import { useScrollbarHovered } from './useScrollbarHovered';
import './grids.css';

interface GridProps {
  readonly children?: ReactNode;
}

/** Tiles of one width: the effect buttons of the light pages. */
export function WorksGrid({ children }: GridProps) {
  const ref = useRef<HTMLDivElement>(null);
  return (
    <ScrollBox ref={ref} className="works-grid" $isScrollbarHovered={useScrollbarHovered(ref)}>
      {children}
    </ScrollBox>
  );
}

interface MacroGridProps extends GridProps {
  /** Keeps the newest cell in view. */
  readonly autoScroll?: boolean;
}

/** The events of a macro. */
export function MacroGrid({ autoScroll = false, children }: MacroGridProps) {
  const ref = useRef<HTMLDivElement>(null);
  const followed = useRef<number>(undefined);

  // Counted in the page, because the children are new objects at every redraw; and moving only for a new cell
  // leaves the user free to look back.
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
      className="macro-grid"
      $isScrollbarHovered={useScrollbarHovered(ref)}
    >
      {children}
    </ScrollBox>
  );
}

/** Key and function cells that share the width. */
export const KeyCellGrid = ({ children }: GridProps) => <div className="key-cell-grid">{children}</div>;

/** The small cells of the key-combination picker. */
export const CompactCellGrid = ({ children }: GridProps) => (
  <ScrollBox className="compact-cell-grid">{children}</ScrollBox>
);

interface TableRowGridProps extends GridProps {
  readonly columns: readonly { readonly width: string }[];
  readonly className?: string;
  /** Can't change the tracks or the row's own size. */
  readonly style?: CSSProperties;
}

/** One row of a table, its cells on the widths of the columns. */
export const TableRowGrid = ({ columns, className, style, children }: TableRowGridProps) => (
  <div
    id="grid-view-for-user-data"
    className={className}
    style={{
      ...style,
      display: 'grid',
      gridTemplateColumns: columns.map(({ width }) => width).join(' '),
      columnGap: 20,
      width: '100%',
      height: '100%',
      alignItems: 'center',
    }}
  >
    {children}
  </div>
);
