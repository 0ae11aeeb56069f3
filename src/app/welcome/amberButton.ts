/** Colours of a button that takes something away. */
export const amberButton = {
  defaultBackgroundColor: '#ffb545',
  hoverBackgroundColor: '#ffc66e',
  currentBackgroundColor: '#e89a26',
} as const;
