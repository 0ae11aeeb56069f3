import { useEffect, useRef, useState } from 'react';
import { useRerender } from '#store/useRerender';
import { isKeyCaptureBypassed, useKeyCaptureExit } from '#ui/kit/page/keyCapture';
import { isReserved } from './keyNames';
import { openKeySound } from './keySound';
import { APM_PERIOD, KeyTest } from './keyTest';

const isEditable = (target: EventTarget | null) =>
  target instanceof HTMLElement && (target.isContentEditable || target.matches('input, textarea, select'));

const isControl = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLElement && target.matches('button, a');

function suppress(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}

function keepFromBrowser(event: KeyboardEvent): void {
  if (isKeyCaptureBypassed(event)) return;
  // Remove the focus from a control that was reached with Tab: the tested key could press it.
  if (event.type === 'keydown' && isControl(event.target)) event.target.blur();
  // With Alt, Ctrl or Command held, keys open the browser's menus and dialogs, which take the next keys.
  const isShortcut = event.altKey || event.ctrlKey || event.metaKey;
  if ((isShortcut || isReserved(event)) && !isEditable(event.target)) suppress(event);
}

/** Records the window's key events, and renders the calling component again after each event. */
export function useKeyTest(isSoundOn: boolean) {
  const [test] = useState(() => new KeyTest());
  const rerender = useRerender();
  const playsSound = useRef(isSoundOn);
  playsSound.current = isSoundOn;
  useKeyCaptureExit();

  useEffect(() => {
    const sound = openKeySound();
    const listening = new AbortController();
    const { signal } = listening;
    const first = { capture: true, signal };
    const now = (change: (time: number) => void) => {
      change(Date.now());
      rerender();
    };

    const press = (event: KeyboardEvent) => {
      // Suppress auto-repeated keys, too: holding F5 would reload the page.
      keepFromBrowser(event);
      if (event.repeat) return;
      if (playsSound.current) sound?.play();
      now((time) => test.press(event, time));
    };
    const release = (event: KeyboardEvent) => {
      keepFromBrowser(event);
      now((time) => test.release(event, time));
    };
    const releaseAll = () => now((time) => test.releaseAll(time));

    window.addEventListener('keydown', press, first);
    window.addEventListener('keyup', release, first);
    window.addEventListener('contextmenu', suppress, first);
    window.addEventListener('blur', releaseAll, { signal });
    document.addEventListener('visibilitychange', () => document.hidden && releaseAll(), { signal });
    const timer = setInterval(() => now((time) => test.tick(time)), APM_PERIOD);
    return () => {
      listening.abort();
      clearInterval(timer);
      sound?.close();
    };
  }, []);

  const reset = () => {
    test.reset();
    rerender();
  };
  return { test, reset };
}
