import { cellAt, type KeyMatrix, matrixToHid, type PackedKeyCode } from '#keys/actionCodes';
import { changeArrToConfig, configToMatrix, type KeyConfig, matrixToConfigs } from '#keys/keyConfigs';
import type { DeviceList, DeviceMacro } from '../deviceProtocol';
import { KeyboardDefaults } from './keyboardDefaults';
import { decodeMacro, encodeMacro, macroPages, readMacro } from './macroBuffer';
import { deviceList, readPages, sendAll, withData } from './pages';

/** Whether the config restores the key's factory action on an Fn layer: all its codes are then the key's own. */
const isRestore = (config: KeyConfig) =>
  config.type === 'combo' && [config.skey, config.key, config.key2].every((code) => code === config.original);

interface MacroWrite {
  index: number;
  image: Uint8Array | undefined;
}

/** Returns the encoded macros of the keys. Call this before anything is sent: it throws if a macro is too long. */
const macrosOf = (configs: readonly KeyConfig[]): MacroWrite[] =>
  configs.flatMap((config) =>
    config.type === 'ConfigMacro' && config.macroIndex !== undefined
      ? [{ index: config.macroIndex, image: encodeMacro(config.macro, config.repeatCount) }]
      : [],
  );

type KeyHeader = (slot: number) => readonly number[];

/** Reads and writes layers, single keys and macros. Families supply the frame headers. */
export abstract class KeyboardKeys extends KeyboardDefaults {
  /** Factory base layer. It determines the slot of each physical key. */
  abstract defaultMatrix: KeyMatrix;
  protected abstract readonly macroCommands: { set: number; get: number };

  abstract findIndexInDefaultMatrix(code: PackedKeyCode, index?: number): number | undefined;

  protected readonly slotOf = (code: PackedKeyCode, index?: number) =>
    this.findIndexInDefaultMatrix(code, index);

  findHidWithIndexInMatrix(slot: number): PackedKeyCode {
    return matrixToHid(cellAt(this.defaultMatrix, slot));
  }

  protected async readLayer(request: (page: number) => readonly number[]): Promise<DeviceList<KeyConfig>> {
    const layer = await readPages(8, (page) => this.ask(request(page)));
    return this.matrixToConfigValues([...layer.bytes], layer.complete);
  }

  /** Returns the changed keys of a layer. Also reads the macros that they play. */
  async matrixToConfigValues(matrix: KeyMatrix, complete = true): Promise<DeviceList<KeyConfig>> {
    if (matrix.length !== this.defaultMatrix.length) return [];
    const configs = matrixToConfigs(this.defaultMatrix, matrix, 'keyboard');
    let macrosComplete = true;
    for (const config of configs) {
      if (config.type !== 'ConfigMacro' || config.macroIndex === undefined) continue;
      const macro = await this.getMacro(config.macroIndex);
      config.macro = macro?.macroEvents ?? [];
      config.repeatCount = macro?.repeatCount ?? 0;
      macrosComplete &&= macro !== undefined;
    }
    return deviceList(configs, complete && macrosComplete);
  }

  protected async writeLayer(configs: readonly KeyConfig[], pages: readonly number[][]): Promise<boolean> {
    const macrosSent = await this.#writeMacros(macrosOf(configs));
    const sent = await sendAll(pages, (frame) => this.sendCommand(frame));
    return (await this.vendorSleep()) && sent && macrosSent;
  }

  protected async writeFnLayer(configs: readonly KeyConfig[], pages: readonly number[][]): Promise<boolean> {
    const macrosSent = await this.#writeMacros(macrosOf(configs));
    return (await this.setPages(pages)) && macrosSent;
  }

  protected async writeKey(config: KeyConfig, header: KeyHeader): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(config.original, config.index);
    if (slot === undefined || slot > 127) return false;
    const cell = configToMatrix(config);
    const macros = macrosOf([config]);
    const sent = await this.sendAndPause(withData(header(slot), cell));
    return (await this.#writeMacros(macros)) && sent;
  }

  /** Returns the key's new action. If the key is restored, that is its action in `factoryLayer`. */
  protected async writeFnKey(
    config: KeyConfig,
    factoryLayer: KeyMatrix,
    header: KeyHeader,
  ): Promise<KeyConfig | undefined> {
    const { original, index } = config;
    const slot = this.findIndexInDefaultMatrix(original, index);
    if (slot === undefined) return undefined;
    const restored = isRestore(config) ? cellAt(factoryLayer, slot) : undefined;
    const cell = restored ?? configToMatrix(config);
    const macros = macrosOf([config]);
    if (!(await this.set(...withData(header(slot), cell)))) return undefined;
    if (restored) {
      const named = changeArrToConfig(restored, original, index);
      return named ?? { type: 'ConfigUnknown', original, index, value: restored };
    }
    if (macros.length > 0) {
      if (!(await this.#writeMacros(macros))) return undefined;
      await this.vendorSleep();
    }
    return config;
  }

  getMacro(macroIndex: number): Promise<DeviceMacro | undefined> {
    return readMacro((page) => this.ask([this.macroCommands.get, macroIndex, page]));
  }

  /** Public API, unused here: `getMacro` also reads the macro's bytes. */
  buffToMacroEvents(buffer: ArrayLike<number>): DeviceMacro {
    return decodeMacro(Uint8Array.from(buffer));
  }

  /** Public API, unused here: macros are written together with their keys. */
  async setMacro(config: KeyConfig, macroIndex: number): Promise<boolean> {
    if (config.type !== 'ConfigMacro') return false;
    return this.#writeMacros([{ index: macroIndex, image: encodeMacro(config.macro, config.repeatCount) }]);
  }

  async #writeMacros(macros: readonly MacroWrite[]): Promise<boolean> {
    let written = true;
    for (const { index, image } of macros) {
      if (!image || !(await this.setPages(macroPages(this.macroCommands.set, index, image)))) written = false;
    }
    return written;
  }
}
