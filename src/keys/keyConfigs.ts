import { arrayEquals, findKeyByValue } from '#base/equality';
import {
  bytesToU32BE,
  cellAt,
  FunctionKeyCodes,
  functionNameOfCell,
  GamepadKeyCodes,
  gamepadNameOfCell,
  hidToMatrix,
  type KeyActionCode,
  type KeyMatrix,
  type MouseKey,
  MouseKeyCodes,
  matrixToHid,
  matrixToKeyCode,
  mouseKeyOfCell,
  type PackedKeyCode,
  sameKey,
  u32ToBytesBE,
} from './actionCodes';
import type { MacroEvent, MacroType } from './macro';

/** Names a physical key by the code of its default action; `index` counts the keys with the same code, from 0. */
export interface KeyIdentity {
  original: PackedKeyCode;
  index: number;
}

export interface ComboConfig extends KeyIdentity {
  type: 'combo';
  skey: number;
  /** HID usage of a key or, above 255, the four bytes of a whole action. */
  key: PackedKeyCode;
  key2: number;
}

interface ForbiddenConfig extends KeyIdentity {
  type: 'forbidden';
}

interface FunctionConfig extends KeyIdentity {
  type: 'ConfigFunction';
  /** A name in `FunctionKeyCodes`. */
  key: string;
  /** The four bytes, for functions with parameters (fire key, recoil toggles). */
  value?: KeyActionCode;
}

export interface MacroConfig extends KeyIdentity {
  type: 'ConfigMacro';
  macro: MacroEvent[];
  macroType: MacroType;
  repeatCount: number;
  /** The macro's slot on the device, assigned before the macro is written. */
  macroIndex?: number;
}

interface MouseConfig extends KeyIdentity {
  type: 'ConfigMouse';
  key: MouseKey;
}

export interface PairConfig extends KeyIdentity {
  type: 'ConfigSnap' | 'ConfigMDS';
  number: number;
  keyCode: number;
}

interface ModTapConfig extends KeyIdentity {
  type: 'ConfigMT';
  /** The key that a tap sends. */
  keyCode: number;
  /** The key that a hold sends. */
  keyCode2: number;
  /** How long a press has to last to count as held, in milliseconds. */
  time: number;
}

export type RecoilMethod = 'normal' | 'switch_keep' | 'switch_toggle';

interface RecoilConfig extends KeyIdentity {
  type: 'ConfigControlRecoil';
  method: RecoilMethod;
  gunIndex: number;
  bulletCount: number;
  bulletValue: number[];
}

interface GamepadConfig extends KeyIdentity {
  type: 'ConfigGamepad';
  /** A name in `GamepadKeyCodes`. */
  key: string;
}

interface UnknownConfig extends KeyIdentity {
  type: 'ConfigUnknown';
  value: KeyActionCode;
}

export type KeyConfig =
  | ComboConfig
  | ForbiddenConfig
  | FunctionConfig
  | MacroConfig
  | MouseConfig
  | PairConfig
  | ModTapConfig
  | RecoilConfig
  | GamepadConfig
  | UnknownConfig;

export type KeyConfigType = KeyConfig['type'];

export type FnSystem = 'win' | 'mac' | 'ios' | 'android';

/** The changed keys of one onboard layer and sub-layer. */
export interface KeyConfigLayer {
  profile: number;
  /** Sub-layer: 0 has the ordinary actions, 1 to 3 have the further actions of advanced keys. */
  sonProfile: number;
  configs: KeyConfig[];
  reportRate?: number;
  isFn?: boolean;
  fnSys?: FnSystem;
}

export const samePhysicalKey = (a: KeyIdentity, b: KeyIdentity): boolean =>
  a.index === b.index && sameKey(a.original, b.original);

/** Gives the key its factory action. */
export const ownAction = ({ original, index }: Readonly<KeyIdentity>): ComboConfig => ({
  type: 'combo',
  original,
  skey: 0,
  key: matrixToKeyCode(hidToMatrix(original)) >>> 0,
  key2: 0,
  index,
});

