/** Colours of a button that turns something off. */
export const amberButton = {
  defaultBackgroundColor: 'var(--color-amber)',
  hoverBackgroundColor: 'var(--color-amber-hover)',
  currentBackgroundColor: 'var(--color-amber-press)',
} as const;
