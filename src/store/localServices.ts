import { deviceManager } from '#devices/deviceManager';
import { canReachServices } from '#services/localAccess';
import { tell } from '#services/tell';
import { appStore } from './index';

/**
 * Switches between the local services and the browser's own access to the devices. A fresh page makes every
 * connection anew, which a device in its boot loader would not survive.
 */
export function switchLocalServices(on: boolean): void {
  if (appStore.isBootDevice) return;
  if (on && !canReachServices) {
    tell('error', '可连接设备的浏览器');
    return;
  }
  deviceManager.setIOTSwitch(on);
  location.reload();
}
