import { useState } from 'react';
import { companyDir } from '#services/build/buildCompany';
import { messageBus } from '#services/streams';
import { appStore } from '#store';
import { HomePageIndex, MouseHomePageIndex, PageKindFlags } from '#store/navigation';
import { useViewportScale } from '#ui/kit/layout/useViewportScale';
import { Menu_左侧导航按钮 } from '../navigation/MenuButton';
import type { NavigationItem } from '../navigation/navigationItems';
import { isRecordingMacro } from '../recording';
import { DeviceCard } from './DeviceCard';
import styles from './root.module.css';

/** A device of another company may find no logo here; that of the build stands in. */
function CompanyLogo() {
  const [missing, setMissing] = useState<string>();
  const { company } = appStore.getCurrentDevice().deviceType;
  const folder = companyDir(company);
  return (
    <img
      className={styles.companyLogo}
      src={`${folder === missing ? companyDir() : folder}/topnav_logo.png`}
      alt={appStore.driverDisplayName}
      draggable={false}
      onError={() => setMissing(folder)}
    />
  );
}

function openPage(position: number): void {
  const macroPage = PageKindFlags.isMousePage ? MouseHomePageIndex.宏编辑页 : HomePageIndex.宏编辑页;
  if (appStore.currentHomePageIndex === macroPage && isRecordingMacro()) {
    void appStore.stopRecording(false);
    messageBus.next({ type: 'error', message: '宏录制已停止' });
  }
  appStore.currentHomePageIndex = position;
  appStore.current键盘设置页SubpageIndex = 0;
  appStore.current磁轴设置SubpageIndex = 0;
}

/** The pages of the current device and the device itself. */
export function NavigationColumn({ items }: { items: readonly NavigationItem[] }) {
  const zoom = useViewportScale();
  return (
    <nav className={styles.navigationColumn} style={{ zoom }}>
      <CompanyLogo />
      {items.map(
        ({ text, icon, enabled }, position) =>
          enabled && (
            <Menu_左侧导航按钮
              key={icon}
              text={text}
              icon={icon}
              isCurrent={position === appStore.currentHomePageIndex}
              zoom={zoom}
              onClick={() => openPage(position)}
            />
          ),
      )}
      <DeviceCard />
    </nav>
  );
}
