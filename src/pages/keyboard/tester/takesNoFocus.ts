import type { MouseEvent } from 'react';

/** For every control of the tester: with the focus, the next Space or Enter under test would press it. */
export const takesNoFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };
