import { sleep, tryAwait } from '#base/waiting';
import { Platform } from '../build/platform';
import { getAppDirectoryIotManagerVersion, getWebIotManagerVersion } from '../build/versions';
import { localAccess } from '../localAccess';
import { retryPause } from '../loopback';
import { shellBridge } from '../platform/desktop';
import { servicePorts } from '../platform/ports';
import { IotManagerCalls } from './serviceCalls';
import { type DesktopAccess, ServiceFiles } from './serviceFiles';
import { compareIotManagerVersion } from './version';

export type ConnectionStatus =
  'connected' | 'reconnecting' | 'reconnect_success' | 'reconnect_failed' | 'disconnected';

export enum InitResult {
  SUCCESS = 0,
  FAILED = 1,
  /** @public */
  VERSION_LOW = 2,
}

type Timer = ReturnType<typeof setTimeout>;

/** Maximum wait for the first message of a client session, in milliseconds. */
const SESSION_LIMIT = 5000;

const OLDER_DRIVER_CHECK_INTERVAL = 5000;

/** Starts the IoT manager service and connects the page to it. In the desktop edition, also installs the service. */
export class IotManagerConnection extends IotManagerCalls {
  private static instance: IotManagerConnection | undefined;

  static getInstance(): IotManagerConnection {
    IotManagerConnection.instance ??= new IotManagerConnection();
    return IotManagerConnection.instance;
  }

  connectionStatus: ConnectionStatus | undefined;
  initialState: 'unstarted' | 'ing' | 'finished' = 'unstarted';
  clientId: bigint | undefined;
  readonly ERROR_RECORDS = {
    CLIENT_ALREADY_CONNECTED: new Error('客户端已连接, 请勿重复调用'),
  };

  /** Set while the stream of the client session is open. */
  private abortController: AbortController | undefined;
  private timeoutId: Timer | undefined;
  private port3814CheckIntervalId: Timer | undefined;
  /** Set from the start of `reconnect` until a new session is open. */
  private isReconnecting = false;
  /** Whether the latest start-up got as far as requesting a client session. */
  private clientChecked = false;
  private readonly files: ServiceFiles | undefined;

  constructor(
    private readonly desktop: DesktopAccess | undefined = shellBridge,
    platform = Platform.platform,
    private readonly ports = servicePorts,
  ) {
    super(ports.iotManager);
    this.files = desktop && new ServiceFiles(desktop, platform, ports);
  }

  get isUpdating(): boolean {
    return this.files?.isUpdating ?? false;
  }

  /** Returns SUCCESS immediately if a start-up is already running, or the session is open. */
  initialization(isReconnect = false): Promise<InitResult> {
    return this.startUp(() =>
      this.files ? this.initializeForDesktop(this.files, isReconnect) : this.initializeForWeb(isReconnect),
    );
  }

  private async startUp(start: () => Promise<InitResult>): Promise<InitResult> {
    if (this.initialState !== 'unstarted') return InitResult.SUCCESS;
    this.initialState = 'ing';
    this.clientChecked = false;
    const result = await start().catch(() => InitResult.FAILED);
    // Without `abortController`, the session was lost again during the start-up.
    if (result === InitResult.SUCCESS && this.abortController) {
      this.initialState = 'finished';
      this.startPort3814Check();
      return InitResult.SUCCESS;
    }
    this.initialState = 'unstarted';
    this.stopPort3814Check();
    // Don't report a disconnect if no service was found: the page would try to reconnect.
    if (this.clientChecked) this.reportDisconnected();
    return InitResult.FAILED;
  }

  /** Tries up to three start-ups. If all fail, goes on waiting for the service in the background. */
  async reconnect(): Promise<void> {
    if (this.isReconnecting) return;
    this.isReconnecting = true;
    this.connectionStatus = 'reconnecting';
    this.stopPort3814Check();
    // Pause first: two clients that keep taking the session from each other would otherwise do so nonstop.
    if (this.initialState === 'unstarted') await sleep(retryPause(1));
    for (let run = 0; run < 3; run += 1) {
      if ((await this.initialization(true)) === InitResult.SUCCESS) return this.reportReconnected();
    }
    this.connectionStatus = 'reconnect_failed';
    void this.waitForService();
  }

  /** Waits for the service without starting it again: the system or browser might ask the user each time. */
  private async waitForService(): Promise<void> {
    for (let failures = 1; this.initialState !== 'finished'; failures += 1) {
      await sleep(retryPause(failures));
      if (await this.getVersion()) await this.startUp(() => this.joinService());
    }
    this.reportReconnected();
  }

  private reportReconnected(): void {
    this.isReconnecting = false;
    this.connectionStatus = 'reconnect_success';
    this.startPort3814Check();
  }

  private reportDisconnected(): void {
    if (!this.isReconnecting) this.connectionStatus = 'disconnected';
  }

  private async initializeForDesktop(files: ServiceFiles, isReconnect: boolean): Promise<InitResult> {
    if (!isReconnect) await files.killPortsForDesktop();
    const ready = await files.prepare(getAppDirectoryIotManagerVersion(), isReconnect);
    if (!ready || !(await files.launch())) return InitResult.FAILED;
    // The program that was just started may take seconds to reply.
    for (let run = 0; run < 8 && !(await this.hasClient()); run += 1) await sleep(500);
    return this.sendDeviceFilter();
  }

