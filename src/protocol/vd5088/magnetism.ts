import { errorText } from '#base/errors';
import { sleep } from '#base/waiting';
import { encodeSwitchType } from '#devices/switches';
import type { MagnetismMode } from '#keys/magnetism';
import { flag, wordAt } from '../common/bytes';
import type { AskOptions } from '../common/exchange';
import {
  decodeKeyModes,
  keyFrame,
  type MagnetismPart,
  modeByte,
  MagnetismOp as Op,
  WrittenParts,
  withSaveMark,
} from '../common/magnetism';
import { deviceList, readPages, sendAll } from '../common/pages';
import { occurrences } from '../common/slotLookup';
import type { CalibrationCallback, DeviceList, TravelReading } from '../deviceProtocol';
import { Command } from './commands';
import { KeyboardLayers } from './layers';
import {
  changedFields,
  decodeModes,
  holdTimeTable,
  modeTable,
  partnerPart,
  partnerTable,
  placeModes,
  type SwitchFormat,
  switchTypeTable,
  topDeadZoneParts,
  travelParts,
  triggerFlagPart,
} from './switchCodec';

/** Magnetic switches: travels, advanced keys, live travel and calibration. */
export abstract class KeyboardMagnetism extends KeyboardLayers {
  /** The user can exchange the switches, so the keyboard keeps their types. */
  readonly 支持更换轴体 =
    this.deviceType.type === 'keyboard' && this.deviceType.other?.isSwitchReplaceable === true;

  /** What the current profile was last sent. */
  readonly #written = new WrittenParts();
  #profile: number | undefined;

  #isCalibrating = false;
  #readings = Promise.resolve();

  /** Nothing while the keyboard keeps its units to itself. */
  protected async switchFormat(): Promise<SwitchFormat | undefined> {
    return {
      matrix: this.defaultMatrix,
      unitsPerMillimetre: this.get磁轴行程步进倍数(),
      topDeadZoneBytes: this.get支持顶部死区() ? 1 : 0,
    };
  }

  override reset(sendToDevice = true): Promise<boolean> {
    this.#written.clear();
    return super.reset(sendToDevice);
  }

  override async setCurrentProfile(profile = 0): Promise<boolean> {
    const sent = await super.setCurrentProfile(profile);
    if (sent) this.#noteProfile(profile);
    return sent;
  }

  override async getCurrentProfile(): Promise<number | undefined> {
    const profile = await super.getCurrentProfile();
    if (profile !== undefined) this.#noteProfile(profile);
    return profile;
  }

  /** Every profile has switch settings of its own. */
  #noteProfile(profile: number): void {
    if (profile !== this.#profile) this.#written.clear();
    this.#profile = profile;
  }

