/** Pages without HTTPS have no clipboard interface, and a browser may refuse it. */
export async function copyText(text: string, within: Element): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // Only what is inside a modal dialog can be selected.
    const field = within.appendChild(document.createElement('textarea'));
    Object.assign(field.style, { position: 'fixed', opacity: '0' });
    field.value = text;
    field.select();
    const isCopied = document.execCommand('copy');
    field.remove();
    return isCopied;
  }
}
