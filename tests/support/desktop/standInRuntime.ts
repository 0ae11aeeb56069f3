import { EventEmitter } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import type {
  BrowserWindowConstructorOptions,
  CustomScheme,
  MenuItemConstructorOptions,
  Rectangle,
  Settings,
} from 'electron';
import type { BrowserContext, Frame, Route } from 'playwright-core';
import { build } from 'vite';
import type { ShellRuntime } from '#shell/runtime';
import { fetchListener } from '#simulator/services/fetchListener';
import { StandInWindow, type WindowHost } from './standInWindow';

export interface Display {
  width: number;
  height: number;
  scaleFactor: number;
  /** Height of the bar at the lower edge, which windows leave free. */
  taskBar: number;
}

export interface StandInOptions {
  /** Where the windows open their pages. */
  context: BrowserContext;
  display: Display;
  locale: string;
  applicationPath: string;
  userDataPath: string;
  /** Whether another instance is already running. */
  isSecond: boolean;
  startedAtLogin: boolean;
  /** Whether `npm run desktop` started the application with simulated services. Otherwise it counts as packaged. */
  hasStandIns: boolean;
  /** Opens a path in its default application; returns an error text, empty on success. */
  openPath: (path: string) => string;
}

type PageHandler = (request: Request) => Promise<Response>;
type Handler = (event: object, ...values: unknown[]) => unknown;

/**
 * Simulates Electron: opens a Chromium page for each window, and records the other calls of the shell that tests check.
 * With the returned functions, tests act as the user and the system.
 */
export async function standInRuntime(options: StandInOptions) {
  const { context } = options;
  const displays = [displayAt(0, options.display)];
  /** Returns the display that contains the middle of a window, or the main display. */
  const displayOf = ({ x, width }: Rectangle) => {
    const middle = x + width / 2;
    return (
      displays.find(({ workArea }) => middle >= workArea.x && middle < workArea.x + workArea.width) ??
      displays[0]!
    );
  };

  const messages = new EventEmitter();
  const handlers = new Map<string, Handler>();
  let answers: Promise<unknown> = Promise.resolve();
  let scheme = '';
  let servePage: PageHandler = async () => new Response(null, { status: 404 });

  const windows: StandInWindow[] = [];
  const trays: StandInTray[] = [];
  const record = {
    windows,
    /** The latest window, its page and the latest tray icon. */
    get window() {
      return windows.at(-1)!;
    },
    get page() {
      return record.window.page;
    },
    get tray() {
      return trays.at(-1)!;
    },
    /** Command-line switches that the shell set for Chromium. */
    switches: [] as string[],
    /** Addresses that the shell opened in the system's browser. */
    addresses: [] as string[],
    /** Paths that the shell opened in their default application. */
    paths: [] as string[],
    loginItem: undefined as Settings | undefined,
    /** How the application ended. Its page stays open, so that tests can look at it. */
    ended: undefined as 'quit' | 'exit' | undefined,
  };

  // The tests' Chromium doesn't know the application's own URL scheme, so serve its files over HTTP.
  const server = createServer(fetchListener(answer));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  context.on('close', () => {
    server.close();
    server.closeAllConnections();
  });

  async function answer(request: Request): Promise<Response> {
    const url = request.url.slice(origin.length);
    if (url.startsWith('/shell/')) {
      const { window } = record;
      const frame = window.page
        ?.frames()
        .find((candidate) => candidate.url() === request.headers.get('referer'));
      const event = { ...window.eventFrom(frame), returnValue: undefined };
      messages.emit(url.slice('/shell/'.length), event);
      return Response.json(event.returnValue ?? null);
    }
    return servePage(new Request(`${scheme}://page${url}`, request));
  }

  const host: WindowHost = {
    context,
    preload: await (preload ??= bundlePreload()),
    displayOf,
    toServer: (address) => address.replace(`${scheme}://page`, origin),
    toScheme: (address) => address.replace(origin, `${scheme}://page`),
    async deliver(event, role, values) {
      const handler = handlers.get(role);
      if (!handler) return messages.emit(role, event, ...values);
      const answer = handler(event, ...values);
      answers = Promise.allSettled([answers, answer]);
      return answer;
    },
  };

  class BrowserWindow extends StandInWindow {
    constructor(windowOptions: BrowserWindowConstructorOptions) {
      super(host, windowOptions);
      windows.push(this);
      this.on('closed', () => {
        if (windows.every(({ isClosed }) => isClosed)) app.emit('window-all-closed');
      });
    }
  }

  class Tray extends StandInTray {
    constructor() {
      super();
      trays.push(this);
    }
  }

  const app = Object.assign(new EventEmitter(), {
    name: 'Device Studio',
    isPackaged: !options.hasStandIns,
    commandLine: {
      appendSwitch: (name: string) => record.switches.push(name),
      // The packaged application gets the switch "stand-ins", too, and has to ignore it.
      hasSwitch: (name: string) => name === 'stand-ins' || (name === 'hidden' && options.startedAtLogin),
    },
    requestSingleInstanceLock: () => !options.isSecond,
    /** macOS does the same for "Quit" in the dock and in the application menu, and at a logout. */
    quit: () => {
      let isPrevented = false;
      const preventDefault = () => {
        isPrevented = true;
      };
      app.emit('before-quit', { preventDefault });
      if (isPrevented) return;
      for (const window of windows) if (!window.isClosed) window.close();
      if (windows.every(({ isClosed }) => isClosed)) record.ended = 'quit';
    },
    exit: () => {
      record.ended = 'exit';
    },
    getAppPath: () => options.applicationPath,
    getPath: (name: string) => (name === 'userData' ? options.userDataPath : `/${name}`),
    getLocale: () => options.locale,
    getAppMetrics: () => [],
    getLoginItemSettings: () => ({
      openAtLogin: record.loginItem?.openAtLogin ?? false,
      wasOpenedAtLogin: options.startedAtLogin,
    }),
    setLoginItemSettings: (settings: Settings) => {
      record.loginItem = settings;
    },
  });

  const powerMonitor = new EventEmitter();
  const runtime = {
    app,
    BrowserWindow,
    Tray,
    powerMonitor,
    ipcMain: Object.assign(messages, {
      handle: (role: string, handler: Handler) => handlers.set(role, handler),
    }),
    Menu: {
      buildFromTemplate: (template: MenuItemConstructorOptions[]) => template,
      setApplicationMenu: () => {},
    },
    nativeImage: { createFromPath: (path: string) => ({ resize: () => path }) },
    net: {
      // Join repeated headers into one, as Electron does even with "Set-Cookie".
      async fetch(address: string, options: RequestInit) {
        const { body, status, headers } = await fetch(address, options);
        const cookies = headers.getSetCookie().join(', ');
        const joined = { ...Object.fromEntries(headers), ...(cookies && { 'set-cookie': cookies }) };
        return new Response(body, { status, headers: joined });
      },
    },
    protocol: {
      registerSchemesAsPrivileged([custom]: [CustomScheme]) {
        scheme = custom.scheme;
      },
      handle(_: string, handler: PageHandler) {
        servePage = handler;
      },
    },
    screen: { getPrimaryDisplay: () => displays[0], getDisplayMatching: displayOf },
    shell: {
      async openExternal(address: string) {
        record.addresses.push(address);
      },
      async openPath(path: string) {
        record.paths.push(path);
        return options.openPath(path);
      },
    },
  };

  // Intercept only documents: requests to the local services go there directly.
  const isDocument = ({ hostname, pathname }: URL) => hostname !== '127.0.0.1' || pathname.endsWith('.html');
  await context.route(isDocument, async (route) => {
    const address = route.request().url();
    if (!route.request().isNavigationRequest()) return route.fallback();
    const frame = frameOf(route);
    const window = windows.find(({ page }) => page === frame?.page());
    if (!window) {
      record.window.openWindow(address);
      await route.abort('aborted');
      await frame?.page().close();
      return;
    }
    const isAllowed = frame !== window.page.mainFrame() || window.mayNavigate(address);
    await (isAllowed ? route.fallback() : route.abort('aborted'));
  });

  return Object.assign(record, {
    // The cast is safe because the shell uses nothing that is missing here.
    runtime: runtime as unknown as ShellRuntime,
    ready: () => app.emit('ready'),
    /** Waits until the shell has carried out all requests of its pages. */
    finishRequests: () => answers,
    resume: () => powerMonitor.emit('resume'),
    /** Plugs in another display, to the right of the main one. Returns its work area. */
    plugDisplay(display: Partial<Display>) {
      const second = displayAt(options.display.width, { ...options.display, ...display });
      displays[1] = second;
      return second.workArea;
    },
    /** Doesn't move any window. A real system would move the visible ones, but not the hidden ones. */
    unplugDisplay: () => displays.pop(),
    secondInstance: () => app.emit('second-instance'),
    /** A click on the application in the dock. */
    activate: () => app.emit('activate'),
  });
}

