/**
 * Acts on a key like the browser's own controls: after all listeners, and only if none of them called `preventDefault`.
 * So editors that capture all keys of the window keep them, wherever the focus is.
 */
export function asDefaultAction(event: KeyboardEvent, action: () => void): void {
  const act = (arrived: KeyboardEvent) => {
    // If `event` was stopped before it reached the window, the next key press arrives here: ignore it.
    if (arrived !== event || event.defaultPrevented) return;
    event.preventDefault();
    action();
  };
  window.addEventListener('keydown', act, { once: true });
}

/** Shortcuts with these keys belong to the browser, such as Alt+Left. */
export const hasModifier = ({ altKey, ctrlKey, metaKey }: KeyboardEvent) => altKey || ctrlKey || metaKey;

/** Arrow keys, Home and End move the focus within the group. It skips disabled items and wraps round at the ends. */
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
