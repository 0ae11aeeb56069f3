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
  /** In place of the build's settings: the origin of the cloud's stand-in, and the key that verifies updates. */
  cloudStandIn?: string;
  updatePublicKey?: string;
  /** In place of the HID service's fixed port. */
  hidPort?: number;
}

const hostPlatforms: Partial<Record<NodeJS.Platform, PlatformName>> = { darwin: 'mac', win32: 'win64' };

/** The desktop process: one instance, one window, one tray icon, and answers to the page's few questions. */
export function startShell(runtime: ShellRuntime, options: ShellOptions = {}) {
  const { app, ipcMain, Menu, net, powerMonitor, protocol, screen, shell } = runtime;
  const { platform = hostPlatforms[process.platform] ?? 'linux', run } = options;
  if (!app.requestSingleInstanceLock()) {
    app.quit();
    return;
  }
  protocol.registerSchemesAsPrivileged([pageScheme]);
  // Lights go on following the music while the window is hidden.
  app.commandLine.appendSwitch('disable-background-timer-throttling');
  // Macros lie in local storage, which else reaches the disk once a minute. A system that shuts down doesn't wait for it.
  app.commandLine.appendSwitch('enable-aggressive-domstorage-flushing');

  const mac = platform === 'mac';
  const applicationPath = app.getAppPath();
  const userDataPath = app.getPath('userData');
  const cloud = cloudBases(true, options.cloudStandIn);
  // Node's own `fetch` knows neither the proxy nor the certificates of the system. The page's cookies stay out of it.
  const fetchOutside: FetchOutside = (address, options) =>
    net.fetch(address, { ...options, credentials: 'omit', cache: 'no-store' });
  const loginItem = createLoginItem(runtime, platform);
  let window: BrowserWindow | undefined;
  let staysInTray = false;
  /** The page has told its first setting, so it answers. One that fails to start never does. */
  let isPageUp = false;
  let isQuitting = false;
  let tray: ReturnType<typeof createTray> | undefined;

  const openWindow = (hidden: boolean) => {
    const preload = join(applicationPath, 'shell', 'preload.cjs');
    window = createMainWindow(runtime, { mac, preload, hidden });
    // By Alt+F4 or from the taskbar: the page's own cross doesn't come here.
    window.on('close', (closing) => {
      // Good for this one time: a page that writes firmware refuses to quit.
      const quits = isQuitting;
      isQuitting = false;
      if (quits || !staysInTray) return;
      closing.preventDefault();
      window?.hide();
    });
    window.webContents.on('did-navigate', () => {
      isPageUp = false;
    });
    window.on('closed', () => {
      window = undefined;
    });
  };
  const displayOfWindow = () =>
    window ? screen.getDisplayMatching(window.getBounds()) : screen.getPrimaryDisplay();
  const show = () => showWindow(runtime, window, mac);
  const openTray = () => {
    const quit = () => {
      // Without a living page nobody else would end the application.
      if (window && isPageUp && !window.webContents.isCrashed()) notify(window, 'quitRequested', true);
      else app.exit();
    };
    try {
      const picture = join(applicationPath, companyFolder, 'APP.png');
      tray = createTray(runtime, picture, { show, hide: () => window?.hide(), quit });
    } catch (error) {
      console.error('[Shell] No tray icon:', error);
    }
  };

  app.on('second-instance', show);
  app.on('before-quit', () => {
    isQuitting = true;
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
    if (app.isPackaged) {
      // Text fields on macOS take their shortcuts for copying and pasting from the menu.
      Menu.setApplicationMenu(
        mac ? Menu.buildFromTemplate([{ role: 'appMenu' }, { role: 'editMenu' }]) : null,
      );
    }
  });

  // `npm run desktop` gives the switch. An application that was handed out never goes by it.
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
          // The page has the scale of the display that its window is on.
          const { scaleFactor } = displayOfWindow();
          console.log('[Shell] Scale factor:', scaleFactor);
          return scaleFactor;
        },
      },
      requests: {
        ...limitProcessTools(tools, folders),
        ...createReadings(platform, run),
        // An installer replaces the application's folder, and on macOS a new file there breaks the signature.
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
          if (window?.isVisible()) window.hide();
        },
        async maximizeWindow() {
          if (!window || window.isMaximized()) return;
          // macOS maximises only what can be resized.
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
          // Hidden on a display that is gone, it will get its size back, too.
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
