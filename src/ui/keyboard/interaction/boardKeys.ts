import { capturedKeyCode } from '#keys/keyTable';
import { type AppStore, appStore } from '#store';

/** Whether the keyboard has a switch of that name. The zones of a knob are none. */
export const isOnBoard = (key: string, store = appStore): boolean =>
  Object.hasOwn(store.keyboardState.keys, key) && !store.knobKeyCodes.includes(key);

/** A board may have both "\" and "#". Only one with a key between Shift and Z was made for a country that types "#". */
const typesHash = (store: AppStore) =>
  isOnBoard('IntlRo', store) && (isOnBoard('IntlBackslash', store) || !isOnBoard('Backslash', store));

/**
 * The current keyboard's name for the `code` of a key event. Browsers report both "\" and the key left of an ISO or
 * JIS Enter as "Backslash". The result may be a key that the board lacks: a layer or another keyboard can send it.
 */
export const typedKey = (code: string, store = appStore): string =>
  code === 'Backslash' && typesHash(store) ? 'IntlRo' : capturedKeyCode(code);