  async #readTable(op: Op, pages: number, options?: AskOptions) {
    const table = await readPages(pages, (page) =>
      this.ask([Command.FEA_CMD_GET_MULTI_MAGNETISM, op, 1, page], options),
    );
    if (!table.complete) this.#isCalibrating = false;
    return table;
  }

  async getMultiMagnetismInfo(): Promise<DeviceList<MagnetismMode>> {
    const format = await this.switchFormat();
    if (!format) return deviceList([], false);
    const tables = new Map<Op, Uint8Array>();
    let complete = true;
    const read = async (pages: number, ...ops: Op[]) => {
      for (const op of ops) {
        const table = await this.#readTable(op, pages);
        tables.set(op, table.bytes);
        complete &&= table.complete;
      }
    };
    await read(2, Op.按键模式);
    const keys = decodeKeyModes(this.defaultMatrix, tables.get(Op.按键模式) ?? new Uint8Array());
    const has = (option: string) => keys.some((key) => key.option === option);

    await read(4, Op.触发行程, Op.抬起行程, Op.死区);
    if (keys.some((key) => key.fire)) await read(4, Op.RT触发行程, Op.RT抬起行程);
    if (has('dks')) {
      await read(4, Op.动态键程的起始行程);
      await read(8, Op.所有按键动态键程可选标志);
    }
    if (has('mt')) await read(2, Op.MT的长按时间);
    if (has('snap')) await read(2, Op.Snap对号);
    if (this.支持更换轴体) await read(2, Op.轴体类型);
    if (format.topDeadZoneBytes) await read(2 * format.topDeadZoneBytes, Op.顶部死区);
    return deviceList(decodeModes(format, tables), complete);
  }

  /** What a whole list comes to, in the order in which the keyboard takes it. */
  protected magnetismParts(format: SwitchFormat, modes: readonly MagnetismMode[]): MagnetismPart[] {
    const placed = placeModes(format, modes);
    return [
      modeTable(placed),
      ...travelParts(format, placed),
      holdTimeTable(placed),
      partnerTable(format, placed),
      ...topDeadZoneParts(format, placed),
      triggerFlagPart(format, modes),
      partnerPart(format, placed),
    ];
  }

  async setMultiMagnetismInfo(modes: readonly MagnetismMode[]): Promise<boolean> {
    const format = await this.switchFormat();
    if (!format) return false;
    const parts = this.magnetismParts(format, modes);
    if (!(await this.#writeChanged(parts))) return false;
    await this.vendorSleep(500);
    const switches = this.支持更换轴体 ? [switchTypeTable(placeModes(format, modes))] : [];
    if (!(await this.#writeChanged(switches))) return false;
    this.#written.remember([...parts, ...switches]);
    await this.vendorSleep();
    return true;
  }

  /** Sends what differs from the last write. An unfinished one leaves nothing to rely on, so it is forgotten first. */
  #writeChanged(parts: readonly MagnetismPart[]): Promise<boolean> {
    const changed = this.#written.changed(parts);
    for (const { part } of changed) this.#written.forget(part);
    const frames = withSaveMark(changed.flatMap((part) => part.frames));
    return sendAll(frames, (frame) => this.sendCommand(frame));
  }

  /** Sends values of single keys, the last with the mark that saves them. */
  #writeKeys(values: readonly (readonly [op: Op, slot: number, value: readonly number[]])[]) {
    for (const [op] of values) this.#written.forget(op);
    const frames = withSaveMark(values.map(([op, slot, value]) => keyFrame(op, slot, value)));
    return sendAll(frames, (frame) => this.sendCommand(frame));
  }

  async setMagnetismInfoSimple(mode: MagnetismMode, previous?: MagnetismMode): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(mode.original, mode.index);
    const format = await this.switchFormat();
    if (slot === undefined || slot > 127 || !format) return false;
    const values = changedFields(format, mode, previous).map(([op, value]) => [op, slot, value] as const);
    const isModeDue = mode.option !== previous?.option || mode.fire !== previous?.fire;
    const all = isModeDue ? [[Op.按键模式, slot, [modeByte(mode)]] as const, ...values] : values;
    if (!(await this.#writeKeys(all))) return false;
    if (all.length > 0) await this.vendorSleep();
    if (!this.支持更换轴体 || mode.轴体 === undefined || mode.轴体 === previous?.轴体) return true;
    if (!(await this.#writeKeys([[Op.轴体类型, slot, [encodeSwitchType(mode.轴体)]]]))) return false;
    await this.vendorSleep();
    return true;
  }

  async setSnapKeySimple(mode: MagnetismMode, partner?: MagnetismMode): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(mode.original, mode.index);
    const partnerSlot = this.findIndexInDefaultMatrix(mode.bindKeyOriginal ?? 0, mode.bindKeyIndex);
    if (mode.bindKeyOriginal === undefined || slot === undefined || partnerSlot === undefined) return false;
    return this.#writeKeys([
      [Op.按键模式, slot, [modeByte({ option: 'snap', fire: mode.fire })]],
      [Op.按键模式, partnerSlot, [modeByte({ option: 'snap', fire: partner?.fire })]],
      [Op.Snap对号, slot, [partnerSlot]],
      [Op.Snap对号, partnerSlot, [slot]],
    ]);
  }

  async setKeyMagnetismReport(on: boolean): Promise<boolean> {
    return this.#switch(Command.FEA_CMD_SET_MAGNETISM_REPOR, on);
  }

  async #switch(command: Command, on: boolean): Promise<boolean> {
    const sent = await this.sendCommand([command, flag(on)]);
    await this.vendorSleep();
    return sent;
  }

  /** Starts or ends the calibration; `callback` gets the travel of all keys while it runs. */
  async setJiaoZhunKaiGuan(on: boolean, callback?: CalibrationCallback): Promise<void> {
    this.#isCalibrating = false;
    await this.#readings;
    if (on) {
      await this.#switch(Command.FEA_CMD_SET_MAGNETISM_CAL, true);
      await sleep(2000);
      await this.#switch(Command.FEA_CMD_SET_MAGNETISM_CAL, false);
    }
    await this.#switch(Command.FEA_CMD_SET_MAGNETISM_MAXIMUM_CALIBRATION, on);
    this.#readings = this.getJiaoZhunXinXiLoop(on, callback).catch((failure) =>
      console.warn(`[Device] calibration readings ended: ${errorText(failure)}`),
    );
  }

  /** Reads on until the calibration ends or the keyboard falls silent. Wireless connections are too slow for it. */
  async getJiaoZhunXinXiLoop(on: boolean, callback?: CalibrationCallback): Promise<void> {
    this.#isCalibrating = on && this.deviceType.connect === 'usb';
    while (this.#isCalibrating) {
      const readings = await this.#readTravels();
      if (readings) callback?.(readings);
    }
  }

  async #readTravels(): Promise<TravelReading[] | undefined> {
    const { bytes } = await this.#readTable(Op.按键按压行程数值, 4, { wait: 1, readWait: 1 });
    const indexes = occurrences(this.defaultMatrix);
    if (2 * indexes.length !== bytes.length) return undefined;
    return indexes.map((index, slot) => ({
      磁通量: 0,
      行程值: wordAt(bytes, 2 * slot),
      original: this.findHidWithIndexInMatrix(slot),
      index,
    }));
  }
}
