import { useLayoutEffect } from 'react';
import { asDefaultAction, hasModifier } from '../focus/keys';
import { useLatest } from '../runtime/useLatest';
import type { ElementRef } from '../runtime/widgetHooks';
import type { Range } from './geometry';

export interface SliderKeys {
  readonly value: number;
  readonly range: Range;
  readonly disabled?: boolean;
  /** Whether the thumb moves down as the value grows. The down arrow then raises the value. */
  readonly growsDown?: boolean;
  /** Returns the nearest allowed value. */
  settle(raw: number): number;
  onStep(value: number): void;
  /** Called once after a series of key presses, because each commit is written to the device. */
  onCommit?(value: number): void;
}

/** Debounce time for `onCommit`, in milliseconds. Must exceed the delay before a held key repeats. */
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
    // The value after the last key press: the owner may update `value` only at its next redraw.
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
    // Commit before the press selects other keys or another device, which would get the value.
    window.addEventListener('pointerdown', endRun, { signal, capture: true });
    return () => {
      listeners.abort();
      // Don't commit after unmounting: what was edited may be gone.
      clearTimeout(run?.timer);
    };
  }, []);
}