export const noAction = ({ original, index }: Readonly<KeyIdentity>): ForbiddenConfig => ({
  type: 'forbidden',
  original,
  index,
});

const NO_ACTION: KeyActionCode = [0, 0, 0, 0];

const playModes: readonly MacroType[] = ['repeat_times', 'on_off', 'touch_repeat'];

const recoilCodes: Readonly<Record<RecoilMethod, number>> = { normal: 4, switch_keep: 6, switch_toggle: 7 };

const readMacro = (key: KeyIdentity, [, mode, slot]: KeyActionCode): MacroConfig => ({
  ...key,
  type: 'ConfigMacro',
  macro: [],
  macroType: playModes[mode] ?? 'repeat_times',
  repeatCount: 0,
  macroIndex: slot,
});

const unknown = (key: KeyIdentity, value: KeyActionCode): UnknownConfig => ({
  ...key,
  type: 'ConfigUnknown',
  value,
});

// Keep mouse and device functions that our tables lack as bytes: otherwise writing the layer back would delete them.
const readMouse = (key: KeyIdentity, cell: KeyActionCode): KeyConfig => {
  const name = mouseKeyOfCell(cell);
  return name === undefined ? unknown(key, cell) : { ...key, type: 'ConfigMouse', key: name };
};

const readFunction = (key: KeyIdentity, cell: KeyActionCode): KeyConfig => {
  const name = functionNameOfCell(cell);
  return name === undefined ? unknown(key, cell) : { ...key, type: 'ConfigFunction', key: name };
};

const readGamepad = (key: KeyIdentity, cell: KeyActionCode): KeyConfig | undefined => {
  const name = gamepadNameOfCell(cell);
  return name === undefined ? undefined : { ...key, type: 'ConfigGamepad', key: name };
};

const isPlain = ([kind, a, , c]: KeyActionCode) => kind === 0 && a === 0 && c === 0;

const readChangedCell = (
  key: KeyIdentity,
  cell: KeyActionCode,
  device: 'keyboard' | 'mouse',
): KeyConfig | undefined => {
  const [kind, a, b, c] = cell;
  if (isPlain(cell) && b === 0) return noAction(key);
  if (isPlain(cell) && b === 3) return undefined;
  if (isPlain(cell) && b === 1) return unknown(key, cell);
  if (kind === 9) return readMacro(key, cell);
  if (kind === 1) return readMouse(key, cell);
  if (kind === 21) return readGamepad(key, cell);
  if (kind === 0) return { ...key, type: 'combo', skey: a, key: b, key2: c };
  if (functionNameOfCell(cell) !== undefined) return readFunction(key, cell);
  if (kind === 11) return { ...key, type: 'ConfigFunction', key: '火力', value: cell };
  // Only mice have recoil tables. On keyboards, the codes 4, 6 and 7 are the numbers of key pairs.
  const method = device === 'mouse' ? findKeyByValue(recoilCodes, a) : undefined;
  if (kind === 22 && method) {
    return { ...key, type: 'ConfigControlRecoil', method, gunIndex: b, bulletCount: 0, bulletValue: [] };
  }
  if (kind === 22) return { ...key, type: 'ConfigSnap', number: a, keyCode: b };
  if (kind === 23) return { ...key, type: 'ConfigMDS', number: a, keyCode: b };
  if (kind === 24) return { ...key, type: 'ConfigMT', keyCode: a, keyCode2: b, time: c * 10 };
  return unknown(key, cell);
};

