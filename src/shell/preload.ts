/*
 * Gives the page an object through which it reaches the desktop process. Its functions send IPC
 * messages on channels named after the keys of the message interfaces, which `answerPage` handles
 * on the other side. Notices travel the opposite way, from `notify` to the listeners that the page
 * subscribes.
 */
import { contextBridge, ipcRenderer, webFrame } from 'electron';
import { type ShellBridge, shellBridgeName, type Unsubscribe } from '#services/platform/shellBridge';
import type { BlockingRequests, Commands, Notices, Requests } from './messages';

/**
 * Sends at once, whereas `ask` and `tell` return a function that sends later. The handler must
 * already be registered when this script runs, because `bridge` reads `info` immediately.
 */
const askAndWait = <Role extends keyof BlockingRequests>(role: Role): ReturnType<BlockingRequests[Role]> =>
  ipcRenderer.sendSync(role);

/**
 * If the handler throws or rejects, the returned promise rejects in the page.
 */
const ask =
  <Role extends keyof Requests>(role: Role) =>
  (...values: Parameters<Requests[Role]>) =>
    ipcRenderer.invoke(role, ...values);

/**
 * Nothing comes back, so the page doesn't learn whether the command succeeded.
 */
const tell =
  <Role extends keyof Commands>(role: Role) =>
  (...values: Parameters<Commands[Role]>) =>
    ipcRenderer.send(role, ...values);

/** Passes only the payload: the event object would give the page access to all IPC messages. */
const subscribeTo =
  <Role extends keyof Notices>(role: Role) =>
  (listener: (payload: Notices[Role]) => void): Unsubscribe => {
    // `off` finds a listener by identity. Each subscription has its own `forward`, so ending one
    // leaves another with the same `listener` in place.
    const forward = (_: unknown, payload: Notices[Role]) => listener(payload);
    ipcRenderer.on(role, forward);
    return () => {
      ipcRenderer.off(role, forward);
    };
  };

const bridge: ShellBridge = {
  info: askAndWait('getInfo'),
  window: {
    hide: ask('hideWindow'),
    maximize: ask('maximizeWindow'),
    restoreDefaultSize: ask('restoreDefaultWindowSize'),
    coversWorkArea: ask('coversWorkArea'),
    toggleDevTools: ask('toggleDevTools'),
    // The zoom belongs to the page's own process, so no message is needed.
    setZoom: (factor) => webFrame.setZoomFactor(factor),
    exit: tell('exit'),
  },
  events: {
    onHidden: subscribeTo('windowHidden'),
    onShown: subscribeTo('windowShown'),
    onReady: subscribeTo('windowReady'),
    onResumed: subscribeTo('systemResumed'),
    onQuit: subscribeTo('quitRequested'),
    onUpdateProgress: subscribeTo('updateProgressed'),
  },
  languageMarker: { exists: ask('hasLanguageMarker'), create: ask('createLanguageMarker') },
  tools: {
    killProcessOnPortUsingCommandLine: ask('killProcessOnPortUsingCommandLine'),
    isProcessRunning: ask('isProcessRunning'),
    openExeWithShell: ask('openExeWithShell'),
    openExe: ask('openExe'),
    copyFile: ask('copyFile'),
    copyResource: ask('copyResource'),
    deleteResource: ask('deleteResource'),
    createFolder: ask('createFolder'),
    checkFilesConsistency: ask('checkFilesConsistency'),
    getExeVersion: ask('getExeVersion'),
  },
  readings: {
    getLocalDateText: ask('getLocalDateText'),
    getFileSystemSizes: ask('getFileSystemSizes'),
  },
  getSystemLocale: ask('getSystemLocale'),
  setTrayLabels: tell('setTrayLabels'),
  setToolTip: tell('setToolTip'),
  getOpenAtLogin: ask('getOpenAtLogin'),
  setOpenAtLogin: tell('setOpenAtLogin'),
  setStayInTray: tell('setStayInTray'),
  // Asked anew at each call, unlike `info`, which keeps the reply from the start.
  getScaleFactor: () => askAndWait('getScaleFactor'),
  sendFeatureReports: ask('sendFeatureReports'),
  installUpdate: ask('installUpdate'),
};

// With context isolation, the page can't reach `ipcRenderer` itself, just the functions in
// `bridge`.
contextBridge.exposeInMainWorld(shellBridgeName, bridge);
