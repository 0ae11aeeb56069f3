import { useEffect, useMemo } from 'react';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { finishCapture } from '#store/macros/edits';
import type { Direction } from '#store/macros/recording';
import { hasLeftKeyCapture, isKeyCaptureBypassed, useKeyCaptureExit } from '#ui/kit/page/keyCapture';

/** Marks the toolbar, so that clicks on its buttons aren't recorded. */
export const toolbarAttribute = 'data-macro-toolbar';

type PageEvent = KeyboardEvent | MouseEvent;

const isPressOn = (event: PageEvent, selector: string) =>
  event.type === 'mousedown' && event.target instanceof Element && event.target.closest(selector);

const isOnToolbar = (event: PageEvent) => isPressOn(event, `[${toolbarAttribute}]`);

const sourceOf = (event: PageEvent) => ('code' in event ? event.code : event.button);

function listen(signal: AbortSignal): void {
  /** Key or mouse button that ended a capture. Its auto-repeats and its click must not trigger anything on the page. */
  let captured: string | number | undefined;

  const swallowCaptured = (event: PageEvent) => {
    if (sourceOf(event) !== captured) return;
    event.preventDefault();
    if (event.type === 'click') event.stopPropagation();
  };

  /** Pending press of Escape. Holding Escape for a second ends the key capture, and isn't recorded. */
  let pendingEscape: PageEvent | undefined;

  const recordStroke = (event: PageEvent, direction: Direction) => {
    const isEscape = sourceOf(event) === 'Escape';
    if (isEscape && direction === 'down') {
      pendingEscape ??= event;
      return;
    }
    const press = pendingEscape;
    pendingEscape = undefined;
    if (press && isEscape && hasLeftKeyCapture()) return;
    if (press) appStore.recordInput(press, 'down');
    appStore.recordInput(event, direction);
  };

  const take = (event: PageEvent, direction: Direction) => {
    const isNewPress = direction === 'down' && !('repeat' in event && event.repeat);
    if (isNewPress) captured = undefined;
    swallowCaptured(event);
    const { isRecord } = appStore.宏编辑;
    if (isRecord !== 'start') pendingEscape = undefined;
    if (isRecord === 'stop' || isOnToolbar(event) || sourceOf(event) === '') return;
    if ('key' in event && isKeyCaptureBypassed(event)) return;
    // Don't record clicks in the navigation: they leave the page, which ends the recording.
    if (isRecord === 'start' && isPressOn(event, 'nav')) return;
    event.preventDefault();
    if (isRecord === 'start') recordStroke(event, direction);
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
  // Ignore blur events of elements inside the page.
  on('blur', ({ target, timeStamp }) => {
    if (target !== window) return;
    pendingEscape = undefined;
    appStore.releaseRecordedKeys(timeStamp);
  });
  // Suppress the browser's context menu: with it open, the page would miss the release of the right button.
  on('contextmenu', (event) => {
    if (appStore.宏编辑.isRecord !== 'stop' || captured !== undefined) event.preventDefault();
  });
}

/** Passes the window's keys and mouse buttons to a running recording, or to the capture of a single key. */
export function useRecorderInput(): void {
  const isLive = appStore.宏编辑.isRecord === 'start';
  // Let a long Escape end the capture only if the recording was started by keyboard: mouse users can click to stop it.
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
      // Stop the recording if the page closes, such as after a disconnect: the user couldn't stop it any more.
      if (appStore.宏编辑.isRecord === 'stop') return;
      void appStore.stopRecording(false);
      notify('error', '宏录制已停止');
    };
  }, []);
}
