/*
 * Builds the column definitions that the shared lists have in common, so that each page only picks
 * and orders them. Plain text columns come from one function, and columns whose controls need a
 * loaded payload from another, which wraps them in a gate. The hook adds the parts that depend on
 * the view: it derives whose works are shown from the sort and keyword, and redraws the list after
 * an action has succeeded.
 */
import type { ReactNode } from 'react';
import { getString, type TextKey } from '#i18n/text';
import type { SharedImageEntry } from '#services/cloud/sharedLists';
import { appStore } from '#store';
import type { SharedListRow } from '#store/works/index';
import { isRowReady, type ReadyRow, requirePayload, requireUser } from '#store/works/sharedRows';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { OnOffIcon } from '#ui/kit/status/StatusIcons';
import type { DataTableColumn } from '#ui/kit/table/DataTable';
import { useBusyRows } from '#ui/kit/table/useBusyRows';
import { RowActionGate, TextCell, TimeCell } from './cells';
import { hasVote, rate } from './ratings';
import type { SharedListView } from './useSharedList';

export type Column = DataTableColumn<SharedListRow>;

/** 80 px, or less in a narrow window, to leave more space for the texts. */
const ICON_COLUMN_WIDTH = 'clamp(52px, 4.7vw, 80px)';

/** Wide enough for a count of four digits beside an icon. */
const COUNT_COLUMN_WIDTH = 'clamp(66px, 4.7vw, 80px)';

/** `share`: how much of the width left by the fixed columns goes to this column, relative to the other text columns. */
export const textColumn = (
  key: string,
  title: TextKey,
  textOf: (entry: SharedImageEntry) => string,
  share = 1,
): Column => ({
  key,
  title: getString(title),
  width: `minmax(0, ${share}fr)`,
  // The zero minimum in the width lets the column become narrower than its text, which the cell
  // then cuts off; otherwise a long title would widen the table.
  render: (_, { image }) => <TextCell text={textOf(image)} />,
});

export const gatedColumn = (
  key: string,
  title: TextKey,
  control: (row: SharedListRow) => ReactNode,
  width = ICON_COLUMN_WIDTH,
): Column => ({
  key,
  title: getString(title),
  width,
  // The key belongs to the work, so when another work takes this place in the table, its control
  // starts afresh instead of inheriting the old one's state.
  render: (_, row) => (
    <RowActionGate key={row.image.bit_image.id} row={row}>
      {control(row)}
    </RowActionGate>
  ),
});

const buttons = {
  edit: { title: '编辑', icon: '宏编辑' },
  write: { title: '写入', icon: '写入' },
  download: { title: '下载', icon: '写入' },
  delete: { title: '删除', icon: '删除' },
} as const;

const votes = [
  { key: 'likes', title: '赞', vote: 1, count: 'like_count' },
  { key: 'dislikes', title: '踩', vote: -1, count: 'dislike_count' },
] as const;

export function useColumns({ list, request: { sort, keyword }, rerender }: SharedListView) {
  const { isBusy, run } = useBusyRows();
  // A search finds the works of all users, whatever the sort.
  const isOwnShares = sort === 'myShare' && keyword === undefined;
  // Sorting by 'myLike' with a keyword gives false here, since the rows are then search results
  // and needn't be liked by the user.
  const isOwnLikes = sort === 'myLike' && keyword === undefined;

  // `act` gets a row only if its payload is present, which narrows the type to a ready row. A
  // press by keyboard has a `detail` of 0 and passes the click test. If `act` rejects, there is no
  // redraw.
  const button = (key: keyof typeof buttons, act: (row: ReadyRow) => Promise<unknown>) =>
    gatedColumn(key, buttons[key].title, (row) => {
      // All buttons made by one call of this hook share the busy state under this id, so while a
      // row is being written, its delete button is disabled too.
      const id = `${row.image.bit_image.id}`;
      return (
        <SvgIconButton
          type={buttons[key].icon}
          label={getString(buttons[key].title)}
          disabled={!isRowReady(row) || isBusy(id)}
          onClick={({ detail }) => {
            // Ignore the second click of a double click: it would delete the row that has moved up.
            if (detail <= 1 && requirePayload(row)) run(id, () => act(row).then(rerender));
          }}
        />
      );
    });

  // In the user's own shares, the author's name comes from the signed-in user, or is empty without
  // one, and not from the entry.
  const facts: Column[] = [
    textColumn('author', '用户名称', ({ user_name }) =>
      isOwnShares ? (appStore.currentUser?.name ?? '') : user_name,
    ),
    {
      key: 'time',
      title: getString('时间'),
      width: 'minmax(0, 1.4fr)',
      render: (_, { image }) => <TimeCell seconds={image.bit_image.create_at.secs_since_epoch} />,
    },
    {
      ...textColumn('downloads', '下载量', ({ bit_image }) => `${bit_image.download_times}`),
      width: COUNT_COLUMN_WIDTH,
    },
  ];

  // Makes one column for each direction, with the count beside the icon. `vote` is 1 or -1 and
  // goes both to the test for the icon's state and to the rating call, so the two must agree on
  // `isOwnLikes`.
  const ratings = votes.map(({ key, title, vote, count }) =>
    gatedColumn(
      key,
      title,
      (row) => (
        <>
          <TextCell text={`${row.image[count]}`} />
          <OnOffIcon
            type={title}
            status={hasVote(row.image, vote, isOwnLikes) ? 'on' : 'off'}
            disabled={!isRowReady(row)}
            style={{ flexShrink: 0, margin: 2 }}
            onClick={() => void rate(appStore, row, vote, isOwnLikes).then(rerender)}
          />
        </>
      ),
      COUNT_COLUMN_WIDTH,
    ),
  );

  const deletion = button('delete', async ({ image }) => {
    // Without a user nothing is deleted, yet the action still ends normally and the list is
    // redrawn.
    if (requireUser(appStore)) await list.handleDeleteMyShareItem(image.bit_image.id);
  });

  return { isOwnShares, facts, ratings, deletion, button };
}
