import { sleep } from '#base/waiting';
import type { CompanyConfig } from '#services/build/versions';
import type { ShellBridge } from '#services/platform/shellBridge';
import { cancelQuitting, isQuitting, quitApplication } from '../quitting';
import { staysInTray } from '../windowControls';

/** Milliseconds that the network and USB devices need after the computer has woken up. */
const resumeDelay = 1500;

/** Name of the tray icon, and of the application if the company's configuration has no `productName`. */
export const driverName = ({ displayName }: CompanyConfig) => `${displayName || 'Keyboard'} Driver`;

export function followShell(
  { events, setToolTip, setStayInTray, window }: ShellBridge,
  config: CompanyConfig,
) {
  setToolTip(driverName(config));
  setStayInTray(staysInTray());
  events.onQuit(quitApplication);
  events.onShown(cancelQuitting);
  // Reload the page after the computer has woken up, to renew all connections and tasks.
  events.onResumed(async () => {
    if (!isQuitting()) await sleep(resumeDelay);
    // After a reload, the application would keep running without a window.
    if (isQuitting()) window.exit();
    else location.reload();
  });
}
