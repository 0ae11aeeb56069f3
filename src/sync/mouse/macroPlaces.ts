import type { KeyConfig, KeyConfigLayer, MacroConfig } from '#keys/keyConfigs';
import { findConfig } from '#store/keyData/layers';
import { freeSlot, usedSlots } from '../macroSlots';

/** Whether to write the macro. Skips macros of which only the slot is known: writing them would erase their events. */
export const hasMacroToSend = (config: KeyConfig): config is MacroConfig =>
  config.type === 'ConfigMacro' && (config.macro.length > 0 || config.macroIndex === undefined);

export interface PlacedMacro {
  config: MacroConfig;
  slot: number;
}

/**
 * Chooses a slot for each macro in `changed` that has to be written. `replaced` has the buttons' old configurations:
 * a button keeps its old slot unless another button uses that slot. Returns undefined if there are too few slots.
 */
export function macroPlaces(
  changed: readonly KeyConfig[],
  replaced: readonly KeyConfig[],
  layers: readonly KeyConfigLayer[],
): PlacedMacro[] | undefined {
  const staying = [
    ...layers.flatMap(({ configs }) => configs).filter((config) => !replaced.includes(config)),
    ...changed.filter((config) => !hasMacroToSend(config)),
  ];
  const played = usedSlots([{ profile: 0, sonProfile: 0, configs: staying }]);
  const taken = new Set([...played, ...usedSlots(layers)]);
  const placed: PlacedMacro[] = [];
  for (const config of changed.filter(hasMacroToSend)) {
    const old = findConfig(replaced, config);
    const own = old?.type === 'ConfigMacro' ? old.macroIndex : undefined;
    const slot = own === undefined || played.has(own) ? freeSlot(taken) : own;
    if (slot === undefined) return undefined;
    played.add(slot);
    taken.add(slot);
    placed.push({ config, slot });
  }
  return placed;
}
