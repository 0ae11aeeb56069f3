import { deepEqual } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { DeviceKind, KeyChangeKind, PendingKeyChange } from '#devices/types';

const keyless: readonly (DeviceKind | undefined)[] = ['dongle', 'audio'];

type OutcomeListener = (isWritten: boolean) => void;

/** Who wants to know what became of a change. Kept beside the changes, which are compared as plain data. */
const listeners = new WeakMap<PendingKeyChange, OutcomeListener[]>();

/** Oldest first. */
export const pendingChanges = ({ 按键修改积压, 按键修改动作 }: DJ): readonly PendingKeyChange[] =>
  按键修改动作 ? [...按键修改积压, 按键修改动作] : 按键修改积压;

/**
 * Asks the sync engine to write a key change. The record shows the newest one; one that wasn't taken yet moves
 * to the backlog, so that a quick user loses nothing. `onOutcome` is called once, when the change is written or
 * lost; of a loss the engine has told the user already.
 */
export function enqueueKeyChange(
  record: DJ,
  type: KeyChangeKind,
  keys: PendingKeyChange['keys'],
  onOutcome?: OutcomeListener,
): void {
  // Devices without keys never take a change, and the window stays locked as long as one waits.
  if (keyless.includes(record.deviceType.type)) {
    onOutcome?.(false);
    return;
  }
  const { 当前按键层, 当前Fn按键层, 当前Fn系统 } = record.KB改键设置;
  const change: PendingKeyChange = {
    type,
    keys,
    按键层: 当前按键层,
    Fn按键层: 当前Fn按键层,
    Fn系统: 当前Fn系统,
  };
  const waiting = pendingChanges(record);
  // An equal one would be written twice; the later place counts.
  const equal = waiting.find((other) => deepEqual(other, change));
  const inherited = (equal && listeners.get(equal)) ?? [];
  if (equal) listeners.delete(equal);
  listeners.set(change, onOutcome ? [...inherited, onOutcome] : inherited);
  record.按键修改积压 = waiting.filter((other) => other !== equal);
  record.按键修改动作 = change;
}

/** Takes this very change off the record: an equal one may have been posted meanwhile. */
export function finishChange(record: DJ, change: PendingKeyChange, isWritten: boolean): void {
  record.按键修改积压 = record.按键修改积压.filter((other) => other !== change);
  if (record.按键修改动作 === change) record.按键修改动作 = undefined;
  const waiting = listeners.get(change) ?? [];
  listeners.delete(change);
  for (const listener of waiting) listener(isWritten);
}
