/** Marks a view whose key presses are typing, never keys to bind. */
export const keyCaptureBypassAttribute = 'data-advanced-key-capture-bypass';

export const isKeyCaptureBypassed = (event: Event): boolean =>
  event
    .composedPath()
    .some((node) => node instanceof Element && node.hasAttribute(keyCaptureBypassAttribute));
