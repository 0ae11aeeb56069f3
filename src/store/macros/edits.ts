// Functions that change the macro in the editor. `saveMacro` stores the changes.
import type { UiMacroEvent } from '#keys/macro';
import type { AppStore } from '../index';
import { delayOf, type Events, indexAfter, tidied, withClosingDelay, withoutPair } from './events';
import { standardDelay } from './index';
import { type Input, strokeOf } from './recording';

/** Inserts events after the event at `after` and its delay, or at the end. Returns the index of the first new event. */
function insert(store: AppStore, after: number | undefined, ...added: Events): number {
  const macro = store.currentSelectMacro;
  const events = withClosingDelay(macro.event, standardDelay(store.宏编辑));
  const index = after === undefined ? events.length : indexAfter(events, after);
  macro.event = tidied(events.toSpliced(index, 0, ...added));
  // Find the new events' index again: in a macro from elsewhere, `tidied` may have merged earlier delays.
  return tidied(events.slice(0, index)).length;
}

function startCapture(store: AppStore, index: number, savesOnMouse: boolean): void {
  store.macroInsertion = { index, savesOnMouse };
  store.宏编辑.isRecord = 'single';
}

/** Inserts a placeholder, which is replaced by the next key or mouse button that the user presses. */
export function addKey(store: AppStore, after?: number): void {
  startCapture(store, insert(store, after, { type: 'editing', action: 'keyboard' }), after !== undefined);
}

export function addPosition(store: AppStore, after?: number): void {
  const pause = delayOf(standardDelay(store.宏编辑));
  store.macroInsertion = { index: insert(store, after, { type: 'position', x: 0, y: 0 }, pause) };
  store.shouldAutoFocusPositionMacro = true;
}

export function changeEvent({ currentSelectMacro: macro }: AppStore, index: number, ...by: Events): void {
  macro.event = tidied(macro.event.toSpliced(index, 1, ...by));
}

/** Replaces an event by a press and release of the next key or button. The old key's other event remains. */
export function changeKey(store: AppStore, index: number): void {
  const isMouse = store.currentSelectMacro.event[index]?.type === 'mouse';
  const placeholder: UiMacroEvent = { type: 'editing', action: isMouse ? 'mouse' : 'keyboard' };
  store.currentSelectMacro.event = store.currentSelectMacro.event.with(index, placeholder);
  startCapture(store, index, true);
}

export function deleteEvent({ currentSelectMacro: macro }: AppStore, index: number): void {
  macro.event = withoutPair(macro.event, index);
}

/** Ends the capture and puts the pressed key or button in place of the placeholder, unless macros don't support it. */
export async function finishCapture(store: AppStore, input: Input): Promise<void> {
  if (store.宏编辑.isRecord !== 'single') return;
  const { index, savesOnMouse = false } = store.macroInsertion;
  const press = strokeOf(input, 'down');
  if (press && store.currentSelectMacro.event[index]?.type === 'editing') {
    const pause = delayOf(standardDelay(store.宏编辑));
    changeEvent(store, index, press, pause, { ...press, isDown: false }, pause);
  }
  await store.stopRecording(savesOnMouse && 'button' in input);
}
