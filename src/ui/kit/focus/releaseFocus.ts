/**
 * Removes the focus from a clicked control, so that the keys pressed next don't operate it. An enclosing dialog or menu
 * gets the focus instead, to keep its keyboard shortcuts working.
 */
export function releaseClickedFocus(control: HTMLElement): void {
  if (!control.matches(':hover:not(:focus-visible)')) return;
  const holder = control.closest<HTMLElement>('dialog, [role="menu"]');
  if (holder) holder.focus({ preventScroll: true });
  else control.blur();
}
