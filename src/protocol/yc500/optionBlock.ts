/*
 * Converts the keyboard options to and from three bytes, with eight flags packed into the first.
 * Decoding also keeps the raw system bits, and encoding writes them back, so a value that is read,
 * changed in one field and written keeps bits that no option names.
 */
import type { OldKeyboardOption } from '#devices/types';
import { flag } from '../common/bytes';

const bits = {
  winKeyLockControl: 0b0000_0001,
  wasdKeyAndArrowKeyExchange: 0b0000_1000,
  ledOff: 0b0001_0000,
  sLedOff: 0b0010_0000,
  keyboardMode: 0b0100_0000,
  keyboardLockControl: 0b1000_0000,
};

/**
 * Covers both system bits, although only `MAC_BIT` decides between `mac` and `win`.
 */
const SYSTEM_BITS = 0b0000_0110;
const MAC_BIT = 0b0000_0010;

/** Returns three bytes: the flags, the Fn flag and the power-save flag. */
export function encodeOptionBlock(option: OldKeyboardOption): number[] {
  // The masks don't overlap, so adding works like OR: `mac` with `ledOff` gives 2 + 16 = 18. If
  // `systemBits` is present, it takes precedence over `system`.
  const flags =
    (option.systemBits ?? MAC_BIT * flag(option.system === 'mac')) +
    bits.winKeyLockControl * flag(option.winKeyLockControl) +
    bits.wasdKeyAndArrowKeyExchange * flag(option.wasdKeyAndArrowKeyExchange) +
    bits.ledOff * flag(option.ledOff) +
    bits.sLedOff * flag(option.sLedOff) +
    bits.keyboardMode * flag(option.keyboardMode) +
    bits.keyboardLockControl * flag(option.keyboardLockControl);
  return [flags, flag(option.keyboardFnKeyMatrix), flag(option.powerSaveMode)];
}

/**
 * Bytes missing from a short block count as 0, so their options read as off.
 */
export function decodeOptionBlock([flags = 0, fn = 0, powerSave = 0]: Uint8Array): OldKeyboardOption {
  const has = (bit: number) => (flags & bit) !== 0;
  return {
    system: has(MAC_BIT) ? 'mac' : 'win',
    systemBits: flags & SYSTEM_BITS,
    winKeyLockControl: has(bits.winKeyLockControl),
    wasdKeyAndArrowKeyExchange: has(bits.wasdKeyAndArrowKeyExchange),
    ledOff: has(bits.ledOff),
    sLedOff: has(bits.sLedOff),
    keyboardMode: has(bits.keyboardMode),
    keyboardLockControl: has(bits.keyboardLockControl),
    keyboardFnKeyMatrix: (fn & 1) === 1,
    powerSaveMode: powerSave !== 0,
  };
}
