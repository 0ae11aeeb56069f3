// All messages between the page and the desktop process. The name of each is its IPC channel.

import type { ProcessTools, ShellInfo, ShellReadings, UpdateRequest } from '#services/platform/shellBridge';

/** From the page to the desktop process. The page is blocked until the reply arrives. */
export interface BlockingRequests {
  getInfo(): ShellInfo;
  getScaleFactor(): number;
}

/** From the page to the desktop process, with a reply. */
export interface Requests extends ProcessTools, ShellReadings {
  getSystemLocale(): Promise<string>;
  getOpenAtLogin(): Promise<boolean>;
  hideWindow(): Promise<void>;
  maximizeWindow(): Promise<void>;
  restoreDefaultWindowSize(): Promise<void>;
  coversWorkArea(): Promise<boolean>;
  toggleDevTools(): Promise<void>;
  hasLanguageMarker(): Promise<boolean>;
  createLanguageMarker(): Promise<void>;
  sendFeatureReports(messages: Uint8Array[]): Promise<void>;
  installUpdate(request: UpdateRequest): Promise<boolean>;
}

/** From the page to the desktop process, without a reply. */
export interface Commands {
  setTrayLabels(labels: [show: string, hide: string, quit: string]): void;
  setToolTip(text: string): void;
  setOpenAtLogin(enabled: boolean): void;
  setStayInTray(enabled: boolean): void;
  exit(): void;
}

/** From the desktop process to the page, without a reply. */
export interface Notices {
  windowHidden: true;
  windowShown: true;
  windowReady: true;
  /** Time of the event, in milliseconds since 1970. */
  systemResumed: number;
  quitRequested: true;
  /** From 0 to 1. */
  updateProgressed: number;
}
