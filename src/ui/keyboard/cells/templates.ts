import { functionKeyIconTemplates } from '#ui/artwork/functionKeys';
import { keyCellTemplates } from '#ui/kit/keycaps/cells';
import { bindTemplates } from '#ui/kit/runtime/templateComponent';

export const cellTemplates = bindTemplates(keyCellTemplates);
export const functionIconTemplates = bindTemplates(functionKeyIconTemplates);

/** Width and height of a square cell: 40 to 56 px, depending on the window's width. */
export const CELL_SIDE = 'clamp(2.5rem, 4vw, 3.5rem)';

export const pointerState = (pressed: boolean, hovered: boolean): 'press' | 'hover' | 'default' =>
  pressed ? 'press' : hovered ? 'hover' : 'default';
