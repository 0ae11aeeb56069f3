import { safeLocalStorage } from '#base/localStore';
import { iotManager } from '#services/iot/iotManager';
import { notify } from '#services/notify';
import { shellBridge } from '#services/platform/desktop';
import { appStore } from '#store';
import { blocksUnload } from '#store/busyLock';
import { isRecordingMacro } from './recording';

/** What the desktop window can be told; in the web edition these do nothing. */
export type WindowOperation = 'hide' | 'maximize' | 'unmaximize' | 'exit';

const TRAY_KEY = 'isAutoHide';

/** Set by the user who wants the application to stay in the tray when its window is closed. */
export const staysInTray = () => Boolean(safeLocalStorage.getItem(TRAY_KEY));

export function setStaysInTray(stays: boolean): void {
  if (stays) safeLocalStorage.setItem(TRAY_KEY, 'true');
  else safeLocalStorage.removeItem(TRAY_KEY);
  shellBridge?.setStayInTray(stays);
}

/** Not while firmware is written: that would leave the device in its boot loader. */
export function quitApplication(): void {
  if (appStore.isFirmwareUpgradeRunning) notify('info', '固件升级进度条文本');
  else shellBridge?.window.exit();
}

/**
 * Has the browser ask before a page goes that is still busy with a device, or has a drawing or recording that is nowhere
 * else: the keys that close a tab may be meant for the macro. A desktop window just stays open, without a word, so there
 * only firmware holds it.
 */
export function confirmBeforeUnload(): void {
  window.addEventListener('beforeunload', (event) => {
    const isWriting = appStore.getCurrentDeviceList().some(blocksUnload);
    const { drawingBoard, hasUnsavedAiEffect } = appStore;
    const hasDrawing = appStore.hasUnsavedFrames || drawingBoard.hasUnsavedFrames || hasUnsavedAiEffect;
    // The link that starts the program of the local services again comes here too, and takes nothing away.
    const mayLose =
      (isWriting || hasDrawing || isRecordingMacro()) && iotManager.connectionStatus !== 'reconnecting';
    if (appStore.isFirmwareUpgradeRunning || (!shellBridge && mayLose)) event.preventDefault();
  });
  // The browser would go back at the side button of a mouse, which is tried out here. Some widgets keep their releases.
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

/** Fills the screen with the window, or gives it its usual size back. */
export async function toggleMaximize(): Promise<void> {
  try {
    const isMaximized = await shellBridge?.window.coversWorkArea().catch(() => false);
    await operateWindow(isMaximized ? 'unmaximize' : 'maximize');
  } catch (error) {
    console.warn('[Window] The size could not be changed', error);
  }
}
