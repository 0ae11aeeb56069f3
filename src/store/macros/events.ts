// A macro's events come in pairs: an action, and the delay after it. No function here changes the list it is given.
import { MAX_DELAY, type UiMacroEvent } from '#keys/macro';

export type Events = readonly UiMacroEvent[];

/** A key or mouse button that goes down or up. */
export type Stroke = Extract<UiMacroEvent, { keyCode: unknown }>;

export const isStroke = (event: UiMacroEvent): event is Stroke => 'keyCode' in event;

const isDelay = (event: UiMacroEvent | undefined) => event?.type === 'delay';

export const delayOf = (delay: number): UiMacroEvent => ({ type: 'delay', delay });

/** Merges neighbouring delays and removes a delay at the start. */
export function tidied(events: Events): UiMacroEvent[] {
  const result: UiMacroEvent[] = [];
  for (const event of events) {
    const last = result.at(-1);
    if (event.type === 'delay' && last?.type === 'delay') {
      result[result.length - 1] = delayOf(Math.min(last.delay + event.delay, MAX_DELAY));
    } else if (last || event.type !== 'delay') result.push(event);
  }
  return result;
}

/** Prepares events for saving and binding: like `tidied`, but also removes placeholders and their delays. */
export const normalised = (events: Events): UiMacroEvent[] =>
  tidied(
    events.filter(
      (event, index) =>
        event.type !== 'editing' && !(isDelay(event) && events[index - 1]?.type === 'editing'),
    ),
  );

export const withClosingDelay = (events: Events, delay: number): UiMacroEvent[] =>
  events.length === 0 || isDelay(events.at(-1)) ? [...events] : [...events, delayOf(delay)];

/** Returns the index for new events after the event at `index`: behind its delay, except for placeholders. */
export const indexAfter = (events: Events, index: number): number =>
  events[index]?.type !== 'editing' && isDelay(events[index + 1]) ? index + 2 : index + 1;

/** Removes an action and its delay, given the index of either. A placeholder's index removes only the placeholder. */
export function withoutPair(events: Events, index: number): UiMacroEvent[] {
  const start = isDelay(events[index]) ? Math.max(index - 1, 0) : index;
  return tidied(events.toSpliced(start, indexAfter(events, index) - start));
}

/** Lists keys, then mouse buttons, that are pressed more often than released, each in the order of the first press. */
export function unreleasedCodes(events: Events): string[] {
  const strokes = events.filter(isStroke);
  const balance = new Map<string, number>();
  for (const { keyCode, isDown } of strokes)
    balance.set(keyCode, (balance.get(keyCode) ?? 0) + (isDown ? 1 : -1));
  const held = strokes.filter(({ keyCode, isDown }) => isDown && (balance.get(keyCode) ?? 0) > 0);
  const codesOf = (kind: Stroke['type']) =>
    held.filter(({ type }) => type === kind).map(({ keyCode }) => keyCode);
  return [...new Set([...codesOf('keyboard'), ...codesOf('mouse')])];
}
