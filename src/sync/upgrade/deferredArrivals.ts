import type { DeviceAttachEvent } from '#devices/types';
import { deviceKey } from '#store/devices';

/** What came and went during a firmware upgrade, in which the device's own interfaces do so several times. */
export class DeferredArrivals {
  readonly #events = new Map<string, DeviceAttachEvent[]>();

  /** A removal makes everything before it pointless. */
  defer(event: DeviceAttachEvent): void {
    const key = deviceKey(event.deviceType.id, event.deviceType.devAddr);
    const earlier = event.type === 'add' ? (this.#events.get(key) ?? []) : [];
    this.#events.set(key, [...earlier, event]);
  }

  /** The events that lead from the devices before the upgrade to those that are there now. */
  release(): DeviceAttachEvent[] {
    const events = [...this.#events.values()].flat();
    this.#events.clear();
    return events;
  }
}
