import { deepEqual } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { DeviceKind, KeyChangeKind, PendingKeyChange } from '#devices/types';

const keyless: readonly (DeviceKind | undefined)[] = ['dongle', 'audio'];

type OutcomeListener = (isWritten: boolean) => void;

/** Callbacks for the result of each change. Kept outside the changes, which are compared as plain data. */
const listeners = new WeakMap<PendingKeyChange, OutcomeListener[]>();

/**
 * Names of the switch settings that the user set with each change, such as `行程按下`. `RT` includes its two travels,
 * `行程设置` is a whole binding.
 */
const valueNames = new WeakMap<PendingKeyChange, readonly string[]>();

export const valuesSetBy = (change: PendingKeyChange): readonly string[] => valueNames.get(change) ?? [];

/** Returns the key changes that still have to be written, oldest first. */
export const pendingChanges = ({ 按键修改积压, 按键修改动作 }: DJ): readonly PendingKeyChange[] =>
  按键修改动作 ? [...按键修改积压, 按键修改动作] : 按键修改积压;

/**
 * Enqueues a key change for the sync engine. `按键修改动作` contains the newest change, `按键修改积压` the older ones.
 * `onOutcome` is called once, when the change was written or has failed. The sync engine itself shows a message about
 * failures. `values` are the names of the switch settings that the user has set.
 */
export function enqueueKeyChange(
  record: DJ,
  type: KeyChangeKind,
  keys: PendingKeyChange['keys'],
  onOutcome?: OutcomeListener,
  values: readonly string[] = [],
): void {
  // Ignore devices without keys: the change would never be written, and would lock the window for good.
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
  // Replace an equal pending change, so that it isn't written twice. The new one goes to the end of the queue.
  const equal = waiting.find((other) => deepEqual(other, change));
  const inherited = (equal && listeners.get(equal)) ?? [];
  if (equal) listeners.delete(equal);
  listeners.set(change, onOutcome ? [...inherited, onOutcome] : inherited);
  valueNames.set(change, [...(equal ? valuesSetBy(equal) : []), ...values]);
  record.按键修改积压 = waiting.filter((other) => other !== equal);
  record.按键修改动作 = change;
}

/** Removes this change from the queue, but not an equal one that was added meanwhile. */
export function finishChange(record: DJ, change: PendingKeyChange, isWritten: boolean): void {
  record.按键修改积压 = record.按键修改积压.filter((other) => other !== change);
  if (record.按键修改动作 === change) record.按键修改动作 = undefined;
  const waiting = listeners.get(change) ?? [];
  listeners.delete(change);
  for (const listener of waiting) listener(isWritten);
}
