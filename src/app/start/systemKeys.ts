import { Platform, PlatformUtil } from '#services/build/platform';

const keyEvents = ['keydown', 'keyup'] as const;

const isModifier = ({ key }: KeyboardEvent) => /^(Alt|AltGraph|Control|Meta|Shift)$/.test(key);

function dispatchCopy(
  type: string,
  event: KeyboardEvent,
  target = event.target,
  time = event.timeStamp,
): void {
  const copy = new KeyboardEvent(type, event);
  // Keep the original time: macros take their delays from it, and a busy page handles events late.
  Object.defineProperty(copy, 'timeStamp', { value: time });
  target?.dispatchEvent(copy);
}

/**
 * Adds the releases that Chromium on Linux doesn't report: those between a dead key, such as ^ on German keyboards, and
 * the key that completes its character. Modifiers are released at the next press or click, if they are up by then.
 */
function completeDeadKeys(): void {
  /** The press of each held key, or null if its release was added. */
  const held = new Map<string, KeyboardEvent | null>();
  /** Latest press since a dead key. Undefined while releases are reported. */
  let latest: KeyboardEvent | undefined;

  /** Releases all held keys, except modifiers that are still held according to `event`. */
  const release = (event: KeyboardEvent | PointerEvent) => {
    if (!latest) return;
    for (const [code, press] of held) {
      if (!press || (isModifier(press) && event.getModifierState(press.key))) continue;
      held.set(code, null);
      dispatchCopy('keyup', press, event.target, latest.timeStamp);
    }
  };

  const follow = (event: KeyboardEvent) => {
    const { code, key, type, repeat, isTrusted, ctrlKey, altKey } = event;
    if (!isTrusted || repeat) return;
    if (type === 'keyup') {
      // Some releases are reported after all: ignore these.
      if (held.get(code) === null) event.stopImmediatePropagation();
      held.delete(code);
      return;
    }
    release(event);
    held.set(code, event);
    // With Ctrl or Alt, keys compose nothing.
    const canCompose = !ctrlKey && !altKey;
    if (!latest && (key !== 'Dead' || !canCompose)) return;
    // After a dead key, Enter is reported as "Process".
    const isUnreleased = /^(Dead|Process|Backspace|CapsLock)$/.test(key);
    const isCompleting = canCompose && !isUnreleased && !isModifier(event);
    latest = isCompleting ? undefined : event;
    if (!isUnreleased) return;
    event.stopImmediatePropagation();
    dispatchCopy('keydown', event);
    release(event);
  };
  for (const type of keyEvents) window.addEventListener(type, follow, true);
  window.addEventListener('pointerdown', release, true);
  window.addEventListener('blur', () => held.clear());
}

/**
 * Makes sure that each press of a key causes `keydown` and `keyup`. Windows only reports the release of PrintScreen.
 * macOS reports one event for each press of Caps Lock: `keydown` when it turns on, `keyup` when it turns off.
 */
export function completeStrokes(): void {
  if (Platform.platform === 'linux' && PlatformUtil.getBrowserType() !== 'firefox') completeDeadKeys();
  /** Whether the system has reported the press of PrintScreen, as some do. */
  let isPrintPressed = false;

  const complete = (event: KeyboardEvent) => {
    const { code, type, isTrusted } = event;
    let isHalf = code === 'CapsLock' && Platform.platform === 'mac';
    if (code === 'PrintScreen') {
      isHalf = type === 'keyup' && !isPrintPressed;
      isPrintPressed = type === 'keydown';
    }
    // Ignore the events that are dispatched below: they reach this listener, too.
    if (!isHalf || !isTrusted) return;
    event.stopImmediatePropagation();
    for (const half of keyEvents) dispatchCopy(half, event);
  };
  for (const type of keyEvents) window.addEventListener(type, complete, true);
}
