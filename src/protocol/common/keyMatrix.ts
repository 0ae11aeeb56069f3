import type { KeyMatrix } from '#keys/actionCodes';
import type { KeyboardProtocol } from '../deviceProtocol';

const SLOTS = 128;

const cellOf = (text: string): number[] => {
  const bytes = text.split('.').map((byte) => Number.parseInt(byte, 16));
  const [usage = 0] = bytes;
  return bytes.length === 4 ? bytes : [0, 0, usage, 0];
};

/**
 * A factory layer of a keyboard from its cells in hexadecimal: "29" is a plain key, "0A.01.00.00" a whole action,
 * "-" an empty slot. "@75" goes on at that slot; slots that aren't named are empty.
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

/** A system without an Fn layer of its own has that of Windows. */
export function factoryFnLayer(keyboard: FactoryFnLayers, system: string): KeyMatrix {
  if (system === 'mac') return keyboard.defaultFnMacMatrix;
  return (system === 'ios' && keyboard.defaultFnIosMatrix) || keyboard.defaultFnMatrix;
}
