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

/** The other page may have changed what this one read at its start, and a save from here would undo that. */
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

/** Draws the application, which then looks for devices, only in the one page that owns them. */
export function DeviceOwner({ children }: { children: ReactNode }) {
  // The desktop process allows one window only.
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
