/** Removes the focus from a clicked control. A dialog or menu around it gets the focus, so that its keys still work. */
export function releaseClickedFocus(control: HTMLElement): void {
  if (!control.matches(':hover:not(:focus-visible)')) return;
  const holder = control.closest<HTMLElement>('dialog, [role="menu"]');
  if (holder) holder.focus({ preventScroll: true });
  else control.blur();
}
