/*
 * Collects the macro slots that layers use, and gives the macros of one layer the lowest free ones
 * from 0 to 49.
 */
import type { KeyConfig, KeyConfigLayer } from '#keys/keyConfigs';

const MACRO_SLOTS = 50;

const slotsOf = (configs: readonly KeyConfig[]) =>
  configs.flatMap((config) =>
    config.type === 'ConfigMacro' && config.macroIndex !== undefined ? [config.macroIndex] : [],
  );

export const usedSlots = (layers: readonly KeyConfigLayer[]): Set<number> =>
  new Set(layers.flatMap((layer) => slotsOf(layer.configs)));

export function freeSlot(used: ReadonlySet<number>): number | undefined {
  for (let slot = 0; slot < MACRO_SLOTS; slot++) if (!used.has(slot)) return slot;
  return undefined;
}

/** Assigns a slot to each macro of a layer. If there are too many, assigns none and returns false. */
export function placeMacros(configs: readonly KeyConfig[], elsewhere: ReadonlySet<number>): boolean {
  const macros = configs.filter((config) => config.type === 'ConfigMacro');
  // With 48 slots used elsewhere, 2 macros fit. A third is refused before any index changes.
  if (macros.length + elsewhere.size > MACRO_SLOTS) return false;
  const used = new Set(elsewhere);
  for (const macro of macros) {
    // Replaces an earlier index too. Adding the slot to the copied set keeps the next macro off
    // it.
    macro.macroIndex = freeSlot(used);
    if (macro.macroIndex !== undefined) used.add(macro.macroIndex);
  }
  return true;
}
