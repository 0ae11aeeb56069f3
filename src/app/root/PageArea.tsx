import { appStore } from '#store';
import { HomePageIndex, PageKindFlags } from '#store/navigation';
import type { NavigationItem } from '../navigation/navigationItems';
import styles from './root.module.css';
import { Waiting } from './Waiting';

/** The page whose place in the navigation is the current one. */
export function PageArea({ items }: { items: readonly NavigationItem[] }) {
  const position = appStore.currentHomePageIndex || 0;
  const item = items[position];
  const Page = item?.page;
  // The key settings of a keyboard keep much of their own, none of which fits another model.
  const isPerModel = !PageKindFlags.isMousePage && position === HomePageIndex.键盘设置页;

  return (
    <div className={styles.page}>
      {Page && <Page key={isPerModel ? appStore.getCurrentDeviceId() : undefined} fallback={<Waiting />} />}
    </div>
  );
}
