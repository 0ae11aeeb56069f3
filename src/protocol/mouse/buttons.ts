import { hidToMatrix, type KeyMatrix, MouseKey } from '#keys/actionCodes';
import { configToMatrix, type KeyConfig } from '#keys/keyConfigs';
import { findSlot } from '../common/slotLookup';

const FREE_SLOTS = 12;

/** Slots 12 to 15 are the same on every mouse: two without a button, then the two directions of the wheel. */
const lastSlots = [
  [1, 0, 249, 1],
  [1, 0, 249, 255],
  hidToMatrix(MouseKey.SCROLLUP),
  hidToMatrix(MouseKey.SCROLLDOWN),
];

/** Builds a mouse's factory layer. `cells` are the actions of the first slots. */
export const mouseMatrix = (cells: readonly (readonly number[])[]): KeyMatrix =>
  Object.freeze(
    [...Array.from({ length: FREE_SLOTS }, (_, slot) => cells[slot] ?? [0, 0, 0, 0]), ...lastSlots].flat(),
  );

const { Left, Right, Middle, Forward, Back, Dpi, PAIR } = MouseKey;

export const familyMatrix = mouseMatrix([Left, Right, Middle, Forward, Back, Dpi, PAIR].map(hidToMatrix));

/** Finds a button's slot by its factory action. Ignores codes without an action: they would match empty slots. */
export const buttonSlot = (matrix: KeyMatrix, button: number, index = 0): number | undefined =>
  hidToMatrix(button).some(Boolean) ? findSlot(matrix, button, index) : undefined;

export function withConfigs(factory: KeyMatrix, configs: readonly KeyConfig[]): number[] {
  const layer = [...factory];
  for (const config of configs) {
    const slot = buttonSlot(factory, config.original, config.index);
    if (slot !== undefined) layer.splice(4 * slot, 4, ...configToMatrix(config));
  }
  return layer;
}
