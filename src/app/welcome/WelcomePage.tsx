import { useState } from 'react';
import { tryAwait } from '#base/waiting';
import { getString } from '#i18n/text';
import { defaultLogoPath } from '#services/build/buildCompany';
import { APPVersion } from '#services/build/versions';
import { iotManager } from '#services/iot/iotManager';
import { canReachServices, localAccess } from '#services/localAccess';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { useEffectOn } from '#store/useEffectOn';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { LoadingSpinner } from '#ui/kit/status/LoadingSpinner';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { Page_RecoveryMode, WebFooterLinks } from '../lazyViews';
import logo from '../logo.svg';
import { accessAdvice } from '../prompts/accessAdvice';
import { checkIotUpdate } from '../prompts/serviceUpdate';
import { WindowButtons } from '../root/WindowButtons';
import { AdvancedPanel } from './AdvancedPanel';
import { adoptBrowserLanguage } from './firstLanguage';
import { KeyField } from './KeyField';
import { isWelcomeOver } from './leaveRule';
import { WelcomeDialogs } from './WelcomeDialogs';
import styles from './welcome.module.css';

const Greeting = () =>
  isDesktopBuild ? (
    <header className={styles.greeting}>
      <img src={defaultLogoPath} height={246} alt={appStore.driverDisplayName} draggable={false} />
      <TypographyText type="正文内容_黑底白字" text={getString('欢迎使用')} style={{ fontSize: 20 }} />
      <h1>{appStore.driverDisplayName}</h1>
    </header>
  ) : (
    <header className={styles.greeting}>
      <img src={logo} height={230} alt="logo" draggable={false} />
      <h1>{getString('欢迎使用_web')}</h1>
    </header>
  );

/** Whether all attempts to start the local services have failed. The web edition has its own prompts for this. */
const isServiceMissing = () =>
  appStore.isOpenedIot === 'failed' &&
  appStore.iotPromptType === '无iot' &&
  iotManager.connectionStatus !== 'disconnected' &&
  iotManager.connectionStatus !== 'reconnecting';

/** Shows the progress of the device search, or what the user has to do to connect a device. */
function Search() {
  if (!canReachServices) return <p role="alert">{getString('可连接设备的浏览器')}</p>;
  if (!appStore.isUseIotSDK) {
    return (
      <NormalButton
        w={400}
        h={50}
        text={getString('添加设备')}
        onClick={() => appStore.handleRequestDevice()}
      />
    );
  }
  if (appStore.isDeviceConnected) return null;
  const advice = accessAdvice();
  if (localAccess.isBlocked) return <p role="alert">{advice}</p>;
  return (
    <>
      <LoadingSpinner text={advice ?? getString(isDesktopBuild ? '设备搜索中2' : '设备搜索中')} />
      {isDesktopBuild && isServiceMissing() && <p role="alert">{getString('插件异常, 请尝试重启驱动')}</p>}
    </>
  );
}

/** Settings of the web edition that the user may need before a device is connected. */
function WebOptions() {
  const [isBackOn, setBackOn] = useState(false);
  return (
    <>
      {appStore.isUseIotSDK && !localAccess.isBlocked && (
        <div className={styles.update}>
          <NormalButton
            w={300}
            h={45}
            text={getString('检查IOT更新')}
            defaultBackgroundColor="var(--color-background-welcome-panel)"
            defaultTextColor="var(--color-text-default)"
            onClick={checkIotUpdate}
          />
        </div>
      )}
      {isBackOn && <p className={styles.notice}>{getString('设备兼容性提示已重新开启, 刷新页面后生效')}</p>}
      {canReachServices && <AdvancedPanel onCompatibilityChange={setBackOn} />}
    </>
  );
}

/** Hides the tip of a hovered key. It lies above all pages, so it would stay when the keyboard below it disappears. */
async function hideKeyTip() {
  // Loaded on demand: if a tip is visible, its module is loaded already.
  const { KeyBindingTip } = await import('#ui/keyboard/interaction/keyTip');
  KeyBindingTip.hide();
}

/** Welcome page (欢迎页). Searches for devices. */
export function Page_欢迎页() {
  useFrameRateRerender();
  useEffectOn(undefined, () => {
    if (appStore.isKeyTipVisible) void hideKeyTip();
    if (!isDesktopBuild) adoptBrowserLanguage();
  });
  // Search for devices now, and again when the user lets the browser access the local services.
  useEffectOn(localAccess.isBlocked, (isBlocked) => {
    // Ignore the result: the store shows whether the search has failed.
    if (!isBlocked) void tryAwait(appStore.handleAutoConnectDevice());
  });
  useEffectOn(isWelcomeOver(appStore), (isOver) => {
    if (isOver) appStore.isShowWelcomePage = false;
  });

  if (appStore.isShowDeviceRecoveryPage) return <Page_RecoveryMode />;
  return (
    <div className={styles.welcome}>
      <KeyField isSearching={appStore.isUseIotSDK && !appStore.isDeviceConnected && !localAccess.isBlocked} />
      <div className={styles.strip}>{isDesktopBuild && <WindowButtons isOnDark />}</div>
      <main>
        <Greeting />
        <div className={styles.search}>
          <Search />
        </div>
      </main>
      {isDesktopBuild ? <small className={styles.version}>V : {APPVersion}</small> : <WebOptions />}
      <footer>
        <WebFooterLinks defaultColor="white" bannerPosition="top" />
      </footer>
      <WelcomeDialogs />
    </div>
  );
}
