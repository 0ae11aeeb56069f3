import { arrayEquals } from '#base/equality';
import { errorText } from '#base/errors';
import { sleep } from '#base/waiting';
import { cellAt, type KeyMatrix, matrixToHid } from '#keys/actionCodes';
import type { MagnetismMode } from '#keys/magnetism';
import type { CalibrationCallback, DeviceList, TravelReading } from '../deviceProtocol';
import { flag } from './bytes';
import type { AskOptions, CommandLink } from './exchange';
import {
  decodeKeyModes,
  keyFrame,
  MagnetismCommand,
  type MagnetismPart,
  MagnetismOp as Op,
  WrittenParts,
  withSaveMark,
} from './magnetism';
import { askPage, deviceList, type PagedReply, readPages, sendAll } from './pages';
import { occurrences } from './slotLookup';
import { decodeModes, type KeyValue, type ReadTables, type SwitchFormat } from './switchCodec';

/** Time in which the keyboard measures all keys at rest, in milliseconds. After that, the user presses each key. */
const REST_TIME = 2000;

/** What `MagneticSwitches` needs from the keyboard's class. */
export interface SwitchLink extends CommandLink {
  /** Reads the current calibration value of each slot. If the result is undefined, no more values are read. */
  readTravels(): Promise<readonly number[] | undefined>;
  matrix(): KeyMatrix;
}

/** Reads, writes and calibrates magnetic switches, with the commands that all families with such switches share. */
export class MagneticSwitches {
  /** The current profile's settings, as last written or read. */
  readonly written = new WrittenParts();
  #profile: number | undefined;
  /** Tables of the last read. */
  #told: ReadTables = new Map();

  #isCalibrating = false;
  #readings = Promise.resolve();

  constructor(private readonly link: SwitchLink) {}

