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
  /** Whether the window stays in the tray until the user opens it. */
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
  // `once`, because a hidden window emits this event again after each reload, and has to stay in the tray then.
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

/** Keeps the window on the application's page: links to other sites open in the system's browser. */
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

  // The only permissions that the page needs: to call the local services, and to copy texts.
  const granted = new Set(['loopback-network', 'local-network-access', 'clipboard-sanitized-write']);
  contents.session.setPermissionCheckHandler((_, permission) => granted.has(permission));
  contents.session.setPermissionRequestHandler((_, permission, answer) => answer(granted.has(permission)));
}

export function showWindow(runtime: ShellRuntime, window: BrowserWindow | undefined, mac: boolean) {
  if (!window) return;
  if (window.webContents.isCrashed()) loadPage(window);
  if (mac && window.isMinimized()) window.restore();
  window.show();
  // Don't use the event `show` for this: on macOS, it also follows when a covered window becomes visible.
  notify(window, 'windowShown', true);
  if (mac) window.focus();
  // If its display was unplugged, a hidden window is still at its old position, where nobody can see it.
  const bounds = window.getBounds();
  const { workArea } = runtime.screen.getDisplayMatching(bounds);
  if (!isWithinReach(bounds, workArea)) void restoreDefaultWindowSize(runtime, window);
}

export function toggleDevTools(contents: WebContents) {
  if (contents.isDevToolsOpened()) contents.closeDevTools();
  // Don't dock the tools: the window can't be resized, so they would cover part of the page.
  else contents.openDevTools({ mode: 'detach', activate: true });
}

/** Restores the window's initial size, and centres it on its current display. */
export async function restoreDefaultWindowSize({ screen }: ShellRuntime, window: BrowserWindow) {
  try {
    const { workArea } = screen.getDisplayMatching(window.getBounds());
    if (window.isMaximized()) {
      window.unmaximize();
      await sleep(50);
    }
    // Set another size first: the system ignores a size that it believes the window to have already.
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
