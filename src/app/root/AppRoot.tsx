/*
 * Chooses what fills the window: the recovery page first, then the welcome page, otherwise the
 * layout with navigation, header, page and footer. `useAppStartup` yields a message that
 * `currentLock` weighs against the state of the current device. The result goes two ways:
 * `Overlays` gets the message itself, while the context tells the components below merely whether
 * the window is locked. `buildNavigationItems` runs when the layout renders, after
 * `followDeviceKind`, and its list drives both the column and the page area.
 */
import { useLayoutEffect } from 'react';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { PageKindFlags } from '#store/navigation';
import { classNames } from '#ui/kit/classNames';
import { LockScreenContext } from '#ui/kit/page/PageLoadingFallback';
import { lazyView } from '#ui/kit/runtime/lazyView';
import { useAppStartup } from '../hooks/useAppStartup';
import { FirmwareUpgradePanel, Page_RecoveryMode } from '../lazyViews';
import { buildNavigationItems, followDeviceKind } from '../navigation/navigationItems';
import { WindowTooSmallOverlay } from '../widgets/WindowTooSmallOverlay';
import { currentLock, type RootLockMessage } from './currentLock';
import { Footer } from './Footer';
import { Header } from './Header';
import { NavigationColumn } from './NavigationColumn';
import { Overlays } from './Overlays';
import { PageArea } from './PageArea';
import styles from './root.module.css';
import { SplashScreen } from './SplashScreen';
import { Waiting } from './Waiting';

const Page_欢迎页 = lazyView(async () => (await import('../welcome/WelcomePage')).Page_欢迎页);

function MainLayout({ lock }: { lock: RootLockMessage | undefined }) {
  // Both children get the same list because `currentHomePageIndex` is a position in it: separate
  // lists could highlight one entry and show the page of another.
  const items = buildNavigationItems();
  return (
    <>
      <div className={classNames(styles.layout, lock?.key === 'resetting' && styles.isResetting)}>
        <NavigationColumn items={items} />
        <main className={classNames(styles.main, PageKindFlags.isMousePage && styles.isMouse)}>
          <Header />
          <PageArea items={items} />
          <Footer />
        </main>
      </div>
      <Overlays lock={lock} />
    </>
  );
}

export function AppRoot() {
  const connectionMessage = useAppStartup();
  const lock = currentLock(appStore, connectionMessage);
  // Do this while rendering, not in an effect: the navigation below depends on it.
  followDeviceKind(appStore.getCurrentDevice().deviceType);
  // A layout effect runs before the effects of pages, which may select keys and fill the pickers.
  useLayoutEffect(() => appStore.reset_键盘状态_UI层(), [appStore.板载, appStore.currentHomePageIndex]);

  // This notice outranks the welcome page but not the recovery page. If it and `isShowWelcomePage`
  // are both set, the layout is drawn, and the upgrade panel appears with it even if
  // `isShowFirmwareUpgradePage` is false.
  const hasUpgradeNotice = appStore.isShowFirmwareUpgradeSuccessDialogBeforeWelcomePage;
  return (
    <LockScreenContext value={lock !== undefined}>
      {appStore.isShowDeviceRecoveryPage ? (
        <Page_RecoveryMode fallback={<Waiting isWholeWindow />} />
      ) : appStore.isShowWelcomePage && !hasUpgradeNotice ? (
        <Page_欢迎页 fallback={isDesktopBuild ? <Waiting isWholeWindow /> : <SplashScreen />} />
      ) : (
        <MainLayout lock={lock} />
      )}
      {/* Not part of a page: the panel has to stay when the device restarts and its page closes. */}
      {(appStore.isShowFirmwareUpgradePage || hasUpgradeNotice) && <FirmwareUpgradePanel />}
      <WindowTooSmallOverlay />
    </LockScreenContext>
  );
}
