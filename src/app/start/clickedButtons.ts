import { releaseClickedFocus } from '#ui/kit/focus/releaseFocus';

/**
 * Takes the keyboard away from buttons that the pointer has pressed. The user goes on to try the very keys that were
 * set, and the space bar must not reset the device once more.
 */
export function releaseClickedButtons(): void {
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLButtonElement) releaseClickedFocus(target);
  });
}