/** Returns the keys whose action differs from the default, in slot order. */
export const matrixToConfigs = (
  defaultMatrix: KeyMatrix,
  matrix: KeyMatrix | null | undefined,
  device: 'keyboard' | 'mouse' = 'mouse',
): KeyConfig[] => {
  if (!Array.isArray(matrix)) return [];
  const configs: KeyConfig[] = [];
  const occurrences = new Map<number, number>();
  for (let slot = 0; 4 * slot < matrix.length; slot++) {
    const own = cellAt(defaultMatrix, slot);
    const packed = bytesToU32BE(own);
    const index = occurrences.get(packed) ?? 0;
    occurrences.set(packed, index + 1);
    const cell = cellAt(matrix, slot);
    const original = matrixToHid(own);
    if (original === 0 || bytesToU32BE(cell) === packed) continue;
    const config = readChangedCell({ original, index }, cell, device);
    if (config) configs.push(config);
  }
  return configs;
};

const functionKinds = new Set([2, 3, 6, 8, 10, 13, 14, 18, 19, 20, 22]);

/** Unlike `matrixToConfigs`, returns a key combination as a named function if there is one, such as "Ctrl_C". */
export const changeArrToConfig = (
  cell: KeyActionCode,
  original: PackedKeyCode,
  index: number,
): KeyConfig | undefined => {
  const key = { original, index };
  const [kind, a, b, c] = cell;
  if (isPlain(cell) && b === 1) return unknown(key, cell);
  if (isPlain(cell) && (b === 0 || b === 3)) return noAction(key);
  if (kind === 0 && functionNameOfCell(cell) === undefined) {
    return { ...key, type: 'combo', skey: a, key: b, key2: c };
  }
  if (kind === 0) return readFunction(key, cell);
  if (kind === 1) return readMouse(key, cell);
  if (functionKinds.has(kind)) {
    const config = readFunction(key, cell);
    const isRecoilToggle = kind === 22 && (a === 6 || a === 7);
    return isRecoilToggle && config.type === 'ConfigFunction' ? { ...config, value: cell } : config;
  }
  if (kind === 9) return readMacro(key, cell);
  if (kind === 21) return readGamepad(key, cell);
  return undefined;
};

/** Chords and pairs have one byte per key, so keys without a one-byte usage become 0. */
const usage = (code: PackedKeyCode) => (code >= 0 && code <= 255 ? code : 0);

const tableCell = (cell: readonly number[] | undefined): KeyActionCode =>
  cell?.length === 4 ? cellAt(cell, 0) : NO_ACTION;

/** Returns the four bytes for the key's slot. Throws if a macro has no slot yet. */
export const configToMatrix = (config: KeyConfig): KeyActionCode => {
  switch (config.type) {
    case 'combo':
      return config.key > 255
        ? u32ToBytesBE(config.key)
        : [0, usage(config.skey), usage(config.key), usage(config.key2)];
    case 'ConfigFunction':
      return config.value ?? tableCell(FunctionKeyCodes[config.key]);
    case 'ConfigMacro':
      if (config.macroIndex === undefined) throw new Error('写入宏失败');
      return [9, Math.max(playModes.indexOf(config.macroType), 0), config.macroIndex, 0];
    case 'ConfigMouse':
      return tableCell(MouseKeyCodes[config.key]);
    case 'ConfigSnap':
      return [22, config.number, usage(config.keyCode), 0];
    case 'ConfigMDS':
      return [23, config.number, usage(config.keyCode), 0];
    case 'ConfigMT':
      return [24, usage(config.keyCode), usage(config.keyCode2), Math.min(Math.trunc(config.time / 10), 255)];
    case 'ConfigControlRecoil':
      return [22, recoilCodes[config.method] ?? 7, config.gunIndex, 0];
    case 'ConfigGamepad':
      return tableCell(GamepadKeyCodes[config.key]);
    case 'ConfigUnknown':
      return config.value;
    default:
      return NO_ACTION;
  }
};

export const isSameAction = (a: KeyConfig, b: KeyConfig): boolean =>
  arrayEquals(configToMatrix(a), configToMatrix(b));

/** Whether a macro's events are unknown, for example because PAN1080 mice only report the macro's slot. */
export const lacksEvents = (config: KeyConfig): config is MacroConfig =>
  config.type === 'ConfigMacro' && config.macro.length === 0;
