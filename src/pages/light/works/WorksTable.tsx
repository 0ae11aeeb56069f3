import { useEffect, useMemo, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { actionColumn, menuColumn } from '#pages/shared/works/actionColumn';
import { type RowDropdown, useRowDropdown } from '#pages/shared/works/RowMenu';
import { ListShareDialog, type ShareDialogResult } from '#pages/shared/works/ShareDialog';
import { type PreviewReader, usePreview } from '#pages/shared/works/usePreview';
import { WorkTitle } from '#pages/shared/works/WorkTitle';
import { iotManager } from '#services/iot/iotManager';
import type { WorkEntry } from '#services/kv/items';
import { appStore } from '#store';
import { deleteWork, describeWork, loadPictures } from '#store/works/storedWorks';
import { DataTable, type DataTableColumn } from '#ui/kit/table/DataTable';
import { useBusyRows } from '#ui/kit/table/useBusyRows';
import { shelfOf } from '#works/kinds';
import { Library } from '#works/library';
import styles from './worksTable.module.css';

type PictureShelf = 'light' | 'screen';
type Column = DataTableColumn<WorkEntry>;

interface WorksTableProps {
  readonly shelf: PictureShelf;
  readonly headers: Readonly<{ picture: TextKey; title: TextKey }>;
  /** Lists only the works made for this model. */
  readonly deviceId?: number;
  readonly previewOf: PreviewReader;
  /** Shown after the title column. */
  readonly extraColumns?: readonly Column[];
  /** The row's buttons are disabled until the promise settles. */
  readonly onWrite: (work: WorkEntry) => Promise<void>;
}

type ThumbnailProps = Pick<WorksTableProps, 'shelf' | 'previewOf'> & { readonly work: WorkEntry };

function Picture({ shelf, work, previewOf, onLoad }: ThumbnailProps & { readonly onLoad: () => void }) {
  // Pass the id, not the entry: renaming replaces the entry, which would load the thumbnail again.
  const source = usePreview(work.id, async (id) => previewOf(await Library.dataOf(shelf, { id })))?.source;
  return (
    source && (
      <img
        className={styles.thumbnail}
        src={source}
        alt={work.title}
        draggable={false}
        decoding="async"
        onLoad={onLoad}
      />
    )
  );
}

/** Reads the picture again after the local services restart, if the last attempt was interrupted. */
function Thumbnail(props: ThumbnailProps) {
  const [loadedIn, setLoadedIn] = useState<string>();
  const { sessionId } = iotManager;
  return <Picture key={loadedIn ?? sessionId} {...props} onLoad={() => setLoadedIn(sessionId)} />;
}

/** Returns the works, newest first; undefined until the library has been read. */
function useWorks(shelf: PictureShelf, deviceId: number | undefined): WorkEntry[] | undefined {
  const [isLoaded, setIsLoaded] = useState(false);
  const { allPicsInDb } = appStore;
  useEffect(() => {
    void loadPictures(appStore, shelf).then(() => setIsLoaded(true));
  }, [shelf, iotManager.sessionId]);
  const works = useMemo(
    () =>
      allPicsInDb
        .filter((work) => shelfOf(work) === shelf && (deviceId === undefined || work.width === deviceId))
        .sort((a, b) => b.create_at - a.create_at),
    [allPicsInDb, shelf, deviceId],
  );
  return isLoaded ? works : undefined;
}

function WorkShareDialog({ shelf, menu }: { shelf: PictureShelf; menu: RowDropdown }) {
  const work = appStore.allPicsInDb.find(({ id }) => id === menu.dropdownState.itemId);
  if (!work) return null;

  // Only the shared copy gets the new name. The description is also saved with the local work.
  const share = async ({ name, description }: ShareDialogResult, done: () => void) => {
    await appStore.handleShareLocalImageLikeItem(work.id, { title: name, describe: description }, done);
    if (description) await describeWork(appStore, shelf, work.id, description);
  };
  return <ListShareDialog type={shelf} workId={work.id} name={work.title} onShare={share} />;
}

const noRows: readonly WorkEntry[] = [];

/** Lists the light or screen works that are saved on this computer. */
export function WorksTable({
  shelf,
  headers,
  deviceId,
  previewOf,
  extraColumns = [],
  onWrite,
}: WorksTableProps) {
  const works = useWorks(shelf, deviceId);
  const menu = useRowDropdown();
  const rows = useBusyRows();

  const columns: Column[] = [
    {
      key: 'thumbnail',
      title: getString(headers.picture),
      width: '170px',
      render: (_, work) => <Thumbnail key={work.id} shelf={shelf} work={work} previewOf={previewOf} />,
    },
    {
      key: 'title',
      title: getString(headers.title),
      width: '1fr',
      render: (_, work) => <WorkTitle key={work.id} menu={menu} shelf={shelf} work={work} />,
    },
    ...extraColumns,
    actionColumn('write', '80px', rows, onWrite),
    actionColumn('delete', '80px', rows, ({ id }) => deleteWork(appStore, shelf, id)),
    menuColumn(['rename', 'edit', 'share'], '80px', rows, menu),
  ];

  return (
    <div className={styles.list}>
      <DataTable
        columns={columns}
        dataSource={works ?? noRows}
        pageSize={6}
        initialLoading={!works}
        useGlobalLoadingOverlay={false}
      />
      <WorkShareDialog shelf={shelf} menu={menu} />
    </div>
  );
}
