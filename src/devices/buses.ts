import { Subject } from '#base/subject';
import type { DeviceAttachEvent, DeviceStatusEvent, VendorEvent } from './types';

/** Publishes each device once it has been identified, and again when it disconnects. */
export const deviceAttachBus = new Subject<DeviceAttachEvent>();

/** Wake, sleep and battery changes. */
export const deviceStatusBus = new Subject<DeviceStatusEvent>();

/** Reports that devices send unasked, such as a profile switch, and the pauses that devices need after some writes. */
export const vendorEventBus = new Subject<VendorEvent>();

/** Starts the next pass of the sync loop immediately instead of up to a second later. */
export const syncNowBus = new Subject<void>();

/** Published when a device operation that pages show starts or ends. Pages then redraw. */
export const progressBus = new Subject<void>();

export const pageVisibilityBus = new Subject<boolean>();
