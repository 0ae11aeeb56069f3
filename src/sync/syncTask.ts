import type { DJ } from '#devices/dj';
import type { VendorEvent } from '#devices/types';
import type { DeviceProtocol } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';
import type { LightSync } from './lightSync';

/**
 * Keeps a part of a device's record and the device itself in step. Tasks of one device run one after the other; a
 * task that fails is tried again on the next pass.
 */
export interface DeviceSyncTask {
  /** Reads the device into the record. */
  writeToAppState(): Promise<void>;
  /** Writes to the device what the record says differently, and carries out what was asked for. */
  writeToDevice(): Promise<void>;
  /** Gets what devices report by themselves, from the device's arrival until it leaves. */
  readonly ___vendorSubscribe?: (event: VendorEvent) => void;
  /**
   * Another record of the model was in use since this one, maybe for the same device: nothing that is known is certain
   * any more. What is on show is read again by the write that follows.
   */
  invalidate?(): void;
  /** The device was away for long, maybe on another computer: what is known stays on show, but no write builds on it. */
  markStale?(): void;
  /** Reads again what may have changed while the device was out of sight. */
  UpLight?(): Promise<void>;
  /** The device has left: ends what would outlast it. */
  release?(): void;
  /** The device has left, or is used by another connection: ends what waits. True if the user has to be told of it. */
  abandon?(): boolean;
  /**
   * The device has gone back to its factory state, and what can't be read with it. Unless that is certain, another
   * device may have.
   */
  noteReset?(isCertain: boolean): void;
}

export interface DeviceTaskEntry {
  dev: DeviceProtocol;
  tasks: readonly DeviceSyncTask[];
}

/** What tasks use besides their device and its record. */
export interface SyncContext {
  readonly store: AppStore;
  readonly lightSync: LightSync;
  /** The devices that are there, by device key. */
  readonly deviceTaskMap: Map<string, DeviceTaskEntry>;
}

export type SyncTaskClass<Protocol extends DeviceProtocol = DeviceProtocol> = new (
  dev: Protocol,
  record: DJ,
  context: SyncContext,
) => DeviceSyncTask;

/**
 * Changes wait while the device sleeps or runs its boot loader, where it takes commands without carrying them out, and
 * before a reset, which puts defaults into the record that the device is about to have anyway.
 */
export const isWriteBlocked = ({ isSleep, deviceType, 恢复默认状态事件 }: DJ): boolean =>
  isSleep || deviceType.isBoot || 恢复默认状态事件 !== 'none_调用结束';
