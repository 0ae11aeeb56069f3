import { getString } from '#i18n/text';
import type { WorkEntry } from '#services/kv/items';
import type { RowAction } from '#store/works/rowActions';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import type { DataTableColumn } from '#ui/kit/table/DataTable';
import type { useBusyRows } from '#ui/kit/table/useBusyRows';
import { type RowDropdown, RowMenuButton } from './RowMenu';

const icons = { write: '写入', delete: '删除' } as const;

/** Column with a button for each local work, disabled while its row is busy. */
export const actionColumn = (
  key: keyof typeof icons,
  width: string,
  { isBusy, run }: ReturnType<typeof useBusyRows>,
  act: (work: WorkEntry) => Promise<void>,
): DataTableColumn<WorkEntry> => ({
  key,
  width,
  title: getString(icons[key]),
  render: (_, work) => (
    <SvgIconButton
      key={work.id}
      type={icons[key]}
      disabled={isBusy(work.id)}
      // Ignore the second click of a double click: it would delete the row that has moved up.
      onClick={({ detail }) => detail <= 1 && run(work.id, () => act(work))}
    />
  ),
});

export const menuColumn = (
  items: readonly RowAction[],
  width: string,
  { isBusy }: ReturnType<typeof useBusyRows>,
  menu: RowDropdown,
): DataTableColumn<WorkEntry> => ({
  key: 'operation',
  width,
  title: getString('操作'),
  render: (_, { id }) => (
    <RowMenuButton key={id} menu={menu} itemId={id} items={items} disabled={isBusy(id)} />
  ),
});
