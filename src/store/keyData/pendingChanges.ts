import { deepEqual } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { DeviceKind, KeyChangeKind, PendingKeyChange } from '#devices/types';

const keyless: readonly (DeviceKind | undefined)[] = ['dongle', 'audio'];

/**
 * Asks the sync engine to write a key change. The record shows the newest one; one that wasn't taken yet moves
 * to the backlog, so that a quick user loses nothing.
 */
export function postKeyChange(record: DJ, type: KeyChangeKind, keys: PendingKeyChange['keys']): void {
  // Devices without keys never take a change, and the window stays locked as long as one waits.
  if (keyless.includes(record.deviceType.type)) return;
  const { 当前按键层, 当前Fn按键层, 当前Fn系统 } = record.KB改键设置;
  const change: PendingKeyChange = {
    type,
    keys,
    按键层: 当前按键层,
    Fn按键层: 当前Fn按键层,
    Fn系统: 当前Fn系统,
  };
  const earlier = record.按键修改动作;
  if (earlier && !deepEqual(earlier, change)) {
    // An equal one further back would be written twice; the later place counts.
    record.按键修改积压 = [...record.按键修改积压.filter((other) => !deepEqual(other, earlier)), earlier];
  }
  record.按键修改动作 = change;
}