function displayAt(x: number, { width, height, scaleFactor, taskBar }: Display) {
  const workArea = { x, y: 0, width, height: height - taskBar };
  return { size: { width, height }, workArea, workAreaSize: workArea, scaleFactor };
}

class StandInTray extends EventEmitter {
  toolTip = '';
  menu: MenuItemConstructorOptions[] = [];

  setContextMenu(menu: MenuItemConstructorOptions[]) {
    this.menu = menu;
  }
  setToolTip(text: string) {
    this.toolTip = text;
  }
  /** Clicks the icon, or the item with this label in its menu. */
  click(label?: string) {
    if (label === undefined) return this.emit('click');
    const item = this.menu.find((entry) => entry.label === label);
    if (!item?.click) throw new Error(`The tray menu has no item "${label}"`);
    return Reflect.apply(item.click, undefined, []);
  }
}

/** Returns undefined for a window that is just opening: Playwright doesn't know its frame yet. */
function frameOf(route: Route): Frame | undefined {
  try {
    return route.request().frame();
  } catch {
    return undefined;
  }
}

let preload: Promise<string> | undefined;

/** Bundles the preload script, with electronInPage.ts in place of the module `electron`. */
async function bundlePreload(): Promise<string> {
  const here = import.meta.dirname;
  const result = await build({
    configFile: false,
    logLevel: 'warn',
    resolve: { alias: { electron: join(here, 'electronInPage.ts') } },
    build: {
      write: false,
      lib: { entry: join(here, '../../../src/shell/preload.ts'), formats: ['iife'], name: 'preload' },
    },
  });
  const [output] = [result].flat();
  if (!output || !('output' in output)) throw new Error('The preload script was not built');
  return output.output[0].code;
}
