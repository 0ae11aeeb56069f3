import { errorText } from '#base/errors';
import { pollUntil, sleep, tryAwait } from '#base/waiting';
import { deviceAttachBus } from '#devices/buses';
import { BootHelperDevices, DeviceCatalogue } from '#devices/catalogue';
import type { DJ } from '#devices/dj';
import { createDeviceRecord, isBootInterface } from '#devices/records';
import { DeviceFinder } from '#devices/registries';
import type { FirmwareUpgradePart } from '#devices/types';
import { forgetUpgrades, noteUpgrade } from '#devices/unfinishedUpgrades';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { BootloaderUpgrader } from '#protocol/boot/bootloaderUpgrader';
import type { BootLoaderCheck, DeviceProtocol, Progress, UpgradeResult } from '#protocol/deviceProtocol';
import { deviceKey } from '#store/devices';
import { canBeModel, recordAsModel } from '#store/firmware/rescuedModel';
import { forgetStoredKeys } from '../keyCache';
import { pauseLight } from '../lightSync';
import type { DeviceSyncTask, SyncContext } from '../syncTask';

/** Milliseconds that a device gets to restart. */
const RESTART_TIME = 3000;
/** Milliseconds after an upgrade in which a device that connects may be the upgraded one. */
const RETURN_TIME = 5000;
/** Maximum time to match a boot loader to the upgraded device, in milliseconds. The upgrade pauses meanwhile. */
const JUDGING_TIME = 3000;
/** Progress when all parts are written. The rest is for the restart. */
const WRITING_SHARE = 0.99;

const RADIO_CHECKS = 10;
const RADIO_CHECK_INTERVAL = 500;
const helpKeysWithRadioCheck: readonly (string | undefined)[] = ['helpMouse8K', 'helpKeyboard8k'];

const FAILURE = '固件升级失败,请插拔重试';

/** Writes the firmware that the user has confirmed, and has the device read again. Blocks the sync loop meanwhile. */
export class FirmwareUpgradeTask implements DeviceSyncTask {
  constructor(
    private readonly dev: DeviceProtocol,
    private readonly record: DJ,
    private readonly context: SyncContext,
  ) {}

  async writeToAppState(): Promise<void> {}

