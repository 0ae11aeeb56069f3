import { useLayoutEffect } from 'react';
import { asDefaultAction, hasModifier } from '../focus/keys';
import { useLatest } from '../runtime/useLatest';
import type { ElementRef } from '../runtime/widgetHooks';
import type { Range } from './geometry';

export interface SliderKeys {
  readonly value: number;
  readonly range: Range;
  readonly disabled?: boolean;
  /** The down arrow raises the value, because that is where the thumb goes. */
  readonly growsDown?: boolean;
  /** The nearest value that the slider offers. */
  settle(raw: number): number;
  onStep(value: number): void;
  /** Once after a run of steps: each commit is a write to the device. */
  onCommit?(value: number): void;
}

/** Milliseconds without a key that end a run; longer than a held key takes to repeat. */
const pause = 600;

function targetOf(key: string, value: number, { range: { min, max, step }, growsDown }: SliderKeys) {
  const up = growsDown ? -step : step;
  return {
    ArrowRight: value + step,
    ArrowLeft: value - step,
    ArrowUp: value + up,
    ArrowDown: value - up,
    PageUp: value + 10 * up,
    PageDown: value - 10 * up,
    Home: min,
    End: max,
  }[key];
}

export function useSliderKeys(ref: ElementRef, keys: SliderKeys): void {
  const latest = useLatest(keys);

  useLayoutEffect(() => {
    // The owner may show a step only at its next redraw, so the run counts on from its own last value.
    let run: { readonly value: number; readonly timer: ReturnType<typeof setTimeout> } | undefined;
    const endRun = () => {
      if (!run) return;
      const { value, timer } = run;
      run = undefined;
      clearTimeout(timer);
      latest.current.onCommit?.(value);
    };
    const pressKey = (event: KeyboardEvent) => {
      const from = run?.value ?? latest.current.value;
      const target = hasModifier(event) ? undefined : targetOf(event.key, from, latest.current);
      if (target === undefined || latest.current.disabled) return endRun();
      asDefaultAction(event, () => {
        const value = latest.current.settle(target);
        if (value === from) return;
        clearTimeout(run?.timer);
        run = { value, timer: setTimeout(endRun, pause) };
        latest.current.onStep(value);
      });
    };

    const listeners = new AbortController();
    const { signal } = listeners;
    ref.current?.addEventListener('keydown', pressKey, { signal });
    ref.current?.addEventListener('blur', endRun, { signal });
    // Before the press can select other keys or another device, which would get the value.
    window.addEventListener('pointerdown', endRun, { signal, capture: true });
    return () => {
      listeners.abort();
      // What it was for is gone, as with a drag that is cut short.
      clearTimeout(run?.timer);
    };
  }, []);
}
