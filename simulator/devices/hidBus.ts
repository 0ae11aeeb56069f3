/*
 * Keeps connected HID ports by path and tells listeners of arrivals and departures after the map
 * has changed, so a listener that reads the bus sees the new state.
 */
import type { HidPort } from './ports';

export interface PortChange {
  kind: 'arrived' | 'left';
  port: HidPort;
}

/** The HID interfaces that are connected to the simulated computer. */
export class HidBus {
  readonly #ports = new Map<string, HidPort>();
  #arrivals = 0;
  readonly #listeners = new Set<(change: PortChange) => void>();

  get ports(): HidPort[] {
    return [...this.#ports.values()];
  }

  port(path: string): HidPort | undefined {
    return this.#ports.get(path);
  }

  attach(ports: readonly HidPort[], isRenamed = false): void {
    for (const port of ports) {
      if (this.#ports.has(port.path)) continue;
      // Replaces a trailing number instead of adding another: with two earlier renames, "a/1"
      // becomes "a/3". This must precede storing, since `detach` looks the port up by its current
      // path.
      if (isRenamed) port.path = `${port.path.replace(/\/\d+$/, '')}/${++this.#arrivals}`;
      this.#ports.set(port.path, port);
      this.#tell({ kind: 'arrived', port });
    }
  }

  detach(ports: readonly HidPort[]): void {
    for (const port of ports) if (this.#ports.delete(port.path)) this.#tell({ kind: 'left', port });
  }

  onChange(listener: (change: PortChange) => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  #tell(change: PortChange): void {
    for (const listener of this.#listeners) listener(change);
  }
}
