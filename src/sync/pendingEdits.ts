import type { DJ } from '#devices/dj';
import type { KeyChangeKind, PendingKeyChange } from '#devices/types';
import { finishChange, pendingChanges } from '#store/keyData/pendingChanges';
import { notifyWriteFailed } from './requests';

/** A pending change of keys. "切换设备" (switch of device) is excluded, because it only requests a read. */
export type KeyEdit = PendingKeyChange & { type: Exclude<KeyChangeKind, '切换设备'> };

const isEdit = (change: PendingKeyChange): change is KeyEdit => change.type !== '切换设备';

const fnKinds: readonly KeyChangeKind[] = ['fn键', '恢复fn键', 'fn配置修改'];

export const isFnChange = ({ type }: PendingKeyChange): boolean => fnKinds.includes(type);

/** Oldest first. */
export const pendingEdits = (record: DJ): KeyEdit[] => pendingChanges(record).filter(isEdit);

export const pendingDeviceSwitches = (record: DJ): PendingKeyChange[] =>
  pendingChanges(record).filter((change) => !isEdit(change));

/** Removes changes that can't be written. Returns whether any of them changed keys: the caller then shows an error. */
export function endChanges(record: DJ, changes = pendingChanges(record)): boolean {
  for (const change of changes) finishChange(record, change, false);
  return changes.some(isEdit);
}

export function abandonChanges(record: DJ, changes?: readonly PendingKeyChange[]): void {
  if (endChanges(record, changes)) notifyWriteFailed();
}
