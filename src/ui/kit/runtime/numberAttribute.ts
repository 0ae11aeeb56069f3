/** Reads a coordinate or size from an element's attribute; 0 if it is missing. */
export const numberAttribute = (element: Element | null | undefined, name: string): number =>
  Number.parseFloat(element?.getAttribute(name) ?? '') || 0;