  /** Call this with the current profile whenever it's read or set: each profile has its own switch settings. */
  noteProfile(profile: number): void {
    if (profile !== this.#profile) this.written.clear();
    this.#profile = profile;
  }

  async readTable(op: Op, pages: number, options?: AskOptions): Promise<PagedReply> {
    const table = await readPages(pages, (page) => this.#askFor(op, page, options));
    if (!table.complete) this.#isCalibrating = false;
    return table;
  }

  /** Reads the settings of all keys. Skips tables that no key uses. */
  async readModes(
    format: SwitchFormat,
    hasSwitchTypes = false,
    options?: AskOptions,
  ): Promise<DeviceList<MagnetismMode>> {
    // Clear the write cache: the keyboard may contain other settings than were last written.
    this.written.clear();
    const tables = new Map<Op, Uint8Array>();
    let complete = true;
    const read = async (bytesPerKey: number, ...ops: Op[]) => {
      for (const op of ops) {
        const table = await this.readTable(op, 2 * bytesPerKey, options);
        tables.set(op, table.bytes);
        complete &&= table.complete;
      }
    };
    await read(1, Op.按键模式);
    const keys = decodeKeyModes(format.matrix, tables.get(Op.按键模式) ?? new Uint8Array());
    const has = (option: string) => keys.some((key) => key.option === option);
    const { bytes } = format.scale;

    await read(bytes, Op.触发行程, Op.抬起行程, Op.死区);
    // Keyboards keep the rapid-trigger travels while rapid trigger is off, but some don't report them then.
    const wasComplete = complete;
    await read(bytes, Op.RT触发行程);
    const mayBeUntold = wasComplete && !complete && !keys.some(({ fire }) => fire);
    if (mayBeUntold && (await this.#withholds(Op.RT触发行程, options))) {
      tables.delete(Op.RT触发行程);
      complete = true;
    } else await read(bytes, Op.RT抬起行程);
    if (has('dks')) {
      await read(bytes, Op.动态键程的起始行程);
      await read(4, Op.所有按键动态键程可选标志);
    }
    if (has('mt')) await read(1, Op.MT的长按时间);
    if (has('snap')) await read(1, Op.Snap对号);
    if (hasSwitchTypes) await read(1, Op.轴体类型);
    if (format.topDeadZoneBytes) await read(format.topDeadZoneBytes, Op.顶部死区);
    this.#told = tables;
    return deviceList(decodeModes(format, tables), complete);
  }

  /**
   * Lets the next write skip unchanged parts. Call this after a complete read, with the parts encoded from its result.
   * The next write still includes the table of modes, so that the keyboard also saves what an interrupted write may
   * have left unsaved.
   */
  noteRead(parts: readonly MagnetismPart[]): void {
    const isTold = ({ part, content }: MagnetismPart) => {
      if (part === Op.按键模式) return false;
      const table = part === 'partners' ? undefined : this.#told.get(part);
      return !table || arrayEquals(content, table.subarray(0, content.length));
    };
    this.written.remember(parts.filter(isTold));
  }

  /** Whether the keyboard reports its modes, but not this table. If it reports neither, replies just got lost. */
  async #withholds(table: Op, options?: AskOptions): Promise<boolean> {
    const tells = async (op: Op) =>
      (await askPage((page) => this.#askFor(op, page, options), 0)) !== undefined;
    return (await tells(Op.按键模式)) && !(await tells(table));
  }

  #askFor(op: Op, page: number, options?: AskOptions): Promise<Uint8Array | undefined> {
    return this.link.ask([MagnetismCommand.FEA_CMD_GET_MULTI_MAGNETISM, op, 1, page], options);
  }

  /**
   * Writes the parts that have changed since the last write. Removes them from the cache first: after an interrupted
   * write, nobody knows what the keyboard has stored.
   */
  writeChanged(parts: readonly MagnetismPart[]): Promise<boolean> {
    const changed = this.written.changed(parts);
    for (const { part } of changed) this.written.forget(part);
    return this.#sendAndSave(changed.flatMap((part) => part.frames));
  }

  writeKeys(values: readonly KeyValue[]): Promise<boolean> {
    for (const [op] of values) this.written.forget(op);
    return this.#sendAndSave(values.map(([op, slot, value]) => keyFrame(op, slot, value)));
  }

  #sendAndSave(frames: readonly (readonly number[])[]): Promise<boolean> {
    return sendAll(withSaveMark(frames), (frame) => this.link.send(frame));
  }

  setReporting(on: boolean): Promise<boolean> {
    return this.#switch(MagnetismCommand.FEA_CMD_SET_MAGNETISM_REPOR, on);
  }

  #switch(command: MagnetismCommand, on: boolean): Promise<boolean> {
    return this.link.sendAndPause([command, flag(on)]);
  }

  /** Starts or ends the calibration. Until it ends, `callback` gets the travels of all keys, but only over USB. */
  async setCalibrating(on: boolean, callback?: CalibrationCallback): Promise<boolean> {
    this.#isCalibrating = false;
    await this.#readings;
    const sent: boolean[] = [];
    if (on) {
      sent.push(await this.#switch(MagnetismCommand.FEA_CMD_SET_MAGNETISM_CAL, true));
      await sleep(REST_TIME);
      sent.push(await this.#switch(MagnetismCommand.FEA_CMD_SET_MAGNETISM_CAL, false));
    }
    sent.push(await this.#switch(MagnetismCommand.FEA_CMD_SET_MAGNETISM_MAXIMUM_CALIBRATION, on));
    this.#readings = this.followTravels(on, callback).catch((failure) =>
      console.warn(`[Device] calibration readings ended: ${errorText(failure)}`),
    );
    return sent.every(Boolean);
  }

  /**
   * Reads the travels until the calibration ends or the keyboard stops replying. Only over USB: wireless is too slow.
   */
  async followTravels(on: boolean, callback?: CalibrationCallback): Promise<void> {
    this.#isCalibrating = on && this.link.isWired;
    while (this.#isCalibrating) {
      const travels = await this.link.readTravels();
      if (!travels) return;
      const readings = readingsOf(this.link.matrix(), travels);
      if (readings) callback?.(readings);
    }
  }
}

function readingsOf(matrix: KeyMatrix, travels: readonly number[]): TravelReading[] | undefined {
  const indexes = occurrences(matrix);
  if (indexes.length !== travels.length) return undefined;
  return indexes.map((index, slot) => ({
    磁通量: 0,
    行程值: travels[slot] ?? 0,
    original: matrixToHid(cellAt(matrix, slot)),
    index,
  }));
}
