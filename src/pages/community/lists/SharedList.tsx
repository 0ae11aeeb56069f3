/*
 * Draws a shared list from its view: sort tabs and optional extra controls, the table, and the
 * report dialog. It holds no state of its own; tabs and paging call back into the view, whose list
 * object supplies the rows and page numbers. The dialog is rendered even while closed, which lets
 * it keep its draft.
 */
import type { ReactNode } from 'react';
import { getString } from '#i18n/text';
import { DataTable } from '#ui/kit/table/DataTable';
import { UnderlineTab } from '#ui/kit/tabs/UnderlineTab';
import type { Column } from './columns';
import { sorts } from './loaders';
import { ReportDialog } from './ReportDialog';
import styles from './sharedList.module.css';
import type { SharedListView } from './useSharedList';

interface SharedListProps {
  readonly view: SharedListView;
  readonly columns: readonly Column[];
  /** Controls beside the sort tabs. */
  readonly children?: ReactNode;
}

/** Layout of the four community lists: sort tabs above a table whose pages come from the server. */
export function SharedList({ view, columns, children }: SharedListProps) {
  const { list, request, isLoading, goTo, chooseSort, rerender } = view;
  // Separates the two ways of showing a load. With no rows yet, the table is in its initial
  // loading state; with rows from an earlier request, they stay in place under an overlay. The two
  // flags are never both true.
  const hasRows = list.sharedDataList.length > 0;
  return (
    <div className={styles.list}>
      <div className={styles.header}>
        <div role="tablist" className={styles.sorts}>
          {sorts.map((sort) => (
            <UnderlineTab
              key={sort}
              text={getString(sort)}
              isCurrent={sort === request.sort}
              activeColor="var(--color-highlight-2-hover)"
              style={{ margin: 0 }}
              textStyle={{ fontSize: 16 }}
              onClick={() => chooseSort(sort)}
            />
          ))}
        </div>
        {children}
      </div>
      <DataTable
        isDense
        columns={columns}
        dataSource={list.sharedDataList}
        pageSize={request.pageSize}
        totalPagesFromServer={list.totalPages}
        currentPageFromServer={list.currentPage}
        initialLoading={isLoading && !hasRows}
        overlayLoading={isLoading && hasRows}
        useGlobalLoadingOverlay={false}
        onPageChange={goTo}
        onRetry={rerender}
      />
      <ReportDialog list={list} rerender={rerender} />
    </div>
  );
}
