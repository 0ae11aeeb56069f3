import type { DeviceAttachEvent } from '#devices/types';
import { deviceKey } from '#store/devices';

/** Collects device events during a firmware upgrade, when the upgraded device reconnects several times. */
export class DeferredArrivals {
  readonly #events = new Map<string, DeviceAttachEvent[]>();

  /** A removal replaces the device's earlier events. */
  defer(event: DeviceAttachEvent): void {
    const key = deviceKey(event.deviceType.id, event.deviceType.devAddr);
    const earlier = event.type === 'add' ? (this.#events.get(key) ?? []) : [];
    this.#events.set(key, [...earlier, event]);
  }

  release(): DeviceAttachEvent[] {
    const events = [...this.#events.values()].flat();
    this.#events.clear();
    return events;
  }
}
