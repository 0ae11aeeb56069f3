/*
 * Builds guards that test at run time whether an unknown value has the shape of a key
 * configuration, a layer, a macro event or a magnetism mode. Small checks for cells, mouse keys
 * and identities are combined into record checks, and those into checks of whole layers and modes,
 * so a change to a small check reaches the larger shapes that use it. The checks cover shape and
 * range; whether a function or gamepad name exists in the tables is left open.
 */
import {
  byType,
  isBoolean,
  isByte,
  isCount,
  isInteger,
  isNumber,
  isText,
  listOf,
  oneOf,
  optional,
  recordOf,
} from '#base/checks';
import { type KeyActionCode, MouseKey } from './actionCodes';
import type { KeyConfig, KeyConfigLayer } from './keyConfigs';
import type { MacroEvent } from './macro';
import type { MagnetismMode } from './magnetism';

/**
 * The length has to be tested separately, because a list of bytes may have any length.
 * `configToMatrix` returns such a value unchanged as a slot's four bytes.
 */
const isCell = (value: unknown): value is KeyActionCode => listOf(isByte)(value) && value.length === 4;

const isMouseKey = oneOf(...Object.values(MouseKey));

/**
 * Has to match the names in `playModes` in keyConfigs.ts: `configToMatrix` writes a name missing
 * there as mode 0.
 */
export const isMacroType = oneOf('repeat_times', 'on_off', 'touch_repeat');

const action = oneOf('down', 'up');

export const isMacroEvent = byType<MacroEvent>({
  keyboard: recordOf({ type: oneOf('keyboard'), action, value: isInteger }),
  mouse_button: recordOf({ type: oneOf('mouse_button'), action, value: isMouseKey }),
  mouse_move: recordOf({ type: oneOf('mouse_move'), dx: isNumber, dy: isNumber }),
  delay: recordOf({ type: oneOf('delay'), value: isNumber }),
});

/**
 * `original` may be negative, as codes below -1 also name keys, whereas `index` counts from 0.
 */
const identity = { original: isInteger, index: isCount };

const isPair = recordOf({
  ...identity,
  type: oneOf('ConfigSnap', 'ConfigMDS'),
  number: isCount,
  keyCode: isInteger,
});

/**
 * `key` of a combo isn't limited to a byte, since values above 255 hold a whole action: 167837696
 * is [10, 1, 0, 0]. `macroIndex` may be missing here, but `configToMatrix` throws without it.
 */
export const isKeyConfig = byType<KeyConfig>({
  combo: recordOf({ ...identity, type: oneOf('combo'), skey: isInteger, key: isInteger, key2: isInteger }),
  forbidden: recordOf({ ...identity, type: oneOf('forbidden') }),
  ConfigFunction: recordOf({
    ...identity,
    type: oneOf('ConfigFunction'),
    key: isText,
    value: optional(isCell),
  }),
  ConfigMacro: recordOf({
    ...identity,
    type: oneOf('ConfigMacro'),
    macro: listOf(isMacroEvent),
    macroType: isMacroType,
    repeatCount: isCount,
    macroIndex: optional(isByte),
  }),
  ConfigMouse: recordOf({ ...identity, type: oneOf('ConfigMouse'), key: isMouseKey }),
  ConfigSnap: isPair,
  ConfigMDS: isPair,
  ConfigMT: recordOf({
    ...identity,
    type: oneOf('ConfigMT'),
    keyCode: isInteger,
    keyCode2: isInteger,
    time: isNumber,
  }),
  ConfigControlRecoil: recordOf({
    ...identity,
    type: oneOf('ConfigControlRecoil'),
    method: oneOf('normal', 'switch_keep', 'switch_toggle'),
    gunIndex: isCount,
    bulletCount: isCount,
    bulletValue: listOf(isNumber),
  }),
  ConfigGamepad: recordOf({ ...identity, type: oneOf('ConfigGamepad'), key: isText }),
  ConfigUnknown: recordOf({ ...identity, type: oneOf('ConfigUnknown'), value: isCell }),
});

export const isKeyConfigLayer = recordOf<KeyConfigLayer>({
  profile: isCount,
  sonProfile: isCount,
  configs: listOf(isKeyConfig),
  reportRate: optional(isNumber),
  isFn: optional(isBoolean),
  fnSys: optional(oneOf('win', 'mac', 'ios', 'android')),
});

export const isMagnetismOption = oneOf('normal', 'dks', 'mt', 'tgl_hold', 'tgl_dots', 'snap');

/**
 * Accepts a missing value and 0, but no negative number.
 */
const amount = optional((value): value is number => isNumber(value) && value >= 0);

export const isMagnetismMode = recordOf<MagnetismMode>({
  ...identity,
  mode: oneOf('normal'),
  option: isMagnetismOption,
  fire: optional(isBoolean),
  firePressTravel: amount,
  fireLiftTravel: amount,
  travel: amount,
  liftTravel: amount,
  deadZoneTravel: amount,
  topDeadZoneTravel: amount,
  dynamicTravel: amount,
  triggerModes: optional(listOf(isCount)),
  mt_time: amount,
  bindKeyOriginal: optional(isInteger),
  bindKeyIndex: optional(isInteger),
  轴体: optional(isText),
  configs: optional(listOf(isKeyConfig)),
});
