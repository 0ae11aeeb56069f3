import type { Ask } from '#devices/switchWatch';
import type { VendorEvent } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';

const QUESTIONS = 3;

/** Maximum time from a reply to a report that only repeats it, in milliseconds. */
const ECHO_TIME = 1000;

export class CurrentLayer {
  #told: number | undefined;
  /** Time of the last reply, by `performance.now()`. */
  #toldAt = 0;

  constructor(private readonly dev: KeyboardProtocol) {}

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

  /** Whether a report repeats the last reply. Some keyboards send one after each read: rereading would never end. */
  isEcho({ value }: VendorEvent): boolean {
    return value[2] === this.#told && performance.now() - this.#toldAt < ECHO_TIME;
  }
}
