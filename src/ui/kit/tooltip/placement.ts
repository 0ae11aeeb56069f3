import { clamp } from '#base/numbers';

export type TooltipSide = 'top' | 'bottom' | 'left' | 'right';

type Rect = Pick<DOMRect, 'left' | 'top' | 'width' | 'height'>;

interface Placement {
  readonly left: number;
  readonly top: number;
  /** Distance of the arrow from the start of the edge that it stands on. */
  readonly arrow: number;
}

const gap = 12;
const windowMargin = 8;
const cornerMargin = 8;
export const arrowSize = 12;

/**
 * The place beside the trigger, pushed inward where the window ends; the arrow still points at the trigger's
 * middle. All in window coordinates.
 */
export function placeTooltip(
  side: TooltipSide,
  trigger: Rect,
  box: Pick<DOMRect, 'width' | 'height'>,
  frame: { readonly width: number; readonly height: number },
): Placement {
  const isBeside = side === 'left' || side === 'right';
  const centre = { x: trigger.left + trigger.width / 2, y: trigger.top + trigger.height / 2 };
  const wanted = {
    top: { left: centre.x - box.width / 2, top: trigger.top - box.height - gap },
    bottom: { left: centre.x - box.width / 2, top: trigger.top + trigger.height + gap },
    left: { left: trigger.left - box.width - gap, top: centre.y - box.height / 2 },
    right: { left: trigger.left + trigger.width + gap, top: centre.y - box.height / 2 },
  }[side];
  const left = clamp(wanted.left, windowMargin, frame.width - box.width - windowMargin);
  const top = clamp(wanted.top, windowMargin, frame.height - box.height - windowMargin);
  const [middle, edge] = isBeside ? [centre.y - top, box.height] : [centre.x - left, box.width];
  return {
    left,
    top,
    arrow: clamp(middle - arrowSize / 2, cornerMargin, edge - cornerMargin - arrowSize),
  };
}
