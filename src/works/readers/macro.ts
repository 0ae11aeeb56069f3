import type { UiMacro } from '#keys/macro';
import { decodeBuffer } from '../jsonPayload';
import { checkedMacro } from './macroFields';

/** The editor takes two seconds to draw a macro of this size, which is many times what a device can store. */
const MAX_BYTES = 2 ** 18;

/**
 * Reads a macro in its current or older form. Its `id` is empty if it had none. An unknown event makes the whole macro
 * unreadable: without that event, a key might stay pressed.
 */
export const readMacro = (payload: Uint8Array): UiMacro | undefined =>
  checkedMacro(decodeBuffer(payload, MAX_BYTES));
