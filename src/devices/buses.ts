import { Subject } from '#base/subject';
import type { DeviceAttachEvent, DeviceStatusEvent, VendorEvent } from './types';

/** Devices announced and removed. */
export const deviceAttachBus = new Subject<DeviceAttachEvent>();

/** Wake, sleep and battery changes. */
export const deviceStatusBus = new Subject<DeviceStatusEvent>();

/** What devices report by themselves, and the traffic pauses that follow. */
export const vendorEventBus = new Subject<VendorEvent>();

/** Something was asked of a device that shouldn't wait for the next pass of the sync engine. */
export const syncNowBus = new Subject<void>();

/** A device has begun or finished something that pages show. */
export const progressBus = new Subject<void>();

/** True when the page became visible, false when hidden. */
export const pageVisibilityBus = new Subject<boolean>();
