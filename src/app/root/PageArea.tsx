/*
 * Shows the page of the entry at `currentHomePageIndex`, taken from the same list as the
 * navigation column, with a waiting indicator as its fallback.
 */
import { appStore } from '#store';
import { HomePageIndex, PageKindFlags } from '#store/navigation';
import type { NavigationItem } from '../navigation/navigationItems';
import styles from './root.module.css';
import { Waiting } from './Waiting';

export function PageArea({ items }: { items: readonly NavigationItem[] }) {
  const position = appStore.currentHomePageIndex || 0;
  // A position past the end gives undefined here, and the area stays empty instead of failing.
  const item = items[position];
  const Page = item?.page;
  // Mount the key settings again for another keyboard model: their old state wouldn't fit.
  const isPerModel = !PageKindFlags.isMousePage && position === HomePageIndex.键盘设置页;

  return (
    <div className={styles.page}>
      {Page && <Page key={isPerModel ? appStore.getCurrentDeviceId() : undefined} fallback={<Waiting />} />}
    </div>
  );
}
