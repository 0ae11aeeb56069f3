import { join } from 'node:path';
import type { BrowserWindow } from 'electron';
import { isText } from '#base/checks';
import { cloudBases } from '#services/platform/cloudServices';
import { servicePorts } from '#services/platform/ports';
import type { PlatformName } from '#services/platform/shellBridge';
import build from '../../company/build.json';
import { answerPage } from './answers';
import { companyFolder, languageMarker, readInfo } from './applicationFiles';
import { relayCloud } from './cloudRelay';
import type { RunCommand } from './commands';
import { createLoginItem } from './loginItem';
import { createMainWindow, notify, restoreDefaultWindowSize, showWindow, toggleDevTools } from './mainWindow';
import { pageScheme, servePageFiles } from './pageFiles';
import { limitProcessTools } from './processLimits';
import { createProcessTools } from './processTools';
import { createReadings } from './readings';
import { createReportRelay } from './reportRelay';
import type { FetchOutside, ShellRuntime } from './runtime';
import { standInTools } from './standInTools';
import { createTray } from './tray';
import { createUpdater } from './update/applicationUpdate';
import { fills, isWithinReach } from './windowGeometry';

export interface ShellOptions {
  platform?: PlatformName;
  run?: RunCommand;
  /** For tests: the cloud's origin and the update key, in place of the values from company/build.json. */
  cloudStandIn?: string;
  updatePublicKey?: string;
  /** For tests: replaces the fixed port of the HID service. */
  hidPort?: number;
}

/** Milliseconds after which an announced logout or shutdown counts as cancelled, for example by another application. */
const LOGOUT_TIME = 60_000;

const hostPlatforms: Partial<Record<NodeJS.Platform, PlatformName>> = { darwin: 'mac', win32: 'win64' };

