/*
 * Carries out the menu commands of a row in a list of works and tracks which row is being renamed.
 * The device type and the home page index select the page state to use, and `pageOf` gives the
 * differing states one common form. `actOnRow` first marks the row as current in that state, then
 * runs the command. Sharing only opens a dialog, and reporting only fills in and opens one.
 */
import { notify, notifyOnFailure } from '#services/notify';
import type { AppStore } from '../index';
import { HomePageIndex } from '../navigation';
import { findSharedRow, requireUser } from './sharedRows';

export type RowAction = 'download' | 'share' | 'report' | 'rename' | 'edit';

/** State of the list of works on the current page. */
interface WorksPage {
  state: { currentItemId: string };
  /**
   * A snapshot from the time the page was looked up; `setRenaming` changes the state, not this
   * copy.
   */
  isRenaming: boolean;
  setRenaming(isRenaming: boolean): void;
  edit?: (id: string) => Promise<void>;
}

const pageOf = <Flag extends string>(
  state: WorksPage['state'] & Record<Flag, boolean>,
  flag: Flag,
  edit?: WorksPage['edit'],
): WorksPage => ({
  state,
  isRenaming: state[flag],
  setRenaming: (isRenaming) => void Object.assign(state, { [flag]: isRenaming }),
  edit,
});

/** Returns undefined on pages where works can't be renamed or edited, such as a keyboard's community page. */
function worksPage(store: AppStore): WorksPage | undefined {
  // The order matters: a mouse gets the configuration list whatever the index, and only then do
  // the index checks apply. For a dongle, index 0 also means the screen page.
  const { type } = store.getCurrentDevice().deviceType;
  const index = store.currentHomePageIndex;
  if (type === 'mouse' || index === HomePageIndex.本地配置)
    return pageOf(store.state_localConfigPage, 'isRenaming');
  if (index === HomePageIndex.屏幕设置页 || (type === 'dongle' && index === 0)) {
    return pageOf(store.state_screenSettingsPage, 'isRenamingTitle', store.handleEditScreenWork);
  }
  if (index !== HomePageIndex.灯光设置页) return undefined;
  return pageOf(store.state_lightCustomizationPage, 'isRenaming', store.handleEditLightWork);
}

/**
 * A page has one current ID, so at most one ID at a time counts as being renamed.
 */
export function isRenamingWork(store: AppStore, id: string): boolean {
  const page = worksPage(store);
  return page?.isRenaming === true && page.state.currentItemId === id;
}

export function setRenamingWork(store: AppStore, id: string, isRenaming: boolean): void {
  const page = worksPage(store);
  if (!page) return;
  // The row becomes current even when renaming ends.
  page.state.currentItemId = id;
  page.setRenaming(isRenaming);
}

function report(store: AppStore, md5: string): void {
  const page = store.state_communitySharingPage;
  const row = findSharedRow(store, md5);
  if (!requireUser(store, 'info', '请先登录')) return;
  if (!row) notify('error', '没有找到图片');
  else {
    // The row is found by its md5, but the report dialog takes the numeric ID.
    page.reportItemId = row.image.bit_image.id;
    page.isReportModalOpen = true;
  }
}

/** Runs the command that was chosen in a row's menu. `id` is a local work's `id`, or a shared work's `md5`. */
export async function actOnRow(
  store: AppStore,
  id: string | undefined,
  action: RowAction,
  customHandler?: (action: RowAction) => Promise<void>,
): Promise<void> {
  if (!id) return;
  const page = worksPage(store);
  // This has to come before the handlers: 'rename' sets only the flag and relies on this ID to
  // tell which row is meant.
  if (page) page.state.currentItemId = id;
  if (customHandler) return customHandler(action);
  switch (action) {
    case 'rename':
      return page?.setRenaming(true);
    case 'edit':
      return page?.edit?.(id);
    case 'report':
      return report(store, id);
    case 'download':
      return notifyOnFailure('下载失败', async () => (await import('./download')).downloadWork(store, id));
    case 'share':
      if (store.currentUser) store.showShareModal = true;
      else notify('info', '请登陆后再尝试');
  }
}
