/*
 * Lists shared works that have no preview, in a table put together from common columns. The shelf
 * selects how the request's kind is found and which download function the button calls; the list
 * hook and the columns are the same for both shelves.
 */
import { ShareKind } from '#services/cloud/shareKinds';
import { appStore } from '#store';
import { downloadSharedConfig, downloadSharedMacro } from '#store/works/download';
import { configKindFor } from '#works/kinds';
import { textColumn, useColumns } from './columns';
import { loadFileShares } from './loaders';
import { SharedList } from './SharedList';
import { useSharedList } from './useSharedList';

const lists = {
  config: { kindFor: configKindFor, download: downloadSharedConfig },
  macro: { kindFor: () => ShareKind.macro, download: downloadSharedMacro },
};

/** Shared configurations or macros, which are downloaded into the local library. */
export function FileShareList({ shelf }: { readonly shelf: keyof typeof lists }) {
  const { kindFor, download } = lists[shelf];
  const kind = kindFor(appStore.getCurrentDevice().deviceType.type);
  const view = useSharedList(loadFileShares, { kind, pageSize: 10 });
  const { isOwnShares, facts, ratings, deletion, button } = useColumns(view);
  // The description gets 3 shares beside 1 for the author and 1.4 for the time, so about 56 % of
  // the width that the fixed columns leave.
  const columns = [
    { ...textColumn('fileName', '文件名称', ({ bit_image }) => bit_image.title), width: '170px' },
    textColumn('文件描述', '文件描述', ({ bit_image }) => bit_image.description, 3),
    ...facts,
    ...(isOwnShares ? [deletion] : [...ratings, button('download', (row) => download(appStore, row))]),
  ];
  return <SharedList view={view} columns={columns} />;
}
