import { deepClone } from '#base/equality';
import type { DJ } from '#devices/dj';
import { hidToMatrix } from '#keys/actionCodes';
import { type KeyConfig, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import type { MouseProtocol } from '#protocol/deviceProtocol';
import { findConfig } from '#store/keyData/layers';
import { hasLeftClick } from '#store/mouse/leftButton';
import type { ChangeAccess } from '../changeWriter';
import type { KeyEdit } from '../pendingEdits';
import type { Mouse } from './family';
import type { LayerCache } from './layerCache';
import { hasMacroToSend, macroPlaces } from './macroPlaces';

/** Returns a button's action in a layer, or its factory action if it isn't remapped. */
const actionOf = (configs: readonly KeyConfig[], { original, index }: KeyIdentity): KeyConfig =>
  findConfig(configs, { original, index }) ?? {
    type: 'ConfigUnknown',
    original,
    index,
    value: hidToMatrix(original),
  };

const without = (configs: readonly KeyConfig[], button: KeyIdentity) =>
  configs.filter((config) => !samePhysicalKey(config, button));

/** Returns the button that is changed, or undefined if the change affects the whole layer. */
function singleButton({ type, keys }: KeyEdit): KeyIdentity | undefined {
  const [original, ...others] = keys;
  const isSingle = type !== '配置修改' && typeof original === 'number' && others.length === 0;
  return isSingle ? { original, index: 0 } : undefined;
}

/** Writes changed buttons, and the macros that they play. */
export class ButtonWrites implements ChangeAccess {
  constructor(
    private readonly dev: Mouse,
    private readonly record: DJ,
    private readonly layers: LayerCache,
  ) {}

  async write(edit: KeyEdit): Promise<boolean> {
    const { dev, layers } = this;
    const profile = edit.按键层;
    const button = singleButton(edit);
    const hasSlot = (key: KeyIdentity) => dev.findIndexInDefaultMatrix(key.original, key.index) !== undefined;
    const isMeant = (key: KeyIdentity) => (button ? samePhysicalKey(key, button) : hasSlot(key));
    const shown = this.record.KB改键设置.所有改键信息.find((layer) => layer.profile === profile);
    if (!shown || (button && !hasSlot(button))) return false;
    const changed = deepClone(shown.configs.filter(isMeant));
    // Reject layers without a left click: in another model's configuration, it may be on a button that is missing here.
    if (edit.type === '配置修改' && !hasLeftClick(changed)) return false;
    // Read all profiles before writing a macro: any of them may use a macro slot.
    if (!(await layers.ensureFresh(changed.some(hasMacroToSend) ? layers.profiles : [profile]))) return false;
    const held = layers.of(profile)?.configs ?? [];
    if (!(await this.#writeMacros(changed, held.filter(isMeant)))) return false;
    const isSent = await (button
      ? this.#writeButton(edit, actionOf(changed, button))
      : dev.setKeyConfig(changed, profile));
    if (isSent) layers.note(profile, { configs: [...(button ? without(held, button) : []), ...changed] });
    return isSent;
  }

  noteGivenUp(edit: KeyEdit): void {
    this.layers.noteGivenUp(edit);
  }

  /** Writes the macros in `changed` to the mouse, and notes their slots. */
  async #writeMacros(changed: KeyConfig[], replaced: KeyConfig[]): Promise<boolean> {
    const places = macroPlaces(changed, replaced, this.layers.all);
    if (!places) return false;
    for (const { config, slot } of places) {
      if (!(await this.dev.setMacro(config, slot))) return false;
      config.macroIndex = slot;
      const old = findConfig(replaced, config);
      // Update the cached button now: it plays the new events even if the rest of the change is rejected.
      if (old?.type === 'ConfigMacro' && old.macroIndex === slot) {
        Object.assign(old, { macro: config.macro, repeatCount: config.repeatCount });
      }
    }
    return true;
  }

  #writeButton(edit: KeyEdit, config: KeyConfig): Promise<boolean> {
    const { dev } = this;
    return dev.type === 'mouse'
      ? this.#writeWhileOn(dev, edit, config)
      : dev.setKeyConfigSimple(config, edit.按键层);
  }

  /**
   * Writes a button of a CH585 mouse. The command always changes the current profile, which the mouse's own key may
   * switch at any moment. So the profile is checked before and after it.
   */
  async #writeWhileOn(dev: MouseProtocol, edit: KeyEdit, config: KeyConfig): Promise<boolean> {
    const { layers } = this;
    const profile = edit.按键层;
    if ((await dev.getCurrentProfile()) === profile) {
      if (!(await dev.setKeyConfigSimple(config, profile))) return false;
      const now = await dev.getCurrentProfile();
      if (now === profile) return true;
      // The command may have changed another profile. Restore the button there.
      const hit = now === undefined ? undefined : layers.of(now);
      for (const other of now === undefined ? layers.profiles : [now]) layers.noteGivenUp(edit, other);
      if (hit) await this.#writeIntoLayer(hit.profile, actionOf(hit.configs, config));
    }
    return this.#writeIntoLayer(profile, config);
  }

  /** Writes a button by rewriting its whole layer, because only the commands for layers contain the profile. */
  async #writeIntoLayer(profile: number, config: KeyConfig): Promise<boolean> {
    const configs = await this.dev.getKeyConfig(profile);
    return configs !== undefined && this.dev.setKeyConfig([...without(configs, config), config], profile);
  }
}
