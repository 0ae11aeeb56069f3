import { useContext } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { PageKindFlags } from '#store/navigation';
import { useEffectOn } from '#store/useEffectOn';
import { Pictogram } from '#ui/artwork/Pictogram';
import { LockScreenContext } from '#ui/kit/page/PageLoadingFallback';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { WebFooterLinks } from '../lazyViews';
import { refuseWhileRecording } from '../recording';
import styles from './root.module.css';

/** Milliseconds in which a click may still be meant for the device that was there before the window was locked. */
const SURPRISE = 3000;

const FactoryReset = memoWidget(() => (
  <button
    type="button"
    className={styles.factoryReset}
    onClick={() => refuseWhileRecording() || appStore.isNewcomer || appStore.恢复出厂设置()}
  >
    <Pictogram name="reset" size={22} />
    {getString('恢复出厂设置')}
  </button>
));

export function Footer() {
  const isLocked = useContext(LockScreenContext);
  useEffectOn(`${isLocked} ${appStore.isNewcomer}`, () => {
    if (isLocked || !appStore.isNewcomer) return;
    setTimeout(() => {
      // Once a lock that came meanwhile has gone, the time begins anew.
      appStore.isNewcomer &&= appStore.isLoading;
    }, SURPRISE);
  });
  return (
    <footer className={styles.footer}>
      <WebFooterLinks bannerPosition="right" />
      {!PageKindFlags.isDanglePage && <FactoryReset />}
    </footer>
  );
}
