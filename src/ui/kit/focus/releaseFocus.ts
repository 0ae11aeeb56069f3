/** Takes the focus from a control that got it from the pointer. A dialog or menu around it keeps the keys. */
export function releaseClickedFocus(control: HTMLElement): void {
  if (!control.matches(':hover:not(:focus-visible)')) return;
  const holder = control.closest<HTMLElement>('dialog, [role="menu"]');
  if (holder) holder.focus({ preventScroll: true });
  else control.blur();
}
