// Every message between the page and the shell. A role's name is its channel.

import type { ProcessTools, ShellInfo, ShellReadings, UpdateRequest } from '#services/platform/shellBridge';

/** Page to shell; the page stands still until the answer is there. */
export interface BlockingRequests {
  getInfo(): ShellInfo;
  getScaleFactor(): number;
}

/** Page to shell, answered. */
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

/** Page to shell, one way. */
export interface Commands {
  setTrayLabels(labels: [show: string, hide: string, quit: string]): void;
  setToolTip(text: string): void;
  setOpenAtLogin(enabled: boolean): void;
  setStayInTray(enabled: boolean): void;
  exit(): void;
}

/** Shell to page, one way. */
export interface Notices {
  windowHidden: true;
  windowShown: true;
  windowReady: true;
  /** When, in milliseconds. */
  systemResumed: number;
  quitRequested: true;
  /** From 0 to 1. */
  updateProgressed: number;
}
