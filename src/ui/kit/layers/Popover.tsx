import {
  arrow,
  autoUpdate,
  computePosition,
  flip,
  offset,
  type Placement,
  type ReferenceElement,
  shift,
} from '@floating-ui/dom';
import { type ComponentProps, useEffect, useLayoutEffect } from 'react';
import { classNames } from '../classNames';
import { useEscape } from '../focus/useEscape';
import { useLatest } from '../runtime/useLatest';
import { type ElementRef, useWidgetRef, type WidgetRef } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import { Layer } from './Layer';
import styles from './popover.module.css';

/** An element, or a point in the window. */
export type Anchor = ElementRef | { readonly x: number; readonly y: number };

export interface PopoverProps extends Omit<ComponentProps<'div'>, 'ref'> {
  readonly anchor: Anchor;
  readonly placement?: Placement;
  /** Distance from the anchor, in pixels. */
  readonly gap?: number;
  /** If there is too little room, the popover covers the anchor instead of moving to the other side. */
  readonly keepsSide?: boolean;
  /** The arrow gets the CSS variable `--offset`: where along the popover's edge it has to be to point at the anchor. */
  readonly arrowRef?: ElementRef;
  /** Called on Escape, and on a press outside the popover and its anchor. */
  readonly onClose?: () => void;
  readonly ref?: WidgetRef;
}

/** Minimum distance from the window's edges, and of the arrow from the popover's corners, in pixels. */
const padding = 8;

const referenceOf = (anchor: Anchor): ReferenceElement | null =>
  'current' in anchor ? anchor.current : { getBoundingClientRect: () => new DOMRect(anchor.x, anchor.y) };

function usePlace(ref: WidgetRef, props: PopoverProps): void {
  const { anchor, placement = 'bottom-start', gap = 4, keepsSide, arrowRef } = props;
  const follow = () => {
    const [reference, box, tip] = [referenceOf(anchor), ref.current, arrowRef?.current];
    if (!reference || !box) return undefined;
    const middleware = [
      offset(gap),
      !keepsSide && flip({ padding }),
      shift({ padding, crossAxis: true }),
      tip && arrow({ element: tip, padding }),
    ];
    // Write the position directly to the element, without a render: the anchor may move with every frame.
    return autoUpdate(reference, box, async () => {
      writeStyle(box, { '--anchor-width': `${reference.getBoundingClientRect().width}px` });
      const { x, y, middlewareData } = await computePosition(reference, box, {
        strategy: 'fixed',
        placement,
        middleware,
      });
      writeStyle(box, { left: `${Math.round(x)}px`, top: `${Math.round(y)}px` });
      if (tip) writeStyle(tip, { '--offset': `${middlewareData.arrow?.x ?? middlewareData.arrow?.y}px` });
    });
  };
  useLayoutEffect(() => {
    let stop: (() => void) | undefined;
    let isDrawn = true;
    // Wait a moment: the `ref` of an anchor that is mounted together with the popover may still be empty.
    queueMicrotask(() => {
      if (isDrawn) stop = follow();
    });
    return () => {
      isDrawn = false;
      stop?.();
    };
  }, ['current' in anchor ? anchor : `${anchor.x} ${anchor.y}`, placement, gap, keepsSide]);
}

/** Whether a press was in the popover or in a layer that was opened later, such as a submenu. */
function isPartOf(box: Element, target: Node): boolean {
  const follows = box.compareDocumentPosition(target) & Node.DOCUMENT_POSITION_FOLLOWING;
  return box === target || follows !== 0;
}

function Dismissal({ box, anchor, onClose }: { box: WidgetRef; anchor: Anchor; onClose: () => void }) {
  const close = useLatest(onClose);
  useEscape(onClose);
  useEffect(() => {
    const press = ({ target }: PointerEvent) => {
      if (!(target instanceof Node) || !box.current || isPartOf(box.current, target)) return;
      if (!('current' in anchor && anchor.current?.contains(target))) close.current();
    };
    document.addEventListener('pointerdown', press, true);
    return () => document.removeEventListener('pointerdown', press, true);
  }, [anchor]);
  return null;
}

/** A box that stays next to its anchor and within the window. Has no look of its own. */
export function Popover(props: PopoverProps) {
  const { anchor, placement, gap, keepsSide, arrowRef, onClose, ref, className, ...element } = props;
  const own = useWidgetRef();
  const box = ref ?? own;
  usePlace(box, props);
  return (
    <Layer name="popover">
      <div {...element} ref={box} className={classNames(styles.popover, className)} />
      {onClose && <Dismissal box={box} anchor={anchor} onClose={onClose} />}
    </Layer>
  );
}