  async writeToDevice(): Promise<void> {
    const { store } = this.context;
    const upgrade = this.record.设备升级;
    if (upgrade.升级事件 !== 'start_开始调用') return;
    if (upgrade.需要升级的列表.length === 0) {
      upgrade.升级事件 = 'none_调用结束';
      return;
    }
    const known = new Set(store.getCurrentDeviceList());
    const { firmwareUpgradeModel } = store;
    upgrade.升级事件 = 'ing_调用中';
    upgrade.升级查找设备中 = true;
    upgrade.升级成功次数 = 0;
    store.isFirmwareUpgradeRunning = true;
    const isWritten = await this.#write(upgrade.需要升级的列表).catch((failure) => {
      console.error(`[Upgrade] ${errorText(failure)}`);
      return false;
    });
    store.isFirmwareUpgradeRunning = false;
    const { devAddr, id } = this.dev.deviceType;
    // Keep the stored ID if the device is restarting: it may return as a boot loader, which can't report its ID.
    if (isWritten && DeviceFinder.findSameDevice(devAddr, id)) forgetUpgrades(id);
    await sleep(RESTART_TIME);
    upgrade.state.progress = 1;
    this.#finish(isWritten);

    // Publish a `remove` event: it makes `DeviceArrivals` handle the events that were deferred during the upgrade.
    upgrade.升级查找设备中 = false;
    deviceAttachBus.next({ type: 'remove', deviceType: this.dev.deviceType });
    void this.#stayWithDevice(known, isWritten, firmwareUpgradeModel?.id);
    await sleep(RESTART_TIME);
    if (upgrade.升级成功次数 > 0 || (isWritten && !this.#bootEntry)) this.#announceAgain();
  }

  /** Returns false because the upgrade panel already shows the failure. */
  abandon(): boolean {
    if (this.record.设备升级.升级事件 === 'start_开始调用') this.#finish(false);
    return false;
  }

  async upDevice(parts: readonly FirmwareUpgradePart[]): Promise<boolean> {
    const upgrade = this.record.设备升级;
    for (const [index, part] of parts.entries()) {
      if (index > 0) await sleep(RESTART_TIME);
      const result = await this.upDeviceByMethod(part, (fraction) => {
        upgrade.state.progress = ((index + fraction) / parts.length) * WRITING_SHARE;
      });
      if (result !== 'SUCCESS') {
        // Ignore a failure of the screen's controller: the device works without it.
        if (part.method !== 'oled') upgrade.升级成功次数--;
        return false;
      }
      if (part.method === 'usb') upgrade.升级成功次数++;
    }
    return true;
  }

  async upDeviceByMethod(
    { method, file }: FirmwareUpgradePart,
    progress: Progress,
    dev = this.dev,
  ): Promise<UpgradeResult> {
    const operations = {
      usb: 'upgrade',
      rf: 'rfUpgrade',
      oled: 'oledUpgrade',
      flash: 'flashUpgrade',
    } as const;
    const result =
      method === 'nordic' || method === 'mled'
        ? 'FAILED'
        : await dev[operations[method]](file, progress, this.#canBeOwn);
    if (result !== 'SUCCESS') console.warn(`[Upgrade] ${method}: ${result}`);
    return result;
  }

  /** Returns true if the check fails or takes too long: otherwise the device could be stuck in its boot loader. */
  readonly #canBeOwn: BootLoaderCheck = async ({ filter, thid }) => {
    const loader = createDeviceRecord(0, 'usb', filter, thid);
    const model = DeviceCatalogue.getSupportDevById(this.dev.deviceType.id);
    if (!loader || !model) return true;
    const [canBe] = await tryAwait(Promise.race([canBeModel(loader, model), sleep(JUDGING_TIME)]));
    return canBe ?? true;
  };

  get #bootEntry() {
    const { vid, pid } = this.dev.deviceType;
    return BootHelperDevices.find((entry) => entry.vid === vid && entry.pid === pid);
  }

  async #write(parts: readonly FirmwareUpgradePart[]): Promise<boolean> {
    const { dev, record, context } = this;
    const { isBoot } = record.deviceType;
    if (!isBoot) {
      noteUpgrade(dev.deviceType.id);
      await pauseLight(context.lightSync, record);
    }
    forgetStoredKeys(context.store, record);
    if (dev.type === 'dongle') dev.forceStopLoopCheckStatus();
    if (!isBoot) return this.upDevice(parts);
    if (parts[0]?.method === 'usb') return this.#recover(parts[0]);
    return parts.length === 1 && this.upDevice(parts);
  }

  async #recover(main: FirmwareUpgradePart): Promise<boolean> {
    const dev = await this.#handlerOfModel();
    if (!dev) return false;
    const progress: Progress = (fraction) => {
      this.record.设备升级.state.progress = fraction;
    };
    const result = await this.upDeviceByMethod(main, progress, dev).finally(
      () => dev !== this.dev && dev.destory(),
    );
    if (helpKeysWithRadioCheck.includes(this.#bootEntry?.name) && (await this.#stillAnswers())) return false;
    return result === 'SUCCESS';
  }

  /** Returns `this.dev`, or an object for the model that the user named: the boot loader may not identify the model. */
  async #handlerOfModel(): Promise<DeviceProtocol | undefined> {
    const { firmwareUpgradeModel: model } = this.context.store;
    return model ? resolveDeviceHandler(recordAsModel(this.dev.deviceType, model)) : this.dev;
  }

  /**
   * Whether an 8 kHz device is still in its boot loader. New firmware may reply at the same path, but with another ID.
   */
  async #stillAnswers(): Promise<boolean> {
    const { devAddr, id } = this.dev.deviceType;
    const upgrader = new BootloaderUpgrader(this.dev.deviceType);
    try {
      await sleep(RESTART_TIME);
      for (let left = RADIO_CHECKS; left > 0; left--) {
        await sleep(RADIO_CHECK_INTERVAL);
        if (DeviceFinder.findSameDevice(devAddr, id) && (await upgrader.checkRFIsExitBoot())) return true;
      }
      return false;
    } finally {
      upgrader.destory();
    }
  }

  #finish(isWritten: boolean): void {
    const upgrade = this.record.设备升级;
    upgrade.state.errMsg = isWritten ? '' : FAILURE;
    upgrade.需要升级的列表 = [];
    upgrade.升级事件 = 'none_调用结束';
    this.context.store.finishFirmwareUpgrade(this.record);
  }

  /**
   * Announces the device again if only its radio or screen was written: it never disconnected, so nothing else does.
   */
  #announceAgain(): void {
    const { id, devAddr } = this.dev.deviceType;
    const device = DeviceFinder.findSameDevice(devAddr, id);
    if (!device || this.context.store.deviceDic.get(deviceKey(id, devAddr))?.isOnline) return;
    deviceAttachBus.next({ type: 'add', deviceType: { ...device, isBoot: false, version: {} } });
  }

  /** Makes a device current again after a rescue, or if it returns in its boot loader: another may have replaced it. */
  async #stayWithDevice(known: ReadonlySet<DJ>, isWritten: boolean, rescuedId?: number): Promise<void> {
    const { store } = this.context;
    const before = this.dev.deviceType;
    const isSuccessor = (record: DJ) => {
      const { id, isBoot, filter } = record.deviceType;
      // A boot loader of the main chip belongs to another device: this device's main chip has just been written.
      if (isWritten && filter && isBootInterface(filter)) return false;
      return !known.has(record) && (isBoot || (before.isBoot && id === (rescuedId ?? id)));
    };
    const successor = await pollUntil(() => store.getCurrentDeviceList().find(isSuccessor), RETURN_TIME);
    const { id, devAddr = '' } = successor?.deviceType ?? {};
    if (id === undefined) return;
    const key = deviceKey(id, devAddr);
    // Keep the device current even if it's still in its boot loader. If it's the only one connected, and wasn't being
    // rescued, a normal device may replace it.
    const isChosen = before.isBoot || store.getCurrentDeviceList().length > 1;
    store.chosenDeviceIdAddr = isChosen ? key : undefined;
    await store.handleSwitchDevice(key);
  }
}
