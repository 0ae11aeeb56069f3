// What the page may ask of the desktop process. The preload script puts one object of this shape into the
// page; both sides compile against these types.

/** Name of the object in the page's global scope. */
export const shellBridgeName = 'desktopShell';

export type PlatformName = 'mac' | 'linux' | 'win64' | 'win32' | 'other';

export type Unsubscribe = () => void;

/** Facts that are there before the page runs its first line. */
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
  /** Bytes. */
  size: number;
  available: number;
}

export interface OpenExeOptions {
  /** Default true: the executable outlives the application. */
  detached?: boolean;
  /** Default false: its output goes nowhere; true reads and drops it. */
  startLogListener?: boolean;
}

/** None of these rejects: failures are false, nothing or silence. */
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
  /** Whether every executable of the source tree exists in the target tree, with the same size. */
  checkFilesConsistency(source: string, target: string): Promise<boolean>;
  getExeVersion(path: string): Promise<string | undefined>;
}

export interface ShellReadings {
  /** Local time as "year,month,day,hour,minute,second"; nothing when the system doesn't answer. */
  getLocalDateText(): Promise<string | undefined>;
  /** Every mounted file system; rejects when they can't be read. */
  getFileSystemSizes(): Promise<FileSystemSize[]>;
}

interface ShellWindow {
  hide(): Promise<void>;
  maximize(): Promise<void>;
  /** Back to the size the application starts with. */
  restoreDefaultSize(): Promise<void>;
  coversWorkArea(): Promise<boolean>;
  toggleDevTools(): Promise<void>;
  setZoom(factor: number): void;
  /** Ends the application at once. */
  exit(): void;
}

interface ShellEvents {
  onHidden(listener: () => void): Unsubscribe;
  onShown(listener: () => void): Unsubscribe;
  onReady(listener: () => void): Unsubscribe;
  /** The system woke from sleep. */
  onResumed(listener: () => void): Unsubscribe;
  /** The tray's quit item was chosen. */
  onQuit(listener: () => void): Unsubscribe;
  /** How far `installUpdate` has come, from 0 to 1. */
  onUpdateProgress(listener: (fraction: number) => void): Unsubscribe;
}

/** Remembers that the user has chosen a language. */
interface LanguageMarker {
  exists(): Promise<boolean>;
  create(): Promise<void>;
}

/** The older local driver, installed together with an update of the application. */
export interface DriverUpdateRequest {
  /** Below the download base; the file is raw deflate. */
  path: string;
  serverVersion: string;
}

export interface UpdateRequest {
  platform: PlatformName;
  /** A whole address, or a path below the download base. */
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
  /** Labels of the tray menu in its order: show, hide, quit. */
  setTrayLabels(labels: [show: string, hide: string, quit: string]): void;
  setToolTip(text: string): void;
  getOpenAtLogin(): Promise<boolean>;
  setOpenAtLogin(enabled: boolean): void;
  /** Whether a window that the system is told to close only hides. It doesn't until the page says so. */
  setStayInTray(enabled: boolean): void;
  getScaleFactor(): number;
  /**
   * Sends encoded `FeatureReportRequest`s to the HID service, each after the one before has ended. One that fails
   * doesn't stop the rest; the first failure rejects at the end. What isn't sent within `callDeadline` is dropped.
   */
  sendFeatureReports(messages: Uint8Array[]): Promise<void>;
  /** False leaves the application as it was. */
  installUpdate(request: UpdateRequest): Promise<boolean>;
}
