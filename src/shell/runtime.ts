import type * as Electron from 'electron';

/** Asks a server of the web. */
export type FetchOutside = (address: string, options?: RequestInit) => Promise<Response>;

/** The parts of the desktop platform that the shell uses: handed in, so that tests can stand in for them. */
export type ShellRuntime = Pick<
  typeof Electron,
  | 'app'
  | 'BrowserWindow'
  | 'ipcMain'
  | 'Menu'
  | 'nativeImage'
  | 'net'
  | 'powerMonitor'
  | 'protocol'
  | 'screen'
  | 'shell'
  | 'Tray'
>;
