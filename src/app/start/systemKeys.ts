import { Platform } from '#services/build/platform';

/**
 * Makes sure that each press of a key causes `keydown` and `keyup`. Windows only reports the release of PrintScreen.
 * macOS reports one event for each press of Caps Lock: `keydown` when it turns on, `keyup` when it turns off.
 */
export function completeStrokes(): void {
  /** Whether the system has reported the press of PrintScreen, as some do. */
  let isPrintPressed = false;

  const complete = (event: KeyboardEvent) => {
    const { code, type, target, isTrusted } = event;
    let isHalf = code === 'CapsLock' && Platform.platform === 'mac';
    if (code === 'PrintScreen') {
      isHalf = type === 'keyup' && !isPrintPressed;
      isPrintPressed = type === 'keydown';
    }
    // Ignore the events that are dispatched below: they reach this listener, too.
    if (!isHalf || !isTrusted) return;
    event.stopImmediatePropagation();
    for (const half of ['keydown', 'keyup']) {
      const copy = new KeyboardEvent(half, event);
      // Keep the original time: macros take their delays from it, and a busy page handles events late.
      Object.defineProperty(copy, 'timeStamp', { value: event.timeStamp });
      target?.dispatchEvent(copy);
    }
  };
  for (const type of ['keydown', 'keyup'] as const) window.addEventListener(type, complete, true);
}
