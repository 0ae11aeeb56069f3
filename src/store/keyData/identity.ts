import { hidToMatrix, matrixToHid, type PackedKeyCode } from '#keys/actionCodes';
import type { KeyIdentity } from '#keys/keyConfigs';
import { getKeyIndex, htmlCodeMapHIDCode, htmlCodeOfKey } from '#keys/keyTable';

// Cached, because every redraw looks up every key of the picture.
const identities = new Map<string, Readonly<KeyIdentity> | undefined>();

/** Returns the key's code and its position among the keys with this code, or undefined for a name without a code. */
export function keyIdentity(key: string): Readonly<KeyIdentity> | undefined {
  if (!identities.has(key)) {
    const code = key && htmlCodeMapHIDCode(key);
    identities.set(
      key,
      code ? { original: matrixToHid(hidToMatrix(code)), index: getKeyIndex(key) } : undefined,
    );
  }
  return identities.get(key);
}

/** Returns the key's name, such as "KeyA". */
export const keyName = ({ original, index }: Readonly<KeyIdentity>) => htmlCodeOfKey(original, index);

/** Returns the code with which another key can press this key, or 0 if there is none. */
export const actionCode = (key: string | undefined): PackedKeyCode => (key && htmlCodeMapHIDCode(key)) || 0;
