import { functionKeyIconTemplates } from '#ui/artwork/functionKeys';
import { keyCellTemplates } from '#ui/kit/keycaps/cells';
import { bindTemplates } from '#ui/kit/runtime/templateComponent';

export const cellTemplates = bindTemplates(keyCellTemplates);
export const functionIconTemplates = bindTemplates(functionKeyIconTemplates);

/** Side of a square cell: it follows the window within limits. */
export const CELL_SIDE = 'clamp(2.5rem, 4vw, 3.5rem)';

/** The look of a cell that follows the pointer. */
export const pointerState = (pressed: boolean, hovered: boolean): 'press' | 'hover' | 'default' =>
  pressed ? 'press' : hovered ? 'hover' : 'default';
