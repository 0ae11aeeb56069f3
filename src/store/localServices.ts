import { deviceManager } from '#devices/deviceManager';
import { canReachServices } from '#services/localAccess';
import { notify } from '#services/notify';
import { blocksUnload } from './busyLock';
import { appStore } from './index';

/** Whether the page may reload to switch the local services on or off. Shows a message if a write prevents this. */
export function canSwitchLocalServices(): boolean {
  if (appStore.isBootDevice) return false;
  // Don't wait for sleeping devices, which may take hours. The browser asks before their pending changes are lost.
  const isWriting = appStore.getCurrentDeviceList().some((one) => !one.isSleep && blocksUnload(one));
  if (!appStore.isFirmwareUpgradeRunning && !isWriting) return true;
  notify('info', '请稍候');
  return false;
}

/**
 * Switches between the local services and the browser's own access to devices, by reloading the page. Does nothing
 * while the current device is in its boot loader, because it might not reconnect.
 */
export function switchLocalServices(on: boolean): void {
  if (!canSwitchLocalServices()) return;
  if (on && !canReachServices) {
    notify('error', '可连接设备的浏览器');
    return;
  }
  // Save the choice only when the page really reloads: the browser may ask about an unsaved drawing, and the user may
  // stay. A second `beforeunload` belongs to a later attempt to leave, so it cancels the switch.
  const stay = new AbortController();
  const { signal } = stay;
  let departures = 0;
  window.addEventListener('beforeunload', () => ++departures > 1 && stay.abort(), { signal });
  window.addEventListener('pagehide', () => deviceManager.setIOTSwitch(on), { signal });
  location.reload();
}
