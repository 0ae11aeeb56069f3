import {
  checkUiMacroListIsFull,
  getEvent,
  isMacroKey,
  mouseEventButtonToMouseKey,
  type UiMacro,
} from '#keys/macro';
import { delayOf, isStroke, type Stroke, withoutPair } from './events';

/** The properties of DOM keyboard and mouse events that a recording needs. */
export type Input = { timeStamp: number } & ({ code: string; repeat?: boolean } | { button: number });

export type Direction = 'down' | 'up';

/** Returns undefined for auto-repeat, for keys that macros don't support, and for mouse buttons after the fifth. */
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
  /** Codes of the keys and buttons that are pressed, in the order of their presses. */
  readonly #held = new Set<string>();
  /** Codes of keys and buttons whose release didn't fit into the macro. */
  readonly #cutOff = new Set<string>();
  #lastTime = 0;

  readonly macro: UiMacro;
  readonly #isOnMac: boolean;

  constructor(macro: UiMacro, isOnMac: boolean) {
    this.macro = macro;
    this.#isOnMac = isOnMac;
  }

  /** Records a press or release. `fixedDelay` replaces the measured time since the previous event. */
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

  /** Records releases that the page doesn't receive: of all pressed keys, or only of those pressed after `key`. */
  releaseKeys(timeStamp: number, fixedDelay?: number, key = ''): void {
    const held = [...this.#held];
    // `take` ignores mouse buttons here, because their names aren't key codes: they stay pressed.
    for (const code of held.slice(held.indexOf(key) + 1).toReversed()) {
      this.take({ code, timeStamp }, 'up', fixedDelay);
    }
  }

  /** Removes presses whose release didn't fit into the macro: otherwise the whole recording would be discarded. */
  finish(): void {
    for (const code of this.#cutOff) {
      const press = this.macro.event.findLastIndex((event) => isStroke(event) && event.keyCode === code);
      if (press >= 0) this.macro.event = withoutPair(this.macro.event, press);
    }
  }
}
