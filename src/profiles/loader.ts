import {
  bytesToU32BE,
  cellAt,
  FunctionKeyCodes,
  hidToMatrix,
  type KeyActionCode,
  type KeyMatrix,
} from '#keys/actionCodes';
import { htmlCodeMapHIDCode, KeyTable } from '#keys/keyTable';

/*
 * A family of keyboards is a text of profiles:
 *
 *   S65_A keys=68 id=4015          A keyboard and the device ID that it reports, by which its settings are stored.
 *                                  `class=` names its device class where it isn't vd5088.
 *   base                           What its keys do, from a slot on; "-" is a slot without a key.
 *    @0 - Escape Tab CapsLock
 *   fn 3: Escape Backquote; Digit1..Digit2 F1 F2
 *                                  What they do while Fn is held, key by key.
 *   mac 2=fn: Escape -             The same on a Mac, if that differs: here layer "fn" with one change.
 *   S65_B keys=68 id=4016
 *   base=S65_A @85 Home            Another keyboard's layer with changes.
 *   fn 68=DS2: Escape Backquote    Every slot that isn't told holds this action.
 *   light DAZZLE=7 COMMONCOLOR=FF0000,00FF00
 *                                  Light codes that it numbers in its own way, in hexadecimal.
 *   S65_C keys=68 id=4017 same=S65_A
 *                                  Another name for a keyboard.
 *
 * The numbers are those of filled slots, for the tests. An action is a name of the key table, else of a function,
 * else four bytes: 10.3.0.0. `Space#1` is the second key that does the same, `Digit1..Equal` a run of the key table.
 */

const SLOTS = 128;

export interface LightConstants {
  MAXSPEED?: number;
  DAZZLE?: number;
  NORMAL?: number;
  COMMONCOLOR?: readonly number[];
}

/** A keyboard as it leaves the factory. */
export interface KeyboardProfile {
  readonly id: string;
  readonly deviceId: number;
  readonly deviceClass: string;
  readonly base: KeyMatrix;
  /** Fn layers; a system without one goes by that of Windows. */
  readonly fn: KeyMatrix;
  readonly mac?: KeyMatrix;
  readonly ios?: KeyMatrix;
  readonly light: LightConstants;
}

export interface ProfileFamily {
  readonly ids: readonly string[];
  /** Nothing for an unknown ID. Profiles are read when they are asked for, and shared. */
  profile(id: string): KeyboardProfile | undefined;
}

const actionOf = (name: string): KeyActionCode => {
  if (name === '-') return [0, 0, 0, 0];
  const code = htmlCodeMapHIDCode(name);
  if (code !== undefined) return hidToMatrix(code);
  const bytes = FunctionKeyCodes[name] ?? name.split('.').map(Number);
  if (bytes.length !== 4 || !bytes.every((byte) => byte >= 0 && byte < 256))
    throw new Error(`No action is called ${name}`);
  return cellAt(bytes, 0);
};

const fill = (action: KeyActionCode): KeyMatrix => Array.from({ length: SLOTS }, () => action).flat();

// The second keys of some usages stand among the others.
const runs = KeyTable.map(({ htmlCode }) => htmlCode).filter((name) => !name.endsWith('_index1'));

function slotOf(base: KeyMatrix, key: string): number {
  const [name = '', occurrence = 0] = key.split('#');
  const action = bytesToU32BE(actionOf(name));
  const slots = [...Array(SLOTS).keys()].filter((slot) => bytesToU32BE(cellAt(base, slot)) === action);
  const slot = slots[Number(occurrence)];
  if (slot === undefined) throw new Error(`No key is called ${key}`);
  return slot;
}

/** The slots that the start of an entry names; after a slot's number the next ones follow. */
function slotsOf(base: KeyMatrix, keys: string, count: number): number[] {
  if (keys.startsWith('@')) return Array.from({ length: count }, (_, i) => Number(keys.slice(1)) + i);
  const [first = '', last] = keys.split('..');
  const run = last ? runs.slice(runs.indexOf(first), runs.indexOf(last) + 1) : [keys];
  if (run.length !== count) throw new Error(`${count} actions for ${keys}`);
  return run.map((key) => slotOf(base, key));
}

function layerOf(start: KeyMatrix, changes: string, base = start): KeyMatrix {
  const layer = [...start];
  for (const change of changes.split(/[;\n]/)) {
    const [keys, ...actions] = change.split(' ').filter(Boolean);
    if (!keys) continue;
    for (const [i, slot] of slotsOf(base, keys, actions.length).entries())
      layer.splice(4 * slot, 4, ...actionOf(actions[i]!));
  }
  // All keyboards of a model share it.
  return Object.freeze(layer);
}

const hexadecimal = (text: string) => Number.parseInt(text, 16);

const readLight = (text: string): LightConstants =>
  Object.fromEntries(
    text.split(' ').map((constant) => {
      const [name = '', value = ''] = constant.split('=');
      return [name, name === 'COMMONCOLOR' ? value.split(',').map(hexadecimal) : hexadecimal(value)];
    }),
  );

type Layers = Partial<Record<'base' | 'fn' | 'mac' | 'ios', KeyMatrix>>;

export function readFamily(text: string): ProfileFamily {
  const texts = new Map(
    text
      .trim()
      .split(/\n(?=\S+ keys=)/)
      .map((part) => [part.slice(0, part.indexOf(' ')), part]),
  );
  const profiles = new Map<string, KeyboardProfile>();

  function profile(id: string): KeyboardProfile | undefined {
    const part = texts.get(id);
    const found = profiles.get(id) ?? (part === undefined ? undefined : read(id, part));
    if (found) profiles.set(id, found);
    return found;
  }

  function read(id: string, part: string): KeyboardProfile | undefined {
    // A line that starts with a blank goes on with the last one.
    const [head = '', ...lines] = part.split(/\n(?! )/);
    const deviceId = Number(/ id=(\d+)/.exec(head)?.[1]);
    const same = / same=(\S+)/.exec(head)?.[1];
    const model = same && profile(same);
    if (model) return { ...model, id, deviceId };

    const layers: Layers = {};
    let light: LightConstants = {};
    for (const line of lines) {
      const [, kind = '', from, rest = ''] = /^(\w+)(?: \d+)?(?:=([^\s:]+))?:?\s*(.*)$/s.exec(line) ?? [];
      if (kind === 'light') {
        light = readLight(rest);
        continue;
      }
      const layer = kind as keyof Layers;
      const start = from
        ? ((from === 'fn' ? layers.fn : profile(from)?.[layer]) ?? fill(actionOf(from)))
        : undefined;
      layers[layer] = layerOf(start ?? fill(actionOf('-')), rest, layers.base);
    }
    const { base = fill(actionOf('-')), fn = base, ...others } = layers;
    return {
      id,
      deviceId,
      deviceClass: / class=(\S+)/.exec(head)?.[1] ?? 'vd5088',
      base,
      fn,
      ...others,
      light,
    };
  }

  return { ids: [...texts.keys()], profile };
}
