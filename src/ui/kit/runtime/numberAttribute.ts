/** A coordinate or size of a drawing's element; 0 where it has none. */
export const numberAttribute = (element: Element | null | undefined, name: string): number =>
  Number.parseFloat(element?.getAttribute(name) ?? '') || 0;
