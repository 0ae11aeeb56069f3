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
  // A control that was reached by the keys lets go when the test goes on.
  if (event.type === 'keydown' && isControl(event.target)) event.target.blur();
  // Tab would take the focus to the address bar, and the keys that are tested next with it.
  if ((isReserved(event) || event.code === 'Tab') && !isEditable(event.target)) suppress(event);
}

/** Follows the window's keys, and draws the caller again after each. */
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
      // Also for a repeat: F5, held a little longer, would reload the page.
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