/** Runs the desktop process: one instance with one window and a tray icon. Also handles the page's calls. */
export function startShell(runtime: ShellRuntime, options: ShellOptions = {}) {
  const { app, ipcMain, Menu, net, powerMonitor, protocol, screen, shell } = runtime;
  const { platform = hostPlatforms[process.platform] ?? 'linux', run } = options;
  if (!app.requestSingleInstanceLock()) {
    app.quit();
    return;
  }
  protocol.registerSchemesAsPrivileged([pageScheme]);
  // Don't slow the timers of a hidden window: lights go on following the music.
  app.commandLine.appendSwitch('disable-background-timer-throttling');
  // Write local storage to the disk soon, not only once a minute: otherwise macros could be lost when the system shuts
  // down.
  app.commandLine.appendSwitch('enable-aggressive-domstorage-flushing');

  const mac = platform === 'mac';
  const applicationPath = app.getAppPath();
  const userDataPath = app.getPath('userData');
  const cloud = cloudBases(true, options.cloudStandIn);
  // Unlike Node's `fetch`, `net.fetch` uses the system's proxy and certificates. Cookies of the page aren't sent.
  const fetchOutside: FetchOutside = (address, options) =>
    net.fetch(address, { ...options, credentials: 'omit', cache: 'no-store' });
  const loginItem = createLoginItem(runtime, platform);
  let window: BrowserWindow | undefined;
  let staysInTray = false;
  /** Whether the page can handle a request to quit: it has called `setStayInTray`, and isn't hung. */
  let isPageUp = false;
  /** When the system last announced a logout or shutdown, by `performance.now()`. */
  let logoutAt = Number.NEGATIVE_INFINITY;
  let tray: ReturnType<typeof createTray> | undefined;

  /** Returns false if the page can't handle this. Otherwise it writes all changes to the devices, and then exits. */
  const askPageToQuit = () => {
    if (!window || !isPageUp || window.webContents.isCrashed()) return false;
    notify(window, 'quitRequested', true);
    return true;
  };
  const quit = () => {
    if (!askPageToQuit()) app.exit();
  };
  /** Whether the system is logging out or shutting down. The application must not delay that. */
  const isLoggingOut = () => performance.now() - logoutAt < LOGOUT_TIME;

  const openWindow = (hidden: boolean) => {
    const preload = join(applicationPath, 'shell', 'preload.cjs');
    window = createMainWindow(runtime, { mac, preload, hidden });
    // Emitted when the system closes the window (Alt+F4, taskbar), but not by the page's own close button.
    window.on('close', (closing) => {
      if (isLoggingOut()) return;
      if (staysInTray) window?.hide();
      // On macOS, the application keeps running without its window.
      else if (mac || !askPageToQuit()) return;
      closing.preventDefault();
    });
    const setPageUp = (isUp: boolean) => () => {
      isPageUp = isUp;
    };
    window.webContents.on('did-navigate', setPageUp(false));
    window.webContents.on('unresponsive', setPageUp(false));
    window.webContents.on('responsive', setPageUp(true));
    window.on('closed', () => {
      window = undefined;
      isPageUp = false;
    });
  };
  const displayOfWindow = () =>
    window ? screen.getDisplayMatching(window.getBounds()) : screen.getPrimaryDisplay();
  const show = () => showWindow(runtime, window, mac);
  const openTray = () => {
    try {
      const picture = join(applicationPath, companyFolder, 'APP.png');
      tray = createTray(runtime, picture, { show, hide: () => window?.hide(), quit });
    } catch (error) {
      console.error('[Shell] No tray icon:', error);
    }
  };

  app.on('second-instance', show);
  // Emitted by "Quit" in the macOS dock and application menu, and by macOS at a logout or shutdown.
  app.on('before-quit', (quitting) => {
    if (isLoggingOut()) return;
    quitting.preventDefault();
    quit();
  });
  app.on('window-all-closed', () => {
    if (!mac) app.quit();
  });
  app.on('ready', () => {
    protocol.handle(pageScheme.scheme, relayCloud(cloud, fetchOutside, servePageFiles(applicationPath)));
    openTray();
    openWindow(loginItem.hasStartedApplication());
    app.on('activate', () => {
      if (!window) openWindow(false);
      else if (mac) show();
    });
    powerMonitor.on('resume', () => {
      console.log('[Shell] The system resumed');
      notify(window, 'systemResumed', Date.now());
    });
    powerMonitor.on('shutdown', () => {
      logoutAt = performance.now();
    });
    if (app.isPackaged) {
      // On macOS, the shortcuts for copy and paste work only with an edit menu.
      Menu.setApplicationMenu(
        mac ? Menu.buildFromTemplate([{ role: 'appMenu' }, { role: 'editMenu' }]) : null,
      );
    }
  });

  // Set by `npm run desktop`. A packaged application ignores the switch.
  const hasStandIns = !app.isPackaged && app.commandLine.hasSwitch('stand-ins');
  const tools = hasStandIns
    ? standInTools
    : createProcessTools({
        platform,
        run,
        openPath: (path) => shell.openPath(path),
        ownProcesses: () => [process.pid, ...app.getAppMetrics().map(({ pid }) => pid)],
      });
  const folders = {
    delivered: join(applicationPath, 'iot_manager'),
    workingCopy: join(userDataPath, 'iot_manager'),
  };

  answerPage(
    ipcMain,
    ({ sender, senderFrame }) => sender === window?.webContents && senderFrame?.parent === null,
    {
      blocking: {
        getInfo: () => readInfo(applicationPath, userDataPath),
        getScaleFactor() {
          const { scaleFactor } = displayOfWindow();
          console.log('[Shell] Scale factor:', scaleFactor);
          return scaleFactor;
        },
      },
      requests: {
        ...limitProcessTools(tools, folders),
        ...createReadings(platform, run),
        // Prefer the user-data folder: an installer replaces the application's folder, and on macOS a new file in it
        // breaks the signature.
        ...languageMarker([userDataPath, applicationPath]),
        sendFeatureReports: createReportRelay(options.hidPort ?? servicePorts.commonHid),
        installUpdate: createUpdater({
          applicationPath,
          downloadBase: cloud.download,
          fetchOutside,
          publicKey: options.updatePublicKey ?? build.updatePublicKey,
          stopOlderDriver: () => tools.killProcessOnPortUsingCommandLine(servicePorts.olderDriver),
          onProgress: (fraction) => notify(window, 'updateProgressed', fraction),
        }),
        getSystemLocale: async () => app.getLocale(),
        getOpenAtLogin: async () => loginItem.isSet(),
        async hideWindow() {
          window?.hide();
        },
        async maximizeWindow() {
          if (!window || window.isMaximized()) return;
          // macOS maximises only resizable windows.
          if (mac) window.setResizable(true);
          window.maximize();
          if (mac) window.setResizable(false);
        },
        async restoreDefaultWindowSize() {
          if (window) await restoreDefaultWindowSize(runtime, window);
        },
        async coversWorkArea() {
          if (!window) return false;
          const bounds = window.getBounds();
          const { workArea } = displayOfWindow();
          // A hidden window whose display was unplugged counts as maximized: showing it restores the default size, for
          // which the page has to keep its zoom.
          return window.isMaximized() || fills(bounds, workArea) || !isWithinReach(bounds, workArea);
        },
        async toggleDevTools() {
          if (window) toggleDevTools(window.webContents);
        },
      },
      commands: {
        setTrayLabels(labels) {
          if (Array.isArray(labels) && labels.length === 3 && labels.every(isText)) tray?.setLabels(labels);
        },
        setToolTip(text) {
          if (isText(text)) tray?.setToolTip(text);
        },
        setOpenAtLogin(enabled) {
          if (typeof enabled === 'boolean') loginItem.set(enabled);
        },
        setStayInTray(enabled) {
          staysInTray = enabled === true;
          isPageUp = true;
        },
        exit: () => app.exit(),
      },
    },
  );
}
