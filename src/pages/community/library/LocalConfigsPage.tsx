/*
 * Shows the locally stored configurations in a paged table, with actions for writing, deleting,
 * renaming and sharing each of them. A hook starts the load through the store and returns
 * undefined until the list for the current device type has arrived, which the table shows as
 * loading. The row menu holds the id of the work it was opened for, and the page looks that work
 * up again on each render to fill the share dialog.
 */
import { useEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { actionColumn, menuColumn } from '#pages/shared/works/actionColumn';
import { useRowDropdown } from '#pages/shared/works/RowMenu';
import { ListShareDialog } from '#pages/shared/works/ShareDialog';
import { WorkTitle } from '#pages/shared/works/WorkTitle';
import { iotManager } from '#services/iot/iotManager';
import type { WorkEntry } from '#services/kv/items';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { deleteWork, loadConfigs } from '#store/works/storedWorks';
import { PageLayout } from '#ui/kit/layout/PageLayout';
import { DataTable, type DataTableColumn } from '#ui/kit/table/DataTable';
import { useBusyRows } from '#ui/kit/table/useBusyRows';
import styles from './localConfigs.module.css';

const noRows: readonly WorkEntry[] = [];

/** Returns undefined while the library is loading: the store may still have the list of another device type. */
function useConfigs(): readonly WorkEntry[] | undefined {
  // Read during the render, so a device change shows up at the page's next redraw and gives the
  // effect below a new `wanted`.
  const { isUseIotSDK } = appStore;
  const wanted = `${isUseIotSDK} ${appStore.getCurrentDevice().deviceType.type}`;
  const [loaded, setLoaded] = useState<string>();
  useEffect(() => {
    // Stores the `wanted` of the render that began this load. A load that ends after a switch to
    // another device type therefore can't mark the new type's list as ready.
    if (isUseIotSDK) void loadConfigs(appStore).then(() => setLoaded(wanted));
  }, [wanted, iotManager.sessionId]);
  if (!isUseIotSDK) return noRows;
  // A new session with the same device type starts another load but leaves `loaded` equal to
  // `wanted`, so the rows stay visible meanwhile.
  return loaded === wanted ? appStore.allConfigsInDb : undefined;
}

export function Page_LocalConfigs_本地配置() {
  useFrameRateRerender();
  const configs = useConfigs();
  const menu = useRowDropdown();
  const rows = useBusyRows();
  // Found by id instead of being kept in state: a renamed work gives the dialog its new title, and
  // a work that has left the list takes the dialog with it.
  const chosen = configs?.find(({ id }) => id === menu.dropdownState.itemId);

  const columns: DataTableColumn<WorkEntry>[] = [
    {
      key: 'title',
      title: getString('配置名称'),
      width: '4fr',
      render: (_, work) => <WorkTitle key={work.id} menu={menu} shelf="config" work={work} />,
    },
    actionColumn('write', '1fr', rows, ({ id }) => appStore.handleWriteConfig(id)),
    actionColumn('delete', '1fr', rows, ({ id }) => deleteWork(appStore, 'config', id)),
    menuColumn(['rename', 'share'], '1fr', rows, menu),
  ];

  return (
    <PageLayout tabs={[{ key: 0, title: getString('本地配置') }]} currentTab={0} onTabChange={() => {}}>
      <div className={styles.list}>
        <DataTable
          columns={columns}
          dataSource={configs ?? noRows}
          pageSize={6}
          initialLoading={!configs}
          useGlobalLoadingOverlay={false}
        />
      </div>
      {chosen && (
        <ListShareDialog
          type="config"
          workId={chosen.id}
          name={chosen.title}
          onShare={({ description = '' }, done) =>
            appStore.handleShareConfig(chosen.title, description, chosen.id, done)
          }
        />
      )}
    </PageLayout>
  );
}
