import { useEffect } from 'react';
import { deviceStatusBus, vendorEventBus } from '#devices/buses';
import { httpStatusBus } from '#services/streams';
import { appStore } from '#store';
import { requestRerender } from '#store/frameTicker';

/**
 * Whatever the user does after a rest has to show its effect at once. Only an input, a change or a click tells of a
 * choice in a dialog or list of the system, of dictation and of a screen reader.
 */
const inputs = [
  'pointermove',
  'pointerdown',
  'pointerup',
  'wheel',
  'keydown',
  'keyup',
  'click',
  'input',
  'change',
  'resize',
] as const;

/**
 * The user also waits for what was switched on a device itself, and for a slow server. The store has it a moment after
 * these tell.
 */
const reports = [vendorEventBus, deviceStatusBus, httpStatusBus];

const SECOND = 1000;

/** Counts the seconds since something happened; the page redraws less often while it rests. */
export function useMouseIdleCounter(): void {
  useEffect(() => {
    let lastInput = performance.now();
    appStore.mouseIdleDuration = 0;
    // The timer catches up with the input by itself: setting it anew at every move of the pointer is costly.
    const count = () => {
      const left = lastInput + SECOND - performance.now();
      if (left <= 0) appStore.mouseIdleDuration += 1;
      timer = setTimeout(count, left > 0 ? left : SECOND);
    };
    let timer = setTimeout(count, SECOND);
    const restart = () => {
      const wasResting = appStore.mouseIdleDuration > 0;
      appStore.mouseIdleDuration = 0;
      lastInput = performance.now();
      // The next redraw may be a second away, too late for what the input is about to set off.
      if (wasResting) requestRerender();
    };
    const follow = ({ type }: Event) => {
      restart();
      // While a device is busy, the pointer alone sets off nothing.
      if (type !== 'pointermove') requestRerender();
    };
    for (const bus of reports) bus.subscribe(restart);
    // In the capture phase: some widgets keep their input from the window.
    for (const name of inputs) window.addEventListener(name, follow, { capture: true, passive: true });
    return () => {
      clearTimeout(timer);
      for (const bus of reports) bus.unsubscribe(restart);
      for (const name of inputs) window.removeEventListener(name, follow, { capture: true });
    };
  }, []);
}
