import { EventEmitter } from 'node:events';
import { writeFile } from 'node:fs/promises';
import type { BrowserWindowConstructorOptions, Rectangle } from 'electron';
import type { BrowserContext, CDPSession, Frame, Page } from 'playwright-core';

export interface WindowHost {
  context: BrowserContext;
  /** Script that runs before the page. */
  preload: string;
  /** The display that a window is on. */
  displayOf(bounds: Rectangle): { scaleFactor: number; workArea: Rectangle };
  /** Converts an address of the application's own URL scheme to the HTTP address that serves it, and back. */
  toServer(address: string): string;
  toScheme(address: string): string;
  /** Carries a message of the page to the shell. */
  deliver(event: object, role: string, values: unknown[]): unknown;
}

type OpenHandler = (details: { url: string }) => unknown;
type PermissionCheck = (contents: unknown, permission: string) => boolean;

/** A simulated window with a real page. Its fields hold what the shell has set. */
export class StandInWindow extends EventEmitter {
  isShown = false;
  isMaximised = false;
  isMinimised = false;
  isFocused = false;
  isClosed = false;
  hasDevTools = false;
  resizable: boolean;
  bounds: Rectangle;
  /** Every size and place that the window was given since it opened, in order. */
  readonly moves: Rectangle[] = [];
  page!: Page;
  /** Settled once the page has loaded. */
  loaded: Promise<unknown> = Promise.resolve();
  mayUse: PermissionCheck = () => true;
  private openHandler: OpenHandler = () => {};
  private isLoading = true;
  private zoom = 1;
  private emulation: CDPSession | undefined;

  readonly webContents = Object.assign(new EventEmitter(), {
    send: (role: string, ...values: unknown[]) => {
      const notice = [role, values] as const;
      // Ignore errors: the page may be closing.
      this.page?.evaluate((args) => Reflect.get(window, 'shellNotice')?.(...args), notice).catch(() => {});
    },
    setWindowOpenHandler: (handler: OpenHandler) => {
      this.openHandler = handler;
    },
    session: {
      setPermissionCheckHandler: (check: PermissionCheck) => {
        this.mayUse = check;
      },
      setPermissionRequestHandler: () => {},
      // The shell adds CORS headers here. The page doesn't need them: simulated services accept its HTTP address.
      webRequest: { onHeadersReceived: () => {} },
    },
    invalidate: () => {},
    isCrashed: () => this.page.isClosed(),
    isDevToolsOpened: () => this.hasDevTools,
    openDevTools: () => {
      this.hasDevTools = true;
    },
    closeDevTools: () => {
      this.hasDevTools = false;
    },
  });

  constructor(
    private readonly host: WindowHost,
    { width = 800, height = 600, resizable = true }: BrowserWindowConstructorOptions,
  ) {
    super();
    this.resizable = resizable;
    this.bounds = this.centred({ x: 0, y: 0, width, height });
  }

  loadURL(address: string): Promise<unknown> {
    this.loaded = this.load(address);
    return this.loaded;
  }

  private async load(address: string) {
    const { context, preload, deliver, toServer } = this.host;
    this.page = await context.newPage();
    this.emulation = await context.newCDPSession(this.page);
    await this.page.exposeBinding('shellWire', ({ frame }, role: string, values: unknown[]) =>
      role === 'zoom' ? this.setZoom(Number(values[0])) : deliver(this.eventFrom(frame), role, values),
    );
    await this.page.addInitScript({ content: `if (window === top) {${preload}}` });
    await this.emulate();
    this.page.on('load', () => {
      if (!this.isShown) this.emit('ready-to-show');
    });
    this.page.on('response', (response) => {
      const isNewPage =
        response.request().isNavigationRequest() && response.frame() === this.page.mainFrame();
      if (isNewPage) this.webContents.emit('did-navigate');
    });
    await this.page.goto(toServer(address));
    this.isLoading = false;
  }

  /** Returns the event object that the shell gets with a message from an iframe or the page. */
  eventFrom(frame: Frame | undefined) {
    return { sender: this.webContents, senderFrame: { parent: frame?.parentFrame() ?? null } };
  }

  /** Whether the shell lets the page go to an address. */
  mayNavigate(address: string): boolean {
    if (this.isLoading) return true;
    let isPrevented = false;
    const preventDefault = () => {
      isPrevented = true;
    };
    this.webContents.emit('will-navigate', { url: this.host.toScheme(address), preventDefault });
    return !isPrevented;
  }

  /** Passes an address to the shell as `window.open` does. */
  openWindow(address: string) {
    this.openHandler({ url: address });
  }

  private async setZoom(zoom: number) {
    this.zoom = zoom;
    await this.emulate();
  }

  private async emulate() {
    await this.emulation?.send('Emulation.setDeviceMetricsOverride', {
      width: Math.round(this.bounds.width / this.zoom),
      height: Math.round(this.bounds.height / this.zoom),
      deviceScaleFactor: this.host.displayOf(this.bounds).scaleFactor * this.zoom,
      mobile: false,
    });
  }

  /** Saves a screenshot to a file. Playwright's own function would undo the zoom. */
  async screenshot(path: string) {
    const { data } = await this.emulation!.send('Page.captureScreenshot', { format: 'png' });
    await writeFile(path, Buffer.from(data, 'base64'));
  }

  private centred(bounds: Rectangle): Rectangle {
    const { workArea } = this.host.displayOf(bounds);
    const x = workArea.x + Math.floor((workArea.width - bounds.width) / 2);
    return { ...bounds, x, y: Math.floor((workArea.height - bounds.height) / 2) };
  }

  show() {
    this.isShown = true;
    this.emit('show');
  }
  hide() {
    this.isShown = false;
    this.emit('hide');
  }
  /** Closes the window as the system does, for example on Alt+F4. */
  close() {
    let isPrevented = false;
    const preventDefault = () => {
      isPrevented = true;
    };
    this.emit('close', { preventDefault });
    if (isPrevented) return;
    this.isClosed = true;
    void this.page.close();
    this.emit('closed');
  }
  focus() {
    this.isFocused = true;
  }
  maximize() {
    this.isMaximised = true;
    this.setBounds(this.host.displayOf(this.bounds).workArea);
  }
  unmaximize() {
    this.isMaximised = false;
  }
  minimize() {
    this.isMinimised = true;
  }
  restore() {
    this.isMinimised = false;
  }
  setBounds(bounds: Rectangle) {
    this.bounds = { ...bounds };
    this.moves.push(this.bounds);
    // Ignore errors: the page may be closing.
    this.emulate().catch(() => {});
  }
  setSize(width: number, height: number) {
    this.setBounds({ ...this.bounds, width, height });
  }
  center() {
    this.setBounds(this.centred(this.bounds));
  }
  setResizable(resizable: boolean) {
    this.resizable = resizable;
  }
  setWindowButtonVisibility() {}
  getBounds = () => this.bounds;
  getSize = () => [this.bounds.width, this.bounds.height];
  /** On Windows, minimised windows don't count as visible. */
  isVisible = () => this.isShown && !this.isMinimised;
  isMaximized = () => this.isMaximised;
  isMinimized = () => this.isMinimised;
  isDestroyed = () => this.isClosed;
}
