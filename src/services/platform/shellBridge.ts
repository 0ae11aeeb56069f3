// What the page can call in the desktop process. The preload script adds a `ShellBridge` object to the page.

/** Name of the `ShellBridge` object in the page's global scope. */
export const shellBridgeName = 'desktopShell';

export type PlatformName = 'mac' | 'linux' | 'win64' | 'win32' | 'other';

export type Unsubscribe = () => void;

/** Available before any script of the page runs. */
export interface ShellInfo {
  /** Text of the company's CONFIG.json, empty when it can't be read. */
  companyConfig: string;
  /** Text of APPVersion.json, empty when it can't be read. */
  versionRecord: string;
  applicationPath: string;
  userDataPath: string;
  pathSeparator: '/' | '\\';
}

export interface FileSystemSize {
  /** In bytes, like `available`. */
  size: number;
  available: number;
}

export interface OpenExeOptions {
  /** Whether the program keeps running after the application quits. Default true. */
  detached?: boolean;
  /** Whether to read the program's output through a pipe. It is discarded either way. Default false. */
  startLogListener?: boolean;
}

/** None of these calls rejects: after a failure they return false or undefined. */
export interface ProcessTools {
  killProcessOnPortUsingCommandLine(port: number): Promise<boolean>;
  /** Whether anything listens on a local port. */
  isProcessRunning(port: number): Promise<boolean>;
  openExeWithShell(path: string): Promise<boolean>;
  openExe(path: string, options?: OpenExeOptions): Promise<boolean>;
  copyFile(source: string, target: string): Promise<void>;
  copyResource(source: string, target: string): Promise<void>;
  deleteResource(path: string): Promise<void>;
  /** Creates a folder with its missing parents; false when it can't be created. */
  createFolder(path: string): Promise<boolean>;
  /** Whether `target` has all program files of `source`, in the same size. On Windows, also cleans up `target`. */
  checkFilesConsistency(source: string, target: string): Promise<boolean>;
  getExeVersion(path: string): Promise<string | undefined>;
}

export interface ShellReadings {
  /** Local time as "year,month,day,hour,minute,second"; undefined if the system's command fails. */
  getLocalDateText(): Promise<string | undefined>;
  /** All mounted disks, cached for a minute. Rejects if they can't be read. */
  getFileSystemSizes(): Promise<FileSystemSize[]>;
}

interface ShellWindow {
  hide(): Promise<void>;
  maximize(): Promise<void>;
  /** Restores the window's initial size, centres it on its display, and shows it if it was hidden. */
  restoreDefaultSize(): Promise<void>;
  coversWorkArea(): Promise<boolean>;
  toggleDevTools(): Promise<void>;
  setZoom(factor: number): void;
  /** Quits immediately: the page's `beforeunload` handler can't stop it. */
  exit(): void;
}

interface ShellEvents {
  onHidden(listener: () => void): Unsubscribe;
  /** Called when the user opens the window from the tray, the dock or by a second start. */
  onShown(listener: () => void): Unsubscribe;
  onReady(listener: () => void): Unsubscribe;
  /** Called when the computer wakes from sleep. */
  onResumed(listener: () => void): Unsubscribe;
  /** Called when the user quits by tray, taskbar, dock or shortcut. The desktop process waits for `exit`. */
  onQuit(listener: () => void): Unsubscribe;
  /** Called with the progress of `installUpdate`, from 0 to 1. */
  onUpdateProgress(listener: (fraction: number) => void): Unsubscribe;
}

/** Remembers that the user has chosen a language. */
interface LanguageMarker {
  exists(): Promise<boolean>;
  create(): Promise<void>;
}

/** An update of the older local driver, which is installed together with an update of the application. */
export interface DriverUpdateRequest {
  /** Path below the download base. The file is compressed as raw deflate. */
  path: string;
  serverVersion: string;
}

export interface UpdateRequest {
  platform: PlatformName;
  /** Full URL, or a path below the download base. */
  packagePath: string;
  driver?: DriverUpdateRequest;
}

export interface ShellBridge {
  readonly info: ShellInfo;
  readonly window: ShellWindow;
  readonly events: ShellEvents;
  readonly languageMarker: LanguageMarker;
  readonly tools: ProcessTools;
  readonly readings: ShellReadings;
  getSystemLocale(): Promise<string>;
  setTrayLabels(labels: [show: string, hide: string, quit: string]): void;
  setToolTip(text: string): void;
  getOpenAtLogin(): Promise<boolean>;
  setOpenAtLogin(enabled: boolean): void;
  /** Sets whether closing the window through the system (Alt+F4, taskbar) only hides it. Off by default. */
  setStayInTray(enabled: boolean): void;
  getScaleFactor(): number;
  /**
   * Sends encoded `FeatureReportRequest`s to the HID service one after another, even if one fails. Rejects at the end
   * with the first failure. Messages that aren't sent within `callDeadline` are dropped.
   */
  sendFeatureReports(messages: Uint8Array[]): Promise<void>;
  /** Returns false if the update fails; the application's files are then unchanged. */
  installUpdate(request: UpdateRequest): Promise<boolean>;
}
