/*
 * Shows rows of data as a paged table, with placeholders while the first data loads and a cover
 * over the rows during later waits. The table keeps the page number itself, but follows the
 * server's number whenever that changes. From the page it works out the visible rows, unless the
 * caller already passes just one page. The rows and the pager get the result, and the pager
 * reports page changes back, first to the table's state and then to the caller. An error boundary
 * surrounds all of this.
 */
import { type CSSProperties, type ReactNode, useMemo, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { CommunitySubpage } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import { EmptyBox } from '#ui/artwork/Illustrations';
import { classNames } from '../classNames';
import { FlexBox } from '../FlexBox';
import { TableRowGrid } from '../layout/grids';
import { ScrollBox } from '../layout/ScrollBox';
import { useScrollbarHovered } from '../layout/useScrollbarHovered';
import { useResizeRerender, useWidgetRef } from '../runtime/widgetHooks';
import { Skeleton, SkeletonImage } from '../skeletons/Skeleton';
import { LoadingSpinner } from '../status/LoadingSpinner';
import { TypographyText } from '../text/TypographyText';
import { DataTableErrorBoundary } from './DataTableErrorBoundary';
import styles from './dataTable.module.css';
import { Pager } from './Pager';
import { validateTableData } from './validate';

export interface DataTableColumn<Row extends object = Record<string, unknown>> {
  /** The row's field that the column shows. */
  readonly key: string;
  /** Shown as is: pass translated text. */
  readonly title?: string;
  /** Width of a grid column, such as "170px" or "1fr". */
  readonly width: string;
  /**
   * Without it, the field's value is put into the cell as it is, so it must be something React can
   * draw.
   */
  render?(value: unknown, row: Row): ReactNode;
}

export interface DataTableProps<Row extends object> {
  /**
   * Keys must be unique, since they identify cells and titles to React. Keep the array stable
   * between renders too, or the data is validated again each time.
   */
  readonly columns: readonly DataTableColumn<Row>[];
  /** All rows or, if `currentPageFromServer` is set, only those of the current page. */
  readonly dataSource: readonly Row[];
  /**
   * Also sets the look: a size of 6, the default, gives the high rows for pictures.
   */
  readonly pageSize?: number;
  readonly style?: CSSProperties;
  readonly headerStyle?: CSSProperties;
  readonly rowStyle?: CSSProperties;
  /** Called when the user changes the page, not when the table corrects the page number. */
  readonly onPageChange?: (page: number) => void;
  /**
   * If missing or 0, the number of pages is counted from `dataSource`.
   */
  readonly totalPagesFromServer?: number;
  /**
   * Any number but 0 also means that `dataSource` is one page and must not be cut again.
   */
  readonly currentPageFromServer?: number;
  readonly onRetry?: () => void;
  /**
   * Shows placeholders if there are no rows yet. Existing rows stay visible, and just the pager is
   * blocked.
   */
  readonly initialLoading?: boolean;
  /**
   * Covers the rows, makes them inert, and blocks and dims the pager.
   */
  readonly overlayLoading?: boolean;
  /**
   * Defaults to the page size.
   */
  readonly skeletonRowCount?: number;
  /**
   * On by default: the table is then also covered while the app waits for the server, even if the
   * caller passes no loading flag.
   */
  readonly useGlobalLoadingOverlay?: boolean;
  /** For tables with many columns: smaller gaps, and titles that may take two lines. */
  readonly isDense?: boolean;
}

/** Tables with this page size get high rows, with room for pictures. */
const picturePageSize = 6;

const iconColumns: ReadonlySet<string> = new Set([
  'write',
  'download',
  'operation',
  'delete',
  'edit',
  'likes',
  'dislikes',
]);

/**
 * Picks the placeholder by the column's key, so that its size is close to that of the content to
 * come.
 */
function SkeletonCell({ column, hasPictures }: { column: string; hasPictures: boolean }) {
  if (column === 'thumbnail') return <SkeletonImage width={120} height={hasPictures ? 57 : 32} />;
  if (iconColumns.has(column)) return <Skeleton width={30} height={30} variant="rounded" />;
  return <Skeleton width={88} height={16} variant="text" />;
}

/**
 * An error in `render` costs one cell, not the table. This covers the call itself: components in
 * the returned element are drawn later by React, and their errors reach the boundary around the
 * table.
 */
function cellContent<Row extends object>(column: DataTableColumn<Row>, row: Row): ReactNode {
  const value = (row as Readonly<Record<string, unknown>>)[column.key];
  if (!column.render) return value as ReactNode;
  try {
    return column.render(value, row);
  } catch (error) {
    console.warn(`[DataTable] The cell "${column.key}" could not be drawn`, error);
    return <LoadingSpinner />;
  }
}

function isServerBusy(): boolean {
  // The list of animations has loading indicators of its own.
  const showsAnimations = appStore.current社区分享SubpageIndex === CommunitySubpage.动画分享;
  return appStore.isWaitingServerResponse && !showsAnimations;
}

interface RowsProps<Row extends object>
  extends Pick<DataTableProps<Row>, 'columns' | 'style' | 'headerStyle' | 'rowStyle' | 'isDense'> {
  readonly rows: readonly Row[];
  readonly skeletonRows: number;
  readonly hasPictures: boolean;
  readonly isCovered: boolean;
}

function Rows<Row extends object>({
  columns,
  rows,
  skeletonRows,
  hasPictures,
  isCovered,
  style,
  headerStyle,
  rowStyle,
  isDense,
}: RowsProps<Row>) {
  const body = useWidgetRef();
  // Undefined until the body has been measured; the header takes the full width until then.
  const bodyWidth = useResizeRerender(body)?.width;

  const gap = isDense ? { columnGap: 10 } : undefined;
  // `rowStyle` comes last, so callers can override the height limit and the gap.
  const rowLook = { maxHeight: hasPictures ? 88 : 48, ...gap, ...rowStyle };
  // Placeholders and real rows share this, so their columns line up. The key is the position, not
  // the record: after a change of page, React reuses the row, and any state inside its cells stays
  // with the position.
  const row = (key: number, isPlaceholder: boolean, content: (column: DataTableColumn<Row>) => ReactNode) => (
    <TableRowGrid
      key={key}
      columns={columns}
      className={classNames(styles.row, isPlaceholder && styles.placeholder)}
      style={rowLook}
    >
      {columns.map((column) => (
        <FlexBox key={column.key} type="左右___主轴居中" role="cell" className={styles.cell}>
          {content(column)}
        </FlexBox>
      ))}
    </TableRowGrid>
  );

  return (
    <FlexBox
      type="上下___交叉轴居左"
      w="full"
      role="table"
      aria-busy={isCovered || skeletonRows > 0}
      className={styles.content}
      style={style}
    >
      {/* As wide as the rows, which are narrower if there is a scrollbar. */}
      <FlexBox w={bodyWidth ? `${bodyWidth}px` : 'full'} h={28} className={styles.header} style={headerStyle}>
        <TableRowGrid columns={columns} style={gap}>
          {columns.map(({ key, title = '' }) => (
            <FlexBox key={key} role="columnheader" type="左右___主轴居中" h={28}>
              {isDense ? (
                <span className={styles.denseTitle}>{title}</span>
              ) : (
                <TypographyText type="小标题" text={title} />
              )}
            </FlexBox>
          ))}
        </TableRowGrid>
      </FlexBox>
      <div className={styles.body}>
        <ScrollBox
          ref={body}
          inert={isCovered}
          className={styles.rows}
          $isScrollbarHovered={useScrollbarHovered(body)}
        >
          {Array.from({ length: skeletonRows }, (_, index) =>
            row(index, true, ({ key }) => <SkeletonCell column={key} hasPictures={hasPictures} />),
          )}
          {rows.map((item, index) => row(index, false, (column) => cellContent(column, item)))}
        </ScrollBox>
        {isCovered && (
          <div className={styles.overlay}>
            <FlexBox type="上下" className={styles.wait}>
              <LoadingSpinner />
              <TypographyText type="小标题" text={getString('请稍候')} />
            </FlexBox>
          </div>
        )}
      </div>
    </FlexBox>
  );
}

const NoRows = () => (
  <FlexBox type="上下" className={styles.empty}>
    <EmptyBox />
    {getString('暂无数据')}
  </FlexBox>
);

/** The current page, limited to existing pages. Such corrections don't call `onPageChange`. */
function useCurrentPage(totalPages: number, fromServer: number | undefined) {
  // `||` rather than `??`: a server page of 0 counts as missing, and the table starts on page 1.
  const [page, setPage] = useState(fromServer || 1);
  const [followed, setFollowed] = useState(fromServer);
  // Setting state during rendering makes React start over before it draws the children, so no
  // outdated page appears. Remembering the last number from the server ends the repetition, and
  // lets the user's own choice stand until the server sends a different one.
  if (followed !== fromServer) {
    setFollowed(fromServer);
    if (fromServer) setPage(fromServer);
  } else if (totalPages > 0 && page > totalPages) {
    // If deleting rows cuts 5 pages down to 3, page 5 becomes 3. With 0 pages, as for data not
    // loaded yet, the number is kept.
    setPage(totalPages);
  }
  return [page, setPage] as const;
}

function Table<Row extends object>({
  columns,
  dataSource,
  pageSize = picturePageSize,
  onPageChange,
  totalPagesFromServer,
  currentPageFromServer,
  initialLoading = false,
  overlayLoading = false,
  skeletonRowCount = pageSize,
  useGlobalLoadingOverlay = true,
  ...look
}: DataTableProps<Row>) {
  useFrameRateRerender();
  // Runs during rendering, inside the boundary, but again only when the rows or columns are
  // different objects.
  useMemo(() => validateTableData(dataSource, columns), [dataSource, columns]);

  // 13 rows at 6 per page make 3 pages.
  const totalPages = totalPagesFromServer || Math.ceil(dataSource.length / pageSize);
  const [page, setPage] = useCurrentPage(totalPages, currentPageFromServer);
  // Page 2 with 6 rows per page is slice(6, 12); the last page may be shorter.
  const rows = currentPageFromServer ? dataSource : dataSource.slice((page - 1) * pageSize, page * pageSize);

  const isEmpty = dataSource.length === 0;
  const isCovered = overlayLoading || (useGlobalLoadingOverlay && isServerBusy());
  // Wider than `isCovered`: a first load has no cover, but must also block the pager and hold back
  // the message that there is no data.
  const isBusy = initialLoading || isCovered;

  return (
    <FlexBox type="上下" w="full" h="full">
      {isEmpty && !isBusy ? (
        <NoRows />
      ) : (
        <Rows
          {...look}
          columns={columns}
          rows={rows}
          skeletonRows={isEmpty && initialLoading ? skeletonRowCount : 0}
          hasPictures={pageSize === picturePageSize}
          isCovered={isCovered}
        />
      )}
      <Pager
        page={page}
        totalPages={totalPages}
        isBusy={isBusy}
        // Keep the pager if there are other pages: the caller may have filtered out all rows of this page.
        isHidden={isEmpty && totalPages <= 1}
        isDimmed={overlayLoading}
        onChange={(next) => {
          // The number moves at once. If the server does the paging, the old rows stay until the
          // caller passes new ones.
          setPage(next);
          onPageChange?.(next);
        }}
      />
    </FlexBox>
  );
}

/**
 * The boundary must be outside `Table`, as it catches errors from its descendants only. A retry
 * mounts `Table` anew, so its page starts over from the server's number or 1.
 */
export const DataTable = <Row extends object>(props: DataTableProps<Row>) => (
  <DataTableErrorBoundary onRetry={props.onRetry}>
    <Table {...props} />
  </DataTableErrorBoundary>
);
