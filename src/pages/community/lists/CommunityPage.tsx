/*
 * Shows one list of shared works at a time, below tabs that depend on the store. The chosen tab
 * lives in local state, which picks the function that renders the body, and is also written to the
 * store as a subpage index. Redraws are driven from here, because values such as the mask and its
 * progress are read straight from the store.
 */
import { type ReactNode, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { CommunitySubpage } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import { PageLayout } from '#ui/kit/layout/PageLayout';
import { FileShareList } from './FileShareList';
import { PreviewShareList } from './PreviewShareList';
import { type CommunityTab, communityTabs, firstTab } from './tabs';

/** The keys make React create a new list for each tab, with its own sort, search and rows. */
const bodies: Readonly<Record<CommunityTab, () => ReactNode>> = {
  灯效分享: () => <PreviewShareList key="light" shelf="light" />,
  动画分享: () => <PreviewShareList key="screen" shelf="screen" />,
  配置分享: () => <FileShareList key="config" shelf="config" />,
  宏分享: () => <FileShareList key="macro" shelf="macro" />,
};

/** The works that users have shared, one tab for each kind. */
export function Page_社区分享() {
  useFrameRateRerender();
  // The initializer runs only on mount, so later writes to the store's index don't switch the tab.
  const [tab, setTab] = useState(() => firstTab(appStore));
  const { mask, maskNoProgress } = appStore.screenSettingsDemo;
  return (
    <PageLayout
      tabs={communityTabs(appStore).map((key) => ({ key, title: getString(key) }))}
      currentTab={tab}
      onTabChange={(chosen) => {
        appStore.current社区分享SubpageIndex = CommunitySubpage[chosen];
        setTab(chosen);
      }}
      showMask={tab === '动画分享' && mask}
      maskProgress={appStore.getCurrentDevice().屏幕设置.state.progress}
      showMaskNoProgress={maskNoProgress}
      overflow="hidden"
    >
      {bodies[tab]()}
    </PageLayout>
  );
}
