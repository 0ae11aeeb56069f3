import { capturedKeyCode } from '#keys/keyTable';
import { appStore } from '#store';

/** Whether the keyboard has a switch of that name. The zones of a knob are none. */
export const isOnBoard = (key: string, store = appStore): boolean =>
  Object.hasOwn(store.keyboardState.keys, key) && !store.knobKeyCodes.includes(key);

/**
 * The current keyboard's name for the `code` of a key event. Browsers also report the key left of an ISO or JIS Enter
 * as "Backslash". The result may be a key that the board lacks: a layer or another keyboard can send it.
 */
export const typedKey = (code: string, store = appStore): string =>
  code === 'Backslash' && isOnBoard('IntlRo', store) ? 'IntlRo' : capturedKeyCode(code);
