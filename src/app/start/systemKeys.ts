import { Platform } from '#services/build/platform';

/**
 * Lets the page hear a press and a release for each stroke. Windows tells it only of the release of PrintScreen, and
 * macOS of one event for each stroke of Caps Lock: a press where that switches it on, or else a release.
 */
export function completeStrokes(): void {
  /** Some systems do tell of the press of PrintScreen. */
  let isPrintPressed = false;

  const complete = (event: KeyboardEvent) => {
    const { code, type, target, isTrusted } = event;
    let isHalf = code === 'CapsLock' && Platform.platform === 'mac';
    if (code === 'PrintScreen') {
      isHalf = type === 'keyup' && !isPrintPressed;
      isPrintPressed = type === 'keydown';
    }
    // What is sent from here comes by once more.
    if (!isHalf || !isTrusted) return;
    event.stopImmediatePropagation();
    for (const half of ['keydown', 'keyup']) {
      const copy = new KeyboardEvent(half, event);
      // Macros take their delays from it, and a busy page gets the real event late.
      Object.defineProperty(copy, 'timeStamp', { value: event.timeStamp });
      target?.dispatchEvent(copy);
    }
  };
  for (const type of ['keydown', 'keyup'] as const) window.addEventListener(type, complete, true);
}
