import type { UiMacro } from '#keys/macro';
import { decodeBuffer } from '../jsonPayload';
import { checkedMacro } from './macroFields';

/** The editor takes two seconds to draw a macro of this size, which is many times what a device holds. */
const MAX_BYTES = 2 ** 18;

/**
 * A macro of either form as the editor has it; its `id` is empty when it had none. One unknown event spoils the whole
 * macro, because without it a key might stay down.
 */
export const readMacro = (payload: Uint8Array): UiMacro | undefined =>
  checkedMacro(decodeBuffer(payload, MAX_BYTES));
