import type { DJ } from '#devices/dj';
import type { VendorEvent } from '#devices/types';
import type { DeviceProtocol } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';
import type { LightSync } from './lightSync';

/** Keeps a part of a device in sync with its record. If a task fails, the next pass runs it again. */
export interface DeviceSyncTask {
  /** Reads the device into the record. */
  writeToAppState(): Promise<void>;
  /** Writes the values that have changed in the record, and carries out requests. */
  writeToDevice(): Promise<void>;
  /** Receives the unsolicited reports of all devices while this device is connected. */
  readonly ___vendorSubscribe?: (event: VendorEvent) => void;
  /** Called if the device may have been used over another connection meanwhile: cached values may then be wrong. */
  invalidate?(): void;
  /** Called when cached values may be stale. They are still displayed, but writes must not rely on them. */
  markStale?(): void;
  /** Called after a device behind a receiver has become current or woken, to read lights and options again. */
  UpLight?(): Promise<void>;
  /** Called after the device has disconnected, to stop timers and services that would otherwise keep running. */
  release?(): void;
  /**
   * Called after a disconnect, or while the device is used over another connection. Drops unwritten changes, and
   * returns whether the user should see an error.
   */
  abandon?(): boolean;
  /**
   * Called after a reset, to assume defaults for values that can't be read. If not `isCertain`, the device may not have
   * been reset.
   */
  noteReset?(isCertain: boolean): void;
}

export interface DeviceTaskEntry {
  dev: DeviceProtocol;
  tasks: readonly DeviceSyncTask[];
}

export interface SyncContext {
  readonly store: AppStore;
  readonly lightSync: LightSync;
  /** All connected devices, by device key. */
  readonly deviceTaskMap: Map<string, DeviceTaskEntry>;
}

export type SyncTaskClass<Protocol extends DeviceProtocol = DeviceProtocol> = new (
  dev: Protocol,
  record: DJ,
  context: SyncContext,
) => DeviceSyncTask;

/** Whether changes have to wait. Boot loaders accept them without effect, and a pending reset would undo them. */
export const isWriteBlocked = ({ isSleep, deviceType, 恢复默认状态事件 }: DJ): boolean =>
  isSleep || deviceType.isBoot || 恢复默认状态事件 !== 'none_调用结束';
