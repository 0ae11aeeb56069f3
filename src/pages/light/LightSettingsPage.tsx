/*
 * Shows the light page as tabs, with the chosen tab kept in `appStore` as its `LightPageSubpage`
 * value. Each render works out the tabs for the current keyboard, looks for the stored choice
 * among them, and mounts the matching panel. Effects write the result back to the store, and reset
 * it when the page is left.
 */
import { type ComponentType, useEffect, useLayoutEffect } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { LightPageSubpage } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import { useRerender } from '#store/useRerender';
import { PageLayout } from '#ui/kit/layout/PageLayout';
import { LightEditingPanel } from './editor/LightEditingPanel';
import { LightEffectPanel, SideLightPanel } from './effects/EffectPanels';
import { type LightTab, lightTabs } from './lightTabs';
import { MyLightWorksTable } from './works/MyLightWorksTable';

const panels: Readonly<Record<LightTab, ComponentType>> = {
  灯光: LightEffectPanel,
  灯光编辑: LightEditingPanel,
  灯带: SideLightPanel,
  我的作品: MyLightWorksTable,
};

function setTab(tab: LightTab): void {
  appStore.current灯光设置页SubpageIndex = LightPageSubpage[tab];
}

/** The keyboard's light page (灯光设置页): effects, colours of single keys, side light and saved works. */
export function Page_灯光设置页() {
  useFrameRateRerender();
  const rerender = useRerender();
  const { debug, isUseIotSDK, current灯光设置页SubpageIndex: chosen } = appStore;
  const tabs = lightTabs(appStore.getCurrentDevice().deviceType, isUseIotSDK);
  // In debug mode, the editing panel can be shown even if `tabs` lacks it. The tab bar still lists
  // only `tabs`.
  const reachable = debug ? [...tabs, '灯光编辑' as const] : tabs;
  // The current keyboard may lack the chosen tab: show its first one instead.
  const tab = reachable.find((name) => LightPageSubpage[name] === chosen) ?? reachable[0];

  // Stores the fallback, so that the store names the tab that is drawn. Layout effects run before
  // the passive effect below, so in debug mode the editing tab is written last on mounting.
  useLayoutEffect(() => {
    if (tab) setTab(tab);
  }, [tab]);
  useEffect(() => {
    if (debug) setTab('灯光编辑');
  }, [debug]);
  // Runs on unmounting only, so the choice doesn't carry over to the next visit.
  useEffect(() => () => setTab('灯光'), []);

  // Stays undefined if the keyboard has no tabs; the page is then drawn without a panel.
  const Panel = tab && panels[tab];
  return (
    <PageLayout
      tabs={tabs.map((key) => ({ key, title: getString(key) }))}
      currentTab={tab}
      onTabChange={(key = '灯光') => {
        setTab(key);
        rerender();
      }}
    >
      {Panel && <Panel key={appStore.getCurrentDeviceIdAddr()} />}
    </PageLayout>
  );
}
