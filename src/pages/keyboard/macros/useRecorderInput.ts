import { useEffect, useMemo } from 'react';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { finishCapture } from '#store/macros/edits';
import type { Direction } from '#store/macros/recording';
import { hasLeftKeyCapture, isKeyCaptureBypassed, useKeyCaptureExit } from '#ui/kit/page/keyCapture';

/** Marks the tool bar, whose presses are meant for its buttons and never recorded. */
export const toolbarAttribute = 'data-macro-toolbar';

type PageEvent = KeyboardEvent | MouseEvent;

const isPressOn = (event: PageEvent, selector: string) =>
  event.type === 'mousedown' && event.target instanceof Element && event.target.closest(selector);

const isOnToolbar = (event: PageEvent) => isPressOn(event, `[${toolbarAttribute}]`);

const sourceOf = (event: PageEvent) => ('code' in event ? event.code : event.button);

function listen(signal: AbortSignal): void {
  /** The key or button that ended a capture. Its repeats and its click must not work the page. */
  let captured: string | number | undefined;

  const swallowCaptured = (event: PageEvent) => {
    if (sourceOf(event) !== captured) return;
    event.preventDefault();
    if (event.type === 'click') event.stopPropagation();
  };

  /** A press of Escape waits for what comes next: held for a second, it is the way out and no key. */
  let waiting: PageEvent | undefined;

  const record = (event: PageEvent, direction: Direction) => {
    const isEscape = sourceOf(event) === 'Escape';
    if (isEscape && direction === 'down') {
      waiting ??= event;
      return;
    }
    const press = waiting;
    waiting = undefined;
    if (press && isEscape && hasLeftKeyCapture()) return;
    if (press) appStore.recordInput(press, 'down');
    appStore.recordInput(event, direction);
  };

  const take = (event: PageEvent, direction: Direction) => {
    const isNewPress = direction === 'down' && !('repeat' in event && event.repeat);
    if (isNewPress) captured = undefined;
    swallowCaptured(event);
    const { isRecord } = appStore.宏编辑;
    if (isRecord !== 'start') waiting = undefined;
    if (isRecord === 'stop' || isOnToolbar(event) || sourceOf(event) === '') return;
    if ('key' in event && isKeyCaptureBypassed(event)) return;
    // Whoever leaves by the menu ends the recording with that click.
    if (isRecord === 'start' && isPressOn(event, 'nav')) return;
    event.preventDefault();
    if (isRecord === 'start') record(event, direction);
    else if (isNewPress) {
      captured = sourceOf(event);
      void finishCapture(appStore, event);
    }
  };

  const on = <Type extends keyof WindowEventMap>(type: Type, act: (event: WindowEventMap[Type]) => void) =>
    window.addEventListener(type, act, { capture: true, signal });
  on('keydown', (event) => take(event, 'down'));
  on('keyup', (event) => take(event, 'up'));
  on('mousedown', (event) => take(event, 'down'));
  on('mouseup', (event) => take(event, 'up'));
  on('click', swallowCaptured);
  // Fields and buttons lose the focus too.
  on('blur', ({ target, timeStamp }) => {
    if (target !== window) return;
    waiting = undefined;
    appStore.releaseRecordedKeys(timeStamp);
  });
  // The browser's menu would take the release of the right button for itself.
  on('contextmenu', (event) => {
    if (appStore.宏编辑.isRecord !== 'stop' || captured !== undefined) event.preventDefault();
  });
}

/** Hands the window's keys and mouse buttons to a recording or capture, for as long as the editor is shown. */
export function useRecorderInput(): void {
  const isLive = appStore.宏编辑.isRecord === 'start';
  // Whoever began with the pointer can also stop with it, and may want a long Escape in the macro.
  const isByKey = useMemo(
    () => isLive && document.activeElement?.matches(':focus-visible') === true,
    [isLive],
  );
  useKeyCaptureExit(isByKey);
  useEffect(() => {
    const listening = new AbortController();
    listen(listening.signal);
    return () => {
      listening.abort();
      // The page also goes with its device. A recording that nobody can stop would block half the application.
      if (appStore.宏编辑.isRecord === 'stop') return;
      void appStore.stopRecording(false);
      notify('error', '宏录制已停止');
    };
  }, []);
}
