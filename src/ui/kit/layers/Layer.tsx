import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';

/** The theme gives them their order. */
type LayerName = 'floating' | 'dialog' | 'popover' | 'lock' | 'window-buttons' | 'toast' | 'alert';

const modalLayers = new Set<Element>();

const heightOf = (element: Element) => Number(getComputedStyle(element).zIndex) || 0;

/**
 * Takes focus and pointer from all that lies under the topmost modal layer. `showModal` would take them from what lies
 * above it as well, and cover it: the toasts, the lock and the buttons of the window.
 */
function updateInert(): void {
  const bottomUp = [...document.body.children].sort((a, b) => heightOf(a) - heightOf(b));
  const top = bottomUp.findLastIndex((element) => modalLayers.has(element));
  for (const [index, element] of bottomUp.entries()) element.toggleAttribute('inert', index < top);
}

interface LayerProps {
  readonly name: LayerName;
  /** Nothing under it can be reached. */
  readonly isModal?: boolean;
  readonly children?: ReactNode;
}

/** Draws over the page, where no scrolling, moving or scaled parent clips or shifts it. Its children place themselves. */
export function Layer({ name, isModal = false, children }: LayerProps) {
  const ref = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const layer = ref.current;
    if (layer && isModal) modalLayers.add(layer);
    if (modalLayers.size > 0) updateInert();
    return () => {
      if (layer && modalLayers.delete(layer)) updateInert();
    };
  }, [isModal]);
  return createPortal(
    <div
      ref={ref}
      data-layer={name}
      style={{ position: 'fixed', top: 0, left: 0, zIndex: `var(--layer-${name})` }}
    >
      {children}
    </div>,
    document.body,
  );
}
