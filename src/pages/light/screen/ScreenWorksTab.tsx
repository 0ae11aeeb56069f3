/*
 * Sets up the shared works table for the screen shelf and hands the data of a chosen work to the
 * store for writing. It passes no `deviceId`, so the table does not filter by model.
 */
import { getString } from '#i18n/text';
import type { WorkEntry } from '#services/kv/items';
import { appStore } from '#store';
import type { DataTableColumn } from '#ui/kit/table/DataTable';
import { Library } from '#works/library';
import { readPicture } from '#works/readers/picture';
import { WorksTable } from '../works/WorksTable';

/** Lists the saved pictures and animations, also those for other screen sizes. */
export function ScreenWorksTab() {
  const size: DataTableColumn<WorkEntry> = {
    key: 'size',
    title: getString('尺寸'),
    width: '1fr',
    // The entry itself holds both numbers, so this column needs no picture data.
    render: (_, { width, height }) => `${width}*${height}`,
  };
  return (
    <WorksTable
      shelf="screen"
      headers={{ picture: '图片', title: '图片名称' }}
      previewOf={readPicture}
      extraColumns={[size]}
      onWrite={(work) => appStore.handleWriteScreenWork(Library.dataOf('screen', work))}
    />
  );
}
