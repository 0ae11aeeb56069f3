import { Subject } from '#base/subject';
import type { DeviceAttachEvent, DeviceStatusEvent, VendorEvent } from './types';

/** Devices announced and removed. */
export const deviceAttachBus = new Subject<DeviceAttachEvent>();

/** Wake, sleep and battery changes. */
export const deviceStatusBus = new Subject<DeviceStatusEvent>();

/** What devices report by themselves, and the traffic pauses that follow. */
export const vendorEventBus = new Subject<VendorEvent>();

/** True when the page became visible, false when hidden. */
export const pageVisibilityBus = new Subject<boolean>();
