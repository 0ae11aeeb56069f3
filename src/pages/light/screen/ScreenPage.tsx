/*
 * Shows the drawing board for the current device and, if `isUseIotSDK` is set, a second tab with
 * saved works. The chosen tab lives in `appStore`, so it outlasts this component, and the page
 * redraws itself after changing it. The write panel is keyed by the device's address: another
 * device mounts a new panel, without the old one's local state.
 */
import { useLayoutEffect } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { ScreenPageTab } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import { useRerender } from '#store/useRerender';
import { PageLayout } from '#ui/kit/layout/PageLayout';
import { ScreenWorksTab } from './ScreenWorksTab';
import { ScreenWritePanel } from './ScreenWritePanel';

/** Pictures, animations and options for the screen of a keyboard or a receiver. */
export function Page_屏幕设置页() {
  useFrameRateRerender();
  const rerender = useRerender();
  const { drawingBoard: board, screenSettingsDemo, isUseIotSDK } = appStore;
  const { deviceType, 屏幕设置: screen } = appStore.getCurrentDevice();

  // Child layout effects run first, so on mount the board already has its canvas here. The redraw
  // happens before the browser paints the old size.
  useLayoutEffect(() => {
    board.fitTo(deviceType);
    rerender();
  }, [board, deviceType.id]);

  const tabs: { key: number; title: string }[] = [
    { key: ScreenPageTab.drawingBoard, title: getString('画板') },
  ];
  if (isUseIotSDK) tabs.push({ key: ScreenPageTab.myWorks, title: getString('我的作品') });
  // Without the works tab, a stored index that points to it is ignored.
  const tab = isUseIotSDK ? appStore.currentScreenSettingPageIndex : ScreenPageTab.drawingBoard;

  return (
    <PageLayout
      tabs={tabs}
      currentTab={tab}
      onTabChange={(key) => {
        appStore.currentScreenSettingPageIndex = key;
        rerender();
      }}
      showMask={screenSettingsDemo.mask}
      maskProgress={screen.state.progress}
      showMaskNoProgress={screenSettingsDemo.maskNoProgress}
    >
      {tab === ScreenPageTab.myWorks ? (
        <ScreenWorksTab />
      ) : (
        <ScreenWritePanel key={appStore.getCurrentDeviceIdAddr()} />
      )}
    </PageLayout>
  );
}
