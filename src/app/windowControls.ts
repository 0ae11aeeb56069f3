import { localTexts } from '#base/localStore';
import { deviceManager } from '#devices/deviceManager';
import type { DJ } from '#devices/dj';
import { iotManager } from '#services/iot/iotManager';
import { shellBridge } from '#services/platform/desktop';
import { tell } from '#services/tell';
import { appStore } from '#store';
import { isInLongWrite } from '#store/longWrites';

/** What the desktop window can be told; in the web edition these do nothing. */
export type WindowOperation = 'hide' | 'maximize' | 'unmaximize' | 'exit';

const TRAY_KEY = 'isAutoHide';

/** Set by the user who wants the application to stay in the tray when its window is closed. */
export const staysInTray = () => Boolean(localTexts.getItem(TRAY_KEY));

export function setStaysInTray(stays: boolean): void {
  if (stays) localTexts.setItem(TRAY_KEY, 'true');
  else localTexts.removeItem(TRAY_KEY);
  shellBridge?.setStayInTray(stays);
}

/** Not while firmware is written: that would leave the device in its boot loader. */
export function quitApplication(): void {
  if (appStore.isFirmwareUpgradeRunning) tell('info', '固件升级进度条文本');
  else shellBridge?.window.exit();
}

/**
 * Not where it is the page that sends the browser off: to the program of the local services, which takes nothing away,
 * or to a fresh page after their switch, which would stay half made.
 */
const mayAskForDrawings = () =>
  iotManager.connectionStatus !== 'reconnecting' && deviceManager.iotSwitch === appStore.isUseIotSDK;

const hasUnsavedDrawing = (record: DJ) =>
  appStore.hasUnsavedFrames(record) || appStore.drawingBoard.hasUnsavedFrames(record.deviceType);

/**
 * Has the browser ask before a page goes that is still busy with a device, or has a drawing that is nowhere else. A
 * desktop window just stays open, without a word, so there only firmware holds it.
 */
export function guardPage(): void {
  window.addEventListener('beforeunload', (event) => {
    const devices = shellBridge ? [] : appStore.getCurrentDeviceList();
    const isNeeded = devices.some(isInLongWrite) || (mayAskForDrawings() && devices.some(hasUnsavedDrawing));
    if (appStore.isFirmwareUpgradeRunning || isNeeded) event.preventDefault();
  });
}

export async function operateWindow(operation: WindowOperation): Promise<void> {
  if (!shellBridge) return;
  const { window } = shellBridge;
  switch (operation) {
    case 'hide':
      return window.hide();
    case 'maximize':
      return window.maximize();
    case 'unmaximize':
      return window.restoreDefaultSize();
    case 'exit':
      return staysInTray() ? window.hide() : quitApplication();
  }
}

/** Fills the screen with the window, or gives it its usual size back. */
export async function toggleMaximize(): Promise<void> {
  try {
    const isMaximized = await shellBridge?.window.coversWorkArea().catch(() => false);
    await operateWindow(isMaximized ? 'unmaximize' : 'maximize');
  } catch (error) {
    console.warn('[Window] The size could not be changed', error);
  }
}
