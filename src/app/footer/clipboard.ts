/** Returns whether the text was copied. The clipboard API is missing without HTTPS, and browsers may refuse access. */
export async function copyText(text: string, within: Element): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // While a modal dialog is open, only text inside it can be selected: the text field has to be part of the dialog.
    const field = within.appendChild(document.createElement('textarea'));
    Object.assign(field.style, { position: 'fixed', opacity: '0' });
    field.value = text;
    field.select();
    const isCopied = document.execCommand('copy');
    field.remove();
    return isCopied;
  }
}
