import { safeSessionStorage } from '#base/localStore';
import { tryAwait } from '#base/waiting';
import { deviceManager } from '#devices/deviceManager';
import type { DJ } from '#devices/dj';
import type { KeyboardProtocol, ScreenSystemInfo } from '#protocol/deviceProtocol';
import { ServiceType } from '#services/generated/iot_manager_pb';
import { iotManager } from '#services/iot/iotManager';
import { notify } from '#services/notify';
import { systemInfoMonitor } from '#services/system/systemInfo';
import { forbidsSystemInfo } from '#store/screen/requests';

const UPLOAD_INTERVAL = 3000;

/** Runs one process of the system information service for all keyboards, as long as any of them needs it. */
class SystemInfoService {
  readonly #users = new Set<object>();
  #process: { id: number; sessionId: string | undefined } | undefined;
  #isChanging = false;

  /** Whether the process is running. It ends together with the local services' session in which it was started. */
  get isRunning(): boolean {
    return this.#process !== undefined && this.#process.sessionId === iotManager.sessionId;
  }

  /** Starts or stops the process if necessary, but doesn't wait for it. After a failure, the next call tries again. */
  setNeeded(user: object, isNeeded: boolean): void {
    if (isNeeded) this.#users.add(user);
    else this.#users.delete(user);
    if (!this.#isChanging) void this.#follow();
  }

  async #follow(): Promise<void> {
    this.#isChanging = true;
    if (this.#users.size > 0 && !this.isRunning) {
      const { sessionId } = iotManager;
      const id = await iotManager.startService(ServiceType.SYSTEM_INFO);
      this.#process = id === undefined ? undefined : { id, sessionId };
    }
    // Check this even after a start: the last keyboard may have disconnected meanwhile.
    if (this.#users.size === 0 && this.#process && this.isRunning) {
      if (await iotManager.stopService(this.#process.id)) this.#process = undefined;
    }
    this.#isChanging = false;
  }
}

const service = new SystemInfoService();

async function readComputer(): Promise<ScreenSystemInfo> {
  await systemInfoMonitor.getSystemInfo();
  const { further_硬盘信息, current_内存信息, current_CPU信息, current_网络信息 } = systemInfoMonitor;
  return {
    ...further_硬盘信息,
    memUsed: current_内存信息.已用容量,
    memTotal: current_内存信息.总容量,
    cpuUsage: current_CPU信息.占用率,
    cpuTemperater: current_CPU信息.温度,
    netWorkTotalUp: current_网络信息.upload,
    netWorkTotalDown: current_网络信息.download,
  };
}

/** Sends system readings, such as the processor load, to a keyboard's screen as long as the user wants them. */
export class SystemReadings {
  #lastTime = Number.NEGATIVE_INFINITY;
  #isUploading = false;
  /** The user's choice when it was last saved. */
  #kept: boolean | undefined;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
  ) {}

  async check(): Promise<void> {
    const { record } = this;
    const screen = record.屏幕设置;
    this.#keepChoice();
    if (screen.是否开启系统信息同步 && forbidsSystemInfo(record)) {
      screen.是否开启系统信息同步 = false;
      notify('info', '系统信息已停止上传');
    }
    const isWanted = screen.是否开启系统信息同步 && (await deviceManager.getIOTSwitch()) && record.isOnline;
    service.setNeeded(this, isWanted);
    const isDue = !this.#isUploading && performance.now() - this.#lastTime >= UPLOAD_INTERVAL;
    // Upload even if the start has failed: the service may still be running from before a page reload. Don't wait for
    // the upload: a slow one would delay all devices.
    if (isWanted && isDue) void this.#upload();
  }

  release(): void {
    service.setNeeded(this, false);
  }

  /**
   * Keeps the user's choice in session storage, because the desktop page reloads when the computer wakes. One entry per
   * model, so that switching the readings off also applies to the device's other connections (cable, receiver,
   * Bluetooth).
   */
  #keepChoice(): void {
    const { 屏幕设置: screen, deviceType } = this.record;
    if (this.#kept === screen.是否开启系统信息同步) return;
    const { id, devAddr = '' } = deviceType;
    const key = `systemReadings_${id}`;
    if (this.#kept === undefined && safeSessionStorage.getItem(key) === devAddr)
      screen.是否开启系统信息同步 = true;
    if (screen.是否开启系统信息同步) safeSessionStorage.setItem(key, devAddr);
    else if (this.#kept) safeSessionStorage.removeItem(key);
    this.#kept = screen.是否开启系统信息同步;
  }

  /** Failures are ignored: the next upload follows in a few seconds. */
  async #upload(): Promise<void> {
    this.#lastTime = performance.now();
    this.#isUploading = true;
    const [info] = await tryAwait(readComputer());
    // Skip this during a picture upload: the screen accepts nothing else then.
    if (info && this.record.屏幕设置.写入事件 !== 'ing_调用中') await this.dev.setOLEDSysInfo(info);
    this.#isUploading = false;
  }
}
