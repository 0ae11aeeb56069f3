import { isByte } from '#base/checks';
import { readWords, type Words } from '#devices/catalogue/words';
import {
  bytesToU32BE,
  cellAt,
  FunctionKeyCodes,
  hidToMatrix,
  type KeyActionCode,
  type KeyMatrix,
} from '#keys/actionCodes';
import { firstKeyName, htmlCodeMapHIDCode, KeyTable } from '#keys/keyTable';
import type { SideLightModes } from '#protocol/vd5088/sideLight';

/*
 * A family of keyboards is one text with a profile for each model:
 *
 *   all class=pan1086              Words that apply to every keyboard of the text.
 *   S65_A keys=68 id=4015          A keyboard and the device ID that it reports. `keys=`, the number of its keys, has
 *                                  to come first: it marks the line as the start of a keyboard.
 *   base                           The actions of its keys: "@0" means from slot 0 on, "-" is a slot without a key.
 *    @0 - Escape Tab CapsLock
 *   fn 3: Escape Backquote; Digit1..Digit2 F1 F2
 *                                  The actions while Fn is held: keys, then their actions. 3 is the number of slots
 *                                  with an action. Every Fn layer has to state this number, and the tests check it.
 *   mac 2=fn: Escape -             The Fn layer on a Mac, if it differs: here the layer `fn` with one change. The layer
 *                                  for iOS is called `ios`.
 *   S65_B keys=68 id=4016 wireless
 *   base=S65_A @85 Home            The base layer of another keyboard, with one change.
 *   fn 128=DS2: Escape Backquote   All slots that aren't listed have the action DS2.
 *   light DAZZLE=7 COMMONCOLOR=FF0000,00FF00
 *                                  Light codes that differ from those of its device class, in hexadecimal.
 *   side effects=6 steady=FF0000,00FF00 readsOnly
 *                                  It has a side light. Words follow only if its modes are numbered in their own way
 *                                  (`SideLightModes`).
 *   editions 曜石黑 云朵白            The colours in which it is sold.
 *   S65_C keys=68 id=4017 same=S65_A
 *                                  The same keyboard under another name and device ID.
 *
 * An action is a name of the key table, a name of `FunctionKeyCodes`, or four bytes such as 10.3.0.0. `Space#1` is the
 * second key with the action Space, `Digit1..Equal` all keys from Digit1 to Equal in the key table.
 *
 * Further words of a keyboard's first line:
 *
 *   class=pan1086                  Its device class; vd5088 if missing.
 *   composed                       Composed from related boards: slots and Fn actions weren't checked on a real one.
 *   shown=Cedar80                  The name that users see, if it isn't the profile's.
 *   fnKeys=2                       The number of its Fn keys; 1 if missing. Only the tests use it.
 *   wireless cafe noLightSync layers=3 caps=german knobs=ArrowLeft_index1,Enter_index1,ArrowRight_index1
 *                                  For its row in the catalogue. Volume keys count as a knob, unless there is a
 *                                  calculator key or `knobs=none`.
 *                                  `Null` is the middle of a knob that can't be pressed.
 *   screen=wide                    Its screen, one of the catalogue's `keyboardScreens`.
 *   deep24                         A wireless keyboard that also has a deep sleep time for 2.4 GHz.
 *   switches=海木北极轴:海木,磁玉      The switch types that the user can choose, here the first with another display name.
 *                                  If missing, six common ones.
 *   mt                             A vd6609 that also accepts MT and MDS bindings, as every vd6602 does.
 *   company=tovenQX518             The company that sells it, if that isn't the maker. Keyboards of the
 *                                  `exclusiveCompanies` in company/build.json are only recognised by builds for one of
 *                                  these companies.
 *   layout=Common83_tovenQX518     Its measured picture, one of `handMadeLayouts`.
 */

const SLOTS = 128;

interface LightConstants {
  MAXSPEED?: number;
  DAZZLE?: number;
  NORMAL?: number;
  COMMONCOLOR?: readonly number[];
}

