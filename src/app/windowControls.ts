import { safeLocalStorage } from '#base/localStore';
import { iotManager } from '#services/iot/iotManager';
import { shellBridge } from '#services/platform/desktop';
import { appStore } from '#store';
import { blocksUnload } from '#store/busyLock';
import { quitApplication } from './quitting';
import { isRecordingMacro } from './recording';

/** Operations on the desktop window. They do nothing in the web edition. */
export type WindowOperation = 'hide' | 'maximize' | 'unmaximize' | 'exit';

const TRAY_KEY = 'isAutoHide';

/** Whether the application stays in the tray when its window is closed. */
export const staysInTray = () => Boolean(safeLocalStorage.getItem(TRAY_KEY));

export function setStaysInTray(stays: boolean): void {
  if (stays) safeLocalStorage.setItem(TRAY_KEY, 'true');
  else safeLocalStorage.removeItem(TRAY_KEY);
  shellBridge?.setStayInTray(stays);
}

/**
 * Makes the browser ask before the page closes while data is being written or work is unsaved. This includes macro
 * recordings: a recorded shortcut may close the tab. On the desktop, only a firmware upgrade prevents closing, because
 * the window would stay open without asking.
 */
export function confirmBeforeUnload(): void {
  window.addEventListener('beforeunload', (event) => {
    const isWriting = appStore.getCurrentDeviceList().some(blocksUnload);
    const { drawingBoard, hasUnsavedAiEffect } = appStore;
    const hasDrawing = appStore.hasUnsavedFrames || drawingBoard.hasUnsavedFrames || hasUnsavedAiEffect;
    // While reconnecting, the link that starts the local services triggers this event, too, but doesn't close the page.
    const mayLose =
      (isWriting || hasDrawing || isRecordingMacro()) && iotManager.connectionStatus !== 'reconnecting';
    if (appStore.isFirmwareUpgradeRunning || (!shellBridge && mayLose)) event.preventDefault();
  });
  // Keep the browser from going back when users try a mouse's side buttons. Capture: some widgets stop the event.
  window.addEventListener('mouseup', (release) => release.button > 2 && release.preventDefault(), true);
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

export async function toggleMaximize(): Promise<void> {
  try {
    const isMaximized = await shellBridge?.window.coversWorkArea().catch(() => false);
    await operateWindow(isMaximized ? 'unmaximize' : 'maximize');
  } catch (error) {
    console.warn('[Window] The size could not be changed', error);
  }
}
