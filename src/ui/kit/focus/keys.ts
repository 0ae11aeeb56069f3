/**
 * Acts on a key as the browser's own controls do: after all listeners, and only if none of them has cancelled it. So
 * an editor that captures the window's keys keeps them, wherever the focus is.
 */
export function asDefaultAction(event: KeyboardEvent, action: () => void): void {
  const act = (arrived: KeyboardEvent) => {
    // Another event comes only if ours was stopped on its way up.
    if (arrived !== event || event.defaultPrevented) return;
    event.preventDefault();
    action();
  };
  window.addEventListener('keydown', act, { once: true });
}

/** Alt and an arrow, for one, belong to the browser. */
export const hasModifier = ({ altKey, ctrlKey, metaKey }: KeyboardEvent) => altKey || ctrlKey || metaKey;

/** Moves the focus round the enabled items of a group by the arrow keys, Home and End. */
export function moveFocusByArrows(event: KeyboardEvent, group: Element, itemSelector: string): void {
  if (hasModifier(event)) return;
  const items = [...group.querySelectorAll<HTMLElement>(`:is(${itemSelector}):not([aria-disabled="true"])`)];
  const index = items.findIndex((item) => item.matches(':focus'));
  const [next, previous] = [(index + 1) % items.length, Math.max(index, 0) - 1];
  const target = {
    ArrowRight: next,
    ArrowDown: next,
    ArrowLeft: previous,
    ArrowUp: previous,
    Home: 0,
    End: -1,
  }[event.key];
  if (target !== undefined) asDefaultAction(event, () => items.at(target)?.focus());
}
