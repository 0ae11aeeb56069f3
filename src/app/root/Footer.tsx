import { getString } from '#i18n/text';
import { appStore } from '#store';
import { PageKindFlags } from '#store/navigation';
import { Pictogram } from '#ui/artwork/Pictogram';
import { steadyWidget } from '#ui/kit/runtime/steadyWidget';
import { WebFooterLinks } from '../lazyViews';
import { refuseWhileRecording } from '../recording';
import styles from './root.module.css';

const FactoryReset = steadyWidget(() => (
  <button
    type="button"
    className={styles.factoryReset}
    onClick={() => refuseWhileRecording() || appStore.恢复出厂设置()}
  >
    <Pictogram name="reset" size={22} />
    {getString('恢复出厂设置')}
  </button>
));

export const Footer = () => (
  <footer className={styles.footer}>
    <WebFooterLinks bannerPosition="right" />
    {!PageKindFlags.isDanglePage && <FactoryReset />}
  </footer>
);
