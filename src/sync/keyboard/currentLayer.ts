import type { Ask } from '#devices/switchWatch';
import type { VendorEvent } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';

const QUESTIONS = 3;

/** Milliseconds in which an answer may be followed by a report of the same. */
const ECHO_TIME = 1000;

/** The onboard layer that a keyboard is on: it is asked for it, put on it, and may report it by itself. */
export class CurrentLayer {
  #told: number | undefined;
  /** By `performance.now`. */
  #toldAt = 0;

  constructor(private readonly dev: KeyboardProtocol) {}

  /** Undefined when the keyboard stays silent. */
  async get(): Promise<number | undefined> {
    let layer: number | undefined;
    for (let left = QUESTIONS; layer === undefined && left > 0; left--) layer = await this.ask();
    return layer;
  }

  async ask(ask?: Ask): Promise<number | undefined> {
    const layer = await this.dev.getCurrentProfile(ask);
    if (layer !== undefined) [this.#told, this.#toldAt] = [layer, performance.now()];
    return layer;
  }

  set(layer: number): Promise<boolean> {
    this.#told = undefined;
    return this.dev.setCurrentProfile(layer);
  }

  /** Some keyboards report their layer whenever they are asked for it. Followed, each report would bring the next. */
  isEcho({ value }: VendorEvent): boolean {
    return value[2] === this.#told && performance.now() - this.#toldAt < ECHO_TIME;
  }
}
