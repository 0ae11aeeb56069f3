import type { RecoilStep } from '#devices/types';
import type { KeyMatrix } from '#keys/actionCodes';
import { configToMatrix, type KeyConfig, matrixToConfigs } from '#keys/keyConfigs';
import { UpgradableSession } from '../boot/upgradableSession';
import { layOut } from '../common/bytes';
import { encodeMacro, macroPages } from '../common/macroBuffer';
import { askPage, readPages, toPages } from '../common/pages';
import { buttonSlot, familyMatrix, withConfigs } from './buttons';
import { decodeRecoil, MAX_RECOIL_STEPS, recoilPages } from './recoil';

/** Commands that differ between the two mouse families: numbers, and headers up to the check byte. */
export interface MouseFrames {
  setButton(profile: number, slot: number): number[];
  setLayer(profile: number, page: number): number[];
  getLayer(profile: number): number[];
  readonly setMacro: number;
  readonly setRecoil: number;
  readonly getRecoil: number;
}

/** Reads and writes a mouse's buttons and recoil tables, and writes its macros. */
export abstract class MouseBase extends UpgradableSession {
  protected abstract readonly frames: MouseFrames;

  /** Factory layer. It also determines the slot of each button. */
  defaultMatrix: KeyMatrix = familyMatrix;

  findIndexInDefaultMatrix(button: number, index = 0): number | undefined {
    return buttonSlot(this.defaultMatrix, button, index);
  }

  configsToMatrix(configs: readonly KeyConfig[]): number[] {
    return withConfigs(this.defaultMatrix, configs);
  }

  async getKeyConfig(profile: number): Promise<KeyConfig[] | undefined> {
    const layer = await askPage(() => this.ask(this.frames.getLayer(profile)), 0);
    return layer && matrixToConfigs(this.defaultMatrix, [...layer]);
  }

  async setKeyConfig(configs: readonly KeyConfig[], profile: number): Promise<boolean> {
    return this.setPages(
      toPages(this.configsToMatrix(configs), ({ page }) => this.frames.setLayer(profile, page)),
    );
  }

  async setKeyConfigSimple(config: KeyConfig, profile: number): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(config.original, config.index);
    if (slot === undefined) return false;
    return this.set(...layOut({ 0: this.frames.setButton(profile, slot), 8: configToMatrix(config) }));
  }

  async setMacro(config: KeyConfig, macroIndex: number): Promise<boolean> {
    if (config.type !== 'ConfigMacro') return false;
    let image: Uint8Array | undefined;
    try {
      image = encodeMacro(config.macro, config.repeatCount);
    } catch {
      // The macro is too long for a slot.
      return false;
    }
    return image !== undefined && this.setPages(macroPages(this.frames.setMacro, macroIndex, image));
  }

  async getGun(table: number): Promise<RecoilStep[] | undefined> {
    const { bytes, complete } = await readPages(4, (page) => this.ask([this.frames.getRecoil, table, page]));
    return complete ? decodeRecoil(bytes) : undefined;
  }

  async setGun(steps: readonly RecoilStep[], table: number): Promise<boolean> {
    return (
      steps.length <= MAX_RECOIL_STEPS && this.setPages(recoilPages(this.frames.setRecoil, table, steps))
    );
  }
}
