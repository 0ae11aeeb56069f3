/*
 * Puts an icon in the system tray, whose click and menu run the caller's actions, and returns
 * functions that change its texts later.
 */
import type { ShellRuntime } from './runtime';

export interface TrayActions {
  show(): void;
  hide(): void;
  quit(): void;
}

export type TrayLabels = [show: string, hide: string, quit: string];

export function createTray(runtime: ShellRuntime, picture: string, { show, hide, quit }: TrayActions) {
  const { Menu, nativeImage, Tray } = runtime;
  const tray = new Tray(nativeImage.createFromPath(picture).resize({ width: 18, height: 18 }));

  // Builds a whole new menu each time. Labels and actions pair up by position: show, hide, quit.
  const setLabels = ([showLabel, hideLabel, quitLabel]: TrayLabels) =>
    tray.setContextMenu(
      Menu.buildFromTemplate([
        { label: showLabel, click: show },
        { label: hideLabel, click: hide },
        { type: 'separator' },
        { label: quitLabel, click: quit },
      ]),
    );

  tray.on('click', show);
  setLabels(['显示', '隐藏', '退出']);
  return { setLabels, setToolTip: (text: string) => tray.setToolTip(text) };
}
