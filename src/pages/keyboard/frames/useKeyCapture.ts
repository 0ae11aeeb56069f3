import { useEffect } from 'react';
import { htmlCodeMapHIDCode } from '#keys/keyTable';
import { appStore } from '#store';
import { useRerender } from '#store/useRerender';
import { typedKey } from '#ui/keyboard/interaction/boardKeys';
import { hasLeftKeyCapture, isKeyCaptureBypassed, useKeyCaptureExit } from '#ui/kit/page/keyCapture';
import { useLatest } from '#ui/kit/runtime/useLatest';

interface KeyCapture {
  readonly enabled?: boolean;
  /** Receives each typed key by the name that the current keyboard has for it. */
  readonly onKey: (key: string) => void;
  /** Tab never becomes part of a binding: it goes to the next place to fill. */
  readonly onTab: () => void;
  /** Takes back what was typed last. Without it, Backspace is a key like any other. */
  readonly onBackspace?: () => void;
}

/** A dialog over the page takes the focus, and with it the keys. */
const isInDialog = ({ target }: KeyboardEvent) =>
  target instanceof Element && target.closest('[role="dialog"]') !== null;

/** Takes the keys that are typed anywhere in the page as choices for the binding being edited. */
export function useKeyCapture({ enabled = true, ...handlers }: KeyCapture): void {
  const latest = useLatest(handlers);
  // While the pointer rests the page redraws once a second, too late for what is typed.
  const rerender = useRerender();
  const isTypingElsewhere = appStore.showSaveToMyWorkDialog || appStore.isShowLogInOrRegisterPopUp;
  const isListening = enabled && !isTypingElsewhere;
  useKeyCaptureExit(isListening);

  useEffect(() => {
    if (!isListening) return;
    // These count on their release, or with the next key: Escape, held, is the way out, and the others change windows.
    const lateKeys = ['Escape', appStore.getPlatform() === 'mac' ? 'Meta' : 'Alt'];
    let waiting: string | undefined;
    const take = (code: string) => {
      const { onKey, onTab, onBackspace } = latest.current;
      const key = typedKey(code);
      if (key === 'Tab') onTab();
      else if (key === 'Backspace' && onBackspace) onBackspace();
      // No keyboard could store a key without a usage.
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
    const release = ({ code }: KeyboardEvent) => {
      if (code === waiting) settle();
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
    // A modifier that is held comes before the key that is clicked.
    window.addEventListener('pointerdown', settle, true);
    return () => {
      window.removeEventListener('keydown', press);
      window.removeEventListener('keyup', release);
      window.removeEventListener('blur', forget);
      window.removeEventListener('pointerdown', settle, true);
    };
  }, [isListening]);
}
