import { type ReactNode, useEffect, useState } from 'react';
import { deviceManager } from '#devices/deviceManager';
import { claimDevices, takeOverDevices } from '#devices/ownership';
import { getString } from '#i18n/text';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { storedMacros } from '#store/macros';
import logo from '../logo.svg';
import { SplashScreen } from '../root/SplashScreen';
import styles from './deviceOwner.module.css';

type Ownership = 'asking' | 'elsewhere' | 'here';

/** Reads stored data again that another tab may have changed: otherwise, saving here would undo those changes. */
async function catchUp(): Promise<void> {
  appStore.宏列表 = storedMacros();
  appStore.isUseIotSDK = await deviceManager.getIOTSwitch();
}

async function own(signal: AbortSignal, show: (ownership: Ownership) => void): Promise<void> {
  if (!(await claimDevices())) {
    show('elsewhere');
    if (!(await takeOverDevices(signal))) return;
  }
  await catchUp();
  show('here');
}

const OpenElsewhere = () => (
  <main className={styles.notice} role="alert">
    <img src={logo} alt="" draggable={false} />
    <h1>{getString('应用已在别处打开')}</h1>
    <p>{getString('应用已在别处打开_提示文本')}</p>
  </main>
);

/** Only the tab that owns the devices shows the application. Other tabs show a message until that tab closes. */
export function DeviceOwner({ children }: { children: ReactNode }) {
  // The desktop edition has only one window.
  const [ownership, setOwnership] = useState<Ownership>(isDesktopBuild ? 'here' : 'asking');
  useEffect(() => {
    if (isDesktopBuild) return;
    const waiting = new AbortController();
    void own(waiting.signal, setOwnership);
    return () => waiting.abort();
  }, []);

  if (ownership === 'here') return children;
  return ownership === 'asking' ? <SplashScreen /> : <OpenElsewhere />;
}