  private async initializeForWeb(isReconnect: boolean): Promise<InitResult> {
    const version = await this.getVersion();
    // If the browser blocks all calls, the service may well be running. Starting it would only open another prompt.
    if (localAccess.isBlocked) return InitResult.FAILED;
    // When reconnecting, accept the desktop edition's service too: the desktop edition restarts it if a page ends it.
    if (isReconnect ? !version : version?.usageEnvironment !== 'Web') {
      if (version) await this.killProcessOnPortUsingIotManager(this.PORT);
      openLink('iotmanager://');
      if (!version && !(await this.answersSoon())) return InitResult.FAILED;
    }
    await this.killProcessOnPortUsingIotManager(this.ports.olderDriver);
    return this.joinService();
  }

  private async joinService(): Promise<InitResult> {
    return (await this.hasClient()) ? this.sendDeviceFilter() : InitResult.FAILED;
  }

  private async answersSoon(): Promise<boolean> {
    for (let run = 0; run < 5; run += 1) {
      await sleep(100);
      if (await this.getVersion()) return true;
    }
    return false;
  }

  private async sendDeviceFilter(): Promise<InitResult> {
    return (await this.updateDeviceFilter()) ? InitResult.SUCCESS : InitResult.FAILED;
  }

  private async hasClient(): Promise<boolean> {
    this.clientChecked = true;
    const [connected, failure] = await tryAwait(this.checkClient());
    return connected ?? failure === this.ERROR_RECORDS.CLIENT_ALREADY_CONNECTED;
  }

  /** Opens a client session; returns false if that fails. Rejects with CLIENT_ALREADY_CONNECTED if one is open. */
  async checkClient(): Promise<boolean> {
    if (this.abortController) throw this.ERROR_RECORDS.CLIENT_ALREADY_CONNECTED;
    const controller = new AbortController();
    this.abortController = controller;
    clearTimeout(this.timeoutId);
    return new Promise((complete) => {
      this.timeoutId = setTimeout(() => complete(false), SESSION_LIMIT);
      void this.holdSession(controller, complete);
    });
  }

  private async holdSession(controller: AbortController, complete: (connected: boolean) => void) {
    let established = false;
    try {
      const { signal } = controller;
      for await (const { clientInfo } of this.CLIENT.startClientMonitoring({}, { signal })) {
        if (clientInfo) {
          this.sessionId = clientInfo.sessionId;
          this.clientId = clientInfo.clientId;
        }
        clearTimeout(this.timeoutId);
        established = true;
        // A reconnection isn't complete yet: `reportReconnected` sets its status.
        if (!this.isReconnecting) this.connectionStatus = 'connected';
        complete(true);
      }
    } catch {
      // Nothing to do: the session is over, whether the stream failed or the service closed it.
    }
    this.abortController = undefined;
    clearTimeout(this.timeoutId);
    // During a start-up, `startUp` sets the state when it ends.
    if (this.initialState !== 'ing') {
      this.initialState = 'unstarted';
      this.stopPort3814Check();
      if (established) this.reportDisconnected();
    }
    complete(false);
  }

  /** Regularly ends the older driver if it is running, since it would take over the devices. */
  startPort3814Check(): void {
    const { desktop } = this;
    if (!desktop || this.port3814CheckIntervalId !== undefined) return;
    const port = this.ports.olderDriver;
    this.port3814CheckIntervalId = setInterval(async () => {
      if (this.sessionId === undefined) return;
      if (await desktop.tools.isProcessRunning(port)) await this.killProcessOnPort(port, false);
    }, OLDER_DRIVER_CHECK_INTERVAL);
  }

  stopPort3814Check(): void {
    clearInterval(this.port3814CheckIntervalId);
    this.port3814CheckIntervalId = undefined;
  }

  killProcessOnPort(port: number, force = true): Promise<boolean> {
    return this.desktop
      ? this.desktop.tools.killProcessOnPortUsingCommandLine(port)
      : this.killProcessOnPortUsingIotManager(port, force);
  }

  /** Public API, unused here. */
  async checkUpdateForDesktop(): Promise<boolean> {
    const version = await this.getVersion();
    if (!version) throw new Error('[IotManager] checkUpdateForDesktop | the service answered no version');
    return compareIotManagerVersion(version.baseVersion, getAppDirectoryIotManagerVersion()) < 0;
  }

  /** Returns true if the service is outdated or doesn't reply. */
  async checkUpdateForWeb(): Promise<boolean> {
    const version = await this.getVersion();
    return !version || compareIotManagerVersion(version.baseVersion, getWebIotManagerVersion()) < 0;
  }
}

/** Starts the program that the system has registered for a scheme. */
function openLink(address: string): void {
  const link = document.createElement('a');
  link.href = address;
  document.body.append(link);
  link.click();
  link.remove();
}

export const iotManager = IotManagerConnection.getInstance();
