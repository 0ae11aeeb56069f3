import { useEffect } from 'react';
import { deviceStatusBus, vendorEventBus } from '#devices/buses';
import { httpStatusBus } from '#services/streams';
import { appStore } from '#store';
import { requestRerender } from '#store/frameTicker';

/**
 * Events that count as activity. Choices in system dialogs and lists, dictation and screen readers only cause `input`,
 * `change` or `click`.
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

/** Device and server events also count as activity: an idle page would show their changes up to a second late. */
const reports = [vendorEventBus, deviceStatusBus, httpStatusBus];

const SECOND = 1000;

/** Counts the seconds without activity in `mouseIdleDuration`. While the user is idle, the page redraws less often. */
export function useMouseIdleCounter(): void {
  useEffect(() => {
    let lastInput = performance.now();
    appStore.mouseIdleDuration = 0;
    // Don't restart the timer at each pointer move, which would be slow. It checks the time of the last input instead.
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
      // Redraw now: while idle, the next redraw may be a second away.
      if (wasResting) requestRerender();
    };
    const follow = ({ type }: Event) => {
      restart();
      // Redraw now: while a device is busy, the next redraw may be a second away. Pointer moves change nothing.
      if (type !== 'pointermove') requestRerender();
    };
    for (const bus of reports) bus.subscribe(restart);
    // Listen in the capture phase: some widgets stop the propagation of their events.
    for (const name of inputs) window.addEventListener(name, follow, { capture: true, passive: true });
    return () => {
      clearTimeout(timer);
      for (const bus of reports) bus.unsubscribe(restart);
      for (const name of inputs) window.removeEventListener(name, follow, { capture: true });
    };
  }, []);
}
