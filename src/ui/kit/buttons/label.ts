/** The text beside an icon, added after its picture. */
export function appendLabel(container: HTMLElement): HTMLElement {
  const label = document.createElement('span');
  label.style.marginLeft = '6px';
  container.append(label);
  return label;
}
