import { capturedKeyCode } from '#keys/keyTable';
import { type AppStore, appStore } from '#store';

/** Whether the keyboard has a switch for this key. Turning or pressing a knob doesn't count as one. */
export const isOnBoard = (key: string, store = appStore): boolean =>
  Object.hasOwn(store.keyboardState.keys, key) && !store.knobKeyCodes.includes(key);

/**
 * Whether the browser's "Backslash" means `IntlRo`, which types "#" on ISO keyboards. A keyboard that also has "\"
 * counts as ISO only if it has a key between Shift and Z (`IntlBackslash`).
 */
const typesHash = (store: AppStore) =>
  isOnBoard('IntlRo', store) && (isOnBoard('IntlBackslash', store) || !isOnBoard('Backslash', store));

/**
 * Returns the current keyboard's name for the `code` of a key event. Browsers report both "\" and the key left of an
 * ISO or JIS Enter as "Backslash". The keyboard may lack the returned key: a layer or another keyboard can send it.
 */
export const typedKey = (code: string, store = appStore): string =>
  code === 'Backslash' && typesHash(store) ? 'IntlRo' : capturedKeyCode(code);
