import type { KeyMatrix } from '#keys/actionCodes';
import type { KeyboardProtocol } from '../deviceProtocol';

const SLOTS = 128;

const cellOf = (text: string): number[] => {
  const bytes = text.split('.').map((byte) => Number.parseInt(byte, 16));
  const [usage = 0] = bytes;
  return bytes.length === 4 ? bytes : [0, 0, usage, 0];
};

/**
 * Parses a factory layer, slot by slot: "29" is the HID usage of a plain key, "0A.01.00.00" any other action (both
 * hexadecimal), and "-" an empty slot. "@75" continues at slot 75. Slots that aren't listed are empty.
 */
export function keyMatrix(text: string): KeyMatrix {
  const matrix = new Array<number>(4 * SLOTS).fill(0);
  let slot = 0;
  for (const word of text.trim().split(/\s+/)) {
    if (word.startsWith('@')) slot = Number(word.slice(1));
    else {
      if (word !== '-') matrix.splice(4 * slot, 4, ...cellOf(word));
      slot++;
    }
  }
  return matrix;
}

type FactoryFnLayers = Pick<
  KeyboardProtocol,
  'defaultFnMatrix' | 'defaultFnMacMatrix' | 'defaultFnIosMatrix'
>;

/** Systems without their own Fn layer use the one for Windows. */
export function factoryFnLayer(keyboard: FactoryFnLayers, system: string): KeyMatrix {
  if (system === 'mac') return keyboard.defaultFnMacMatrix;
  return (system === 'ios' && keyboard.defaultFnIosMatrix) || keyboard.defaultFnMatrix;
}
