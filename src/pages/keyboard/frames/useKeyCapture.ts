import { useEffect } from 'react';
import { htmlCodeMapHIDCode } from '#keys/keyTable';
import { appStore } from '#store';
import { useRerender } from '#store/useRerender';
import { typedKey } from '#ui/keyboard/interaction/boardKeys';
import { hasLeftKeyCapture, isKeyCaptureBypassed, useKeyCaptureExit } from '#ui/kit/page/keyCapture';
import { useLatest } from '#ui/kit/runtime/useLatest';

interface KeyCapture {
  readonly enabled?: boolean;
  /** Called for each typed key, with the current keyboard's name for it (see `typedKey`). */
  readonly onKey: (key: string) => void;
  /** Called for Tab, which never becomes part of a binding: it selects the next part to fill. */
  readonly onTab: () => void;
  /** Called for Backspace, to remove the last key. Without this, Backspace is captured like any other key. */
  readonly onBackspace?: () => void;
}

/** Keys typed in a dialog are meant for the dialog, not for the binding. */
const isInDialog = ({ target }: KeyboardEvent) =>
  target instanceof Element && target.closest('[role="dialog"]') !== null;

/** Captures keys typed anywhere on the page, for the binding being edited. */
export function useKeyCapture({ enabled = true, ...handlers }: KeyCapture): void {
  const latest = useLatest(handlers);
  // Redraw right after each key, without waiting for the page's next frame.
  const rerender = useRerender();
  const isTypingElsewhere = appStore.showSaveToMyWorkDialog || appStore.isShowLogInOrRegisterPopUp;
  const isListening = enabled && !isTypingElsewhere;
  useKeyCaptureExit(isListening);

  useEffect(() => {
    if (!isListening) return;
    // Handle these keys on release or at the next key: a long Escape ends the capture, Alt and Meta may switch windows.
    const lateKeys = ['Escape', appStore.getPlatform() === 'mac' ? 'Meta' : 'Alt'];
    let waiting: string | undefined;
    const take = (code: string) => {
      const { onKey, onTab, onBackspace } = latest.current;
      const key = typedKey(code);
      if (key === 'Tab') onTab();
      else if (key === 'Backspace' && onBackspace) onBackspace();
      // Keyboards can't store keys without a HID usage.
      else if (htmlCodeMapHIDCode(key)) onKey(key);
      rerender();
    };
    const forget = () => {
      waiting = undefined;
    };
    const settle = () => {
      const code = waiting;
      forget();
      if (code && !hasLeftKeyCapture()) take(code);
    };
    /** Adds a held modifier before the key that is clicked. Escape isn't added: it may be held to end the capture. */
    const settleModifier = () => (waiting === 'Escape' ? forget() : settle());
    const release = (event: KeyboardEvent) => {
      if (event.code !== waiting) return;
      // The release of Alt opens Firefox's menu, which would receive the next keys.
      event.preventDefault();
      settle();
    };
    const press = (event: KeyboardEvent) => {
      if (isKeyCaptureBypassed(event) || isInDialog(event)) return;
      event.preventDefault();
      appStore.isHighlightKeyCells = false;
      if (event.repeat || !event.code) return;
      settle();
      if (lateKeys.includes(event.key)) waiting = event.code;
      else take(event.code);
    };
    window.addEventListener('keydown', press);
    window.addEventListener('keyup', release);
    window.addEventListener('blur', forget);
    window.addEventListener('pointerdown', settleModifier, true);
    return () => {
      window.removeEventListener('keydown', press);
      window.removeEventListener('keyup', release);
      window.removeEventListener('blur', forget);
      window.removeEventListener('pointerdown', settleModifier, true);
    };
  }, [isListening]);
}
