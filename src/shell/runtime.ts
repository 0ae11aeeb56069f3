import type * as Electron from 'electron';

/** The parts of the desktop platform that the shell uses: handed in, so that tests can stand in for them. */
export type ShellRuntime = Pick<
  typeof Electron,
  | 'app'
  | 'BrowserWindow'
  | 'ipcMain'
  | 'Menu'
  | 'nativeImage'
  | 'powerMonitor'
  | 'protocol'
  | 'screen'
  | 'shell'
  | 'Tray'
>;
