import type * as Electron from 'electron';

/** Like `fetch`, but with the system's proxy and certificates, and without the page's cookies. */
export type FetchOutside = (address: string, options?: RequestInit) => Promise<Response>;

/** The parts of Electron that the desktop process uses. Passed as a parameter, so that tests can replace them. */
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
