import { displayName, type KeyInput, nameOfCode } from './keyNames';

export interface KeyTestEvent {
  readonly id: number;
  readonly type: 'keydown' | 'keyup';
  /** The name to show. */
  readonly key: string;
  readonly code: string;
  /** Milliseconds since 1970. */
  readonly time: number;
}

/** In milliseconds. The rate (actions per minute) is updated once per period, from the presses within the period. */
export const APM_PERIOD = 1000;

/** Milliseconds after a loss of focus in which the real release of a key isn't logged a second time. */
const IGNORE_TIME = 3000;

/** State of the tester. Events change it in place, so their cost doesn't grow with the log. */
export class KeyTest {
  log: KeyTestEvent[] = [];
  apm = 0;
  /** In the order of pressing. */
  readonly held = new Set<string>();
  readonly tested = new Set<string>();
  /** All keys in the log. Unlike `tested`, this includes keys that were only released, not pressed. */
  readonly logged = new Set<string>();
  #pressTimes: number[] = [];
  #ignored = new Set<string>();
  #ignoredUntil = 0;
  #nextId = 0;

  #add(type: KeyTestEvent['type'], code: string, key: string, time: number): void {
    this.log.push({ id: this.#nextId++, type, key, code, time });
    this.logged.add(code);
  }

  press(input: KeyInput, time: number): void {
    this.#ignored.clear();
    // A key whose release was lost is still in the set: move it to the end.
    this.held.delete(input.code);
    this.held.add(input.code);
    this.tested.add(input.code);
    this.#pressTimes.push(time);
    this.#add('keydown', input.code, displayName(input), time);
  }

  release(input: KeyInput, time: number): void {
    this.held.delete(input.code);
    if (this.#ignored.delete(input.code) && time < this.#ignoredUntil) return;
    this.#add('keyup', input.code, displayName(input), time);
  }

  /** Call this when the page loses the focus: another window then receives the releases. */
  releaseAll(time: number): void {
    if (this.held.size === 0) return;
    for (const code of [...this.held].reverse()) this.#add('keyup', code, nameOfCode(code), time);
    this.#ignored = new Set(this.held);
    this.#ignoredUntil = time + IGNORE_TIME;
    this.held.clear();
  }

  tick(now: number): void {
    this.#pressTimes = this.#pressTimes.filter((time) => now - time <= APM_PERIOD);
    const presses = this.#pressTimes.length;
    this.apm = presses === 1 && this.log.length <= 1 ? 1 : presses * 60;
  }

  reset(): void {
    this.log = [];
    this.#pressTimes = [];
    this.apm = 0;
    for (const codes of [this.held, this.tested, this.logged]) codes.clear();
  }
}
