import { sleep } from '#base/waiting';
import type { CompanyConfig } from '#services/build/versions';
import type { ShellBridge } from '#services/platform/shellBridge';
import { quitApplication, staysInTray } from '../windowControls';

/** The network and the USB devices come back a moment after the system. */
const resumeDelay = 1500;

/** The name of the application where the company gives none in full. */
export const driverName = ({ displayName }: CompanyConfig) => `${displayName || 'Keyboard'} Driver`;

/** Names the tray icon and answers what the desktop process reports. */
export function followShell({ events, setToolTip, setStayInTray }: ShellBridge, config: CompanyConfig) {
  setToolTip(driverName(config));
  setStayInTray(staysInTray());
  events.onQuit(quitApplication);
  // A fresh page makes every connection and task anew.
  events.onResumed(async () => {
    await sleep(resumeDelay);
    location.reload();
  });
}
