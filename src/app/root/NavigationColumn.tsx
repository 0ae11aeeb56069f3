/*
 * Draws the column with logo, page entries and device card, scaled as a whole by one zoom factor.
 * A click on an entry runs `openPage`, which writes the position to the store; the highlighted
 * entry and the page area follow from there.
 */
import { notify } from '#services/notify';
import { appStore } from '#store';
import { HomePageIndex, MouseHomePageIndex, PageKindFlags } from '#store/navigation';
import { useViewportScale } from '#ui/kit/layout/useViewportScale';
import { CompanyLogo } from '#ui/kit/page/CompanyLogo';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { Menu_左侧导航按钮 } from '../navigation/MenuButton';
import type { NavigationItem } from '../navigation/navigationItems';
import { isRecordingMacro } from '../recording';
import { DeviceCard } from './DeviceCard';
import styles from './root.module.css';

/** Height that the logo, the longest list of entries and the device card need, in pixels. */
const FULL_HEIGHT = 960;

/**
 * The recording check has to come before the new index is stored, since it asks which page is open
 * now. A click on the macro entry itself stops a recording too: the target isn't compared.
 */
function openPage(position: number): void {
  const macroPage = PageKindFlags.isMousePage ? MouseHomePageIndex.宏编辑页 : HomePageIndex.宏编辑页;
  if (appStore.currentHomePageIndex === macroPage && isRecordingMacro()) {
    void appStore.stopRecording(false);
    notify('error', '宏录制已停止');
  }
  appStore.currentHomePageIndex = position;
  appStore.current键盘设置页SubpageIndex = 0;
  appStore.current磁轴设置SubpageIndex = 0;
}

interface EntriesProps {
  readonly items: readonly NavigationItem[];
  readonly current: number;
  readonly zoom: number;
}

/**
 * Disabled entries are skipped only while drawing, so positions still count them: if entry 1 of 0
 * to 2 is disabled, the last one still calls `openPage(2)`.
 */
const Entries = memoWidget(({ items, current, zoom }: EntriesProps) =>
  items.map(
    ({ text, icon, enabled }, position) =>
      enabled && (
        <Menu_左侧导航按钮
          key={icon}
          text={text}
          icon={icon}
          isCurrent={position === current}
          zoom={zoom}
          onClick={() => openPage(position)}
        />
      ),
  ),
);

export function NavigationColumn({ items }: { items: readonly NavigationItem[] }) {
  const zoom = useViewportScale({ height: FULL_HEIGHT });
  return (
    <nav className={styles.navigationColumn} style={{ zoom }}>
      <CompanyLogo file="topnav_logo.png" className={styles.companyLogo} />
      <Entries items={items} current={appStore.currentHomePageIndex} zoom={zoom} />
      <DeviceCard />
    </nav>
  );
}
