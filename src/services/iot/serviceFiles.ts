import { sleep } from '#base/waiting';
import type { ServicePorts } from '../platform/ports';
import type { PlatformName, ShellBridge } from '../platform/shellBridge';
import { compareIotManagerVersion } from './version';

export type DesktopAccess = Pick<ShellBridge, 'info' | 'tools'>;

/** Program files of the local services: delivered with the application, but run from a copy in the user-data folder. */
export class ServiceFiles {
  /** Whether the working copy is being replaced by a newer version. */
  isUpdating = false;

  constructor(
    private readonly desktop: DesktopAccess,
    private readonly platform: PlatformName,
    private readonly ports: ServicePorts,
  ) {}

  getAppFilePath(): string {
    return this.join(this.desktop.info.applicationPath, 'iot_manager');
  }

  getUserFilePath(): string {
    return this.join(this.desktop.info.userDataPath, 'iot_manager');
  }

  getExePath(name = 'iot_manager_rs'): string {
    return this.join(this.getUserFilePath(), this.platform === 'mac' ? name : `${name}.exe`);
  }

  private join(folder: string, name: string): string {
    return `${folder}${this.desktop.info.pathSeparator}${name}`;
  }

  /** Copies the services to the working copy if it is incomplete or outdated. Returns false if that fails. */
  async prepare(expectedVersion: string, isReconnect: boolean): Promise<boolean> {
    const { tools } = this.desktop;
    if (!(await tools.checkFilesConsistency(this.getAppFilePath(), this.getUserFilePath()))) {
      return this.repaire();
    }
    const version = await tools.getExeVersion(this.getExePath());
    const outdated =
      version === undefined ? !isReconnect : compareIotManagerVersion(version, expectedVersion) < 0;
    return !outdated || this.updateForDesktop();
  }

  repaire(): Promise<boolean> {
    return this.copyIotManagerToUserDirectory(this.getUserFilePath(), this.getAppFilePath());
  }

  async updateForDesktop(): Promise<boolean> {
    this.isUpdating = true;
    try {
      return await this.repaire();
    } finally {
      this.isUpdating = false;
    }
  }

  async copyIotManagerToUserDirectory(workingCopy: string, delivered: string): Promise<boolean> {
    const { tools } = this.desktop;
    for (let attempt = 0; attempt < 4; attempt += 1) {
      // Stop the services first: the file of a running program may be locked.
      await this.killPortsForDesktop();
      if (attempt === 0 && !(await tools.createFolder(workingCopy))) return false;
      await tools.copyResource(delivered, workingCopy);
      if (await tools.checkFilesConsistency(delivered, workingCopy)) return true;
    }
    return false;
  }

  async killPortsForDesktop(): Promise<boolean> {
    const { iotManager, ...others } = this.ports;
    // Stop the IoT manager before the other services: it would start them again.
    const first = await this.freePort(iotManager);
    const rest = await Promise.all(Object.values(others).map((port) => this.freePort(port)));
    return first && rest.every(Boolean);
  }

  private async freePort(port: number): Promise<boolean> {
    const { tools } = this.desktop;
    return !(await tools.isProcessRunning(port)) || tools.killProcessOnPortUsingCommandLine(port);
  }

  async launch(): Promise<boolean> {
    const mac = this.platform === 'mac';
    let started = await this.openIotManagerPlugin(this.getExePath());
    if (mac) {
      await sleep(500);
      started &&= await this.openIotManagerPlugin(this.getExePath('common_hid_rs'));
    }
    // The services need a moment until they accept calls.
    if (started) await sleep(mac ? 2000 : 300);
    return started;
  }

  openIotManagerPlugin(path: string): Promise<boolean> {
    const { tools } = this.desktop;
    return this.platform === 'mac' ? tools.openExe(path) : tools.openExeWithShell(path);
  }
}
