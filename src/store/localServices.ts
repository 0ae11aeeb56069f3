import { deviceManager } from '#devices/deviceManager';
import { canReachServices } from '#services/localAccess';
import { notify } from '#services/notify';
import { blocksUnload } from './busyLock';
import { appStore } from './index';

/** Whether the page may start anew for the switch, which would break off a write. */
export function canSwitchLocalServices(): boolean {
  if (appStore.isBootDevice) return false;
  // One that sleeps may do so for hours. The browser asks before what waits for it is lost.
  const isWriting = appStore.getCurrentDeviceList().some((one) => !one.isSleep && blocksUnload(one));
  if (!appStore.isFirmwareUpgradeRunning && !isWriting) return true;
  notify('info', '请稍候');
  return false;
}

/**
 * Switches between the local services and the browser's own access to the devices. A fresh page makes every
 * connection anew, which a device in its boot loader would not survive.
 */
export function switchLocalServices(on: boolean): void {
  if (!canSwitchLocalServices()) return;
  if (on && !canReachServices) {
    notify('error', '可连接设备的浏览器');
    return;
  }
  // The browser asks about a drawing. Whoever stays keeps the present connections, also when the page goes later.
  const stay = new AbortController();
  const { signal } = stay;
  let departures = 0;
  window.addEventListener('beforeunload', () => ++departures > 1 && stay.abort(), { signal });
  window.addEventListener('pagehide', () => deviceManager.setIOTSwitch(on), { signal });
  location.reload();
}
