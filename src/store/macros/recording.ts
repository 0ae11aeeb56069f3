import {
  checkUiMacroListIsFull,
  getEvent,
  isMacroKey,
  mouseEventButtonToMouseKey,
  type UiMacro,
} from '#keys/macro';
import { delayOf, isStroke, type Stroke, withoutPair } from './events';

/** What counts of a key event or a mouse event of the page. */
export type Input = { timeStamp: number } & ({ code: string; repeat?: boolean } | { button: number });

export type Direction = 'down' | 'up';

/** Undefined for a key that no macro can press, a key that only repeats, and a button beyond the fifth. */
export function strokeOf(input: Input, direction: Direction): Stroke | undefined {
  const { code, isDown } = getEvent(input, direction, 0);
  if ('code' in input) {
    return code && isMacroKey(code) && !input.repeat
      ? { type: 'keyboard', keyCode: code, isDown }
      : undefined;
  }
  const keyCode = mouseEventButtonToMouseKey(input.button);
  return keyCode && { type: 'mouse', keyCode, isDown };
}

/** One live recording, which appends to the events of its macro. */
export class Recording {
  /** In the order of their presses. */
  readonly #held = new Set<string>();
  /** Let go by the user, but the list had no room for the release. */
  readonly #cutOff = new Set<string>();
  #lastTime = 0;

  readonly macro: UiMacro;
  readonly #isOnMac: boolean;

  constructor(macro: UiMacro, isOnMac: boolean) {
    this.macro = macro;
    this.#isOnMac = isOnMac;
  }

  /** `fixedDelay` takes the place of the time since the event before. */
  take(input: Input, direction: Direction, fixedDelay?: number): void {
    const stroke = strokeOf(input, direction);
    if (!stroke || stroke.isDown === this.#held.has(stroke.keyCode)) return;
    // macOS reports no release of a key while Command is held.
    if (this.#isOnMac && !stroke.isDown && stroke.keyCode.startsWith('Meta')) {
      this.releaseKeys(input.timeStamp, fixedDelay, stroke.keyCode);
    }
    const { delay } = getEvent(input, direction, this.#lastTime);
    const pause = delay === undefined ? [] : [delayOf(fixedDelay ?? Math.max(delay, 1))];
    const events = [...this.macro.event, ...pause, stroke];
    if (checkUiMacroListIsFull(events)) {
      if (!stroke.isDown) this.#cutOff.add(stroke.keyCode);
      return;
    }
    this.macro.event = events;
    this.#lastTime = Math.round(input.timeStamp);
    this.#cutOff.delete(stroke.keyCode);
    if (stroke.isDown) this.#held.add(stroke.keyCode);
    else this.#held.delete(stroke.keyCode);
  }

  /** Ends presses whose release the page isn't told of: those of all keys, or of the ones pressed after `key`. */
  releaseKeys(timeStamp: number, fixedDelay?: number, key = ''): void {
    const held = [...this.#held];
    // A mouse button is no key, and stays held.
    for (const code of held.slice(held.indexOf(key) + 1).toReversed()) {
      this.take({ code, timeStamp }, 'up', fixedDelay);
    }
  }

  /** Takes back the presses whose release found no room: they would cost the user the whole recording. */
  finish(): void {
    for (const code of this.#cutOff) {
      const press = this.macro.event.findLastIndex((event) => isStroke(event) && event.keyCode === code);
      if (press >= 0) this.macro.event = withoutPair(this.macro.event, press);
    }
  }
}
