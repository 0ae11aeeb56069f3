import type { DJ } from '#devices/dj';
import type { KeyChangeKind, PendingKeyChange } from '#devices/types';

/** A change of keys; "切换设备" changes none, it tells that the user came to this keyboard. */
export type KeyEdit = PendingKeyChange & { type: Exclude<KeyChangeKind, '切换设备'> };

const isEdit = (change: PendingKeyChange): change is KeyEdit => change.type !== '切换设备';

const fnKinds: readonly KeyChangeKind[] = ['fn键', '恢复fn键', 'fn配置修改'];

export const isFnChange = ({ type }: PendingKeyChange): boolean => fnKinds.includes(type);

const waiting = ({ 按键修改积压, 按键修改动作 }: DJ): readonly PendingKeyChange[] =>
  按键修改动作 ? [...按键修改积压, 按键修改动作] : 按键修改积压;

/** Oldest first. */
export const waitingEdits = (record: DJ): KeyEdit[] => waiting(record).filter(isEdit);

export const waitingArrivals = (record: DJ): PendingKeyChange[] =>
  waiting(record).filter((change) => !isEdit(change));

/** Only this very one: an equal change may have been posted meanwhile. */
export function dropChange(record: DJ, change: PendingKeyChange): void {
  record.按键修改积压 = record.按键修改积压.filter((other) => other !== change);
  if (record.按键修改动作 === change) record.按键修改动作 = undefined;
}

export function dropChanges(record: DJ): void {
  record.按键修改积压 = [];
  record.按键修改动作 = undefined;
}