/** Factory data of a keyboard model. */
export interface KeyboardProfile {
  readonly id: string;
  readonly deviceId: number;
  readonly deviceClass: string;
  readonly shownName: string;
  readonly isComposed: boolean;
  /** Further words for its row in the catalogue, such as `wireless`. */
  readonly options: Words;
  readonly base: KeyMatrix;
  /** The Fn layer of Windows, and of systems without a layer of their own. */
  readonly fn: KeyMatrix;
  readonly mac?: KeyMatrix;
  readonly ios?: KeyMatrix;
  readonly light: LightConstants;
  readonly sideLight?: { readonly modes?: SideLightModes };
  readonly editions: readonly string[];
}

export interface ProfileFamily {
  readonly ids: readonly string[];
  /** Returns undefined for an unknown ID. A profile is parsed at the first call; later calls return the same object. */
  profile(id: string): KeyboardProfile | undefined;
}

const actionOf = (name: string): KeyActionCode => {
  if (name === '-') return [0, 0, 0, 0];
  const code = htmlCodeMapHIDCode(name);
  if (code !== undefined) return hidToMatrix(code);
  const bytes = FunctionKeyCodes[name] ?? name.split('.').map(Number);
  if (bytes.length !== 4 || !bytes.every(isByte)) throw new Error(`No action is called ${name}`);
  return cellAt(bytes, 0);
};

const fill = (action: KeyActionCode): KeyMatrix => Array.from({ length: SLOTS }, () => action).flat();

// Runs such as `KeyZ..Slash` skip second keys such as `KeyB_index1`, which are in between in the key table.
const runs = KeyTable.map(({ htmlCode }) => htmlCode).filter((name) => name === firstKeyName(name));

function slotOf(base: KeyMatrix, key: string): number {
  const [name = '', occurrence = 0] = key.split('#');
  const action = bytesToU32BE(actionOf(name));
  const slots = [...Array(SLOTS).keys()].filter((slot) => bytesToU32BE(cellAt(base, slot)) === action);
  const slot = slots[Number(occurrence)];
  if (slot === undefined) throw new Error(`No key is called ${key}`);
  return slot;
}

/** Returns the slots for `count` actions: "@6" means slot 6 and the following ones, "F1..F3" a run of keys. */
function slotsOf(base: KeyMatrix, keys: string, count: number): number[] {
  if (keys.startsWith('@')) return Array.from({ length: count }, (_, i) => Number(keys.slice(1)) + i);
  const [first = '', last] = keys.split('..');
  const run = last ? runs.slice(runs.indexOf(first), runs.indexOf(last) + 1) : [keys];
  if (run.length !== count) throw new Error(`${count} actions for ${keys}`);
  return run.map((key) => slotOf(base, key));
}

function layerOf(start: KeyMatrix, changes: string, base = start): KeyMatrix {
  const layer = [...start];
  const told = new Set<number>();
  for (const change of changes.split(/[;\n]/)) {
    const [keys, ...actions] = change.split(' ').filter(Boolean);
    if (!keys) continue;
    for (const [i, slot] of slotsOf(base, keys, actions.length).entries()) {
      if (told.has(slot)) throw new Error(`Told twice: slot ${slot}, by ${keys}`);
      told.add(slot);
      layer.splice(4 * slot, 4, ...actionOf(actions[i]!));
    }
  }
  // Frozen, because all keyboards of a model share the layer.
  return Object.freeze(layer);
}

function hexadecimal(text: string): number {
  if (!/^[\dA-F]+$/i.test(text)) throw new Error(`No hexadecimal number: ${text}`);
  return Number.parseInt(text, 16);
}

const colours = (text: string) => text.split(',').map(hexadecimal);

function refuseOthers(words: Words, known: readonly string[] = []): void {
  const other = Object.keys(words).find((word) => !known.includes(word));
  if (other !== undefined) throw new Error(`Unknown word: ${other}`);
}

function readLight(text: string): LightConstants {
  const { COMMONCOLOR, ...codes } = readWords(text);
  refuseOthers(codes, ['MAXSPEED', 'DAZZLE', 'NORMAL']);
  return {
    ...Object.fromEntries(Object.entries(codes).map(([name, code]) => [name, hexadecimal(code)])),
    ...(COMMONCOLOR && { COMMONCOLOR: colours(COMMONCOLOR) }),
  };
}

const usualSteadyColours = 'FF0000,FF8000,FFFF00,00FF00,00FFFF,0000FF,FF00FF,FFFFFF';

