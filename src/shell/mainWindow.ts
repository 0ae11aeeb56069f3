import { setTimeout as sleep } from 'node:timers/promises';
import type { BrowserWindow, WebContents } from 'electron';
import type { Notices } from './messages';
import { isOwnAddress, pageAddress } from './pageFiles';
import type { ShellRuntime } from './runtime';
import { permitServices } from './serviceCors';
import { baseSize, centred, defaultBounds, defaultSize, isWithinReach } from './windowGeometry';

export interface MainWindowOptions {
  mac: boolean;
  preload: string;
  /** Stays in the tray until somebody asks for it. */
  hidden: boolean;
}

export function createMainWindow(runtime: ShellRuntime, { mac, preload, hidden }: MainWindowOptions) {
  const window = new runtime.BrowserWindow({
    ...defaultSize(runtime.screen.getPrimaryDisplay().size),
    center: true,
    transparent: true,
    backgroundColor: '#00ffffff',
    frame: false,
    resizable: false,
    fullscreenable: false,
    show: false,
    webPreferences: { preload, sandbox: true, contextIsolation: true, nodeIntegration: false },
  });
  if (mac) window.setWindowButtonVisibility(false);
  keepToOwnPage(runtime, window.webContents);
  permitServices(window.webContents.session);

  window.on('hide', () => notify(window, 'windowHidden', true));
  window.on('show', () => notify(window, 'windowShown', true));
  // A hidden window gets ready again after each reload: that is no reason to come out of the tray.
  window.once('ready-to-show', () => {
    notify(window, 'windowReady', true);
    if (!hidden) window.show();
  });

  loadPage(window);
  return window;
}

function loadPage(window: BrowserWindow) {
  window.loadURL(pageAddress).catch((error) => console.error('[Shell] The page failed to load:', error));
}

export function notify<Role extends keyof Notices>(
  window: BrowserWindow | undefined,
  role: Role,
  payload: Notices[Role],
) {
  if (window && !window.isDestroyed()) window.webContents.send(role, payload);
}

/** The window shows nothing but the application; the rest of the web belongs into the browser. */
function keepToOwnPage({ shell }: ShellRuntime, contents: WebContents) {
  const openOutside = (address: string) => {
    if (!address.startsWith('https://')) return;
    shell.openExternal(address).catch((error) => console.error('[Shell] No browser opened:', error));
  };
  contents.setWindowOpenHandler(({ url }) => {
    openOutside(url);
    return { action: 'deny' };
  });
  contents.on('will-navigate', (navigation) => {
    if (isOwnAddress(navigation.url)) return;
    navigation.preventDefault();
    openOutside(navigation.url);
  });

  // The page reaches the local services on the loopback interface and copies texts; it asks for nothing else.
  const granted = new Set(['loopback-network', 'local-network-access', 'clipboard-sanitized-write']);
  contents.session.setPermissionCheckHandler((_, permission) => granted.has(permission));
  contents.session.setPermissionRequestHandler((_, permission, answer) => answer(granted.has(permission)));
}

export function showWindow(runtime: ShellRuntime, window: BrowserWindow | undefined, mac: boolean) {
  if (!window) return;
  if (window.webContents.isCrashed()) loadPage(window);
  if (mac && window.isMinimized()) window.restore();
  window.show();
  if (mac) window.focus();
  // A hidden window stays where it was when its display is unplugged.
  const bounds = window.getBounds();
  const { workArea } = runtime.screen.getDisplayMatching(bounds);
  if (!isWithinReach(bounds, workArea)) void restoreDefaultWindowSize(runtime, window);
}

export function toggleDevTools(contents: WebContents) {
  if (contents.isDevToolsOpened()) contents.closeDevTools();
  // Docked tools would take the space of a page that can't be resized.
  else contents.openDevTools({ mode: 'detach', activate: true });
}

/** Brings the window back to the size that it starts with, in the middle of the display it is on. */
export async function restoreDefaultWindowSize({ screen }: ShellRuntime, window: BrowserWindow) {
  try {
    const { workArea } = screen.getDisplayMatching(window.getBounds());
    if (window.isMaximized()) {
      window.unmaximize();
      await sleep(50);
    }
    // Setting the size that the system still believes to be in force would do nothing.
    window.setBounds(centred({ width: 1000, height: 700 }, workArea));
    await sleep(50);
    window.setBounds(defaultBounds(screen.getPrimaryDisplay().size, workArea));
    if (!window.isVisible()) window.show();
    window.webContents.invalidate();
  } catch (error) {
    console.error('Window unmaximize failed:', error);
    await forceBaseSize(window);
  }
}

async function forceBaseSize(window: BrowserWindow) {
  try {
    window.minimize();
    await sleep(100);
    window.restore();
    await sleep(100);
    window.setSize(baseSize.width, baseSize.height);
    window.center();
  } catch (error) {
    console.error('Fallback method also failed:', error);
  }
}
