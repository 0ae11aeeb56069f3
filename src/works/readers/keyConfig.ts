import { integerIn, isByte } from '#base/checks';
import { FunctionKeyCodes, GamepadKeyCodes } from '#keys/actionCodes';
import { isKeyConfig } from '#keys/keyChecks';
import { configToMatrix, type KeyConfig, type KeyConfigType, type KeyIdentity } from '#keys/keyConfigs';
import { inPairs } from '#keys/macro';
import { readDeviceMacro } from './macroFields';
import { type Fields, isNameIn, text } from './values';

/** A `PackedKeyCode` has four bytes, signed or unsigned. Mouse buttons have small negative numbers. */
const isKeyCode = integerIn(-(2 ** 31), 2 ** 32 - 1);

export const readKeyIdentity = (original: unknown, index: unknown): KeyIdentity | undefined => {
  const occurrence = index ?? 0;
  return isKeyCode(original) && isByte(occurrence) ? { original, index: occurrence } : undefined;
};

/** The fields to keep for each type of action. All other fields are dropped. */
const actionFields: Readonly<Record<KeyConfigType, (fields: Fields) => Fields | undefined>> = {
  combo: ({ skey = 0, key = 0, key2 = 0 }) => ({ skey, key, key2 }),
  forbidden: () => ({}),
  ConfigFunction: ({ key, value }) => ({ key: text(key), value }),
  // `macroIndex` is dropped: it is the macro's slot on another device.
  ConfigMacro(fields) {
    const played = readDeviceMacro(fields);
    return played && { ...played, macro: inPairs(played.macro) };
  },
  ConfigMouse: ({ key }) => ({ key }),
  ConfigSnap: ({ number, keyCode }) => ({ number, keyCode }),
  ConfigMDS: ({ number, keyCode }) => ({ number, keyCode }),
  ConfigMT: ({ keyCode, keyCode2, time }) => ({ keyCode, keyCode2, time }),
  // `gunIndex` is the number of a recoil table on the mouse. The table itself is never shared.
  ConfigControlRecoil: ({ method, gunIndex }) => ({ method, gunIndex, bulletCount: 0, bulletValue: [] }),
  ConfigGamepad: ({ key }) => ({ key }),
  ConfigUnknown: ({ value }) => ({ value }),
};

function canBeWritten(config: KeyConfig): boolean {
  if (config.type === 'ConfigMacro') return true;
  if (config.type === 'ConfigGamepad') return isNameIn(config.key, GamepadKeyCodes);
  if (config.type === 'ConfigFunction' && !config.value) return isNameIn(config.key, FunctionKeyCodes);
  return configToMatrix(config).every(isByte);
}

/** Returns undefined if the type of action is unknown, or if the action can't be written to a device. */
export function readKeyConfig(fields: Fields): KeyConfig | undefined {
  const { type, original, index } = fields;
  const config = isNameIn(type, actionFields) && {
    type,
    ...readKeyIdentity(original, index),
    ...actionFields[type](fields),
  };
  return isKeyConfig(config) && canBeWritten(config) ? config : undefined;
}
