import { cellAt, type KeyMatrix, matrixToHid, type PackedKeyCode } from '#keys/actionCodes';
import { changeArrToConfig, configToMatrix, type KeyConfig, matrixToConfigs } from '#keys/keyConfigs';
import { flag } from '../common/bytes';
import { encodeMacro, macroPages, readMacro } from '../common/macroBuffer';
import { deviceList, readPages, sendAll, toPages } from '../common/pages';
import { findSlot, layerOf } from '../common/slotLookup';
import type { DeviceList, DeviceMacro } from '../deviceProtocol';
import { Command } from './commands';
import { smallBoard } from './factoryLayers';
import { KeyboardFacts, systemCode } from './facts';

/** Asks for the factory action of an Fn slot: every part names the key itself. */
const isRestore = (config: KeyConfig) =>
  config.type === 'combo' && [config.skey, config.key, config.key2].every((code) => code === config.original);

interface MacroWrite {
  index: number;
  image: Uint8Array | undefined;
}

/** The macros of the keys that have one. Encoding them first keeps a macro that doesn't fit from being half sent. */
const macrosOf = (configs: readonly KeyConfig[]): MacroWrite[] =>
  configs.flatMap((config) =>
    config.type === 'ConfigMacro' && config.macroIndex !== undefined
      ? [{ index: config.macroIndex, image: encodeMacro(config.macro, config.repeatCount) }]
      : [],
  );

/** Key assignments: base layers with their sub-layers, Fn layers, and macros. */
export abstract class KeyboardLayers extends KeyboardFacts {
  /** Factory layers. The base one tells which slot every physical key has. */
  defaultMatrix: KeyMatrix = smallBoard;
  defaultFnMatrix: KeyMatrix = smallBoard;
  defaultFnMacMatrix: KeyMatrix = smallBoard;
  defaultFnIosMatrix: KeyMatrix = smallBoard;

  findIndexInDefaultMatrix(code: PackedKeyCode, index = 0): number | undefined {
    return findSlot(this.defaultMatrix, code, index);
  }

  findHidWithIndexInMatrix(slot: number): PackedKeyCode {
    return matrixToHid(cellAt(this.defaultMatrix, slot));
  }

  async getKeyConfig(profile: number, sonProfile: number): Promise<DeviceList<KeyConfig>> {
    const layer = await readPages(8, (page) =>
      this.ask([Command.FEA_CMD_GET_KEYMATRIX, profile, 255, page, sonProfile]),
    );
    return this.matrixToConfigValues([...layer.bytes], layer.complete);
  }

  async getFnKeyConfig(fnLayer: number, fnSystem: string): Promise<DeviceList<KeyConfig>> {
    const system = systemCode(fnSystem);
    const layer = await readPages(8, (page) =>
      this.ask([Command.FEA_CMD_GET_FN, system, fnLayer, 255, page]),
    );
    return this.matrixToConfigValues([...layer.bytes], layer.complete);
  }

  /** The changed keys of a layer, with the macros that they play. */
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

  async setKeyConfig(configs: readonly KeyConfig[], profile: number, sonProfile: number): Promise<boolean> {
    const pages = toPages(layerOf(this.defaultMatrix, configs), ({ page, length, last }) => [
      Command.FEA_CMD_SET_KEYMATRIX,
      profile,
      255,
      page,
      length,
      flag(last),
      sonProfile,
    ]);
    const macrosSent = await this.#writeMacros(macrosOf(configs));
    const sent = await sendAll(pages, (frame) => this.sendCommand(frame));
    await this.vendorSleep();
    return sent && macrosSent;
  }

  async setKeyConfigSimple(
    config: KeyConfig,
    profile: number,
    sonProfile = 0,
    save = true,
  ): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(config.original, config.index);
    if (slot === undefined || slot > 127) return false;
    const cell = configToMatrix(config);
    const macros = macrosOf([config]);
    const sent = await this.sendCommand([
      Command.FEA_CMD_SET_KEYMATRIX,
      profile,
      slot,
      0,
      0,
      flag(save),
      sonProfile,
      0,
      ...cell,
    ]);
    await this.vendorSleep();
    return (await this.#writeMacros(macros)) && sent;
  }

  async setFnKeyConfig(configs: readonly KeyConfig[], fnLayer: number, fnSystem: string): Promise<boolean> {
    const system = systemCode(fnSystem);
    const pages = toPages(layerOf(this.defaultMatrix, configs), ({ page, last }) => [
      Command.FEA_CMD_SET_FN,
      system,
      fnLayer,
      255,
      page,
      // The keyboard takes the last page's 8 bytes although it is announced as empty.
      last ? 0 : 56,
      flag(last),
    ]);
    const macrosSent = await this.#writeMacros(macrosOf(configs));
    if (!(await sendAll(pages, (frame) => this.sendCommand(frame)))) return false;
    await this.vendorSleep();
    return macrosSent;
  }

  async setFnKeyConfigSimple(
    config: KeyConfig,
    fnLayer: number,
    fnSystem: string,
  ): Promise<KeyConfig | undefined> {
    const { original, index } = config;
    const slot = this.findIndexInDefaultMatrix(original, index);
    if (slot === undefined) return undefined;
    const restored = isRestore(config) ? cellAt(this.#factoryFnLayer(fnSystem), slot) : undefined;
    const cell = restored ?? configToMatrix(config);
    const macros = macrosOf([config]);
    const frame = [Command.FEA_CMD_SET_FN, systemCode(fnSystem), fnLayer, slot, 0, 0, 0, 0, ...cell];
    if (!(await this.sendCommand(frame))) return undefined;
    await this.vendorSleep();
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

  #factoryFnLayer(fnSystem: string): KeyMatrix {
    if (fnSystem === 'mac') return this.defaultFnMacMatrix;
    return fnSystem === 'ios' ? this.defaultFnIosMatrix : this.defaultFnMatrix;
  }

  getMacro(macroIndex: number): Promise<DeviceMacro | undefined> {
    return readMacro((page) => this.ask([Command.FEA_CMD_GET_MACRO, macroIndex, page]));
  }

  async setMacro(config: KeyConfig, macroIndex: number): Promise<boolean> {
    if (config.type !== 'ConfigMacro') return false;
    return this.#writeMacros([{ index: macroIndex, image: encodeMacro(config.macro, config.repeatCount) }]);
  }

  async #writeMacros(macros: readonly MacroWrite[]): Promise<boolean> {
    let written = true;
    for (const { index, image } of macros) {
      const sent =
        image &&
        (await sendAll(macroPages(Command.FEA_CMD_SET_MACRO, index, image), (frame) =>
          this.sendCommand(frame),
        ));
      if (sent) await this.vendorSleep();
      else written = false;
    }
    return written;
  }
}
