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

/**
 * Milliseconds for which the factory reset is blocked after another device has become the current one by itself: a
 * click may still be meant for the previous device.
 */
const RESET_BLOCK_TIME = 3000;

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
      // If the window is locked again by now, keep the flag: the time starts again once the window is unlocked.
      appStore.isNewcomer &&= appStore.isLoading;
    }, RESET_BLOCK_TIME);
  });
  return (
    <footer className={styles.footer}>
      <WebFooterLinks bannerPosition="right" />
      {!PageKindFlags.isDanglePage && <FactoryReset />}
    </footer>
  );
}