function readSideLight(text: string): SideLightModes | undefined {
  if (text === '') return undefined;
  const { effects = 6, steady = usualSteadyColours, readsOnly, ...others } = readWords(text);
  refuseOthers(others);
  return {
    effectCount: Number(effects),
    steadyColours: colours(steady),
    isForReadsOnly: readsOnly !== undefined,
  };
}

type FactoryData = Pick<KeyboardProfile, 'base' | 'fn' | 'mac' | 'ios' | 'light' | 'sideLight' | 'editions'>;

function readLines(lines: readonly string[], family: ProfileFamily): FactoryData {
  const empty = fill(actionOf('-'));
  let data: FactoryData = { base: empty, fn: empty, light: {}, editions: [] };
  const told = new Set<string | undefined>();
  for (const line of lines) {
    const [, kind, from = '-', rest = ''] = /^(\w+)(?: \d+)?(?:=([^\s:]+))?:?\s*(.*)$/s.exec(line) ?? [];
    if (told.has(kind)) throw new Error(`Told twice: ${kind}`);
    told.add(kind);
    if (kind === 'light') data = { ...data, light: readLight(rest) };
    else if (kind === 'side') data = { ...data, sideLight: { modes: readSideLight(rest) } };
    else if (kind === 'editions') data = { ...data, editions: rest.split(' ') };
    else if (kind === 'base' || kind === 'fn' || kind === 'mac' || kind === 'ios') {
      const start = (from === 'fn' ? data.fn : family.profile(from)?.[kind]) ?? fill(actionOf(from));
      data = { ...data, [kind]: layerOf(start, rest, kind === 'base' ? start : data.base) };
    } else throw new Error(`Unknown line: ${line}`);
  }
  return data;
}

/** The words allowed in a keyboard's first line. A word without a value is tested with a "=" at its end. */
const headWord =
  /^((keys|id|fnKeys|layers)=\d+|(class|same|shown|caps|knobs|screen|switches|company|layout)=.+|(composed|wireless|deep24|cafe|noLightSync|mt)=)$/;

function readProfile(id: string, words: Words, lines: string[], family: ProfileFamily): KeyboardProfile {
  const { id: deviceId, class: deviceClass, shown = id, composed, same, keys, fnKeys, ...options } = words;
  const unknown = Object.entries(words).find((word) => !headWord.test(word.join('=')));
  if (unknown) throw new Error(`Unknown word: ${unknown.join('=')}`);
  const model = same === undefined ? undefined : family.profile(same);
  if (same !== undefined && !model) throw new Error(`No keyboard is called ${same}`);
  // No lines may follow `same=`. If there are some, they probably belong to a keyboard whose `keys=` is missing.
  if (model && lines.length > 0) throw new Error(`Unknown line: ${lines[0]}`);
  return {
    ...(model ?? readLines(lines, family)),
    id,
    deviceId: Number(deviceId),
    deviceClass: model?.deviceClass ?? deviceClass ?? 'vd5088',
    shownName: shown,
    isComposed: composed !== undefined || model?.isComposed === true,
    options: { ...model?.options, ...options },
  };
}

export function readFamily(text: string): ProfileFamily {
  const [top = '', ...parts] = `\n${text.trim()}`.split(/\n\s*(?=\S+\s+keys=)/);
  const unknown = top.split('\n').find((line) => line !== '' && !/^\s*all\b/.test(line));
  if (unknown !== undefined) throw new Error(`Unknown line: ${unknown}`);
  const shared = readWords(top.replace(/^\s*all\b/, ''));
  const texts = new Map<string, string>();
  for (const part of parts) {
    const id = part.slice(0, part.indexOf(' '));
    if (texts.has(id)) throw new Error(`Told twice: ${id}`);
    texts.set(id, part);
  }
  const profiles = new Map<string, KeyboardProfile>();

  const family: ProfileFamily = {
    ids: [...texts.keys()],
    profile(id) {
      const part = texts.get(id);
      if (part !== undefined && !profiles.has(id)) {
        // A line that starts with a blank continues the previous line.
        const [head = '', ...lines] = part.slice(id.length).split(/\n(?! )/);
        profiles.set(id, readProfile(id, { ...shared, ...readWords(head) }, lines, family));
      }
      return profiles.get(id);
    },
  };
  return family;
}
