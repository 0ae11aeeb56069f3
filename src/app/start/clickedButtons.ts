import { releaseClickedFocus } from '#ui/kit/focus/releaseFocus';

/**
 * Removes the focus from clicked buttons. Users then try the keys that they have set, and pressing the space bar must
 * not click the button again.
 */
export function releaseClickedButtons(): void {
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLButtonElement) releaseClickedFocus(target);
  });
}
