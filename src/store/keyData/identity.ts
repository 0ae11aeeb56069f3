import { hidToMatrix, matrixToHid, type PackedKeyCode } from '#keys/actionCodes';
import type { KeyIdentity } from '#keys/keyConfigs';
import { getKeyIndex, htmlCodeMapHIDCode, htmlCodeOfKey } from '#keys/keyTable';

// Every key of the picture is looked up on every redraw.
const identities = new Map<string, Readonly<KeyIdentity> | undefined>();

/** Code and occurrence of a key; nothing for a name without a code. */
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

/** Page key code name of a key. */
export const keyName = ({ original, index }: Readonly<KeyIdentity>) => htmlCodeOfKey(original, index);

/** Code of a key that a configuration names as its action, 0 for none. */
export const actionCode = (key: string | undefined): PackedKeyCode => (key && htmlCodeMapHIDCode(key)) || 0;
