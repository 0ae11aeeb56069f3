/*
 * Builds the frame headers for reading and writing key assignments, and leaves paging, retries and
 * macro transfer to the inherited helpers. Base layers are addressed by profile and sub-layer, Fn
 * layers by system and layer. A whole layer goes out as pages under ALL_SLOTS, a single key under
 * its own slot number. Keys are located through defaultMatrix, so it has to match the physical
 * board.
 */
import type { KeyMatrix, PackedKeyCode } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { flag } from '../common/bytes';
import { factoryFnLayer } from '../common/keyMatrix';
import { PAGE, toPages } from '../common/pages';
import { findSlot, layerOf } from '../common/slotLookup';
import type { DeviceList } from '../deviceProtocol';
import { ALL_SLOTS, Command } from './commands';
import { smallBoard } from './factoryLayers';
import { KeyboardFacts, systemCode } from './facts';

/** Key assignments: base layers with their sub-layers, Fn layers, and macros. */
export abstract class KeyboardLayers extends KeyboardFacts {
  /** Factory layers. The base one tells which slot every physical key has. */
  defaultMatrix: KeyMatrix = smallBoard;
  /**
   * Subclasses replace those that differ on their board. When a single Fn key is restored, its
   * action comes from the one chosen for the system.
   */
  defaultFnMatrix: KeyMatrix = smallBoard;
  defaultFnMacMatrix: KeyMatrix = smallBoard;
  defaultFnIosMatrix: KeyMatrix = smallBoard;

  protected readonly macroCommands = { set: Command.FEA_CMD_SET_MACRO, get: Command.FEA_CMD_GET_MACRO };

  /**
   * Index 0 is the first slot with this action, 1 the second; undefined means there is no such
   * key.
   */
  findIndexInDefaultMatrix(code: PackedKeyCode, index = 0): number | undefined {
    return findSlot(this.defaultMatrix, code, index);
  }

  getKeyConfig(profile: number, sonProfile: number): Promise<DeviceList<KeyConfig>> {
    // The sub-layer comes right after the page here, but in byte 6 when writing.
    return this.readLayer((page) => [Command.FEA_CMD_GET_KEYMATRIX, profile, ALL_SLOTS, page, sonProfile]);
  }

  getFnKeyConfig(fnLayer: number, fnSystem: string): Promise<DeviceList<KeyConfig>> {
    return this.readLayer((page) => [Command.FEA_CMD_GET_FN, systemCode(fnSystem), fnLayer, ALL_SLOTS, page]);
  }

  async setKeyConfig(configs: readonly KeyConfig[], profile: number, sonProfile: number): Promise<boolean> {
    // An error while the pages are built rejects the promise before anything is sent.
    const pages = toPages(layerOf(this.defaultMatrix, configs), ({ page, length, last }) => [
      Command.FEA_CMD_SET_KEYMATRIX,
      profile,
      ALL_SLOTS,
      page,
      length,
      flag(last),
      sonProfile,
    ]);
    return this.writeLayer(configs, pages);
  }

  override setKeyConfigSimple(
    config: KeyConfig,
    profile: number,
    sonProfile = 0,
    save = true,
  ): Promise<boolean> {
    const command = Command.FEA_CMD_SET_KEYMATRIX;
    // The save mark sits where whole layers mark their last page. With save false, a later write
    // has to bring the mark.
    return this.writeKey(config, (slot) => [command, profile, slot, 0, 0, flag(save), sonProfile]);
  }

  async setFnKeyConfig(configs: readonly KeyConfig[], fnLayer: number, fnSystem: string): Promise<boolean> {
    const system = systemCode(fnSystem);
    // Slots are looked up in the base matrix, because configurations name a key by its base
    // action.
    const pages = toPages(layerOf(this.defaultMatrix, configs), ({ page, last }) => [
      Command.FEA_CMD_SET_FN,
      system,
      fnLayer,
      ALL_SLOTS,
      page,
      // The keyboard takes the last page's 8 bytes although it is announced as empty.
      last ? 0 : PAGE,
      flag(last),
    ]);
    return this.writeFnLayer(configs, pages);
  }

  override setFnKeyConfigSimple(
    config: KeyConfig,
    fnLayer: number,
    fnSystem: string,
  ): Promise<KeyConfig | undefined> {
    // A function, since the slot is known only once the key has been looked up.
    const header = (slot: number) => [Command.FEA_CMD_SET_FN, systemCode(fnSystem), fnLayer, slot];
    return this.writeFnKey(config, factoryFnLayer(this, fnSystem), header);
  }
}
