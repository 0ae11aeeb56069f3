import type { MouseEvent } from 'react';

/** Keeps clicked controls of the tester from getting the focus: the next Space or Enter would press them. */
export const takesNoFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };
